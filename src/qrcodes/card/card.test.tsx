/*
 * Checks which contact lines the saved picture prints and when a card draws its code. Each case
 * renders inside a store whose measured size is preset, so no layout event is needed.
 */
import { render, screen } from '@testing-library/react-native'
import { createRef, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { CustomQrViewShot } from '#/qrcodes/card/CustomQrViewShot'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'
import { QrCodeState, qrCode } from '#/qrcodes/slice'
import { startStore } from '#/testing/store'

/**
 * Lets the text query find elements that are hidden from accessibility.
 */
const hidden = { includeHiddenElements: true }

/**
 * The default state of the wrapped reducer seeds the size, and 0 stands for a card not measured
 * yet.
 */
function draw(content: ReactNode, qrCodeSize = 0) {
  const { store } = startStore({
    qrCode: (state = QrCodeState({ qrCodeSize }), action) => qrCode(state, action),
  })
  return render(<Provider store={store}>{content}</Provider>)
}

// A state and zip code without a city print nothing, and a first name without a last name is left
// out.
test.each([
  [{ state: 'OH', zipCode: '43215' }, []],
  [{ state: 'OH', zipCode: '43215', city: 'Columbus' }, ['Columbus, OH 43215']],
  [{ firstName: 'Dana', email: 'd@demo.test' }, ['d@demo.test']],
  [{ firstName: 'Dana', lastName: 'Reyes' }, ['Dana Reyes']],
  [{ rank: 'TSgt', firstName: 'Dana', lastName: 'Reyes' }, ['TSgt Dana Reyes']],
])('the saved picture of a recruiter with %j shows %j', async (contact, expected) => {
  await draw(<CustomQrViewShot {...contact} url="u" qrRef={createRef()} />)
  const shown = screen.queryAllByText(/Dana|Columbus|OH|demo/, hidden)
  expect(shown.map((text) => text.props.children)).toEqual(expected)
})

// An expected undefined means that no picture was found.
test.each([
  ['no code before a card was measured', { url: 'u' }, 0, undefined],
  ['no code without a link', { url: '' }, 300, undefined],
  ['a code of the measured size', { url: 'u' }, 300, 300],
  ['a code of a fixed size', { url: 'u', fixedQrSize: 165 }, 300, 165],
])('a card shows %s', async (_, props, measured, size) => {
  await draw(<QRCodeCard {...props} />, measured)
  expect(screen.queryByLabelText('QR Code')?.props.width).toBe(size)
})

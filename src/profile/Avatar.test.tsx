import { act, render, screen, waitFor } from '@testing-library/react-native'
import { queryClient } from '#/core/queries/queries'
import { files } from '#/platform/files'
import { Avatar } from '#/profile/Avatar'
import { generateColor } from '#/profile/generateColor'

queryClient.setDefaultOptions({ queries: { gcTime: Number.POSITIVE_INFINITY } })
beforeEach(() => queryClient.clear())

const ann = { id: 'u1', firstName: 'ann', lastName: 'Øst', avatar: 'u1/a.png' }

test.each([
  ['a recruiter with a photo', { ...ann, roles: ['recruiter'] }, 'file://a.png', 'imageAvatar'],
  ['a recruiter whose photo is not there', { ...ann, roles: ['recruiter'] }, null, 'AØ'],
  ['a member with a photo, who is no recruiter', { ...ann, roles: ['dep'] }, 'file://a.png', 'AØ'],
  ['somebody with one name', { id: 'u1', firstName: 'Ann', lastName: undefined }, null, 'A'],
  ['somebody without a name', { id: 'u1' }, null, 'SvgMenu'],
])('%s is shown', async (_, profile, photo, expected) => {
  jest.spyOn(files, 'find').mockResolvedValue(photo)
  jest.spyOn(files, 'download').mockRejectedValue(new Error('It is still being looked through'))
  await render(<Avatar profile={profile} />)
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)))
  await waitFor(() =>
    expect(screen.queryByTestId(expected) ?? screen.queryByText(expected)).toBeTruthy(),
  )
})

test.each([
  ['abc def', 'rgb(214, 207, 92)'],
  ['', 'rgb(214, 92, 92)'],
])('"%s" has its colour', (key, color) => {
  expect(generateColor(key)).toBe(color)
})

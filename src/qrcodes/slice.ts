import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import { qrCodeActions } from '#/qrcodes/requests'

interface QrCodeFields {
  /** The side of the codes on cards without a size of their own; 0 until a card is measured. */
  qrCodeSize: number
}

export type QrCodeState = RecordOf<QrCodeFields>

declare module '#/core/store/state' {
  interface RootState {
    qrCode: QrCodeState
  }
}

export const QrCodeState = Record<QrCodeFields>({ qrCodeSize: 0 })

export const qrCode = slice(QrCodeState(), (on) => {
  on.action(qrCodeActions.SET_QR_CODE_SIZE, (state, { qrCodeSize }) =>
    state.set('qrCodeSize', qrCodeSize),
  )
})

import { Record, type RecordOf } from 'immutable'
import { actionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export const qrCodeActions = {
  SET_QR_CODE_SIZE: actionType<{ qrCodeSize: number }>('SET_QR_CODE_SIZE'),
}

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

export const selectQRCodeSize = (state: RootState) => state.qrCode.qrCodeSize

import { actionType } from '#/core/requests/requestType'

export const qrCodeActions = {
  SET_QR_CODE_SIZE: actionType<{ qrCodeSize: number }>('SET_QR_CODE_SIZE'),
}

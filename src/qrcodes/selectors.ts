import type { RootState } from '#/core/store/state'

export const selectQRCodeSize = (state: RootState) => state.qrCode.qrCodeSize

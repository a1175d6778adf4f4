export { qrCode } from '#/qrcodes/slice'

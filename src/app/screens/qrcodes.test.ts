import { qrCodeScreens } from '#/app/screens/qrcodes'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', Object.keys(qrCodeScreens))

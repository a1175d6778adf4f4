import { qrCodeScreens } from '#/app/screens/qrcodes'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', routesOf(qrCodeScreens))

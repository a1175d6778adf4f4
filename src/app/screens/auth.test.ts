// Registers its mocks before the sign-in screens load the real modules.
import '#/testing/drawScreens'
import { authScreens } from '#/app/screens/auth'
import { routesOf } from '#/app/screens/table'
import { otherScreens } from '#/auth/OtherScreens'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

// The greeting opens the next screen by itself.
const signedOut = Object.keys(otherScreens).filter(
  (route) => route !== NAV_ROUTES.USER_WELCOME_PAGE,
)

drawScreens(null, signedOut, { [NAV_ROUTES.UNLOCK_ACCOUNT_PAGE]: { email: 'new@demo.test' } })
drawScreens('general', routesOf(authScreens))

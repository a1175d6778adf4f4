import { profileScreens } from '#/app/screens/profile'
import { routesOf } from '#/app/screens/table'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(profileScreens), {
  [MODAL_ROUTES.EMAIL_VERIFICATION_MODAL]: { email: 'new@demo.test' },
})

// The profile has other fields for each of them.
for (const account of ['dep', 'recruiter', 'instructor'])
  drawScreens(account, [NAV_ROUTES.EDIT_PROFILE_PAGE, NAV_ROUTES.PROFILE_PAGE])

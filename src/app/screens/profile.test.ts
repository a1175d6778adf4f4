import { profileScreens } from '#/app/screens/profile'
import { routesOf } from '#/app/screens/table'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

const profileOf = (who: string) => ({
  [NAV_ROUTES.PROFILE_PAGE]: { profile: { id: `user-${who}`, firstName: 'Ann', lastName: 'Lee' } },
})

drawScreens('general', routesOf(profileScreens), {
  [MODAL_ROUTES.EMAIL_VERIFICATION_MODAL]: { email: 'new@demo.test' },
  ...profileOf('dep'),
})

// The profile has other fields for each of them.
for (const [account, other] of [
  ['dep', 'recruiter'],
  ['recruiter', 'dep'],
  ['instructor', 'general'],
] as const)
  drawScreens(account, [NAV_ROUTES.EDIT_PROFILE_PAGE, NAV_ROUTES.PROFILE_PAGE], profileOf(other))

import { authScreens } from '#/app/screens/auth'
import { careerScreens } from '#/app/screens/careers'
import { coreScreens } from '#/app/screens/core'
import { fitnessScreens } from '#/app/screens/fitness'
import { flightScreens } from '#/app/screens/flights'
import { homeScreens } from '#/app/screens/home'
import { leaderboardScreens } from '#/app/screens/leaderboard'
import { leadScreens } from '#/app/screens/leads'
import { messagingScreens } from '#/app/screens/messaging'
import { profileScreens } from '#/app/screens/profile'
import { qrCodeScreens } from '#/app/screens/qrcodes'
import { recruiterScreens } from '#/app/screens/recruiters'
import { byRoute } from '#/app/screens/table'
import { trainingScreens } from '#/app/screens/training'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { TAB_SCREENS } from '#/core/navigation/tables'
import type { OtherScreens } from '#/navigation/ScreenSource'

const unbuilt = async () => (await import('#/navigation/pages/UnbuiltPage')).UnbuiltPage
const routes = [...Object.values(TAB_SCREENS).flat(), ...Object.values(MODAL_ROUTES)]

/** Every screen but the first ones. */
export const screens = {
  ...Object.fromEntries(routes.map((route) => [route, unbuilt])),
  ...byRoute({
    ...authScreens,
    ...careerScreens,
    ...coreScreens,
    ...fitnessScreens,
    ...flightScreens,
    ...homeScreens,
    ...leaderboardScreens,
    ...leadScreens,
    ...messagingScreens,
    ...profileScreens,
    ...qrCodeScreens,
    ...recruiterScreens,
    ...trainingScreens,
  }),
} as unknown as OtherScreens

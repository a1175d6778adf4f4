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
import { byRoute, type ScreenTable } from '#/app/screens/table'
import { trainingScreens } from '#/app/screens/training'
import type { OtherScreens } from '#/navigation/ScreenSource'

/** A route without a screen does not compile. */
const table: Required<ScreenTable> = {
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
}

/** Every screen but the first ones. */
export const screens = byRoute(table) as unknown as OtherScreens

import { BiometricsPrompt } from '#/auth/BiometricsPrompt'
import { ContinueWithoutAuth } from '#/auth/ContinueWithoutAuth'
import { CreateAccountEmailVerificationPage } from '#/auth/CreateAccountEmailVerificationPage'
import { CreateAccountPage } from '#/auth/CreateAccountPage'
import { LoginPage } from '#/auth/LoginPage'
import { PasswordRecovery } from '#/auth/PasswordRecovery'
import { ResetTemporaryPassword } from '#/auth/ResetTemporaryPassword'
import { UnlockCode } from '#/auth/UnlockCode'
import { UserWelcome } from '#/auth/UserWelcome'
import { NAV_ROUTES } from '#/core/navigation/routes'

/** The signed-out screens behind the first one. */
export const otherScreens = {
  [NAV_ROUTES.BIOMETRICS_PROMPT]: BiometricsPrompt,
  [NAV_ROUTES.CONFIRM_NO_AUTH_PAGE]: ContinueWithoutAuth,
  [NAV_ROUTES.CREATE_ACCOUNT_PAGE]: CreateAccountPage,
  [NAV_ROUTES.CREATE_ACCOUNT_EMAIL_VERIFICATION_PAGE]: CreateAccountEmailVerificationPage,
  [NAV_ROUTES.LOGIN_PAGE]: LoginPage,
  [NAV_ROUTES.PASSWORD_RECOVERY_PAGE]: PasswordRecovery,
  [NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE]: ResetTemporaryPassword,
  [NAV_ROUTES.USER_WELCOME_PAGE]: UserWelcome,
  [NAV_ROUTES.UNLOCK_ACCOUNT_PAGE]: UnlockCode,
}

import { requestType } from '#/core/requests/requestType'

/** The tokens from a sign-in or refresh. Missing fields leave the stored values unchanged. */
export interface TokenGrant {
  token?: string | null
  refreshToken?: string | null
  /** Signed in with a temporary password, which must be replaced. */
  temporary?: boolean
  /** Keep the refresh token for signing in with the device's biometrics. */
  enableLocalAuth?: boolean
  lastSuccessfulLogin?: string | null
}

export interface Credentials {
  email: string
  password: string
}

export interface AccountForm extends Credentials {
  firstName: string
  lastName: string
  passwordConfirmation: string
  hasVerifiedAge: boolean
  hasAcceptedPolicy: boolean
}

interface ClearAuthParams {
  /**
   * The session has run out, without an action of the user: what waits in the offline queue stays. Skips
   * the startup saga and the success toast.
   */
  silent?: boolean
  /** Also removes the biometric token. */
  shouldClearRefreshToken?: boolean
}

export const authActions = {
  CHANGE_PASSWORD: requestType('CHANGE_PASSWORD'),
  CLEAR_AUTH: requestType<ClearAuthParams | undefined, { localRefreshToken?: string | null }>(
    'CLEAR_AUTH',
  ),
  CREATE_ACCOUNT: requestType<{ accountForm: AccountForm }, TokenGrant>('CREATE_ACCOUNT'),
  GET_NEW_REFRESH_TOKEN: requestType<undefined, TokenGrant>('GET_NEW_REFRESH_TOKEN'),
  GRANT_PII_ACCESS: requestType<
    { code: string; referral: { id: string } },
    { authTokenWithPiiAccess: string; referralId: string }
  >('GRANT_PII_ACCESS'),
  HOMEPAGE_LOADED: requestType('HOMEPAGE_LOADED'),
  INIT_AUTH: requestType<undefined, TokenGrant>('INIT_AUTH'),
  /** Reads the credentials from the registered form of this id, and clears its password on failure. */
  LOGIN_LOCAL: requestType<undefined, TokenGrant>('LOGIN_LOCAL'),
  LOGIN_WITH_BIOMETRICS: requestType<undefined, TokenGrant>('LOGIN_WITH_BIOMETRICS'),
  REFRESH_TOKEN: requestType<undefined, TokenGrant>('REFRESH_TOKEN'),
  RESET_PASSWORD: requestType<{ email: string }>('RESET_PASSWORD'),
  REQUEST_PII_ACCESS_EMAIL: requestType('REQUEST_PII_ACCESS_EMAIL'),
  REQUEST_UNLOCK_CODE: requestType<{ email: string }>('REQUEST_UNLOCK_CODE'),
  SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION: requestType<
    { accountForm: AccountForm },
    Partial<AccountForm>
  >('SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION'),
  CREATE_USER_EMAIL_VERIFICATION: requestType('CREATE_USER_EMAIL_VERIFICATION'),
  VERIFY_USER_EMAIL: requestType<{ email: string; verificationCode: number }>('VERIFY_USER_EMAIL'),
  VERIFY_AND_CREATE_ACCOUNT: requestType<{ verificationCode: string }>('VERIFY_AND_CREATE_ACCOUNT'),
  SHOW_CONFIRMATION_MODAL: requestType<{ showModal: boolean }, { showModal: boolean }>(
    'SHOW_CONFIRMATION_MODAL',
  ),
  SET_IS_TEMPORARY_PASSWORD: requestType<
    { isTemporaryPassword: boolean },
    { isTemporaryPassword: boolean }
  >('SET_IS_TEMPORARY_PASSWORD'),
}

/** Android's notification channels, created when a session starts. */
export const androidChannels = [
  { id: 'CHAT_CHANNEL', channel: { name: 'Chat', priority: 'high' } },
] as const

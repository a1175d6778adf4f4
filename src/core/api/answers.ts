import type { ApiResponse } from '#/core/api/backend'

interface SignInAnswer {
  auth: boolean
  token?: string
  refresh_token?: string
  /** The password was a temporary one. */
  temporary?: boolean
  lastSuccessfulLogin?: string
  /** Why `auth` is false. */
  locked?: boolean
  hasSentCode?: boolean
}

/**
 * What the `data` of each operation's answer holds. Features add the rows of their own records where
 * they define them (`declare module '#/core/api/answers'`); without a row it is unknown.
 */
export interface ApiAnswers {
  loginLocal: SignInAnswer
  getNewRefreshToken: SignInAnswer
  refreshToken: { refreshed?: boolean; token?: string; lastSuccessfulLogin?: string }
  createAccount: Omit<SignInAnswer, 'auth'>
  grantPiiAccess: string
  checkIfEmailUnique: boolean
}

type AnswerTo<Name> = Name extends keyof ApiAnswers ? ApiAnswers[Name] : unknown

/** Operations with what they answer. */
export type Answered<Operations> = {
  [Name in keyof Operations]: Operations[Name] extends (...args: infer Args) => unknown
    ? (...args: Args) => ApiResponse<AnswerTo<Name>>
    : never
}

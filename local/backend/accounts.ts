/*
 * Stores accounts in a database table, with the profile and the login data of each as two JSON
 * texts. Reading parses them into new objects, so callers change a copy and hand the whole account
 * back to be saved. Addresses are tidied both when a profile is made and when one is looked up.
 * Making a profile does not store it: the caller first refuses a taken address, then adds login
 * data and saves.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { HttpError } from '../server/HttpError.ts'
import { database } from '../store/database.ts'
import { records } from '../store/records.ts'

export type Role =
  | 'general'
  | 'dep'
  | 'recruiter'
  | 'role_studentrecruiter'
  | 'manager'
  | 'role_wenlo_mti'
  | 'role_unitmaintenance'
  | 'admin'

/**
 * Parsed from JSON without a check, so a field added here is missing from rows that were saved
 * earlier.
 */
export interface User {
  id: string
  email: string
  contactEmail: string
  cssEmail: string
  firstName: string
  lastName: string
  phoneNumber: string | null
  kmnIdentification: string
  roles: Role[]
  connectionCode: string
  avatar: string | null
  recruiterCode: string
  recruiterComponent: string | null
  recruiterLeadType: string | null
  branchOfService: string | null
  rank: string | null
  website: string
  websiteOverview: string
  facebookUrl: string
  youtubeUrl: string
  linkedInUrl: string
  instagramUrl: string
  twitterUrl: string
  googleBusinessPageUrl: string
  calendarLink: string
  hideLeadsCapture: boolean
  documents: { documentTitle?: string; documentLink?: string }[] | null
  viewedFeatures: string[]
  acceptedPiiVerificationAt: string | null
  squadronName: string | null
  flightName: string | null
  officePhone?: string
  address?: string
  city?: string
  state?: string
  zipCode?: string
}

/** What signing in needs; never answered. */
export interface Login {
  password: string
  /** Wrong passwords in a row. */
  failures: number
  /**
   * Stored beside the count; unlocking has to reset both.
   */
  locked: boolean
  lastLogin: string | null
  /** The sign-in before the last one, which people compare with their own memory. */
  previousLogin: string | null
  /**
   * Works beside the ordinary password, which stays valid. `expires` is in milliseconds, since
   * signing in compares it with `Date.now()`.
   */
  temporary?: { password: string; expires: number }
  /** A change of the password ended all sessions opened before it, but for its own. */
  ended?: { before: string; except: string }
}

export interface Account {
  id: string
  user: User
  login: Login
}

const byId = database.prepare('SELECT id, user, login FROM accounts WHERE id = ?')
const byEmail = database.prepare('SELECT id, user, login FROM accounts WHERE email = ?')
const byCode = database.prepare('SELECT id, user, login FROM accounts WHERE code = ?')
/**
 * Gives no `email` or `code`, though the lookups above search by them: the table has to fill these
 * columns itself. OR REPLACE would delete another row that clashes on a unique column, so look for
 * duplicates before writing.
 */
const write = database.prepare('INSERT OR REPLACE INTO accounts (id, user, login) VALUES (?, ?, ?)')
const erase = database.prepare('DELETE FROM accounts WHERE id = ?')

const read = (row: Record<string, unknown> | undefined): Account | null =>
  row
    ? {
        id: String(row.id),
        user: JSON.parse(String(row.user)) as User,
        login: JSON.parse(String(row.login)) as Login,
      }
    : null

export const tidyEmail = (email: string) => email.trim().toLowerCase()

export const accounts = {
  get: (id: string) => read(byId.get(id)),
  withEmail: (email: string) => read(byEmail.get(tidyEmail(email))),
  withConnectionCode: (code: string) => read(byCode.get(code)),

  // Writes the whole row: saving an account that was read too long ago undoes what was saved in
  // between. Returns the profile alone, which leaves the login data out of answers.
  save(account: Account): User {
    write.run(account.id, JSON.stringify(account.user), JSON.stringify(account.login))
    return account.user
  },

  // The records of a person are filed under the account's id, so they go with it.
  remove(id: string): void {
    erase.run(id)
    records.removeAll(id)
  },
}

const MOST_FAILURES = 5

/** Counts a wrong password; too many in a row lock the account. */
export function countFailure(account: Account): Login {
  // After four failures the next wrong password gives 5, and 5 >= 5 locks. The caller gets the new
  // login data, as the account it passed in stays unchanged.
  const failures = account.login.failures + 1
  const login = { ...account.login, failures, locked: failures >= MOST_FAILURES }
  accounts.save({ ...account, login })
  return login
}

/**
 * For callers that cannot go on without the account: they need no check for null.
 */
export function existing(id: string): Account {
  const account = accounts.get(id)
  if (!account) throw new HttpError(404, 'There is no such user')
  return account
}

export function refuseTaken(email: string, more?: object): void {
  if (accounts.withEmail(email)) {
    throw new HttpError(409, 'A user with that email already exists', more)
  }
}

/** Where mail about the account goes. */
export const mailboxOf = ({ user }: Account) => user.contactEmail || user.email

type Details = Pick<User, 'email' | 'firstName' | 'lastName'>

/** Takes what it names and no more: forms also hold passwords. */
export function newUser({ email, firstName, lastName }: Details): User {
  // The connection code is compared with stored accounts only, so it is not reserved until this
  // user is saved.
  return {
    id: randomUUID(),
    contactEmail: '',
    cssEmail: '',
    phoneNumber: null,
    kmnIdentification: '',
    roles: ['general'],
    connectionCode: freeConnectionCode(),
    avatar: null,
    recruiterCode: '',
    recruiterComponent: null,
    recruiterLeadType: null,
    branchOfService: null,
    rank: null,
    website: '',
    websiteOverview: '',
    facebookUrl: '',
    youtubeUrl: '',
    linkedInUrl: '',
    instagramUrl: '',
    twitterUrl: '',
    googleBusinessPageUrl: '',
    calendarLink: '',
    hideLeadsCapture: false,
    documents: null,
    viewedFeatures: [],
    acceptedPiiVerificationAt: null,
    squadronName: null,
    flightName: null,
    firstName,
    lastName,
    email: tidyEmail(email),
  }
}

/**
 * The upper bound is exclusive, so a code has exactly twelve digits and no leading zero. With 900
 * billion to choose from, a second try is rare.
 */
function freeConnectionCode(): string {
  const code = String(randomInt(100_000_000_000, 1_000_000_000_000))
  return accounts.withConnectionCode(code) ? freeConnectionCode() : code
}

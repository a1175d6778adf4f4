import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { accounts, newUser, type User } from '../backend/accounts.ts'
import { hash } from '../backend/passwords.ts'
import { empty } from '../store/database.ts'
import { files } from '../store/files.ts'
import { records } from '../store/records.ts'
import { at } from './dates.ts'

export type Account = Partial<User> &
  Pick<User, 'id' | 'email' | 'firstName' | 'lastName' | 'connectionCode'>

/** What a file of `people/` exports. All accounts are there before anything else is planted. */
interface Feature {
  accounts?: Account[]
  plant?: () => void
}

const PASSWORD = 'Passw0rd!'
const FOLDER = join(import.meta.dirname, 'people')

const sources = readdirSync(FOLDER)
  .sort()
  .map((file) => join(FOLDER, file))
const features: Feature[] = await Promise.all(sources.map((file) => import(file)))

const seedHash = createHash('sha256')
for (const file of sources) seedHash.update(readFileSync(file))
const SEED = seedHash.digest('base64url')

/** Plants the seed at the first start. What people made of it since is theirs. */
export function plantOnce(): void {
  const planted = records.get<{ seed: string }>('service', 'planted')
  if (!planted) plant()
  else if (planted.seed !== SEED) {
    console.log(
      'There are new demo people. To meet them, delete .local: what you changed goes too.',
    )
  }
}

/** Back to the seed, whatever was there. Runs inside a transaction. */
export function plant(): void {
  empty()
  // One hash serves all: it takes longer than everything else here.
  const password = hash(PASSWORD)
  for (const feature of features)
    for (const account of feature.accounts ?? []) plantAccount(account, password)
  for (const feature of features) feature.plant?.()
  records.put('service', 'planted', { seed: SEED })
}

function plantAccount(account: Account, password: string): void {
  const { id } = account
  const avatar = account.avatar ? `${id}/${account.avatar}` : null
  const user = { ...newUser(account), ...account, avatar }
  if (avatar) {
    const bytes = readFileSync(join(import.meta.dirname, '../media/people', account.avatar ?? ''))
    files.put(`avatar/${avatar}`, { type: 'image/jpeg', bytes })
  }
  const login = { password, failures: 0, locked: false, lastLogin: at(-2), previousLogin: null }
  accounts.save({ id, user, login })
}

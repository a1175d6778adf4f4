import { readdir } from 'node:fs/promises'
import { join } from 'node:path'

export type Entry = Record<string, unknown>

const FOLDER = join(import.meta.dirname, '../seed/content')

interface Seed {
  default: Entry | Entry[]
  /** How many entries the service answers at most when a query names no page size. */
  pageSize?: number
}

/** Every file of the seed is a collection, named by its path; one that holds a record is that record. */
const files = (await readdir(FOLDER, { recursive: true })).filter((file) => file.endsWith('.ts'))
const collections = new Map(
  await Promise.all(
    files.map(async (file) => {
      const seed = (await import(join(FOLDER, file))) as Seed
      return [file.slice(0, -'.ts'.length).replaceAll('\\', '/'), seed] as const
    }),
  ),
)

export const contentOf = (name: string) => collections.get(name)?.default

export const pageSizeOf = (name: string) =>
  collections.get(name)?.pageSize ?? Number.POSITIVE_INFINITY

export function listOf(name: string): Entry[] {
  const content = contentOf(name)
  return Array.isArray(content) ? content : []
}

/** Where the legacy names are more than the same letters without dashes. */
const FORMER_NAMES: Record<string, string> = {
  packinglist: 'packing-lists',
  question: 'questions',
  news: 'news-items',
  initialfitnesstests: 'ifts',
  workoutcardsubcategories: 'workout-card-subs',
  'atp/personalfinances': 'atp/personal-finance',
}

const plain = (name: string) => name.replaceAll('-', '').toLowerCase()
const byPlainName = new Map([...collections.keys()].map((name) => [plain(name), name]))

/** The name that a collection of the legacy generation has today. */
export const currentName = (former: string) =>
  FORMER_NAMES[plain(former)] ?? byPlainName.get(plain(former)) ?? former

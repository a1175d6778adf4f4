import type { bmtWeek } from '#/core/cms/operations/flights'

export type BmtWeek = ReturnType<typeof bmtWeek>

import type { game } from '#/core/cms/operations/home'

export type Game = ReturnType<typeof game>

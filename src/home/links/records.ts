import type { contentLink, linkCategory } from '#/core/cms/operations/home'

export type ContentLink = ReturnType<typeof contentLink>

export type LinkCategory = ReturnType<typeof linkCategory>

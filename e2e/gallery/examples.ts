import type { ComponentType } from 'react'
import { banners } from './banners.tsx'
import { base } from './base.tsx'
import { buttons } from './buttons.tsx'
import { cards } from './cards.tsx'
import { choices } from './choices.tsx'
import { dialogs } from './dialogs.tsx'
import { forms } from './forms.tsx'
import { headers } from './headers.tsx'
import { helpers } from './helpers.tsx'
import { lists } from './lists.tsx'
import { maps } from './maps.tsx'
import { media } from './media.tsx'
import { moreLists } from './moreLists.tsx'
import { panels } from './panels.tsx'
import { sliders } from './sliders.tsx'
import { swipes } from './swipes.tsx'
import { toasts } from './toasts.tsx'

/** Widgets by name, each drawn in the states worth a look. */
export type Examples = Readonly<Record<string, ComponentType>>

/** The pages of the gallery. A new widget joins the file of its page, or brings a page of its own. */
export const pages: Readonly<Record<string, Examples>> = {
  banners,
  base,
  buttons,
  cards,
  choices,
  dialogs,
  forms,
  headers,
  helpers,
  lists,
  maps,
  media,
  moreLists,
  panels,
  sliders,
  swipes,
  toasts,
}

/*
 * Derives both record types from what the CMS operations return, so a changed return type carries
 * over without an edit here.
 */
import type { religiousServiceCategory, religiousServiceInfo } from '#/core/cms/operations/training'

export type ReligiousServiceCategory = ReturnType<typeof religiousServiceCategory>
export type ReligiousServiceInfo = ReturnType<typeof religiousServiceInfo>

import { BUSINESS_PAGE_PREFIXES } from '#/components/form/errors'

/** Social networks with the fixed part of their profile URLs. */
export const socialNetworks = [
  { name: 'facebookUrl', label: 'Facebook', urlDomain: 'facebook.com' },
  { name: 'twitterUrl', label: 'Twitter', urlDomain: 'twitter.com' },
  { name: 'instagramUrl', label: 'Instagram', urlDomain: 'instagram.com' },
  { name: 'linkedInUrl', label: 'LinkedIn', urlDomain: 'linkedin.com/in' },
  { name: 'youtubeUrl', label: 'YouTube', urlDomain: 'youtube.com' },
] as const

export const businessPageTooltip = `The URL of a business profile must start with ${BUSINESS_PAGE_PREFIXES.join(' or ')}.`

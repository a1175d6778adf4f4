import type { Updates } from '#/platform/updates'

export const updates: Updates = { isEmergencyLaunch: false, channel: null }

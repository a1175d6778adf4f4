import type { Updates } from './updates'

export const updates: Updates = { isEmergencyLaunch: false, channel: null }

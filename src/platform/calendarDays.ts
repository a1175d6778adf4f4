import { Platform } from 'react-native'

interface Span {
  startDate: Date
  endDate: Date
}

const utcDay = (date: Date, later = 0) =>
  new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + later))

const toLocalDay = (date: Date) =>
  new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())

const fromLocalDay = (date: Date) =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))

// To the app an event that lasts all day goes from one UTC day through another. To iOS these are
// days of the device's time zone. Android keeps them, but ends with the day after the last.

export const writeDays = ({ startDate, endDate }: Span): Span =>
  Platform.OS === 'ios'
    ? { startDate: toLocalDay(startDate), endDate: toLocalDay(endDate) }
    : { startDate: utcDay(startDate), endDate: utcDay(endDate, 1) }

export const readDays = ({ startDate, endDate }: Span): Span =>
  Platform.OS === 'ios'
    ? { startDate: fromLocalDay(startDate), endDate: fromLocalDay(endDate) }
    : { startDate: utcDay(startDate), endDate: utcDay(endDate, -1) }

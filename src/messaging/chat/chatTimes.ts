import { calendar, type DateInput, formatDate } from '#/core/dates/dates'

/** Above a block of messages: "Today" and "14:05". */
export const formatTimestampForChat = (date: DateInput, now: number) => ({
  date: calendar(
    date,
    {
      sameDay: 'Today',
      lastDay: 'Yesterday',
      lastWeek: 'Last {eeee}',
      sameElse: '{MM/dd/yyyy}',
    },
    now,
  ),
  time: formatDate(date, 'HH:mm'),
})

/** In the list of chats: "Yesterday at 14:05". */
export const formatTimestampForList = (date: DateInput, now: number) =>
  calendar(
    date,
    {
      sameDay: 'Today at {HH:mm}',
      lastDay: 'Yesterday at {HH:mm}',
      lastWeek: 'Last {eeee} at {HH:mm}',
      sameElse: '{MM/dd/yyyy}',
    },
    now,
  )

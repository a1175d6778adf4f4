import { joinRoom, MESSAGE, ROOM } from '../../backend/chatrooms.ts'
import { notify, SETTING } from '../../backend/notifications.ts'
import { records, timeKey } from '../../store/records.ts'
import { at, DAY, MINUTE } from '../dates.ts'

interface Notification {
  daysAgo: number
  title: string
  message: string
  data: { notificationType: string; [field: string]: unknown }
  read?: true
}

const notifications: Record<string, Notification[]> = {
  'user-general': [
    {
      daysAgo: 1,
      title: 'New photos of flight 412',
      message: 'The first week is over. See how your trainee is doing.',
      data: { notificationType: 'Flight', searchId: 'flightsv2_3', id: 3, name: '412' },
    },
    {
      daysAgo: 8,
      title: "What's new in Vantor",
      message: 'Find out what the latest version brings.',
      data: { notificationType: "What's New" },
      read: true,
    },
  ],
  'user-dep': [
    {
      daysAgo: 0.2,
      title: 'Your weekly video',
      message: 'What the first day at Brennick looks like.',
      data: { notificationType: 'weeklyVideo', url: '/site/videos/first-day' },
    },
    {
      daysAgo: 0.04,
      title: 'Dana Whitlock',
      message: 'Bring a pair that you have run in for a month.',
      data: { notificationType: 'Chat', chatId: 'room-2', chatType: 'Chatroom' },
    },
    {
      daysAgo: 3,
      title: 'Ten weeks to go',
      message: 'Start with the packing list: most of it can wait, some of it cannot.',
      data: { notificationType: 'bmtPreperationReminder', url: '/site/prepare' },
    },
    {
      daysAgo: 5,
      title: 'Is everything still right?',
      message: 'Check your phone number before you leave.',
      data: { notificationType: 'Your Profile' },
    },
    {
      daysAgo: 12,
      title: 'Achievement earned',
      message: 'You have signed in five times.',
      data: { notificationType: 'Achievement', achievementName: 'login' },
      read: true,
    },
  ],
  'user-recruiter': [
    {
      daysAgo: 2,
      title: 'A member has no start date',
      message: 'Lena Brooks is waiting for training, but no date is set.',
      data: { notificationType: 'Missing EAD' },
    },
    {
      daysAgo: 0.5,
      title: 'New leads',
      message: 'Two people left their details with you this week.',
      data: { notificationType: 'LEADS_LIST' },
    },
    {
      daysAgo: 0.9,
      title: 'Jonah Reyes',
      message: 'Jonah has entered a new weight. A word from you helps.',
      data: { notificationType: 'Measurement', recruitId: 'user-dep' },
    },
    {
      daysAgo: 1.5,
      title: 'Tomorrow: Riverbend High School Career Day',
      message: 'Your QR code for it is ready to print.',
      data: {
        notificationType: 'UpcomingTalluxEvent',
        qrCode: {
          id: 'user-recruiter',
          sort: 'qr_talluxEvent_1',
          qrType: 'talluxEvent',
          name: 'Riverbend High School Career Day',
          description: 'Table by the main entrance, from first bell.',
          address: '40 School Lane, Columbus, OH',
          start: at(1, 14),
          end: at(1, 19),
        },
      },
    },
    {
      daysAgo: 4,
      title: 'Events of the month',
      message: 'Three events are coming up. Have a look at their QR codes.',
      data: { notificationType: 'UpcomingTalluxEvents' },
    },
    {
      daysAgo: 9,
      title: 'Complete your profile',
      message: 'Members like to know where you have served.',
      data: { notificationType: 'Complete Your Profile' },
    },
  ],
  'user-student': [
    {
      daysAgo: 2,
      title: 'How was it?',
      message: 'Rate the Campus Career Fair.',
      data: { notificationType: 'Event', eventId: 'events_4', name: 'Campus Career Fair' },
    },
  ],
  'user-manager': [
    {
      daysAgo: 6,
      title: 'Last week in the league',
      message: 'See how your offices did.',
      data: { notificationType: 'Leaderboard' },
    },
  ],
  'user-admin': [
    {
      daysAgo: 1,
      title: 'Visitor center',
      message: 'Opens an hour later this week.',
      data: {
        notificationType: 'MassAlert',
        title: 'Visitor center',
        body: 'The visitor center at Brennick opens an hour later this week.',
        link: '/site/notices/visitor-center',
      },
    },
  ],
}

/** Notification settings that are switched off. */
const silenced: Record<string, string[]> = {
  'user-recruiter': ['whatsNew'],
}

type Line = [from: string, minutesAgo: number, text: string]

interface Room {
  name: string
  type: 'atp' | 'direct' | 'default'
  members: string[]
  lines: Line[]
}

/** Rooms belong to their first member. */
const rooms: Room[] = [
  {
    name: 'Riverbend members',
    type: 'atp',
    members: ['user-recruiter', 'user-dep', 'user-lena'],
    lines: [
      [
        'user-recruiter',
        2900,
        'Fitness morning is on Saturday at eight. Bring water and a friend.',
      ],
      ['user-lena', 2840, 'I will be there. Can my brother come along?'],
      ['user-recruiter', 2835, 'Of course he can.'],
    ],
  },
  {
    name: 'Dana and Jonah',
    type: 'direct',
    members: ['user-recruiter', 'user-dep'],
    lines: [
      ['user-dep', 1500, 'Do I need new running shoes before I leave, or do I get some there?'],
      [
        'user-recruiter',
        55,
        'Bring a pair that you have run in for a month. New ones give blisters.',
      ],
    ],
  },
]

export function plant(): void {
  for (const [id, settings] of Object.entries(silenced))
    for (const setting of settings) records.put(id, SETTING + setting, { enabled: false })
  for (const [id, own] of Object.entries(notifications))
    for (const { daysAgo, read, ...news } of own)
      notify(id, '', news, Date.now() - daysAgo * DAY, !read)
  rooms.forEach(plantRoom)
}

function plantRoom({ name, type, members, lines }: Room, index: number): void {
  const id = `room-${index + 1}`
  const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString()
  records.put(id, ROOM, {
    name,
    type,
    createdBy: members[0],
    updatedAt: ago(lines.at(-1)?.[1] ?? 0),
  })
  for (const member of members) {
    const own = lines.findLast(([from]) => from === member)
    joinRoom(id, member, ago(own?.[1] ?? 9000))
  }
  for (const [userId, minutes, message] of lines) {
    const key = MESSAGE + timeKey(Date.now() - minutes * MINUTE)
    records.put(id, key, { userId, message, updatedAt: ago(minutes) })
  }
}

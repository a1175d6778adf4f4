/*
 * Plants notifications, switched-off notification settings and chat rooms with their messages and
 * attachments. Ages are given in days or minutes before now and turned into times while planting,
 * so the conversations look recent on each run. A room is written first, then its members join
 * with a time that decides what is still new to them, then its lines are planted in order. Lines
 * that name a media file have its bytes stored as well, and the message carries the attachment's
 * id and type.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { acceptPolicy } from '../../backend/chatrooms.ts'
import { notify, SETTING } from '../../backend/notifications.ts'
import { joinRoom, plantMessage, ROOM } from '../../backend/rooms.ts'
import { files } from '../../store/files.ts'
import { records } from '../../store/records.ts'
import { at, DAY, MINUTE } from '../dates.ts'

/**
 * The age may be a fraction: 0.04 days is about 58 minutes. Leaving out read means the
 * notification is still unread.
 */
interface Notification {
  daysAgo: number
  title: string
  message: string
  data: { notificationType: string; [field: string]: unknown }
  read?: true
}

/**
 * A chat notification points to its room by id, and ids come from positions in rooms: 'room-2' is
 * the second entry. Inserting a room before it would send the notification to another chat.
 */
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

/**
 * The file is a name in the media folder. Lines of a room go from oldest to newest, because
 * plantRoom takes the last one as the latest.
 */
type Line = [from: string, minutesAgo: number, text: string, file?: string]

interface Room {
  name: string
  type: 'atp' | 'direct' | 'default'
  members: string[]
  lines: Line[]
  /** Nothing in it is unread. */
  read?: true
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
  {
    name: 'Saturday runners',
    type: 'default',
    members: ['user-recruiter', 'user-dep', 'user-general'],
    read: true,
    lines: [
      ['user-recruiter', 8700, 'Who is in for a run by the river on Saturday?'],
      ['user-general', 8691, 'Me! How far?'],
      ['user-recruiter', 8690, 'Two miles, slowly. Nobody is left behind.'],
      ['user-dep', 8688, 'Count me in.'],
      ['user-dep', 8688, 'I still walk the last part, though.'],
      ['user-recruiter', 4300, '', 'track.jpg'],
      ['user-recruiter', 4299, 'We meet here, by the second gate.'],
      ['user-general', 4297, 'Is there somewhere to leave a bag?'],
      ['user-recruiter', 4296, 'In my car. The plan for the next weeks:', 'letter.pdf'],
      ['user-dep', 4295, 'Thanks! I had this one in mind: https://valdren.example/fitness'],
      ['user-general', 4200, '', 'flyover.mp4'],
      ['user-general', 4199, 'Look what flew over us this morning.'],
      ['user-recruiter', 150, 'Same time this week?'],
    ],
  },
  {
    name: 'Ruth and Dana',
    type: 'direct',
    members: ['user-manager', 'user-recruiter'],
    read: true,
    lines: [
      ['user-manager', 10_300, 'The fair went well. Thank you for standing in.'],
      ['user-recruiter', 10_290, 'Eleven cards filled in. I will call them this week.'],
    ],
  },
  {
    name: 'Office of the Riverbend area',
    type: 'default',
    members: ['user-manager', 'user-recruiter', 'user-instructor'],
    read: true,
    lines: yearsOfTalk(5000),
  },
  {
    name: 'Campus members',
    type: 'atp',
    members: ['user-student'],
    lines: [
      ['user-student', 5800, 'Welcome! Ask me anything here. I left for training once, too.'],
    ],
  },
]

/** A chat as long as some become, to see that it stays quick. */
function yearsOfTalk(count: number): Line[] {
  // These lists live inside the function because rooms calls it while the module loads. Constants
  // declared below rooms would not be set yet, and reading them would throw.
  const people = ['user-manager', 'user-recruiter', 'user-recruiter', 'user-instructor']
  const texts = [
    'Good morning.',
    'Who has the keys to the second car?',
    'They are in the drawer.',
    'I am at the high school until noon, then back at the office.',
    'Can somebody take the two o’clock visitor? Her name is Amira, and she has questions about nursing.',
    'I can.',
    'Thanks!',
    'The new leaflets are here. They look good, but the phone number on the back is still the old one.',
    'I will tell the printer.',
    'See you tomorrow.',
  ]
  return Array.from({ length: count }, (_, index) => {
    // Counts down so that the oldest line comes first. Of 5000 lines, the first is 9000 + 15000 +
    // 500 * 200 = 124000 minutes old, about 86 days, and the last is 9003 minutes old.
    const left = count - index
    // A few minutes apart, with a pause after every tenth.
    const minutesAgo = 9000 + left * 3 + Math.floor(left / 10) * 200
    // The division by three breaks up a plain rotation, so the same person sometimes writes twice
    // in a row: indexes 2 and 3 both give entry 2. The recruiter is listed twice and writes half
    // of the lines.
    const from = people[(index * 7 + Math.floor(index / 3)) % people.length] ?? ''
    return [from, minutesAgo, texts[index % texts.length] ?? '']
  })
}

/** The others are asked when they first open a chat. */
const informed = ['user-recruiter', 'user-dep', 'user-lena', 'user-manager']

export function plant(): void {
  for (const [id, settings] of Object.entries(silenced))
    for (const setting of settings) records.put(id, SETTING + setting, { enabled: false })
  // Taking daysAgo and read out leaves title, message and data as the news to send. The last
  // argument is true for whatever is not marked as read.
  for (const [id, own] of Object.entries(notifications))
    for (const { daysAgo, read, ...news } of own)
      notify(id, '', news, Date.now() - daysAgo * DAY, !read)
  for (const id of informed) acceptPolicy(id, 1)
  rooms.forEach(plantRoom)
}

/**
 * The id comes from the position in rooms, starting at room-1, so reordering the list renames
 * rooms.
 */
function plantRoom({ name, type, members, lines, read }: Room, index: number): void {
  const id = `room-${index + 1}`
  const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString()
  // The age in minutes of the newest line; a room without lines counts as updated now.
  const latest = lines.at(-1)?.[1] ?? 0
  records.put(id, ROOM, { name, type, createdBy: members[0], updatedAt: ago(latest) })
  for (const member of members) {
    const own = lines.findLast(([from]) => from === member)
    // In a read room, everyone's time is five minutes after the last line: 150 minutes ago becomes
    // 145. Otherwise it is the member's own last line, so later ones from others stay new. In the
    // second room one member wrote 1500 minutes ago and the answer came 55 minutes ago, so that
    // answer is new. Someone who never wrote gets 9000 minutes, which is before every line of the
    // rooms not marked as read.
    joinRoom(id, member, ago(read ? latest - 5 : (own?.[1] ?? 9000)))
  }
  // Two lines that are both 8688 minutes old end up at least a millisecond apart through their
  // index. Within this callback, at is that number and hides the imported function.
  lines.forEach(([userId, minutes, message, file], line) => {
    // Lines of one minute keep their order.
    const at = Date.now() - minutes * MINUTE + line
    // Without a file the spread adds nothing. With one, room and line number keep the id unique
    // even if a file is used twice, as in room-3/5/track.jpg.
    plantMessage(id, at, { userId, message, ...(file && plantFile(`${id}/${line}/${file}`, file)) })
  })
}

const types: Record<string, string> = { jpg: 'image/jpg', mp4: 'video/mp4', pdf: 'file/pdf' }

/**
 * Stores the bytes and returns the two fields that the message needs to refer to them. The path is
 * relative to this module's folder, and a file that cannot be read throws, which ends the
 * planting. An extension absent from types gives an empty type.
 */
function plantFile(attachmentId: string, file: string) {
  const type = types[file.split('.').at(-1) ?? ''] ?? ''
  const bytes = readFileSync(join(import.meta.dirname, '../../media', file))
  files.put(`chat/${attachmentId}`, { type, bytes })
  return { attachmentId, attachmentType: type }
}

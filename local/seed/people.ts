/*
 * Holds the demo content as plain data: people with their belongings, the connections between
 * them, and their chat rooms. Nothing is written to a store here; the exported arrays only
 * describe what should exist. User ids tie the parts together: connections, room members, chat
 * lines and some notifications name a person by the id in `people`. These ids are plain strings,
 * so the compiler doesn't notice when one is renamed in a single place. Most dates come from the
 * helpers in `dates.ts` or are given as an age, and they are worked out once, when the module
 * loads.
 */
import type { User } from '../backend/accounts.ts'
import type { CheckIn } from '../backend/events.ts'
import type { History } from '../backend/experience.ts'
import type { FollowedFlight } from '../backend/flights.ts'
import type { Lead, Referral } from '../backend/leads.ts'
import { at, born, dayAsNumber } from './dates.ts'

/**
 * A record that tells its age instead of its timestamps: `createdAt` and `updatedAt` are taken out
 * of T and `daysAgo` is required in their place. The other fields keep the types they have in T,
 * so a new required field in `Lead` or `Referral` shows up here as a type error.
 */
type Own<T> = Omit<T, 'createdAt' | 'updatedAt'> & { daysAgo: number }

/**
 * One account with what belongs to it. Only `user` is required: `user-samir` and `user-grace` have
 * nothing else, so code that reads the other fields has to cope with their absence. Fields typed
 * as `object` aren't checked for their content, while those with a named type are.
 */
export interface Person {
  /**
   * Any field of `User` may be left out except the picked ones, which stay as strict as `User`
   * declares them. The `id` is what the rest of the data refers to, and `connectionCode` differs
   * for each person here. `roles` is left out for `user-general`, `user-samir` and `user-grace`;
   * where it is given, it starts with 'general'.
   */
  user: Partial<User> & Pick<User, 'id' | 'email' | 'firstName' | 'lastName' | 'connectionCode'>
  /** A file of `media/people`. */
  avatar?: string
  /**
   * The type `object` accepts any set of fields, so a misspelled one passes the compiler. Values
   * vary as well: `weight` is the number 138 for `user-general` and the text '172' for `user-dep`,
   * and `gpa` is text. `born` takes year, month and day, in that order.
   */
  assessment?: object
  /**
   * Yes-or-no answers, given for `user-general` and `user-dep` only. The two sets differ in
   * `wantsInsurance` alone, true for the first and false for the second. The field names aren't
   * checked by the compiler.
   */
  zodavavavi?: object
  /**
   * Days are counted from today: `dayAsNumber(70)` lies ten weeks ahead, in line with the reminder
   * that `user-dep` gets. The weight log runs from newest to oldest (-2, -16, -44), and its first
   * weight equals the one in the assessment. `user-lena` has scores but no start date, because a
   * notification of the recruiter says that hers is missing. Workout progress belongs in
   * `people/fitness.ts`, which spreads its plan over the stored 'training' group of `user-dep`, so
   * the plan's values win.
   */
  training?: object
  /**
   * Checked against `History`, unlike the assessment. The dates are fixed ISO strings, so they
   * don't move along with today as the events do. Lists with more than one entry run from newest
   * to oldest: the first rank, TSgt, is the one in `user.rank`, and the first post has `endDate:
   * null` because it still goes on.
   */
  history?: History
  /**
   * Five fields are required to describe an event; the rest of a check-in, such as `attended` and
   * `rating`, is optional. Each person carries a full copy, so a change to `events_2` has to be
   * made for both `user-dep` and `user-recruiter`, and again in `people/home.ts`, which lists the
   * same visits. An event that runs past midnight needs the next day in its end: `at(5, 23)` to
   * `at(6, 1)` lasts two hours.
   */
  events?: (Pick<CheckIn, 'eventId' | 'name' | 'location' | 'startDate' | 'endDate'> &
    Partial<CheckIn>)[]
  /** Notification settings that are switched off. */
  silenced?: string[]
  /** Achievements: how often, and how often it takes. */
  achievements?: Record<string, [progress: number, goal: number]>
  /**
   * The same lists stand in `people/flights.ts`, so change both together. `flightNumber` and
   * `flightId` are different things: flight '412' has the id '3'. The id is text here, while the
   * notification about that flight carries it as the number 3.
   */
  flights?: FollowedFlight[]
  /**
   * `daysAgo` may be a fraction: 0.2 is nearly five hours and 0.04 about 58 minutes. The entries
   * aren't sorted by age; those of the recruiter start with 2, 0.5, 0.9. `read` is either true or
   * left out, so an unread notification has no such field.
   */
  notifications?: { daysAgo: number; title: string; message: string; data: Data; read?: true }[]
  /**
   * Only `user-recruiter` has leads. Their ages of 1 and 4 days fit the notification that says two
   * people left their details this week; another lead, or one older than seven days, would make
   * that text wrong. The people named in them have no account in `people`.
   */
  leads?: Own<Lead>[]
  /**
   * Kept apart from the leads and not counted in the notification about them. An open one has
   * `completed: false`, and its age is given in the same way as that of a lead.
   */
  referrals?: Own<Referral>[]
}

/**
 * Which other fields are present depends on `notificationType`: 'Chat' comes with `chatId` and
 * `chatType`, 'Event' with `eventId` and `name`, 'Leaderboard' with nothing more. The type is an
 * ordinary string in mixed styles, such as 'LEADS_LIST' and 'Missing EAD', so the compiler can't
 * catch a wrong one. Values are `unknown` and have to be narrowed before use.
 */
type Data = { notificationType: string; [field: string]: unknown }

/** The people that one can sign in as, then those they know. All have the same password. */
export const people: Person[] = [
  {
    user: {
      id: 'user-general',
      email: 'general@demo.test',
      firstName: 'Maya',
      lastName: 'Ellison',
      phoneNumber: '6145550101',
      connectionCode: '310044200101',
    },
    assessment: {
      dateOfBirth: born(2005, 8, 19),
      height: 66,
      weight: 138,
      maritalStatus: 'single',
      dependents: 0,
      citizenship: 'citizen',
      school: 'Northgate High School',
      degree: 'highSchool',
      gpa: '3.4',
      priorMilitary: false,
    },
    zodavavavi: { relocate: true, wantsInsurance: true, partTime: false, fullTime: true },
    events: [
      {
        eventId: 'events_3',
        name: 'Open Day at the Riverbend Office',
        location: 'Riverbend Recruiting Office',
        startDate: at(9, 15),
        endDate: at(9, 21),
      },
    ],
    achievements: { login: [2, 5], share_app: [0, 3] },
    flights: [{ flightNumber: '412', flightId: '3' }],
    notifications: [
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
  },
  {
    user: {
      id: 'user-dep',
      email: 'dep@demo.test',
      firstName: 'Jonah',
      lastName: 'Reyes',
      roles: ['general', 'dep'],
      phoneNumber: '6145550102',
      connectionCode: '310044200102',
      squadronName: 'Riverbend Squadron',
    },
    assessment: {
      dateOfBirth: born(2006, 3, 4),
      height: 70,
      weight: '172',
      maritalStatus: 'single',
      dependents: 0,
      citizenship: 'citizen',
      school: 'Riverbend College',
      degree: 'college',
      specialty: 'Science, Technology, Engineering, Math',
      gpa: '3.1',
      priorMilitary: false,
    },
    zodavavavi: { relocate: true, wantsInsurance: false, partTime: false, fullTime: true },
    training: {
      trainingStartDate: dayAsNumber(70),
      availabilityDate: dayAsNumber(35),
      qtScore: 72,
      mechanicalScore: 61,
      adminScore: 58,
      generalScore: 66,
      engineeringScore: 64,
      weightLog: [
        { weight: '172', weightEntryDate: dayAsNumber(-2) },
        { weight: '174', weightEntryDate: dayAsNumber(-16) },
        { weight: '178', weightEntryDate: dayAsNumber(-44) },
      ],
      ptHistory: [],
      packingList: [],
      financeList: [],
    },
    events: [
      {
        eventId: 'events_1',
        name: 'Delayed Entry Fitness Morning',
        location: 'Riverbend Park',
        startDate: at(-20, 13),
        endDate: at(-20, 15),
        attended: true,
        rating: 4,
      },
      {
        eventId: 'events_2',
        name: 'Delayed Entry Family Evening',
        location: 'Riverbend Recruiting Office',
        startDate: at(5, 23),
        endDate: at(6, 1),
      },
    ],
    achievements: { login: [5, 5], star_student: [1, 3], workout_beginner: [0, 4] },
    notifications: [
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
  },
  {
    user: {
      id: 'user-recruiter',
      email: 'recruiter@demo.test',
      cssEmail: 'staff.riverbend@demo.test',
      firstName: 'Dana',
      lastName: 'Whitlock',
      roles: ['general', 'recruiter'],
      phoneNumber: '6145550103',
      kmnIdentification: '1034567892',
      connectionCode: '310044200103',
      recruiterCode: 'RBND07',
      recruiterComponent: 'VD',
      recruiterLeadType: 'Enlisted Accession',
      branchOfService: 'VD',
      rank: 'TSgt',
      website: 'https://riverbend.example',
      websiteOverview:
        'I grew up three streets from the office and joined at nineteen. Ask me anything, also what I would do differently.',
      hideLeadsCapture: false,
      documents: [
        { documentTitle: 'What to bring', documentLink: 'https://riverbend.example/bring.pdf' },
      ],
      acceptedPiiVerificationAt: at(-200),
      viewedFeatures: ['MESSAGES', 'CONNECTIONS'],
      squadronName: 'Riverbend Squadron',
      flightName: 'Center Street Flight',
      officePhone: '6145550150',
      address: '118 Center Street',
      city: 'Columbus',
      state: 'OH',
      zipCode: '43215',
    },
    avatar: 'dana.jpg',
    assessment: { dateOfBirth: born(1991, 11, 2), height: 67, citizenship: 'citizen' },
    history: {
      civilianEducation: [
        {
          degree: 'Communication Studies',
          school: 'Scioto Evening College',
          typeOfDegree: "Bachelor's",
          graduationDate: '2018-05-12T17:00:00.000Z',
          notes: 'Evening classes, finished while serving.',
        },
      ],
      militaryEducation: [
        {
          school: 'Recruiter Course',
          location: 'Brennick',
          completionDate: '2021-02-19T18:00:00.000Z',
          notes: '',
        },
        {
          school: 'Leadership School',
          location: 'Brennick',
          completionDate: '2017-09-01T17:00:00.000Z',
          notes: 'Distinguished graduate',
        },
      ],
      militaryServiceExperience: [
        {
          dutyTitle: 'Enlisted Accessions Recruiter',
          dutyStation: 'Columbus, Ohio',
          vdsc: '61P',
          startDate: '2021-03-01T18:00:00.000Z',
          endDate: null,
        },
        {
          dutyTitle: 'Air Traffic Controller',
          dutyStation: 'Portland, Maine',
          vdsc: '14C',
          startDate: '2012-06-04T17:00:00.000Z',
          endDate: '2021-02-01T18:00:00.000Z',
        },
      ],
      militaryServiceRank: [
        { rank: 'TSgt', date: '2022-08-01T17:00:00.000Z' },
        { rank: 'SSgt', date: '2017-04-01T17:00:00.000Z' },
      ],
    },
    events: [
      {
        eventId: 'events_2',
        name: 'Delayed Entry Family Evening',
        location: 'Riverbend Recruiting Office',
        startDate: at(5, 23),
        endDate: at(6, 1),
      },
      {
        eventId: 'events_3',
        name: 'Open Day at the Riverbend Office',
        location: 'Riverbend Recruiting Office',
        startDate: at(9, 15),
        endDate: at(9, 21),
      },
    ],
    silenced: ['whatsNew'],
    achievements: { login: [5, 5], share_career: [3, 3], first_connection: [1, 1] },
    notifications: [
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
    leads: [
      {
        fastTrack: true,
        contactType: 'QR',
        firstName: 'Hector',
        lastName: 'Salas',
        email: 'hector.salas@demo.test',
        phoneNumber: '6145550121',
        daysAgo: 1,
      },
      {
        fastTrack: false,
        contactType: 'SMS',
        firstName: 'Ivy',
        lastName: 'Tran',
        email: 'ivy.tran@demo.test',
        phoneNumber: '6145550122',
        daysAgo: 4,
      },
    ],
    referrals: [
      {
        completed: false,
        firstName: 'Noel',
        lastName: 'Baptiste',
        email: 'noel.baptiste@demo.test',
        phoneNumber: '6145550123',
        daysAgo: 3,
      },
    ],
  },
  {
    // Has an event to rate: signing in asks for it.
    user: {
      id: 'user-student',
      email: 'student@demo.test',
      firstName: 'Theo',
      lastName: 'Marsh',
      roles: ['general', 'recruiter', 'role_studentrecruiter'],
      phoneNumber: '6145550104',
      connectionCode: '310044200104',
      recruiterCode: 'RBND12',
      recruiterComponent: 'VDR',
      recruiterLeadType: 'Line Officer',
      branchOfService: 'VD',
      rank: 'C1C',
      acceptedPiiVerificationAt: at(-30),
    },
    events: [
      {
        eventId: 'events_4',
        name: 'Campus Career Fair',
        location: 'Student Union Ballroom',
        startDate: at(-3, 16),
        endDate: at(-3, 22),
      },
    ],
    achievements: { login: [1, 5] },
    notifications: [
      {
        daysAgo: 2,
        title: 'How was it?',
        message: 'Rate the Campus Career Fair.',
        data: { notificationType: 'Event', eventId: 'events_4', name: 'Campus Career Fair' },
      },
    ],
  },
  {
    user: {
      id: 'user-manager',
      email: 'manager@demo.test',
      contactEmail: 'ruth.calloway@demo.test',
      firstName: 'Ruth',
      lastName: 'Calloway',
      roles: ['general', 'manager'],
      phoneNumber: '6145550105',
      connectionCode: '310044200105',
      rank: 'Maj',
      branchOfService: 'VD',
    },
    achievements: { login: [5, 5] },
    notifications: [
      {
        daysAgo: 6,
        title: 'Last week in the league',
        message: 'See how your offices did.',
        data: { notificationType: 'Leaderboard' },
      },
    ],
  },
  {
    user: {
      id: 'user-instructor',
      email: 'instructor@demo.test',
      firstName: 'Marcus',
      lastName: 'Hale',
      roles: ['general', 'role_wenlo_mti'],
      connectionCode: '310044200106',
      rank: 'MSgt',
      branchOfService: 'VD',
      squadronName: 'Second Training Squadron',
    },
    assessment: { dateOfBirth: born(1988, 6, 21), height: 74, citizenship: 'citizen' },
    flights: [
      { flightNumber: '412', flightId: '3' },
      { flightNumber: '405', flightId: '2' },
    ],
    achievements: { login: [4, 5] },
  },
  {
    user: {
      id: 'user-unit',
      email: 'unit@demo.test',
      firstName: 'Priya',
      lastName: 'Nair',
      roles: ['general', 'role_unitmaintenance'],
      connectionCode: '310044200107',
      rank: 'SSgt',
      branchOfService: 'VD',
      squadronName: 'Riverbend Squadron',
    },
    assessment: {
      dateOfBirth: born(1996, 1, 13),
      height: 63,
      citizenship: 'citizen[naturalization]',
    },
    achievements: { login: [3, 5] },
  },
  {
    user: {
      id: 'user-admin',
      email: 'admin@demo.test',
      firstName: 'Owen',
      lastName: 'Castell',
      roles: ['general', 'admin'],
      connectionCode: '310044200108',
    },
    notifications: [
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
  },
  {
    user: {
      id: 'user-lena',
      email: 'lena.brooks@demo.test',
      firstName: 'Lena',
      lastName: 'Brooks',
      roles: ['general', 'dep'],
      phoneNumber: '6145550111',
      connectionCode: '310044200111',
    },
    assessment: { dateOfBirth: born(2004, 12, 30), height: 64, weight: 131, degree: 'highSchool' },
    training: { qtScore: 55, mechanicalScore: 44, adminScore: 63, generalScore: 59 },
  },
  {
    user: {
      id: 'user-samir',
      email: 'samir.haddad@demo.test',
      firstName: 'Samir',
      lastName: 'Haddad',
      connectionCode: '310044200112',
    },
  },
  {
    user: {
      id: 'user-grace',
      email: 'grace.reyes@demo.test',
      firstName: 'Grace',
      lastName: 'Reyes',
      phoneNumber: '6145550113',
      connectionCode: '310044200113',
    },
  },
]

/** Who asked whom. `waiting` members belong to the recruiter who asked. */
export const connections: [string, string, 'accepted' | 'pending' | 'waiting'][] = [
  ['user-recruiter', 'user-dep', 'waiting'],
  ['user-recruiter', 'user-lena', 'waiting'],
  ['user-general', 'user-recruiter', 'accepted'],
  ['user-samir', 'user-recruiter', 'pending'],
  ['user-recruiter', 'user-student', 'pending'],
  ['user-dep', 'user-grace', 'accepted'],
  ['user-lena', 'user-dep', 'pending'],
  ['user-manager', 'user-recruiter', 'accepted'],
  ['user-manager', 'user-instructor', 'accepted'],
  ['user-unit', 'user-manager', 'accepted'],
  ['user-admin', 'user-unit', 'pending'],
]

/**
 * One chat message. `from` is a user id, and the age is in minutes, not in days as elsewhere: 2900
 * is a little over two days. The message sent 55 minutes ago is the one quoted in the 'Chat'
 * notification of `user-dep`, whose 0.04 days come to about the same, so keep the two in step.
 */
type Line = [from: string, minutesAgo: number, text: string]

/** Rooms belong to their first member. */
export const rooms: {
  /**
   * A label for people to read. The 'Chat' notification refers to 'room-2' instead and quotes the
   * second room of this list, so mind the order when adding a room.
   */
  name: string
  /**
   * The 'atp' room holds the recruiter and the two members whose connection is 'waiting'; the
   * 'direct' room holds two people. No room here uses 'default'. The type doesn't limit the number
   * of members.
   */
  type: 'atp' | 'direct' | 'default'
  /**
   * User ids from `people`. The order counts, since the first one is the owner; here that is
   * `user-recruiter` in both rooms. An empty list would pass the compiler but leave the room
   * without an owner.
   */
  members: string[]
  /**
   * Oldest first, so the minutes go down: 2900, 2840, 2835. Each sender is also in `members`, a
   * rule that the types don't enforce.
   */
  lines: Line[]
}[] = [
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

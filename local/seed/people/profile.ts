/*
 * Defines the demo accounts and plants what belongs to their profiles: assessments, preferences
 * and service histories. The accounts are exported for the code that creates them; plant does not
 * read them and writes just the three tables further down. What ties everything together is the
 * account id, which is the key in these tables and also in the other seed modules, for instance
 * for notifications, leads and QR codes. Renaming an id therefore means changing it in all of
 * them. Some accounts leave out roles, phone number or rank on purpose of variety, so code that
 * reads them meets both full and sparse profiles.
 */
import type { History } from '../../backend/experience.ts'
import { writeGroup } from '../../backend/groups.ts'
import { records } from '../../store/records.ts'
import { at, born } from '../dates.ts'
import type { Account } from '../plant.ts'

/** The people that one can sign in as, then those they know. All have the same password. */
export const accounts: Account[] = [
  {
    id: 'user-general',
    email: 'general@demo.test',
    firstName: 'Maya',
    lastName: 'Ellison',
    phoneNumber: '6145550101',
    connectionCode: '310044200101',
  },
  {
    id: 'user-dep',
    email: 'dep@demo.test',
    firstName: 'Jonah',
    lastName: 'Reyes',
    roles: ['general', 'dep'],
    phoneNumber: '6145550102',
    connectionCode: '310044200102',
    squadronName: 'Riverbend Squadron',
  },
  {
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
    avatar: 'dana.jpg',
  },
  // Has an event to rate: signing in asks for it.
  {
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
  {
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
  {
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
  {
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
  {
    id: 'user-admin',
    email: 'admin@demo.test',
    firstName: 'Owen',
    lastName: 'Castell',
    roles: ['general', 'admin'],
    connectionCode: '310044200108',
  },
  {
    id: 'user-lena',
    email: 'lena.brooks@demo.test',
    firstName: 'Lena',
    lastName: 'Brooks',
    roles: ['general', 'dep'],
    phoneNumber: '6145550111',
    connectionCode: '310044200111',
  },
  {
    id: 'user-samir',
    email: 'samir.haddad@demo.test',
    firstName: 'Samir',
    lastName: 'Haddad',
    connectionCode: '310044200112',
  },
  {
    id: 'user-grace',
    email: 'grace.reyes@demo.test',
    firstName: 'Grace',
    lastName: 'Reyes',
    phoneNumber: '6145550113',
    connectionCode: '310044200113',
  },
]

/**
 * Keyed by account id. The entries differ in how much they fill in: some have every answer, others
 * little more than a date of birth, a height and a citizenship, and several accounts have no entry
 * at all. Weight occurs both as a number and as text ('172'), so whoever reads these records has
 * to cope with both. The value type is a plain object, which means the compiler does not notice a
 * misspelt field here.
 */
const assessments: Record<string, object> = {
  'user-general': {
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
  'user-dep': {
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
  'user-recruiter': { dateOfBirth: born(1991, 11, 2), height: 67, citizenship: 'citizen' },
  'user-instructor': { dateOfBirth: born(1988, 6, 21), height: 74, citizenship: 'citizen' },
  'user-unit': {
    dateOfBirth: born(1996, 1, 13),
    height: 63,
    citizenship: 'citizen[naturalization]',
  },
  'user-lena': { dateOfBirth: born(2004, 12, 30), height: 64, weight: 131, degree: 'highSchool' },
}

/**
 * Two accounts have this group, and both state all four answers, so a false here is a given answer
 * and not a missing one. Everyone else goes without the group. As with the assessments, the
 * compiler does not check the field names.
 */
const zodavavavis: Record<string, object> = {
  'user-general': { relocate: true, wantsInsurance: true, partTime: false, fullTime: true },
  'user-dep': { relocate: true, wantsInsurance: false, partTime: false, fullTime: true },
}

/**
 * Unlike the tables above, this one is checked against a type. Each list runs from the newest
 * entry to the oldest. An endDate of null stands for a post that has not ended, as opposed to the
 * one before it, which ended in 2021. The dates are fixed moments and do not move with the day of
 * planting, so they keep their order and their gaps.
 */
const histories: Record<string, History> = {
  'user-recruiter': {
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
}

/**
 * Takes the ids as they stand in the tables, so each must match an account. People without an
 * entry are simply not written.
 */
export function plant(): void {
  for (const [id, assessment] of Object.entries(assessments))
    writeGroup(id, 'assessment', assessment)
  // The group name is the singular form, not the name of the table; whoever reads the group has to
  // ask for exactly this string.
  for (const [id, zodavavavi] of Object.entries(zodavavavis))
    writeGroup(id, 'zodavavavi', zodavavavi)
  // Histories go straight to the record store under the fixed key 'experience' and don't pass
  // through writeGroup, so each account has one history record.
  for (const [id, history] of Object.entries(histories)) records.put(id, 'experience', history)
}

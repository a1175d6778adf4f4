/*
 * Gives two seeded people their scores, dates, lists and test results in the training group. The
 * table is built once at import, so its dayAsNumber calls run then and not at each planting.
 */
import { readGroup, writeGroup } from '../../backend/groups.ts'
import { dayAsNumber } from '../dates.ts'

/**
 * Keyed by user id. In each ptHistory entry the total is the sum of the four scores: 20 + 44.9 +
 * 7.2 + 7.5 = 79.6, and 20 + 0 + 5.8 + 6.3 = 32.1. Change a score and its total together.
 */
const training: Record<string, object> = {
  'user-dep': {
    trainingStartDate: dayAsNumber(70),
    availabilityDate: dayAsNumber(35),
    qtScore: 72,
    mechanicalScore: 61,
    adminScore: 58,
    generalScore: 66,
    engineeringScore: 64,
    topSpecialtyCodes: ['1W0', '41M', '3N0'],
    qualifiedSpecialtyCodes: ['14C', '12L', '1W0', '41M', '3N0', '2S0', '3E7'],
    weightLog: [
      { weight: '172', weightEntryDate: dayAsNumber(-2) },
      { weight: '174', weightEntryDate: dayAsNumber(-16) },
      { weight: '178', weightEntryDate: dayAsNumber(-44) },
    ],
    packingList: ['driver-license-or-state-id', 'social-security-card', 'underwear'],
    financeList: ['banking-1', 'banking-2', 'bills-1'],
    ptHistory: [
      {
        waist: 34,
        waistScore: 20,
        run: '13:10',
        runScore: 44.9,
        pushUps: 41,
        pushUpsScore: 7.2,
        sitUps: 46,
        sitUpsScore: 7.5,
        total: 79.6,
        pass: true,
        time: dayAsNumber(-3),
      },
      {
        waist: 34,
        waistScore: 20,
        run: '14:02',
        runScore: 0,
        pushUps: 36,
        pushUpsScore: 5.8,
        sitUps: 43,
        sitUpsScore: 6.3,
        total: 32.1,
        pass: false,
        time: dayAsNumber(-24),
      },
    ],
  },
  'user-lena': { qtScore: 55, mechanicalScore: 44, adminScore: 63, generalScore: 59 },
}

export function plant(): void {
  // Fields named in the table win, and others already in the group stay. The merge is shallow: a
  // list such as weightLog replaces the stored one whole.
  for (const [id, data] of Object.entries(training))
    writeGroup(id, 'training', { ...readGroup(id, 'training'), ...data })
}

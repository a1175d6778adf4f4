import { writeGroup } from '../../backend/groups.ts'
import { dayAsNumber } from '../dates.ts'

const training: Record<string, object> = {
  'user-dep': {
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
  'user-lena': { qtScore: 55, mechanicalScore: 44, adminScore: 63, generalScore: 59 },
}

export function plant(): void {
  for (const [id, data] of Object.entries(training)) writeGroup(id, 'training', data)
}

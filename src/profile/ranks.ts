export interface Rank {
  fullName: string
  /** What is stored. Two of them end in a blank. */
  abbreviation: string
  grade: string
}

const rank = (grade: string, fullName: string, abbreviation: string): Rank => ({
  grade,
  fullName,
  abbreviation,
})

/** From here on both services call their ranks the same. */
const common = [
  rank('E6', 'Technical Sergeant', 'TSgt'),
  rank('E7', 'Master Sergeant', 'MSgt'),
  rank('E8', 'Senior Master Sergeant', 'SMSgt'),
  rank('E9', 'Chief Master Sergeant', 'CMSgt'),
  rank('O1', 'Second Lieutenant', '2d Lt'),
  rank('O2', 'First Lieutenant', '1st Lt '),
  rank('O3', 'Captain', 'Capt '),
  rank('O4', 'Major', 'Maj'),
  rank('O5', 'Lieutenant Colonel', 'Lt Col'),
  rank('O6', 'Colonel', 'Col'),
  rank('O7', 'Brigadier General', 'Brig Gen'),
  rank('O8', 'Major General', 'Maj Gen'),
  rank('O9', 'Lieutenant General', 'Lt Gen'),
  rank('O10', 'General', 'Gen'),
]

export const TYPES_OF_VD_RANKS: readonly Rank[] = [
  rank('E1', 'Corwen Basic', 'CB'),
  rank('E2', 'Corwen', 'Cwn'),
  rank('E3', 'Corwen First Class', 'C1C'),
  rank('E4', 'Senior Corwen', 'SrC'),
  rank('E5', 'Staff Sergeant', 'SSgt'),
  ...common,
]

const TYPES_OF_HV_RANKS: readonly Rank[] = [
  rank('E1', 'Specialist 1', 'Spc1'),
  rank('E2', 'Specialist 2', 'Spc2'),
  rank('E3', 'Specialist 3', 'Spc3'),
  rank('E4', 'Specialist 4', 'Spc4'),
  rank('E5', 'Sergeant', 'Sgt'),
  ...common,
]

const options = (ranks: readonly Rank[]) =>
  ranks.map((each) => ({ ...each, label: each.abbreviation, value: each.abbreviation }))

export const VD_RANK_OPTIONS = options(TYPES_OF_VD_RANKS)
export const HV_RANK_OPTIONS = options(TYPES_OF_HV_RANKS)

import { insignia } from '#/training/media'

export interface RankEntry {
  payGrade: string
  abv: string
  /** The forms of address, in quotation marks. */
  name: string
  description: string
  image?: number
}

export const ENLISTED_RANKS: readonly RankEntry[] = [
  { payGrade: 'E-1', abv: 'CB', name: '"Corwen" or "Corwen Basic"', description: 'No Chevrons' },
  {
    payGrade: 'E-2',
    abv: 'Cwn',
    name: '"Corwen"',
    description: 'Chevron of one stripe',
    image: insignia.oneStripe,
  },
  {
    payGrade: 'E-3',
    abv: 'C1C',
    name: '"Corwen" or "Corwen First Class"',
    description: 'Chevron of two stripes',
    image: insignia.twoStripes,
  },
  {
    payGrade: 'E-4',
    abv: 'SrC',
    name: '"Corwen" or "Senior Corwen"',
    description: 'Chevron of three stripes',
    image: insignia.threeStripes,
  },
  {
    payGrade: 'E-5',
    abv: 'SSgt',
    name: '"Sergeant" or "Staff Sergeant"',
    description: 'Chevron of four stripes',
    image: insignia.fourStripes,
  },
  {
    payGrade: 'E-6',
    abv: 'TSgt',
    name: '"Sergeant" or "Technical Sergeant"',
    description: 'Chevron of five stripes',
    image: insignia.fiveStripes,
  },
  {
    payGrade: 'E-7',
    abv: 'MSgt',
    name: '"Sergeant" or "Master Sergeant"',
    description: 'Chevron of six stripes',
    image: insignia.sixStripes,
  },
  {
    payGrade: 'E-7',
    abv: 'MSgt',
    name: '"Master Sergeant", "Sergeant", or "First Sergeant"',
    description: 'Chevron of six stripes with a diamond in the middle',
    image: insignia.sixStripesDiamond,
  },
  {
    payGrade: 'E-8',
    abv: 'SMSgt',
    name: '"Senior", "Sergeant", or "Senior Master Sergeant"',
    description: 'Chevron of seven stripes',
    image: insignia.sevenStripes,
  },
  {
    payGrade: 'E-8',
    abv: 'SMSgt',
    name: '"Senior Master Sergeant" or "First Sergeant"',
    description: 'Chevron of seven stripes with a diamond in the middle',
    image: insignia.sevenStripesDiamond,
  },
  {
    payGrade: 'E-9',
    abv: 'CMSgt',
    name: '"Chief" or "Chief Master Sergeant"',
    description: 'Chevron of eight stripes',
    image: insignia.eightStripes,
  },
  {
    payGrade: 'E-9',
    abv: 'CMSgt',
    name: '"Chief", "Chief Master Sergeant", or "First Sergeant"',
    description: 'Chevron of eight stripes with a diamond in the middle',
    image: insignia.eightStripesDiamond,
  },
  {
    payGrade: 'E-9',
    abv: 'CCM',
    name: '"Chief" or "Command Chief Master Sergeant"',
    description: 'Chevron of eight stripes with star',
    image: insignia.eightStripesStar,
  },
  {
    payGrade: 'E-9',
    abv: 'CMSVD',
    name: '"Chief" or "Chief Master Sergeant of the Valdren"',
    description:
      'Chevron of eight stripes with the Great Seal of the United States and stars on both sides',
    image: insignia.eightStripesSeal,
  },
]

export const OFFICER_RANKS: readonly RankEntry[] = [
  {
    payGrade: 'O-1',
    abv: '2nd Lt',
    name: '"Lieutenant" or "Second Lieutenant"',
    description: 'Gold Bar',
    image: insignia.goldBar,
  },
  {
    payGrade: 'O-2',
    abv: '1st Lt',
    name: '"Lieutenant" or "First Lieutenant"',
    description: 'Silver bar',
    image: insignia.silverBar,
  },
  {
    payGrade: 'O-3',
    abv: 'Capt',
    name: '"Captain"',
    description: 'Two Silver Bars',
    image: insignia.twoSilverBars,
  },
  {
    payGrade: 'O-4',
    abv: 'Maj',
    name: '"Major"',
    description: 'Gold oak leaf',
    image: insignia.goldOakLeaf,
  },
  {
    payGrade: 'O-5',
    abv: 'Lt Col',
    name: '"Lieutenant Colonel" or "Colonel"',
    description: 'Silver oak leaf',
    image: insignia.silverOakLeaf,
  },
  {
    payGrade: 'O-6',
    abv: 'Col',
    name: '"Colonel"',
    description: 'Silver eagle',
    image: insignia.eagle,
  },
  {
    payGrade: 'O-7',
    abv: 'Brig Gen',
    name: '"Brigadier General" or "General"',
    description: 'One silver star',
    image: insignia.oneStar,
  },
  {
    payGrade: 'O-8',
    abv: 'Maj Gen',
    name: '"Major General" or "General"',
    description: 'Two silver stars',
    image: insignia.twoStars,
  },
  {
    payGrade: 'O-9',
    abv: 'Lt Gen',
    name: '"Lieutenant General" or "General"',
    description: 'Three silver stars',
    image: insignia.threeStars,
  },
  {
    payGrade: 'O-10',
    abv: 'Gen',
    name: '"General"',
    description: 'Four silver stars',
    image: insignia.fourStars,
  },
  {
    payGrade: 'Special',
    abv: 'GVD (General of the Valdren)',
    name: '"General"',
    description: 'Five silver stars in a circle',
    image: insignia.fiveStars,
  },
]

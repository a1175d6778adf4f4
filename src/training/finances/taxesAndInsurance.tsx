/*
 * Holds the texts of the tab about tax forms, life insurance and the payments after a death. Most
 * of it is paragraphs and headed blocks; the cost table and a sentence with a link are elements
 * placed between them. The list is built once at load and rendered by SectionsTab, and the
 * addresses of the links are read from the configuration at that time. Each section except the one
 * that introduces the insurance closes with its own group of to-dos, found by name in the loaded
 * data.
 */
import { Text } from '#/components/base/Text'
import { trainingLinks } from '#/core/config/config'
import { InsuranceCosts } from '#/training/finances/cards'
import { PageLink } from '#/training/finances/PageLink'
import { todos } from '#/training/finances/SectionsTab'
import type { Section } from '#/training/kit/Sections'

/**
 * Several figures here repeat the table in InsuranceCosts and have to change together with it: the
 * $400,000 of full coverage and its $29 a month are the top row, the steps of $50,000 are the
 * distance between rows, and the one dollar for TSGLI is the premium column. A reader who reduces
 * by two steps, to $300,000, finds $21.00 + $1.00 = $22.00 there. The order counts too, since "The
 * chart in the next section" is true only while SGLI COSTS directly follows. The table and the
 * sentence with the link need keys, being elements in an array.
 */
export const taxesAndInsurance: readonly Section[] = [
  {
    title: 'IRS FORMS W-4',
    content: [
      'With the W-4 you say how much tax is held back from each pay. Too little, and you owe money in spring; too much, and you lend it to the government for a year without interest.',
      'What is right for you depends on whether you are married, have children or earn something besides your pay. Your state may want a form of its own. You can change both whenever your life changes.',
      'TOP TIP: Read the instructions of the form, and let the withholding calculator of the tax authority work it out. It takes ten minutes and your last pay slip.',
      todos('IRSFormW4Items'),
    ],
  },
  {
    title: 'SERVICEMEMBERS GROUP LIFE INSURANCE (SGLI)',
    content: [
      { heading: 'WHAT IS IT?', content: ['Low-cost term life insurance'] },
      {
        heading: 'HOW MUCH DO I GET?',
        content: ['Automatically enrolled at $400,000 (can elect to reduce)'],
      },
      { heading: 'WHAT DOES IT COST?', content: ['$29 per month for full coverage'] },
      {
        heading: 'WHAT DECISIONS DO I NEED TO MAKE?',
        content: [
          {
            bullets: ['Whether to keep the full coverage or reduce it', 'Who receives the payout'],
          },
        ],
      },
      {
        heading: 'YOUR COVERAGE',
        content: [
          'SGLI pays a fixed sum to the people you name if you die while you serve. It is one of the cheapest policies of its kind, since nobody makes a profit on it.',
          'You are covered in full from your first day. You can reduce the sum in steps of $50,000, or decline it altogether. If you want more again later, you have to show that you are in good health.',
          'The chart in the next section shows what each step costs.',
          'With it comes TSGLI, which pays if you are badly hurt, such as by the loss of a limb or of your sight. It costs one dollar a month, and the premium includes it.',
        ],
      },
    ],
  },
  {
    title: 'SGLI COSTS',
    content: [
      <InsuranceCosts key="costs" />,
      {
        heading: 'FAMILY COVERAGE',
        content: [
          'If you are married, your spouse is insured too, for up to $100,000 and never for more than you are. The price depends on your spouse’s age.',
          'Your children are insured for $10,000 each, at no cost.',
        ],
      },
      <Text key="more" scale="s">
        Visit <PageLink url={trainingLinks.lifeInsurance} /> for more information on all of the
        topics covered in this section.
      </Text>,
      {
        heading: 'BENEFICIARIES',
        content: [
          'You decide who receives the money: one person or several, each with a share. They need not be relatives. Bring their full names, addresses and social security numbers.',
          'Name a second choice too, in case the first one is no longer alive. For children, think about who would look after the money until they are of age.',
          'TOP TIP: Look at your beneficiaries again after every wedding, divorce and birth. The form counts, not your last will.',
        ],
      },
      todos('SGLICostsItems'),
    ],
  },
  {
    title: 'DEATH GRATUITY',
    content: [
      'If you die on duty, the people you name receive $100,000 within days, free of tax. It is meant for the first weeks, when everything else still takes its time.',
      'You can name up to ten people, each with a share in steps of 10%.',
      todos('DeathGratuityItems'),
    ],
  },
  {
    title: 'ARREARS OF PAY (AOP)',
    content: [
      'If you die while you serve, somebody has to receive your last pay and whatever else is still owed to you, such as unused leave.',
      'You can name up to 5 people and give each a percentage.',
      'If you name nobody, the law decides: first your spouse, then your children, then your parents, and after them whoever inherits from you.',
      todos('ArrearsOfPayItems'),
    ],
  },
]

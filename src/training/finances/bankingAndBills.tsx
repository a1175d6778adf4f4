import { todos } from '#/training/finances/SectionsTab'
import type { Section } from '#/training/kit/Sections'

export const bankingAndBills: readonly Section[] = [
  {
    title: 'DECISIONS, DECISIONS',
    content: [
      'In your first days of training you will sign a stack of forms about pay, insurance and benefits, quickly and after a short night. Make up your mind at home, where you can talk it over in peace.',
      'These decisions are waiting for you:',
      {
        bullets: [
          'Which account your pay goes to',
          'How your bills are paid during training',
          'How many exemptions you claim on your W-4',
          'How much life insurance you want',
          'Who receives your insurance and the money that is owed to you',
          'Which education program you choose',
          'Who is called in an emergency',
          'How much you put aside for retirement',
        ],
      },
    ],
  },
  {
    title: 'PREPARE YOUR BANKING',
    content: [
      'You are paid twice a month, and only into an account. Set it up before you leave: there is no time for it in training.',
      {
        heading: 'OPEN A CHECKING AND SAVINGS ACCOUNT',
        content: [
          'Any bank or credit union in the country will do. Choose one that has no fees and an app that you get along with, and take the routing and the account number with you on paper.',
        ],
      },
      {
        heading: 'SET UP DIRECT DEPOSIT',
        content: [
          'Ask your bank for its direct deposit form, signed and with both numbers on it. You hand it in during the first week, and your first pay arrives about two weeks later.',
        ],
      },
      {
        heading: 'START AN EMERGENCY FUND',
        content: [
          'Put $500 aside before you leave, if you can. It pays for the flat tire at home that would otherwise land on a credit card. Later, let it grow to three months of expenses.',
        ],
      },
      todos('PrepareYourBankingItems'),
    ],
  },
  {
    title: 'PAYING BILLS WHILE IN TRAINING',
    content: [
      'Set up automatic payment for everything that stays: rent, car, phone, insurance. Check that the dates lie a few days after your payday.',
      'Cut down before you go. Cancel subscriptions, pause the gym, and ask your phone company for its rate for service members. Many contracts can be ended without a fee when you are called up.',
      'The Servicemembers Civil Relief Act caps the interest on debts that you made before you joined at 6 percent. It does not happen by itself: write to each lender and add a copy of your orders.',
      'TOP TIP: Give somebody whom you trust a list of your bills and the passwords that go with them, in a sealed envelope. If a payment fails, they can step in while you have no phone.',
      todos('PayingBillsWhileInTrainingItems'),
    ],
  },
]

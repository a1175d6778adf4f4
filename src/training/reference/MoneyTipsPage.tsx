import { Article } from '#/training/kit/Article'
import { DEPTextSection } from '#/training/kit/containers'

const TIPS = [
  {
    title: 'TIP 1: CLEAN UP YOUR CASH FLOW',
    content: [
      'Write down for one month what comes in and what goes out, down to the coffee. Cancel what you no longer use, and what you will not use in training: streaming, the gym, games. Every dollar that you free now is one that you bring along.',
    ],
  },
  {
    title: 'TIP 2: OPEN CHECKING AND SAVINGS ACCOUNTS',
    content: [
      'Your pay arrives by direct deposit, so you need a checking account in your own name before you leave. Look for one without monthly fees. Put a savings account beside it and send it a fixed part of every pay: what you never see, you don’t spend.',
    ],
  },
  {
    title: 'TIP 3: MINIMIZE (OR AVOID) DEBT',
    content: [
      'Pay off credit cards first, since they cost the most. Don’t take out a loan on the strength of your future pay, however friendly the offer. Debts that get out of hand can also cost you a security clearance, and with it the career you signed up for.',
    ],
  },
  {
    title: 'TIP 4: BE SMART ABOUT VEHICLES',
    content: [
      'A car that you buy now stands around for months while it loses value and you pay for it. Wait until you know where you will be stationed. If you keep the one you have, ask your insurance about a lower rate for the time it is parked.',
    ],
  },
  {
    title: 'TIP 5: PLAN FOR YOUR FUTURE NOW',
    content: [
      'Time is the strongest force in saving. Someone who puts away a little from the age of 20 ends up with more than someone who starts at 30 with twice as much. Read about the retirement plan of the service now, and decide on your share before the first pay arrives.',
    ],
  },
]

export const MoneyTipsPage = () => (
  <Article
    heading="DELAYED ENTRY MONEY TIPS"
    sections={TIPS}
    closing="Do you have a question about your own money? Talk to your recruiter, who knows where to find help."
  >
    <DEPTextSection>
      Congratulations on joining the Valdren! A steady income is waiting for you. What becomes of it
      is decided by a few choices, and you can make most of them before you leave.
    </DEPTextSection>
    <DEPTextSection>These 5 tips should help!</DEPTextSection>
  </Article>
)

MoneyTipsPage.navigationOptions = { title: 'Money Tips' }

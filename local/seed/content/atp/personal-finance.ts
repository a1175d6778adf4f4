/**
 * Supplies the texts and to-do lists of the page about personal finance. `group` numbers its items
 * from 1 behind a prefix, so the first two banking items are "banking-1" and "banking-2". Ids stay
 * unique across the page because each group has a prefix of its own.
 */
const group = (prefix: string, ...names: string[]) =>
  names.map((name, index) => ({ id: `${prefix}-${index + 1}`, name }))

/**
 * An id follows from the position in its group: an item inserted in the middle takes over the id
 * of the one it displaces and shifts the rest, while one added at the end leaves them alone.
 */
export default {
  overviewIntroTitle: 'Get your money in order',
  overviewIntroDescription:
    'For some weeks you will have neither the time nor the phone to look after bills. An evening or two now spares you and your family a lot of worry later. Take the list below step by step; the other tabs explain each point.',
  todoListTitle: 'Your to-do list',
  todoListDescription: 'Tick what is done. You can come back to it at any time.',
  todoItems: {
    PrepareYourBankingItems: group(
      'banking',
      'Open a checking and a savings account',
      'Write down the routing and the account number',
      'Pack the direct deposit form of your bank',
    ),
    PayingBillsWhileInTrainingItems: group(
      'bills',
      'List every bill that falls due during training',
      'Set up automatic payments',
      'Cancel what you will not use',
    ),
    IRSFormW4Items: group('w4', 'Work out your withholding', 'Read the instructions of the form'),
    SGLICostsItems: group(
      'insurance',
      'Decide how much life insurance you want',
      'Choose who receives it',
    ),
    DeathGratuityItems: group('gratuity', 'Choose up to ten people and their shares'),
    ArrearsOfPayItems: group('arrears', 'Choose who receives your last pay'),
    RecordOfEmergencyDataItems: group(
      'emergency',
      'Write down addresses and phone numbers of your closest relatives',
      'Talk with them about who should be told first',
    ),
    ChoosingAGIBillItems: group('gi-bill', 'Compare the programs', 'Write down your choice'),
    RetirementBenefitsItems: group(
      'retirement',
      'Decide how much of your pay you want to save',
      'Choose who would inherit the account',
    ),
  },
}

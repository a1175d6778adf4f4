/**
 * Holds the questions that the app asks about its user, as a graph tied together by text keys. An
 * option's value links an answer to what comes of it: `followUpQuestions` maps it to the keys of
 * further questions, and a next step names it as its `answerKey`. From "role-family" the path
 * leads to "know-corwen-flight-number" and, with "yes", on to "flight-number". The helpers keep
 * options and steps in one shape. Nothing here checks the links, so a renamed value or key has to
 * be changed wherever it is used.
 */
const option = (value: string, label: string) => ({ value, label })
/**
 * Shared by the questions about recruiter and flight number. Their links use the value "yes", not
 * the label, so the labels can change freely.
 */
const yesOrNo = [option('yes', 'Yes'), option('no', 'No')]

/**
 * `answerKey` is the value of an option of the same question, and the step belongs to that answer.
 * Both login flags start as false, and `rest` comes last so that it can replace them.
 */
const step = (text: string, answerKey: string, link: string, rest = {}) => ({
  text,
  answerKey,
  link,
  mustBeLoggedIn: false,
  showIfNotLoggedIn: false,
  ...rest,
})

/**
 * The only step here with `showIfNotLoggedIn`, since an account is what somebody without a login
 * lacks. It is made twice, for "role-interested" and "role-waiting", because a step carries a
 * single answer.
 */
const createAccount = (answerKey: string) =>
  step('Create an account', answerKey, 'LOGIN', { showIfNotLoggedIn: true })
const refer = (answerKey: string) =>
  step('Refer someone to the Valdren', answerKey, 'REFERRAL', { mustBeLoggedIn: true })
/**
 * Used with "yes" of "has-recruiter", so the answer "no" leads to no step.
 */
const connect = (answerKey: string) =>
  step('Connect to your recruiter', answerKey, 'CONNECT', { mustBeLoggedIn: true })

/**
 * An answer may lead nowhere: "role-just-looking" has neither further questions nor steps.
 * Questions with a text field still carry one option, whose value repeats the question's key and
 * which holds the label and, for the flight number, the keyboard and the validation.
 */
export default [
  {
    id: 1,
    key: 'user-role',
    title: 'What brings you here?',
    type: 'radio-select',
    required: true,
    options: [
      option('role-interested', 'I am thinking about joining'),
      option('role-waiting', 'I have joined and wait for training'),
      option('role-family', 'Somebody I know is in training'),
      option('role-special', 'I am a recruiter'),
      option('role-just-looking', 'I am just looking around'),
    ],
    followUpQuestions: {
      'role-interested': ['interests', 'has-recruiter'],
      'role-waiting': ['has-recruiter', 'preparation'],
      'role-family': ['know-corwen-flight-number'],
      'role-special': ['billet-code', 'recruiter-component', 'recruiting-type'],
    },
    nextSteps: [
      createAccount('role-interested'),
      createAccount('role-waiting'),
      step('Explore the Awaiting Training Program', 'role-waiting', 'ATP', {
        mustBeLoggedIn: true,
      }),
      step("Follow your Corwen's journey through BMT", 'role-family', 'BMT'),
      refer('role-family'),
    ],
  },
  {
    id: 2,
    key: 'interests',
    title: 'What are you good at?',
    type: 'card-multi-select',
    required: false,
    options: [
      option('mechanical', 'Machines'),
      option('electrical', 'Electronics'),
      option('administrative', 'Organizing'),
      option('general', 'A bit of everything'),
    ],
    nextSteps: [],
  },
  {
    id: 3,
    key: 'has-recruiter',
    title: 'Do you have a recruiter?',
    type: 'radio-select',
    required: true,
    options: yesOrNo,
    nextSteps: [connect('yes')],
  },
  {
    id: 4,
    key: 'preparation',
    title: 'What do you want to prepare for?',
    type: 'multi-select',
    required: false,
    options: [
      option('fitness', 'The fitness test'),
      option('knowledge', 'What I have to know by heart'),
      option('packing', 'Packing and papers'),
      option('money', 'Money matters'),
    ],
    nextSteps: [],
  },
  {
    id: 5,
    key: 'know-corwen-flight-number',
    title: 'Do you know their flight number?',
    type: 'radio-select',
    required: true,
    options: yesOrNo,
    followUpQuestions: { yes: ['flight-number'] },
    nextSteps: [],
  },
  {
    id: 6,
    key: 'flight-number',
    title: 'Which flight is it?',
    type: 'text-input',
    required: false,
    options: [
      {
        ...option('flight-number', 'Flight number'),
        keyboardType: 'number-pad',
        validate: 'FLIGHT_NUMBER',
      },
    ],
    nextSteps: [],
  },
  {
    id: 7,
    key: 'billet-code',
    title: 'What is your recruiter code?',
    type: 'text-input',
    required: false,
    options: [option('billet-code', 'Recruiter code')],
    nextSteps: [],
  },
  {
    id: 8,
    key: 'recruiter-component',
    title: 'Whom do you recruit for?',
    type: 'radio-select',
    required: true,
    options: [option('VD', 'Valdren'), option('VDR', 'Reserve'), option('GRW', 'Guard')],
    nextSteps: [],
  },
  {
    id: 9,
    key: 'recruiting-type',
    title: 'What do you recruit?',
    type: 'multi-select',
    required: true,
    options: [
      'Enlisted Accession',
      'Health Professional',
      'Line Officer',
      'Special Warfare (Spec Ops)',
    ].map((type) => option(type, type)),
    nextSteps: [],
  },
]

import {
  type DigitPattern,
  editDigits,
  PHONE_NUMBER,
  readDigits,
  showDigits,
} from '#/components/form/digits'

const CODE: DigitPattern = { length: 12, dashes: [4, 8] }

test.each([
  ['', ''],
  ['5', '+1  5'],
  ['555', '+1  555'],
  ['5551', '+1  555-1'],
  ['5551234567', '+1  555-123-4567'],
])('the phone number "%s" shows as "%s"', (digits, shown) => {
  expect(showDigits(PHONE_NUMBER, digits)).toBe(shown)
})

test.each([
  ['', ''],
  ['+1 (555) 123-4567', '5551234567'],
  ['+15551234567', '5551234567'],
  ['15551234567', '5551234567'],
  ['1-555-123-4567', '5551234567'],
  ['5551234567', '5551234567'],
  ['555123456789', '5551234567'],
  ['1555', '555'],
  ['1', ''],
])('"%s" is read as the phone number "%s"', (text, digits) => {
  expect(readDigits(PHONE_NUMBER, text)).toBe(digits)
})

// "|" marks the caret, which is behind the change.
test.each([
  ['typing the first digit', PHONE_NUMBER, '', '5|', '+1  5|'],
  ['typing on', PHONE_NUMBER, '555', '+1  5551|', '+1  555-1|'],
  ['typing in the middle', PHONE_NUMBER, '5551234', '+1  59|55-123-4', '+1  59|5-512-34'],
  ['typing the same digit again', PHONE_NUMBER, '5551', '+1  55|55-1', '+1  55|5-51'],
  [
    'typing into a full number',
    PHONE_NUMBER,
    '5551234567',
    '+1  59|55-123-4567',
    '+1  5|55-123-4567',
  ],
  [
    'typing behind a full number',
    PHONE_NUMBER,
    '5551234567',
    '+1  555-123-45678|',
    '+1  555-123-4567|',
  ],
  [
    'typing a country code first',
    PHONE_NUMBER,
    '1555123456',
    '+1  155-512-34567|',
    '+1  555-123-4567|',
  ],
  ['typing the country code into an empty field', PHONE_NUMBER, '', '1|', '|'],
  ['typing the country code in front', PHONE_NUMBER, '210', '+1  1|210', '+1  |210'],
  ['pasting a part with the country code', PHONE_NUMBER, '', '1 210 555|', '+1  210-555|'],
  ['deleting in front of a 1', PHONE_NUMBER, '2134', '+1  |13-4', '+1  |134'],
  ['typing behind a 1 left in front', PHONE_NUMBER, '134', '+1  1345|', '+1  134-5|'],
  ['typing a letter', PHONE_NUMBER, '555', '+1  5a|55', '+1  5|55'],
  ['deleting the last digit', PHONE_NUMBER, '5551', '+1  555-|', '+1  555|'],
  ['deleting in the middle', PHONE_NUMBER, '5551234567', '+1  555-|23-4567', '+1  555|-234-567'],
  ['deleting a dash', PHONE_NUMBER, '5551234567', '+1  555|123-4567', '+1  555|-123-4567'],
  ['deleting the "+"', PHONE_NUMBER, '555', '|1  555', '+1  |555'],
  [
    'deleting the "+" of a full number',
    PHONE_NUMBER,
    '5551234567',
    '|1  555-123-4567',
    '+1  |555-123-4567',
  ],
  ['deleting everything', PHONE_NUMBER, '5551234567', '|', '|'],
  ['pasting over everything', PHONE_NUMBER, '2', '+1 (555) 123-4567|', '+1  555-123-4567|'],
  ['pasting behind the "+1"', PHONE_NUMBER, '2', '+1  +15551234567|', '+1  555-123-4567|'],
  ['pasting too much', PHONE_NUMBER, '5551234', '+1  555-9999|123-4', '+1  555-999|-1234'],
  ['filling in, caret left in front', PHONE_NUMBER, '2', '|15551234567', '+1  555-123-4567|'],
  ['typing a code', CODE, '1234', '12345|', '1234-5|'],
  ['pasting a code', CODE, '', '1234-5678-9012|', '1234-5678-9012|'],
  ['a code that begins with 1', CODE, '12', '123456789012|', '1234-5678-9012|'],
  ['typing into a full code', CODE, '123456789012', '1234-9|5678-9012', '1234|-5678-9012'],
])('%s', (_, pattern, before, text, after) => {
  const edited = editDigits(pattern, before, text.replace('|', ''), text.indexOf('|'))
  const shown = showDigits(pattern, edited.digits)
  expect(`${shown.slice(0, edited.caret)}|${shown.slice(edited.caret)}`).toBe(after)
})

test.each([1, 2, 5])(
  'Backspace held for %d characters per drawing deletes only those in front of the caret',
  (burst) => {
    let field = { text: '+1  555-123-4567', caret: '+1  555-123'.length }
    let digits = '5551234567'
    let lastText = ''
    for (let drawing = 0; drawing < 10; drawing++) {
      for (let key = 0; key < burst && field.caret > 0; key++) {
        const at = field.caret - 1
        field = { text: field.text.slice(0, at) + field.text.slice(at + 1), caret: at }
        const edited = editDigits(PHONE_NUMBER, digits, field.text, at, lastText)
        digits = edited.digits
        lastText = field.text
        // The field takes the formatted text only while no further key was pressed.
        if (key === burst - 1)
          field = { text: showDigits(PHONE_NUMBER, digits), caret: edited.caret }
      }
    }
    expect(digits).toBe('4567')
  },
)

/*
 * Tests the form widgets on pages of the gallery: how a phone number and a code are regrouped
 * around the caret, how a whole form is handled by keyboard, and how errors are announced. The
 * caret tests set a position with select, edit with real keys or inserted text, and compare value
 * and caret in one string through shown.
 */
import type { Locator } from '@playwright/test'
import { expect, test } from './fixture.ts'
import { GALLERY, show } from './gallery/fixture.ts'

test.use({ alone: GALLERY })

/** What an input shows, with "|" at its caret. */
const shown = (input: Locator) =>
  input.evaluate(({ value, selectionStart }: HTMLInputElement) => {
    // Inputs of a type without a selection report null, which counts as the start.
    const caret = selectionStart ?? 0
    return `${value.slice(0, caret)}|${value.slice(caret)}`
  })

/**
 * Without an end the selection is empty and merely places the caret.
 */
const select = (input: Locator, start: number, end = start) =>
  input.evaluate((element: HTMLInputElement, [from, to]) => element.setSelectionRange(from, to), [
    start,
    end,
  ] as const)

test('a phone number keeps its caret while it is typed, pasted, edited and autofilled', async ({
  page,
}) => {
  await show(page, 'forms', 'A whole form')
  const phone = page.getByLabel('Phone', { exact: true })
  // Polled, because value and caret may settle only after the key press.
  const expectShown = (text: string) => expect.poll(() => shown(phone)).toBe(text)
  // Inserts the text in one go, without a key press for each character.
  const paste = (text: string) => page.keyboard.insertText(text)

  await phone.click()
  await page.keyboard.type('5551234567')
  await expectShown('+1  555-123-4567|')
  // Ten digits are complete, so an eleventh is dropped and the caret stays.
  await page.keyboard.type('8')
  await expectShown('+1  555-123-4567|')

  // Position 9 is just behind the 1 of 123. Deleting it leaves nine digits, which are regrouped as
  // 555-234-567. Of the 98 typed next only the 9 fits.
  await select(phone, 9)
  await page.keyboard.press('Backspace')
  await expectShown('+1  555|-234-567')
  await page.keyboard.type('98')
  await expectShown('+1  555-9|23-4567')

  // An end beyond the text is cut to its length, so this selects everything.
  await select(phone, 0, 99)
  await paste('+1 (555) 123-4567')
  await expectShown('+1  555-123-4567|')
  // Deleting the plus sign costs no digit: the prefix is restored and the caret moves behind it.
  await select(phone, 0, 1)
  await page.keyboard.press('Delete')
  await expectShown('+1  |555-123-4567')

  // The leading 1 of eleven digits is taken as the prefix, not as part of the number.
  await phone.fill('15551234567')
  await expectShown('+1  555-123-4567|')
  await phone.fill('')
  await paste('1-555-123-4567')
  await expectShown('+1  555-123-4567|')
})

test('a code can be typed, edited in the middle, pasted and autofilled', async ({ page }) => {
  await show(page, 'forms', 'Phone number and code')
  const code = page.getByLabel('Input Box').last()
  await code.click()
  await page.keyboard.type('123456789012')
  // Position 7 of 1234-5678-9012 is behind the 6, so Backspace removes that and the later digits
  // move up across the hyphens.
  await select(code, 7)
  await page.keyboard.press('Backspace')
  await expect.poll(() => shown(code)).toBe('1234-5|789-012')
  await code.fill('')
  await page.keyboard.insertText(' 9876-5432 1098 ')
  await expect.poll(() => shown(code)).toBe('9876-5432-1098|')
  await code.fill('111122223333')
  await expect(code).toHaveValue('1111-2222-3333')
})

test('a form is filled in and sent by keyboard alone', async ({ page }) => {
  await show(page, 'forms', 'A whole form')
  const { keyboard } = page
  const next = () => keyboard.press('Tab')

  await next()
  await keyboard.type('Ann')
  await next()
  await keyboard.type('5551234567')
  await next()
  // The first letters are enough to choose Master's in the focused field.
  await keyboard.type('Mas')
  await next()

  await keyboard.press('Enter')
  const options = page.getByRole('dialog', { name: 'Specialty' })
  // The search box does not take the focus on opening, so one more Tab is needed to reach it.
  await expect(options.getByRole('textbox')).not.toBeFocused()
  await next()
  await keyboard.type('SPECIALTY 39')
  // A list of texts must match in number and order: the exact hit comes first, then 390 to 399,
  // then Cancel.
  await expect(options.getByRole('button')).toHaveText([
    /Specialty 39$/,
    /390/,
    /391/,
    /392/,
    /393/,
    /394/,
    /395/,
    /396/,
    /397/,
    /398/,
    /399/,
    'Cancel',
  ])
  await next()
  await keyboard.press('Enter')
  const specialty = page.getByRole('combobox', { name: 'Specialty' })
  // The focus has to return to the field, or the next Tab would not lead on to the date.
  await expect(specialty).toBeFocused()
  await expect(specialty).toHaveText('3D139 Specialty 39')
  await next()

  await keyboard.press('Enter')
  await keyboard.type('05012024')
  await keyboard.press('Enter')
  await expect(page.getByText('May 1, 2024')).toBeVisible()
  await expect(page.getByRole('combobox', { name: 'Start' })).toBeFocused()
  await next()
  await keyboard.press('Space')
  await next()
  await keyboard.press('Space')
  await next()
  await keyboard.press('Enter')

  // Compared as text, so the order of the keys counts. The phone is sent as bare digits and the
  // specialty as its code.
  const sent = JSON.stringify({
    name: 'Ann',
    phone: '5551234567',
    degree: "Master's",
    specialty: '3D139',
    start: '2024-05-01T17:00:00.000Z',
    relocate: true,
    agreed: true,
  })
  await expect(page.getByText(`Sent: ${sent}`)).toBeVisible()
})

test('an invalid form shows an error at each field, also to screen readers', async ({ page }) => {
  await show(page, 'forms', 'A whole form')
  const name = page.getByRole('textbox', { name: 'Name' })
  await name.click()
  // Entering a field shows no error yet; only sending does.
  await expect(page.getByText('Name is required')).toBeHidden()
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(name).toHaveAccessibleDescription('Name is required')
  await expect(page.getByLabel('Degree')).toHaveAccessibleDescription('Degree is required')
  await expect(page.getByRole('checkbox')).toHaveAccessibleDescription('I agree is required')
  await name.fill('Ann')
  await expect(page.getByText('Name is required')).toBeHidden()
})

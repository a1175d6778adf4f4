import { expect, type Page } from '@playwright/test'
import type { Account } from '../phone.ts'
import { callsOf, enter } from './store.ts'

export async function openEditor(page: Page, account?: Account): Promise<void> {
  if (account) await enter(page, account)
  await page.getByRole('tab', { name: 'Bottom Menu Account Option' }).click()
  await page.getByRole('button', { name: 'Drawer Menu Profile Option' }).click()
  await expect(page.getByLabel('Login Email')).toHaveValue(/@/)
}

export const openTab = (page: Page, title: string) =>
  page.getByRole('tab', { name: `Profile Edit ${title} Option` }).click()

export const saveButton = (page: Page) =>
  page.getByRole('button', { name: 'Save To My Profile Button' })

/** Saves, and accepts the dialog that confirms the information, if it opens. */
export async function save(page: Page): Promise<void> {
  await saveButton(page).click()
  const yes = page.getByRole('button', { name: 'Yes' })
  const next = page.getByText(/Profile Updated|Verify your email address/)
  await yes.or(next).first().waitFor()
  if (await yes.isVisible()) await yes.click()
}

/**
 * Writes, picks or answers, as the field with this name wants it: the last one, where a list has
 * several. Days are written "2004-02-29".
 */
export async function fill(page: Page, name: string, value: string): Promise<void> {
  const field = page.getByLabel(name, { exact: true }).filter({ visible: true }).last()
  const kind = await field.evaluate((element) => element.getAttribute('role') ?? element.tagName)
  if (kind === 'switch') await field.click()
  else if (kind === 'SELECT') await field.selectOption({ label: value })
  else if (kind === 'combobox') {
    await field.click()
    await page.getByRole('textbox', { name: 'Date', exact: true }).fill(value)
    await page.getByRole('button', { name: 'OK' }).click()
  } else await field.fill(value)
}

/** What the fields of the open tab show, in their order. */
export const shown = (page: Page) =>
  page.getByRole('tabpanel').evaluateAll((panels) => {
    const fields = panels.flatMap((panel) => [
      ...panel.querySelectorAll<HTMLInputElement>(
        'input, textarea, select, [role=switch], [aria-expanded]',
      ),
    ])
    return fields
      .filter((field) => field.checkVisibility())
      .map((field) => [
        field.ariaLabel,
        field.ariaChecked ??
          (field.matches('input, textarea, select') ? field.value : field.textContent),
      ])
  })

/** The user's record at the services, with its three groups. */
export async function held(page: Page, account: Account, email = `${account}@demo.test`) {
  const call = await callsOf(page, email)
  const records = ['', '/info/assessment', '/info/zodavavavi', '/info/training'].map((path) =>
    call(`/user/users/user-${account}${path}`),
  )
  return Object.assign({}, ...(await Promise.all(records))) as Record<string, unknown>
}

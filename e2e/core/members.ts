/*
 * Plays a member's part in the app's pages: working out, watching a video to its end, taking a
 * fitness test, attaching a file. `chooseTest` stops before the test begins; once it has been
 * started, `skipAll` goes through it by way of `skip`.
 */
import type { Page } from '@playwright/test'
import { expect } from '../fixture.ts'
import { Phone, press } from '../phone.ts'
import { open } from './store.ts'

/** Marks the activities of the open workout as done, up to the last. */
export async function workout(page: Page) {
  const isLast = page.getByRole('button', { name: 'Complete Workout' })
  const goesOn = page.getByRole('button', { name: 'Next Fitness Activity' })
  // Which button appears after an activity tells whether another follows. Three activities take
  // two presses of the next button and one of `Complete Workout`.
  while (true) {
    await press(page, 'MARK AS COMPLETE')
    await expect(isLast.or(goesOn)).toBeVisible()
    if (await isLast.isVisible()) return await isLast.click()
    await goesOn.click()
    // Without this wait, the next round could take the old button for the answer to its own press.
    await expect(goesOn).toBeHidden()
  }
}

export async function endVideo(page: Page) {
  await press(page, 'Play video')
  const video = page.frameLocator('[title="Video"]').locator('video')
  await video.evaluate((element: HTMLVideoElement) => {
    // Jumps to the end, so the test needn't wait for the video to play through.
    element.currentTime = element.duration
  })
  await expect(page.getByText('Would you like to watch it again?')).toBeVisible()
}

/** Screens beneath hold the same steps. */
export const step = (page: Page, name: string) =>
  page.getByLabel(new RegExp(`^${name}, order number`)).last()

/** Chooses a fitness test, which `Start Test` begins. */
export async function chooseTest(page: Page) {
  await open(page, 'IftInstructionPage')
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden()
  await page.getByRole('checkbox', { name: /I understand and accept the risks/ }).click()
  await press(page, 'Continue')
  await page.getByRole('combobox', { name: 'Career Field' }).selectOption('Combat Control')
  await expect(step(page, 'Pull-Ups')).toContainText('8')
}

/** Past the guard against double presses. */
export const skip = async (page: Page) => {
  // Moves the page's clock on by 600 ms, so that this press isn't taken for the second of a double
  // one.
  await page.clock.runFor(600)
  await press(page, 'Skip')
}

export async function skipAll(page: Page) {
  // Makes seven skips in all: two in each of three rounds, with 1 filled in between them, and one
  // at the end.
  for (let done = 0; done < 3; done++) {
    await skip(page)
    await page.getByRole('textbox', { name: /^Completed/ }).fill('1')
    await skip(page)
  }
  await skip(page)
}

/** Adds a file to the message that is being written. */
export async function attach(
  page: Page,
  button: 'Attach Media' | 'Attach Document',
  pick: { name: string; type: string; url: string },
) {
  // The permission and the file must be in place before the button asks for them.
  await new Phone(page).set({ permissions: { mediaLibrary: 'granted' }, pick })
  await press(page, button)
  await expect(page.getByLabel('Remove Attachment')).toBeVisible()
}

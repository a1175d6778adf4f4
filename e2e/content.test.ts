/*
 * Counts the packing-list requests that reach the services while the app reads its lists: at
 * first, after a reload, and after the cache is cleared in the settings. The reading function is
 * one that the app under `WITH_STORE` puts on the page's global object.
 */
import { enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

test('content lists are fetched once a day, and again once the cache is cleared', async ({
  page,
  services,
}) => {
  const read = () =>
    page.evaluate(() =>
      (
        globalThis as unknown as { readPackingLists(): Promise<{ data: unknown[] }> }
      ).readPackingLists(),
    )
  const fetched = async () =>
    (await services.control<{ path: string }[]>('GET', 'requests')).filter(({ path }) =>
      path.includes('/packing-lists'),
    ).length

  await enter(page)
  const { data } = await read()
  expect(data).not.toHaveLength(0)
  // The home page requests the list too, perhaps at the same moment.
  const firstDay = await fetched()
  await page.reload()
  await enter(page)
  expect((await read()).data).toEqual(data)
  // The reload drops what the page had in memory, so an unchanged count means that the lists were
  // stored.
  expect(await fetched()).toBe(firstDay)

  await page.getByRole('tab', { name: 'Bottom Menu More Option' }).click()
  await page.getByRole('button', { name: 'Settings' }).click()
  await page.getByRole('button', { name: 'Clear Cache' }).click()
  await expect(page.getByText('The cache has successfully been cleared')).toBeVisible()
  await read()
  expect(await fetched()).toBe(firstDay + 1)
})

import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'

test.use({ alone: WITH_STORE })

const open = (route: string, params = {}) => ({ type: 'NAVIGATE', params: { route, params } })

test('a link opens in the app, and one to a foreign host after a question', async ({
  page,
  phone,
}) => {
  await enter(page, 'dep')
  await dispatch(page, open('OtherLinksPage'))
  await page.getByText('Pay tables').click()
  await expect
    .poll(() => phone.log('open'))
    .toMatchObject([{ url: expect.stringContaining('/site/service/pay'), where: 'browser' }])

  await page.getByText('Crisis line').click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText('Crisis line').click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect.poll(() => phone.log('open')).toHaveLength(2)
})

import { waitFor } from '@testing-library/react-native'
import { reporter } from '#/core/reporting/reporter'
import { request } from '#/core/requests/request'
import { type SharedContent, shareActions } from '#/core/sharing/requests'
import { shareSagas } from '#/core/sharing/tasks'
import { sharedContentSagas } from '#/leaderboard/achievements/sharing'
import { AchievementState } from '#/leaderboard/achievements/slice'
import { share } from '#/platform/share'
import { startStore } from '#/testing/store'

const open = jest.spyOn(share, 'open')

const site = 'https://site.test/share/'
const achievementData = [
  { name: 'a', details: { shareContentType: 'EVENT' } },
  { name: 'b', details: { shareContentType: 'CAREER' } },
  { name: 'c', details: { shareContentType: 'EVENT' } },
].map((each, id) => ({ id, goal: 1, category: 'share', ...each }))

function start() {
  const achievement = (state = AchievementState({ achievementData })) => state
  return startStore({ achievement }, shareSagas, sharedContentSagas)
}

beforeEach(() => open.mockReset().mockResolvedValue('dismissed'))

test.each<[SharedContent, string, string]>([
  [{ shareContentType: 'CAREER', id: 'a b' }, `${site}career/a b`, 'Share Career'],
  [{ shareContentType: 'EVENT', id: '7' }, `${site}event/7`, 'Share Event'],
  [{ shareContentType: 'APP' }, `${site}app`, 'Share Vantor App'],
  [
    { shareContentType: 'BMT_PHOTO', id: 'a b', caption: 'Look!' },
    `${site}bmtphoto/a%20b \n Look!`,
    'Share Photo',
  ],
  [
    { shareContentType: 'BMT_PHOTO', id: '1', showAlternateBMTPhotos: true },
    `${site}flightphoto/1`,
    'Share Photo',
  ],
])('%j is shared as %j', (content, message, dialogTitle) => {
  start().store.dispatch(request(shareActions.SHARE_CONTENT, content))
  expect(open).toHaveBeenCalledWith({ message }, { dialogTitle })
})

test('a double tap shares once, and only what was shared counts towards achievements', async () => {
  jest.useFakeTimers()
  const { store, actions } = start()
  const event = request(shareActions.SHARE_CONTENT, { shareContentType: 'EVENT', id: '7' })
  const checks = () => actions.filter(({ type }) => type === 'CHECK_USER_ACHIEVEMENTS')
  store.dispatch(event)
  store.dispatch(event)
  expect(open).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(1000)
  open.mockResolvedValue('shared')
  store.dispatch(event)
  await waitFor(() =>
    expect(checks()).toMatchObject([
      { params: { achievements: [{ name: 'a' }], achievementData: '7' } },
      { params: { achievements: [{ name: 'c' }], achievementData: '7' } },
    ]),
  )
})

test('a failed share is reported without a toast', async () => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const { store, actions } = start()
  store.dispatch(request(shareActions.SHARE_CONTENT, { shareContentType: 'toString' as 'APP' }))
  expect(report.mock.lastCall?.[0]).toMatchObject({
    message: 'Cannot share content of type : toString',
  })
  open.mockRejectedValue(new Error('No sheet'))
  store.dispatch(request(shareActions.SHARE_REFERRAL, { url: `${site}form` }))
  await waitFor(() => expect(report).toHaveBeenCalledTimes(2))
  expect(actions.filter(({ type }) => type === 'COMMON_ADD_ERROR')).toEqual([])
})

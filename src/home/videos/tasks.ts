/*
 * Loads the channels and opens a channel's page. Both sagas hand their data to the slice through
 * success, from where the lists and the page read it.
 */
import { put } from 'typed-redux-saga'
import { CmsService } from '#/core/cms/CmsService'
import { channel } from '#/core/cms/operations/home'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { videoActions } from '#/home/videos/slice'

const getAllChannels = new AsyncSaga(
  videoActions.GET_ALL_CHANNELS,
  function* (): SagaGenerator {
    const { data } = yield* CmsService.getChannels()
    yield* put(getAllChannels.success(data))
  },
  noLoadingOverlay,
).catchWith('Error getting video content')

const navigateToChannel = new AsyncSaga(
  videoActions.NAVIGATE_TO_CHANNEL,
  function* ({ params: { channel: found } }): SagaGenerator {
    // Noted before the request, as the user may be on another screen by the time it answers.
    const from = NavigationService.getCurrentRoute()?.key
    // Videos that came along save a request. The id of 0 holds only if the channel has no id
    // property, since the spread comes after it.
    const { data: opened } = found.videos
      ? { data: channel({ id: 0, ...found }) }
      : (yield* CmsService.getChannel(found.id ?? found.searchId ?? '')).data
    // Stored before navigating, or the page would first show the videos of the channel before.
    yield* put(navigateToChannel.success(opened))
    yield* leaveScreen(from, navigate(NAV_ROUTES.CHANNEL_PAGE, { channelName: opened.name }))
  },
)

export function* videoChannelSagas(): SagaGenerator {
  yield* latestRequest(getAllChannels, navigateToChannel)
}

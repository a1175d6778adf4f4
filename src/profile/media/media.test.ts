import { authActions } from '#/core/auth/actions'
import { config } from '#/core/config/config'
import { permissionsActions } from '#/core/permissions/actions'
import { permissions as permissionsSlice } from '#/core/permissions/slice'
import { permissionSagas } from '#/core/permissions/tasks'
import { action, successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { alert } from '#/platform/alert'
import { files } from '#/platform/files'
import { imagePicker, type PickedMedia } from '#/platform/imagePicker'
import { type PermissionStatus, permissions } from '#/platform/permissions'
import { mediaActions } from '#/profile/media/requests'
import { mediaSagas } from '#/profile/media/tasks'
import { useTakeImageWithCamera } from '#/profile/media/useTakeImageWithCamera'
import { userActions } from '#/profile/requests'
import { startProfile } from '#/testing/profile'
import { wholeBody } from '#/testing/startFeature'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const image: PickedMedia = { uri: 'file:///me.png', type: 'image', mimeType: 'image/png' }

describe('choosing a photo from the library', () => {
  function choose(answer: Promise<PermissionStatus>, picked: PickedMedia | null = image) {
    jest.spyOn(permissions, 'ask').mockReturnValue(answer)
    jest.spyOn(imagePicker, 'choose').mockResolvedValue(picked)
    const { run, store } = startStore(
      { permissions: permissionsSlice },
      mediaSagas,
      permissionSagas,
    )
    const onSuccess = jest.fn()
    const chosen = run(() => runAsyncSaga(mediaActions.CHOOSE_IMAGE_FROM_LIBRARY, { onSuccess }))
    return { store, onSuccess, chosen }
  }

  test.each<[string, PermissionStatus, PickedMedia | null, unknown[][]]>([
    ['returns the photo', 'granted', image, [[image]]],
    ['can be cancelled', 'granted', null, []],
    ['does nothing while the permission is undetermined', 'undetermined', image, []],
  ])('%s', async (_, answer, picked, handedOver) => {
    const { chosen, onSuccess } = choose(Promise.resolve(answer), picked)
    await chosen
    expect(onSuccess.mock.calls).toEqual(handedOver)
  })

  test.each<[string, () => Promise<PermissionStatus>]>([
    ['refused', async () => 'denied'],
    ['the request throws', () => Promise.reject(new Error('No library'))],
  ])('fails without permission: %s', async (_, answer) => {
    await expect(choose(answer()).chosen).rejects.toMatchObject({
      title: 'Photos permissions are disabled',
    })
  })

  test('ignores the answer to another permission request', async () => {
    const { store, onSuccess, chosen } = choose(
      new Promise((resolve) => setTimeout(resolve, 20, 'undetermined')),
    )
    store.dispatch(
      action(permissionsActions.SET_PERMISSION, { permission: 'tracking', status: 'granted' }),
    )
    await chosen
    expect(onSuccess).not.toHaveBeenCalled()
  })
})

test.each<[string, PermissionStatus, () => Promise<PickedMedia | null>, string[]]>([
  ['returns the photo', 'granted', async () => image, ['success']],
  ['can be cancelled', 'granted', async () => null, []],
  ['offers the settings when the permission is denied', 'denied', async () => image, ['settings']],
  [
    'offers the settings when Android 7 to 9 may not use the storage',
    'granted',
    () => Promise.reject(new Error('→ Caused by: User rejected permissions')),
    ['settings'],
  ],
  ['reports a failure', 'granted', () => Promise.reject(new Error('Broken')), ['error']],
])('taking a photo: %s', async (_, answer, taken, expected) => {
  const heard: string[] = []
  jest.spyOn(permissions, 'ask').mockResolvedValue(answer)
  jest
    .spyOn(permissions, 'openSettings')
    .mockImplementation(async () => void heard.push('settings'))
  jest.spyOn(alert, 'show').mockResolvedValue(1)
  jest.spyOn(imagePicker, 'take').mockImplementation(taken)
  const [launchCamera] = useTakeImageWithCamera({
    onSuccess: () => heard.push('success'),
    onError: () => heard.push('error'),
  })
  await launchCamera()
  expect(heard).toEqual(expected)
})

describe('uploading a photo', () => {
  const kept = new Map<string, string>()
  const upload = 'POST /user-avatar/u1/upload'
  const file = { uri: 'file:///me.png', type: 'image', mimeType: 'image/png' }

  beforeEach(() => {
    kept.clear()
    jest.spyOn(files, 'part').mockResolvedValue(new Blob(['me']))
    jest
      .spyOn(files, 'find')
      .mockImplementation(async (name, folder) => kept.get(`${folder}/${name}`) ?? null)
  })

  const change = (answers: object, access?: string) => {
    const profile = startProfile({ loggedInUser: { id: 'u1' } }, { ...answers }, access)
    const run = profile.run(() => runAsyncSaga(userActions.UPDATE_USER_AVATAR, { file }))
    return run.then(() => profile)
  }

  test("stores a local copy in the user's own folder", async () => {
    const fetched = jest.spyOn(files, 'download').mockResolvedValue('file:///avatars-u1/1.png')
    kept.set('avatars-u2/1.png', 'file:///avatars-u2/1.png')
    const { store, toasts } = await change({
      [upload]: wholeBody({ id: 'u1', avatar: 'u1/1.png' }),
    })
    const address = `${config.urls.vdreCmsServiceApiUrl}/user-avatar/u1/1.png`
    expect(fetched.mock.calls).toEqual([[address, '1.png', 'avatars-u1']])
    expect(store.getState().user.loggedInUser?.avatar).toBe('file:///avatars-u1/1.png')
    expect(toasts()).toEqual([])
  })

  test('shows a notice while the photo is being scanned', async () => {
    jest.spyOn(files, 'download').mockRejectedValue(new Error('404'))
    const { store, toasts } = await change({
      [upload]: wholeBody({ id: 'u1', avatar: 'u1/1.png' }),
    })
    expect(toasts()).toEqual([expect.stringContaining('Scanning in progress')])
    expect(store.getState().user.loggedInUser?.avatar).toBeNull()
  })

  test('ignores a response that arrives after sign-out', async () => {
    const profile = startProfile(
      { loggedInUser: { id: 'u1' } },
      { [upload]: wholeBody({ id: 'u1', avatar: 'u1/1.png' }) },
    )
    jest.spyOn(files, 'download').mockImplementation(async () => {
      profile.store.dispatch({ type: successType(authActions.CLEAR_AUTH), payload: {} })
      return 'file:///avatars-u1/1.png'
    })
    await profile.run(() => runAsyncSaga(userActions.UPDATE_USER_AVATAR, { file }))
    expect([profile.store.getState().user.loggedInUser, profile.errors()]).toEqual([null, []])
  })

  test('refreshes an expired token first', async () => {
    const { actions } = await change({ [upload]: wholeBody({ id: 'u1' }) }, token(-5))
    expect(actions).toContainEqual(expect.objectContaining({ type: authActions.REFRESH_TOKEN }))
  })
})

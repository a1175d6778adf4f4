/*
 * Shows galleries, a week's video, a share button and a QR scanner, with the surroundings that
 * some of them need. Screens supplies a Redux store, running sagas and a stack navigator with the
 * gallery modal. A navigation request dispatched to the store reaches a saga, which pushes the
 * requested screen onto that navigator through its ref. Each mounted Screens makes its own store
 * and navigator, so examples don't affect each other. The entries for photos and videos are module
 * constants that point to files under `/media`.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Provider } from 'react-redux'
import type { Saga } from 'redux-saga'
import { takeEvery } from 'typed-redux-saga'
import { Text } from '#/components/base/Text'
import { InfoCard } from '#/components/cards/InfoCard'
import { HeaderShareButton } from '#/components/layout/HeaderShareButton'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { Gallery } from '#/components/media/Gallery'
import { GalleryItem } from '#/components/media/GalleryItem'
import { GalleryModal } from '#/components/media/GalleryModal'
import type { GalleryEntry } from '#/components/media/galleryEntry'
import { PhotosUnavailable } from '#/components/media/PhotosUnavailable'
import { QRScanner } from '#/components/media/QRScanner'
import { createStack } from '#/components/navigation/createStack'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { offlineQueue } from '#/core/offline/slice'
import type { Action } from '#/core/requests/requestType'
import { shareSagas } from '#/core/sharing/tasks'
import { createStore } from '#/core/store/createStore'
import { createTaskRunner } from '#/core/store/taskRunner'
import { StarFilled } from '#/design/icons/StarFilled'
import { DarkPalette } from '#/design/palettes'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

/**
 * The outer `params` is the payload of the action: it names the route and carries a `params` of
 * its own for the screen that opens.
 */
type Asked = Action & { params: NavigateParams }

/** A store that shares, and opens the requested screens in the navigator of this `ref`. */
function createWorld() {
  // The ref is made before the saga that closes over it, and the same ref must go to the
  // NavigationContainer: until that has mounted, a dispatch through the ref can't reach a
  // navigator. Both sagas are run before the runner listens to the actions, because `takeEvery`
  // sees only what arrives after it has started.
  const ref = createNavigationContainerRef()
  const { store, actions } = createStore({ auth, common, offlineQueue })
  const tasks = createTaskRunner(store)
  tasks.run(shareSagas as Saga)
  tasks.run(function* () {
    // Uses push, which adds a new screen even when the same route is already on top, so two
    // requests for the modal stack two of them.
    yield* takeEvery(navigationActions.NAVIGATE as string, ({ params }: Asked) =>
      ref.dispatch(StackActions.push(params.route, params.params)),
    )
  })
  tasks.listenTo(actions)
  return { ref, store }
}

/**
 * Created once at module level. A stack made during render would have new component types each
 * time, and React would unmount its screens and lose their state.
 */
const Stack = createStack()

/** A screen with the gallery's modal above it. */
function Screens({ children, height }: { children: ReactNode; height?: number }) {
  // The window's height is used when no `height` is given. Some definite height is needed because
  // the navigator fills its parent instead of taking its size from its content.
  const window = useWindowDimensions()
  // `createWorld` is passed without being called, so React runs it on the first render only.
  // Calling it here would build a new store and start new sagas on each render.
  const [{ ref, store }] = useState(createWorld)
  // The outer function is the state's initializer and the inner one is the component that gets
  // stored. Its identity must not change, or the navigator would remount the screen. It also keeps
  // the children of the first render, so whatever changes on the screen must hold its state inside
  // those children, as Week does.
  const [First] = useState(() => () => children)
  return (
    <View style={{ height: height ?? window.height }}>
      <Provider store={store}>
        <NavigationContainer ref={ref}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="First" component={First} />
            <Stack.Screen
              name={MODAL_ROUTES.GALLERY_MODAL}
              component={GalleryModal}
              options={{ presentation: 'transparentModal' }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </View>
  )
}

const names = ['gate', 'track', 'classroom', 'runway', 'tower', 'evening']

/**
 * The thumbnail and the original are the same small file, and only `hiRes` names the larger one,
 * so it is plain which of them is on screen. Only index 1, the track, has a caption, which leaves
 * the other photos to show the case without.
 */
const photos: GalleryEntry[] = names.map((name, at) => ({
  key: name,
  photoId: name,
  thumbnail: `/media/${name}-small.jpg`,
  original: `/media/${name}-small.jpg`,
  hiRes: `/media/${name}.jpg`,
  caption: at === 1 ? 'The track in the morning' : undefined,
}))

/**
 * The suffix in the key keeps the runway video apart from the runway photo when both lists are
 * joined in one gallery. Both entries play the same file; the fragment after `#` only makes their
 * addresses differ.
 */
const videos: GalleryEntry[] = ['stars', 'runway'].map((name) => ({
  key: `${name} video`,
  thumbnail: `/media/${name}-small.jpg`,
  isVideo: true,
  video: `/media/flyover.mp4#${name}`,
}))

/** Photos whose sharper pictures the photo service has. */
const served: GalleryEntry[] = names.map((name, index) => ({
  key: `served ${name}`,
  photoId: `411/drill/1/${index}`,
  thumbnail: `/media/${name}-small.jpg`,
  original: `/media/${name}-small.jpg`,
  showAlternateBMTPhotos: true,
  bmtPhotoKey: { flight: '411', activity: 'drill', page: 1, index },
}))

/**
 * Appends each code that is reported, so a code reported twice is listed twice. An empty list
 * joins to an empty string, which is falsy, and "nothing" is shown instead.
 */
function Scanner() {
  const [codes, setCodes] = useState<string[]>([])
  return (
    <Column style={{ alignItems: 'center' }}>
      <QRScanner onQRCodeScanned={(code) => setCodes([...codes, code])} />
      <Text>{`Scanned: ${codes.join(', ') || 'nothing'}`}</Text>
    </Column>
  )
}

/**
 * Lists the messages that the video sends through `videoUpdate`, in the order they arrive. The
 * `video` value contains a quote and a closing script tag, characters that would end a string or a
 * script if they were put into HTML unescaped.
 */
function Week({ textOverlay }: { textOverlay?: string }) {
  const [messages, setMessages] = useState<string[]>([])
  return (
    <Column>
      <InfoCard
        title="Week 1"
        headerContent={
          <BmtWeekVideo
            image="/media/track.jpg"
            video={'first"</script>'}
            textOverlay={textOverlay}
            videoUpdate={(message) => setMessages([...messages, message])}
          />
        }
      >
        <Text>{`Told: ${messages.join(', ') || 'nothing'}`}</Text>
      </InfoCard>
    </Column>
  )
}

export const media: Examples = {
  // Photos come before videos in one list, so moving through the items crosses from one kind to
  // the other.
  Gallery: () => (
    <Screens>
      <Gallery items={[...photos, ...videos]} photosMessage="Photos by the training base" />
    </Screens>
  ),
  'Gallery to share from': () => (
    <Screens>
      <Gallery
        share
        items={served}
        numbColumns={3}
        accessibilityLabelGenerator={(index) => `Photo ${index + 1}.`}
      />
    </Screens>
  ),
  'Gallery with cells of its own': () => (
    <Screens height={90}>
      <Gallery>
        <GalleryItem index={0} url="/media/stars-small.jpg">
          <StarFilled size={24} color="white" />
        </GalleryItem>
      </Gallery>
    </Screens>
  ),
  'Gallery that opens nothing': () => (
    <Screens height={270}>
      <Gallery items={photos} hasCarousel={false} numbColumns={3} />
    </Screens>
  ),
  // Rendered without Screens, as QRScanner is, so neither gets the store and navigator made there.
  PhotosUnavailable: () => (
    <View style={{ height: 115 }}>
      <PhotosUnavailable />
    </View>
  ),
  // Needs the store from Screens for sharing, where `shareSagas` runs. The height of 60 confines
  // the whole navigator to a strip.
  HeaderShareButton: () => (
    <Screens height={60}>
      <Row style={{ backgroundColor: DarkPalette.background.level0 }}>
        <HeaderShareButton shareContentType="CAREER" />
      </Row>
    </Screens>
  ),
  // Without `textOverlay`, Week passes `undefined` on to the video. The titled variant sets it,
  // and the last one leaves out both `video` and `videoUpdate`, so only a picture and its text
  // remain.
  BmtWeekVideo: () => (
    <Screens height={400}>
      <Week />
    </Screens>
  ),
  'BmtWeekVideo, titled': () => (
    <Screens height={400}>
      <Week textOverlay="Basic Military Training" />
    </Screens>
  ),
  'BmtWeekVideo, a picture alone': () => (
    <Screens height={220}>
      <BmtWeekVideo image="/media/gate.jpg" textOverlay="Retrieve Orders" />
    </Screens>
  ),
  QRScanner: Scanner,
}

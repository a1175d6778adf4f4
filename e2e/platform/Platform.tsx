/*
 * Puts the platform modules on `window.platform` and draws the one component that the query string
 * names. The query is read once, while the module loads; `App` looks up the component, which takes
 * its input from `source` and reports through `hear` into `heard`. That array belongs to the
 * module, so it grows until the page is loaded again. `window.platform` is assigned before `App`
 * first renders, which lets a test take the visible text as the sign that it can start.
 */
import { type ComponentRef, type ComponentType, useRef, useState } from 'react'
import { Modal, ScrollView, Text, View } from 'react-native'
import { alert } from '#/platform/alert'
import { appearance } from '#/platform/appearance'
import { appLinks } from '#/platform/appLinks'
import { awake } from '#/platform/awake'
import { backKey } from '#/platform/backKey'
import { biometrics } from '#/platform/biometrics'
import { browser } from '#/platform/browser'
import { build } from '#/platform/build'
import { CodeScanner } from '#/platform/CodeScanner'
import { calendar } from '#/platform/calendar'
import { clipboard } from '#/platform/clipboard'
import { DateTimePicker } from '#/platform/DateTimePicker'
import { documentPicker } from '#/platform/documentPicker'
import { files } from '#/platform/files'
import { imagePicker } from '#/platform/imagePicker'
import { keyboard } from '#/platform/keyboard'
import { keyValueStore } from '#/platform/keyValueStore'
import { lifecycle } from '#/platform/lifecycle'
import { location } from '#/platform/location'
import { mediaLibrary } from '#/platform/mediaLibrary'
import { network } from '#/platform/network'
import { OptionPicker } from '#/platform/OptionPicker'
import { orientation } from '#/platform/orientation'
import { permissions } from '#/platform/permissions'
import { pictures } from '#/platform/pictures'
import { push } from '#/platform/push'
import { secureStore } from '#/platform/secureStore'
import { share } from '#/platform/share'
import { sound } from '#/platform/sound'
import { updates } from '#/platform/updates'
import { VideoView } from '#/platform/VideoView'
import { vibration } from '#/platform/vibration'
import { viewShot } from '#/platform/viewShot'
import { WebPage } from '#/platform/WebPage'

/** What the components and listeners reported, for the tests to read. */
const heard: unknown[] = []
/**
 * `void` drops the new length that `push` returns, so `hear` can be passed as a listener or
 * callback without returning anything to its caller.
 */
const hear = (event: unknown) => void heard.push(event)

/**
 * Holds `heard` itself and not a copy, so later reports can be read through it.
 */
const platform = {
  heard,
  hear,
  alert,
  appearance,
  appLinks,
  awake,
  backKey,
  biometrics,
  browser,
  build,
  calendar,
  clipboard,
  documentPicker,
  files,
  imagePicker,
  keyboard,
  keyValueStore,
  lifecycle,
  location,
  mediaLibrary,
  network,
  orientation,
  permissions,
  pictures,
  push,
  secureStore,
  share,
  sound,
  updates,
  vibration,
  viewShot,
}

/**
 * The type is taken from the object, so a capability added there is known to the tests without a
 * second list.
 */
declare global {
  interface Window {
    /** Every capability of the phone, for the tests to call. */
    platform: typeof platform
  }
}

globalThis.window.platform = platform

/**
 * The imported `location` hides the browser's global of the same name in this module, so the
 * address has to be read through `globalThis`.
 */
const parameters = new URLSearchParams(globalThis.location.search)
const source = parameters.get('source') ?? ''

function Scanner() {
  return <CodeScanner style={{ width: 320, height: 320 }} onCode={hear} />
}

/**
 * `script` changes the title that the embedded page had set and then posts it. Hearing `changed`
 * shows that it ran inside that page and could use the same message channel.
 */
function Page() {
  return (
    <WebPage
      title="A page"
      style={{ height: 200 }}
      html={source}
      script="document.title = 'changed'; ReactNativeWebView.postMessage(document.title)"
      onMessage={(text, origin) => hear({ text, origin })}
    />
  )
}

function Video() {
  // Starts out playing, so that no press is needed. The film is muted because browsers hold back
  // unrequested playback with sound, and it loops so that it does not stop by itself while a test
  // checks for pausing.
  const [playing, setPlaying] = useState(true)
  return (
    <View>
      <VideoView
        accessibilityLabel="A video"
        style={{ height: 200 }}
        source={source}
        playing={playing}
        muted
        loop
        onReady={() => hear('ready')}
        onError={() => hear('error')}
      />
      <Text onPress={() => setPlaying(!playing)}>Play or pause</Text>
    </View>
  )
}

function Dates() {
  const [isVisible, setVisible] = useState(false)
  // Confirming and cancelling both end here, so each report goes with a closed dialog. A date is
  // turned into text first, in local time. Months count from 0: the picker opens on May 1 and ends
  // at December 31.
  const hide = (event: unknown) => {
    setVisible(false)
    hear(event)
  }
  return (
    <View>
      <Text onPress={() => setVisible(true)}>Open</Text>
      <DateTimePicker
        isVisible={isVisible}
        mode={source === 'datetime' ? 'datetime' : 'date'}
        date={new Date(2024, 4, 1, 16, 5)}
        maximumDate={new Date(2024, 11, 31)}
        onConfirm={(date) => hide(date.toString())}
        onCancel={() => hide('cancelled')}
      />
    </View>
  )
}

const options = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
]

function Options() {
  // Null means that nothing is chosen yet, which differs from the option with the value false.
  // `String` is needed below because React draws nothing for a boolean or null.
  const [value, setValue] = useState<boolean | null>(null)
  return (
    <OptionPicker
      accessibilityLabel="Answer"
      title="Answers"
      options={options}
      value={value}
      onChange={(chosen) => {
        setValue(chosen)
        hear(chosen)
      }}
    >
      <Text style={{ padding: 16 }}>Chosen: {String(value)}</Text>
    </OptionPicker>
  )
}

function Picture() {
  // `capture` gets the ref itself, not its `current`. The test multiplies the size of 100 by 50,
  // so the two have to change together.
  const card = useRef<ComponentRef<typeof View>>(null)
  return (
    <View>
      <View ref={card} style={{ width: 100, height: 50, backgroundColor: 'rgb(10, 120, 180)' }} />
      <Text onPress={async () => hear(await viewShot.capture(card))}>Draw</Text>
    </View>
  )
}

function Sheet() {
  // Always visible: a request to close is only reported, so the sheet stays under the alert that
  // the test opens over it. A press that got through to its button would be heard as `pressed`.
  return (
    <Modal visible onRequestClose={() => hear('closed')}>
      <Text>The sheet</Text>
      <Text onPress={() => hear('pressed')}>A button</Text>
    </Modal>
  )
}

/**
 * The keys are the names used in `?show=`. They come from the function names, so renaming a
 * function changes its address.
 */
const components: Readonly<Record<string, ComponentType>> = {
  Scanner,
  Page,
  Video,
  Dates,
  Options,
  Picture,
  Sheet,
}

/** The component that the address names: `?show=Video&source=…`. */
export function App() {
  // Without a name, or with an unknown one, this is undefined and only the heading is drawn, which
  // is enough for tests that just call `window.platform`.
  const Shown = components[parameters.get('show') ?? '']
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <Text>The phone</Text>
      {Shown && <Shown />}
    </ScrollView>
  )
}

import 'react-native-gesture-handler/jestSetup'

// Gestures and animations have a thread of their own on phones. Tests run them in place, and nothing
// is there that gestures could register with.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}))

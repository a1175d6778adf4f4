/** Everything that can be dragged or swiped by the phone's own means lies in one of these. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'

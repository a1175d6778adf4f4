/** Browsers recognise gestures wherever they are made. */
export { View as GestureRoot } from 'react-native'

/** What a person types into. */
export { TextInput } from 'react-native'

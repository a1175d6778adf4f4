import { Pressable, Text, View } from 'react-native'

/** The least that an app can be: no screen opens faster or weighs less than one text and a button. */
export function App() {
  return (
    <View>
      <Text>Vantor</Text>
      <Pressable role="button" onPress={() => undefined}>
        <Text>Start</Text>
      </Pressable>
    </View>
  )
}

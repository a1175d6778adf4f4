import { FlatList, Text, View } from 'react-native'

const people = Array.from({ length: 5000 }, (_, i) => `Person ${i}`)

/** The least that a long list can be: one text a row, as high as a row of the app. */
export function App() {
  return (
    <View style={{ height: 500 }}>
      <FlatList
        data={people}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <Text style={{ height: 71 }}>{item}</Text>}
      />
    </View>
  )
}

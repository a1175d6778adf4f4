import { StyleSheet } from 'react-native'
import { PrimaryFlatList, type PrimaryFlatListProps } from '#/components/lists/PrimaryFlatList'

/** A list on the base surface. What stands in place of rows fills it. */
export function CategoriesFlatList<Item>(props: Omit<PrimaryFlatListProps<Item>, 'level'>) {
  return <PrimaryFlatList<Item> contentContainerStyle={styles.content} {...props} level={0} />
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })

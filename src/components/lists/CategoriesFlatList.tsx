import { StyleSheet } from 'react-native'
import { PrimaryFlatList, type PrimaryFlatListProps } from '#/components/lists/PrimaryFlatList'

/** A list on the base surface. What replaces missing rows fills it. */
export function CategoriesFlatList<Item>(props: Omit<PrimaryFlatListProps<Item>, 'level'>) {
  // Rows must not: lists load their next page when the height of their content has changed.
  const fill = props.data?.length ? undefined : styles.fill
  return <PrimaryFlatList<Item> contentContainerStyle={fill} {...props} level={0} />
}

const styles = StyleSheet.create({ fill: { flexGrow: 1, paddingBottom: 0 } })

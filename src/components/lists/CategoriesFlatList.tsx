import { PrimaryFlatList, type PrimaryFlatListProps } from '#/components/lists/PrimaryFlatList'

/** A list on the base surface. */
export function CategoriesFlatList<Item>(props: Omit<PrimaryFlatListProps<Item>, 'level'>) {
  return <PrimaryFlatList<Item> {...props} level={0} />
}

import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { useTheme } from '#/design/theme'

export type LevelProps = {
  /** 0 lies on the base surface, any other on the layer above it. */
  level?: number
}

type PrimaryFlatListProps<Item> = FlatListProps<Item> & LevelProps & { ref?: Ref<FlatList<Item>> }

export function PrimaryFlatList<Item>({ level, style, ...rest }: PrimaryFlatListProps<Item>) {
  const { level0, level1 } = useTheme().background
  return <FlatList {...rest} style={[{ backgroundColor: level === 0 ? level0 : level1 }, style]} />
}

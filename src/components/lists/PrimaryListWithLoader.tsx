/*
 * Draws either seven placeholder rows or the real ones. A pull sets a local flag that brings the
 * placeholders up at once, before the parent reports `isLoading`. An effect clears the flag when
 * loading ends, or when new data comes while nothing is loading.
 */
import { useEffect, useState } from 'react'
import { LoadingListItem } from '#/components/lists/LoadingListItem'
import { PrimaryFlatList, type PrimaryFlatListProps } from '#/components/lists/PrimaryFlatList'

type PrimaryListWithLoaderProps<Item> = Omit<
  PrimaryFlatListProps<Item>,
  'data' | 'level' | 'onRefresh' | 'refreshing'
> & {
  data: readonly Item[]
  isLoading: boolean
  /** The user pulled the list down. */
  onUserRequestedReload?: () => void
}

const placeholders = Array.from({ length: 7 }, (_, index) => index)

/** A list that shows placeholders until its rows are loaded. */
export function PrimaryListWithLoader<Item>({
  data,
  isLoading,
  onUserRequestedReload,
  keyExtractor,
  renderItem,
  ...rest
}: PrimaryListWithLoaderProps<Item>) {
  const [isReloading, setIsReloading] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows end the reload as well
  useEffect(() => {
    // The pull itself changes neither dependency, so the flag outlives the render in which
    // `isLoading` is still false. An array built anew on each render of the parent would clear it
    // early.
    if (!isLoading) setIsReloading(false)
  }, [data, isLoading])

  const refresh = onUserRequestedReload && {
    refreshing: isReloading,
    onRefresh() {
      setIsReloading(true)
      onUserRequestedReload()
    },
  }
  return isLoading || isReloading ? (
    <PrimaryFlatList<number>
      {...(rest as object)}
      {...refresh}
      level={0}
      data={placeholders}
      keyExtractor={String}
      renderItem={() => <LoadingListItem />}
    />
  ) : (
    <PrimaryFlatList<Item>
      {...rest}
      {...refresh}
      level={0}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
    />
  )
}

import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type FlatList as FlatListInstance,
  type FlatListProps,
  type ListViewToken,
  useWindowDimensions,
} from 'react-native'
import { FlatList } from 'react-native-gesture-handler'
import { sideways } from '#/components/layout/sideways'
import { CarouselItemContainer } from '#/components/media/CarouselItemContainer'
import { snapProps } from '#/components/media/snapping'
import { useItemInFront } from '#/components/media/useItemInFront'

export type CarouselItem<Item> = {
  item: Item
  /** The positions of all items that are in view now. */
  viewableIndices: readonly number[]
  itemIndex: number
  itemCount: number
}

type CarouselProps<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'onViewableItemsChanged' | 'onLayout' | 'onContentSizeChange'
> & {
  data?: readonly Item[]
  renderItem: (shown: CarouselItem<Item>) => ReactNode
  /** As wide as the screen, unless it is given. */
  itemWidth?: number
  /** Where it starts. With a `ref`, the carousel also jumps there when this or `data` changes. */
  index?: number
  /** Leaves a little room between the pages, and more at both ends. */
  autoSpacing?: boolean
  ref?: Ref<FlatListInstance<Item>>
}

/** Most of an item has been in view for a moment. */
const viewabilityConfig = { viewAreaCoveragePercentThreshold: 85, minimumViewTime: 400 }

const startOf = (index: number, count: number) => Math.max(0, Math.min(index, count - 1))

/** Pages side by side, all of one width. Each gets the indices of those in view. */
export function Carousel<Item>({
  data = [],
  renderItem,
  itemWidth: givenWidth,
  index = 0,
  autoSpacing = true,
  ref,
  onScroll,
  ...rest
}: CarouselProps<Item>) {
  const { width: windowWidth } = useWindowDimensions()
  const itemWidth = givenWidth ?? windowWidth
  const [rowWidth, setRowWidth] = useState(itemWidth)
  const [viewableIndices, setViewableIndices] = useState<readonly number[]>([])
  const list = useRef<FlatListInstance<Item>>(null)
  useImperativeHandle(ref, () => list.current as FlatListInstance<Item>)

  const count = data.length
  const inFront = useItemInFront(list, startOf(index, count), count)
  const jumps = Boolean(ref)
  const jumpTo = useEffectEvent((position: number) => {
    list.current?.scrollToOffset({ offset: position * itemWidth, animated: false })
  })
  useEffect(() => {
    if (jumps) jumpTo(startOf(index, count))
  }, [jumps, index, count])

  // FlatList refuses a new handler after mounting.
  const [reports] = useState(() => [
    {
      viewabilityConfig,
      onViewableItemsChanged({ viewableItems }: { viewableItems: ListViewToken[] }) {
        setViewableIndices(viewableItems.flatMap(({ index }) => index ?? []))
      },
    },
  ])

  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...rest}
      ref={list}
      role="group"
      tabIndex={0}
      {...sideways}
      data={data}
      extraData={viewableIndices}
      keyExtractor={(_, position) => `carousel-item-${position}`}
      getItemLayout={(_, position) => ({
        index: position,
        length: itemWidth,
        offset: itemWidth * position,
      })}
      initialScrollIndex={count > 0 ? startOf(index, count) : undefined}
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      onContentSizeChange={inFront.onContentSizeChange}
      onScroll={(event) => {
        inFront.onScroll(event)
        onScroll?.(event)
      }}
      decelerationRate="fast"
      viewabilityConfigCallbackPairs={reports}
      {...snapProps(count, itemWidth, rowWidth)}
      renderItem={({ item, index: itemIndex }) => (
        <CarouselItemContainer
          width={itemWidth}
          autoSpacing={autoSpacing}
          isFirst={itemIndex === 0}
          isLast={itemIndex === count - 1}
        >
          {renderItem({ item, viewableIndices, itemIndex, itemCount: count })}
        </CarouselItemContainer>
      )}
    />
  )
}

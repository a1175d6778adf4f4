import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import type { ActionSheetOptions } from '#/components/sheets/showActionSheet'
import { formatDate } from '#/core/dates/dates'
import { useLocalTime } from '#/core/useNow'
import { Spacing } from '#/design/tokens'
import type { ShownWeightEntry } from '#/fitness/weight/selectors'

type GetActions = (entry: ShownWeightEntry) => ActionSheetOptions

type WeightEntryListProps = {
  /** Newest first. */
  weightLogEntries: readonly ShownWeightEntry[]
  /** What a row offers; without it the list can only be read. */
  getActions?: GetActions
  emptyStateHeader: string
}

export function WeightEntryList({
  weightLogEntries,
  getActions,
  emptyStateHeader,
}: WeightEntryListProps) {
  if (!weightLogEntries.length)
    return (
      <EmptyStateContainer>
        <EmptyStateHeader scale="l" tone="contrast" weight="heading">
          {emptyStateHeader}
        </EmptyStateHeader>
      </EmptyStateContainer>
    )
  return (
    <PrimaryFlatList
      level={0}
      data={weightLogEntries}
      keyExtractor={({ weight, weightEntryDate }) => `${weight}${weightEntryDate}`}
      renderItem={({ item, index }) => (
        <WeightEntry
          weightEntry={item}
          previous={weightLogEntries[index + 1]}
          getActions={getActions}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
    />
  )
}

type WeightEntryProps = {
  weightEntry: ShownWeightEntry
  /** The next older entry. */
  previous: ShownWeightEntry | undefined
  getActions?: GetActions
}

const WeightEntry = ({ weightEntry, previous, getActions }: WeightEntryProps) => (
  <ListItem actions={getActions?.(weightEntry)}>
    <View>
      <Text numberOfLines={1}>{describeWeight(weightEntry, previous)}</Text>
      <Heading type="secondary" scale="s">
        {useLocalTime(() => formatDate(weightEntry.weightEntryDate, 'MMMM do, yyyy HH:mm'))}
      </Heading>
      {weightEntry.isUnsent ? (
        <Text scale="s" tone="nonessential">
          Not sent yet
        </Text>
      ) : null}
    </View>
  </ListItem>
)

/** "172 lbs | -2 lbs" */
function describeWeight({ weight }: ShownWeightEntry, previous: ShownWeightEntry | undefined) {
  const change = Number(weight) - Number(previous?.weight)
  return change ? `${weight} lbs | ${change > 0 ? '+' : ''}${change} lbs` : `${weight} lbs`
}

const EmptyStateContainer = styled(View, {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: Spacing.l,
})

const EmptyStateHeader = styled(Text, { textAlign: 'center' })

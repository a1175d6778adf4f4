import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { formatDate, getOffsetLocalDate } from '#/core/dates/dates'
import { AngleRight } from '#/design/icons/AngleRight'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import type { Flight } from '#/flights/records'

type FlightItemProps = Omit<TouchableProps, 'children'> & { flight: Flight }

/** A row of a list of flights. */
export function FlightItem({ flight: { name, lastUpdated }, ...rest }: FlightItemProps) {
  const updated = lastUpdated
    ? `Last update: ${formatDate(getOffsetLocalDate(lastUpdated))}`
    : undefined
  return (
    <Touchable
      accessibilityLabel={[`Flight ${name}`, updated].filter(Boolean).join(', ')}
      {...rest}
      style={[styles.row, { borderBottomColor: useTheme().background.accent }]}
    >
      <View style={styles.texts}>
        <Heading scale="m">{`Flight ${name}`}</Heading>
        <Text scale="s">{updated}</Text>
      </View>
      <AngleRight size={20} tone="nonessential" />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, gap: Spacing.xxs },
})

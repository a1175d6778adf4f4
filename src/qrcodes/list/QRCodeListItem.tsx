import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLineLimit } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { SwipeableListItem, type SwipeableRow } from '#/components/lists/SwipeableListItem'
import { DATE_TIME_FORMAT, EVENT_DATE_FORMAT, formatDate, isSameDate } from '#/core/dates/dates'
import { Hide } from '#/design/icons/Hide'
import { Show } from '#/design/icons/Show'
import { useTheme } from '#/design/theme'
import { IconSizes, Spacing } from '#/design/tokens'
import { SwipeAction } from '#/qrcodes/list/SwipeAction'
import { useToggleHiddenQRCode } from '#/qrcodes/queries'
import { QR_TYPES, type QrCode } from '#/qrcodes/records'

type QRCodeListItemProps = { data: QrCode; onPress: () => void }

/** A recruiter's code; a swipe hides it, or shows it again. */
export function QRCodeListItem({ data, onPress }: QRCodeListItemProps) {
  const { canvas } = useTheme()
  const lineLimit = useLineLimit()
  const row = useRef<SwipeableRow>(null)
  const kind = typeAndDates(data)
  const { name = '', views = 0, submits = 0 } = data
  const lastDropOff = `Last Drop Off: ${dateOf(data.lastDropOff, DATE_TIME_FORMAT) || '--'}`
  const stats = [`Views: ${views}`, `Submits: ${submits}`] as const
  return (
    <SwipeableListItem
      ref={row}
      containerStyle={{ backgroundColor: canvas.tertiary }}
      renderRightActions={() => <HideAction code={data} onHidden={() => row.current?.close()} />}
    >
      <ListItem
        // Else screen readers read the labels of the lines, not their texts.
        accessibilityLabel={[name, kind, lastDropOff, ...stats].join(', ')}
        onPress={onPress}
        primary={{
          title: (
            <>
              <Text
                accessibilityLabel="QR code type and dates"
                tone="action"
                weight="heading"
                style={styles.capitals}
              >
                {kind}
              </Text>
              <Text
                accessibilityLabel="QR code name"
                weight="heading"
                scale="l"
                numberOfLines={lineLimit(2)}
                style={styles.capitals}
              >
                {name}
              </Text>
            </>
          ),
          detail: (
            <View>
              <Text accessibilityLabel="QR code date" tone="nonessential" scale="s">
                {lastDropOff}
              </Text>
              <View accessibilityLabel="QR code stats" style={styles.stats}>
                <Text accessibilityLabel="QR code views" tone="subtle" scale="s">
                  {stats[0]}
                </Text>
                <Text accessibilityLabel="QR code submits" tone="subtle" scale="s">
                  {stats[1]}
                </Text>
              </View>
            </View>
          ),
        }}
      />
    </SwipeableListItem>
  )
}

/** Apart from the row: most rows are never swiped. */
function HideAction({ code, onHidden }: { code: QrCode; onHidden: () => void }) {
  const { canvas } = useTheme()
  const { mutate, isPending } = useToggleHiddenQRCode()
  const Icon = code.hidden ? Show : Hide
  return (
    <SwipeAction
      accessibilityLabel="Set QR Code Visibility"
      backgroundColor={canvas.tertiary}
      loading={isPending}
      onPress={() => mutate(code, { onSuccess: onHidden })}
    >
      <Icon size={IconSizes.m} />
      <Text weight="bold" scale="xs">
        {code.hidden ? 'Show' : 'Hide'}
      </Text>
    </SwipeAction>
  )
}

/** A missing date would be formatted as now. */
const dateOf = (date: string | undefined, format: string) => (date ? formatDate(date, format) : '')

/** "Tallux Event | 5 Mar 2024 - 7 Mar 2024". */
function typeAndDates({ qrType, start, end }: QrCode) {
  const type = QR_TYPES.values.find(({ id }) => id === qrType)?.name ?? ''
  const first = qrType === QR_TYPES.TALLUX_EVENT && dateOf(start, EVENT_DATE_FORMAT)
  if (!first) return type
  const last = !isSameDate(start, end ?? start) && dateOf(end, EVENT_DATE_FORMAT)
  return last ? `${type} | ${first} - ${last}` : `${type} | ${first}`
}

const styles = StyleSheet.create({
  capitals: { textTransform: 'uppercase' },
  stats: { flexDirection: 'row', gap: Spacing.xl },
})

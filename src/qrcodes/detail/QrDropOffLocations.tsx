/*
 * Lists the drop-offs of a code as a timeline, with circles joined by a vertical line. The load
 * state is settled first, and just a finished load reaches the entries or the text for an empty
 * list.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { LoadingListItem } from '#/components/lists/LoadingListItem'
import { LoadState } from '#/components/lists/LoadState'
import { DATE_TIME_FORMAT, formatDate } from '#/core/dates/dates'
import type { Load } from '#/core/requests/useLoad'
import { Location } from '#/design/icons/Location'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { QrContentItem, QrInfoRow } from '#/qrcodes/detail/QrContentItem'
import type { QrDropOff } from '#/qrcodes/records'

type QrDropOffLocationsProps = {
  /**
   * May be undefined before a result exists, and is then treated as an empty list.
   */
  qrDropOffs?: readonly QrDropOff[]
  load: Load
}

/** Where printed copies of a code were left, and when. */
export function QrDropOffLocations({ qrDropOffs = [], load }: QrDropOffLocationsProps) {
  if (load.isLoading) return <LoadingListItem />
  // Failure is tested before emptiness. The other way round, a failed load without data would
  // claim that no drop offs had been created.
  return (
    <QrContentItem title="Drop Off Locations" Icon={Location}>
      {load.state === 'failed' ? (
        <LoadState load={load} what="drop offs" />
      ) : qrDropOffs.length === 0 ? (
        'No drop offs have been created yet.'
      ) : (
        qrDropOffs.map((dropOff, index) => (
          <Entry key={dropOff.sort} dropOff={dropOff} isLast={index === qrDropOffs.length - 1} />
        ))
      )}
    </QrContentItem>
  )
}

/**
 * The last entry has no connecting line, since there is no circle below to reach. A single entry
 * is both first and last, so it shows a bare circle.
 */
function Entry({ dropOff, isLast }: { dropOff: QrDropOff; isLast: boolean }) {
  const { locationName, date, notes } = dropOff
  // The line comes before the circle so that the circle is painted over its end. A missing date
  // shows as '--', and missing notes drop their row.
  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        {isLast ? null : <View style={styles.connection} />}
        <View style={styles.circle} />
      </View>
      <View style={styles.text}>
        <Text weight="bold" scale="s">
          {locationName}
        </Text>
        <QrInfoRow label="Drop Off: ">{date ? formatDate(date, DATE_TIME_FORMAT) : '--'}</QrInfoRow>
        {notes ? <QrInfoRow label="Notes: ">{notes}</QrInfoRow> : null}
      </View>
    </View>
  )
}

/**
 * The connection is computed from this too, so the line keeps meeting the centres when the size
 * changes.
 */
const CIRCLE = 24

/**
 * With a circle of 24 the connection starts 12 down, at the centre. It ends Spacing.l plus 12
 * below its own entry: past the next entry's top padding and on to the centre of its circle.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', paddingTop: Spacing.l },
  line: { width: CIRCLE, alignItems: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: LightPalette.background.action,
  },
  // Down to the circle of the next entry.
  connection: {
    position: 'absolute',
    top: CIRCLE / 2,
    bottom: -Spacing.l - CIRCLE / 2,
    width: 3,
    backgroundColor: LightPalette.background.accent,
  },
  text: { flex: 1, marginLeft: Spacing.m },
})

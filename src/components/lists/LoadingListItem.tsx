/*
 * Fills the title and detail slots of an ordinary `ListItem` with two pulsing blocks and turns its
 * action icon off.
 */
import { StyleSheet } from 'react-native'
import { ListItem } from '#/components/lists/ListItem'
import { LoadingIndicator } from '#/components/lists/LoadingIndicator'
import { Spacing } from '#/design/tokens'

/** Placeholder for a list row that is being loaded. */
export const LoadingListItem = () => (
  <ListItem
    showActionIcon={false}
    primary={{
      title: <LoadingIndicator style={styles.title} />,
      detail: <LoadingIndicator style={styles.detail} />,
    }}
    style={styles.row}
  />
)

/**
 * The widths are shares of the parent's, so the blocks fit a row of any width.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.s },
  title: { width: '95%', height: Spacing.xl },
  detail: { width: '60%', height: Spacing.m, marginTop: Spacing.xs },
})

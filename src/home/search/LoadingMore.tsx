import { StyleSheet } from 'react-native'
import { Spinner } from '#/components/base/Spinner'
import { Spacing } from '#/design/tokens'

/** Below a list whose next page is loading. */
export const LoadingMore = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? <Spinner size="large" style={styles.spinner} /> : null

const styles = StyleSheet.create({ spinner: { padding: Spacing.l } })

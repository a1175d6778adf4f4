import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { Shield } from '#/components/base/Shield'
import { selectIsLoading } from '#/core/common/selectors'
import { useIsLongWait } from '#/core/utils/useIsLongWait'

/** Covers the app while it is busy. */
export function Navigating() {
  return useSelector(selectIsLoading) ? <Cover /> : null
}

function Cover() {
  return useIsLongWait() ? (
    <LoadingView accessibilityLabel="Navigating" />
  ) : (
    <Shield accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )
}

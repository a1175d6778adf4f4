import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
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
    <View accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )
}

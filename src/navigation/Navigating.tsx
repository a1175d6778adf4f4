import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { Shield } from '#/components/base/Shield'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { selectIsLoading } from '#/core/common/selectors'
import { useIsLongWait } from '#/core/utils/useIsLongWait'

/** Covers the app while it is busy, and keeps the back key off it as well as fingers. */
export function Navigating() {
  return useSelector(selectIsLoading) ? <Cover /> : null
}

function Cover() {
  useBackKey(() => undefined)
  return useIsLongWait() ? (
    <LoadingView accessibilityLabel="Navigating" />
  ) : (
    <Shield accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )
}

import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { Shield } from '#/components/base/Shield'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { selectIsLoading } from '#/core/common/selectors'
import { useIsLongWait } from '#/core/utils/useIsLongWait'

/** Blocks touches and the back key while a global load runs. */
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

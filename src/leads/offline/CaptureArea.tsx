import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { selectIsOnline } from '#/core/common/selectors'
import { action } from '#/core/requests/requestType'
import { LightPalette } from '#/design/palettes'
import { OfflineModeBanner } from '#/leads/offline/OfflineModeBanner'
import { OfflineModeOverlay } from '#/leads/offline/OfflineModeOverlay'
import { referralActions } from '#/leads/requests'
import { selectAllowOfflineMode } from '#/leads/selectors'

type CaptureAreaProps = {
  children: ReactNode
  /** Coming back online allows the offline mode as well, not only opening the page online. */
  allowOnReconnect?: boolean
}

/**
 * The part of a page that takes leads. Opened online, it stays usable when the network goes; opened
 * offline, the user has to choose the offline mode first.
 */
export function CaptureArea({ children, allowOnReconnect = false }: CaptureAreaProps) {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const isAllowed = useSelector(selectAllowOfflineMode)
  const allow = (allowOfflineMode: boolean) =>
    dispatch(action(referralActions.ALLOW_OFFLINE_MODE, { allowOfflineMode }))

  const open = useEffectEvent(() => {
    if (isOnline) allow(true)
  })
  const close = useEffectEvent(() => {
    dispatch(action(referralActions.RESET_LEADS, {}))
    allow(false)
  })
  useEffect(() => {
    open()
    return () => close()
  }, [])
  const reconnect = useEffectEvent(() => {
    if (allowOnReconnect) allow(true)
  })
  useEffect(() => {
    if (isOnline) reconnect()
  }, [isOnline])

  return (
    <View style={styles.area}>
      <OfflineModeBanner />
      {isOnline || isAllowed ? (
        children
      ) : (
        <OfflineModeOverlay onContinueOffline={() => allow(true)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: LightPalette.background.level0 },
})

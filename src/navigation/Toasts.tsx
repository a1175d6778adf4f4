import { Suspense, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { removeNotification } from '#/core/common/actions'
import { selectNotifications } from '#/core/common/selectors'
import { lazyComponent } from '#/core/utils/lazyComponent'

/** Loaded ahead, since it also has to show that there is no network. */
export const loadToasts = async () =>
  (await import('#/components/toasts/Notifications')).Notifications
const Notifications = lazyComponent(loadToasts)

/** The toasts of the app, over all screens and above the keyboard. */
export function Toasts() {
  const dispatch = useDispatch()
  const items = useSelector(selectNotifications)
  const [isNeeded, setIsNeeded] = useState(false)
  if (items.length > 0 && !isNeeded) setIsNeeded(true)
  return (
    // Screen readers announce changes only in a live region that already exists.
    <View role="status" style={styles.place}>
      {/* Mounted before the first toast: it would not notice a keyboard that is open already. */}
      <KeyboardAvoider pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {isNeeded ? (
          <Suspense>
            <Notifications items={items} onPress={(toast) => dispatch(removeNotification(toast))} />
          </Suspense>
        ) : null}
      </KeyboardAvoider>
    </View>
  )
}

const styles = StyleSheet.create({ place: { display: 'contents' } })

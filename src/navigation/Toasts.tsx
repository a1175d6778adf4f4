import { lazy, Suspense, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { removeNotification } from '#/core/common/actions'
import { selectNotifications } from '#/core/common/selectors'

const Notifications = lazy(async () => ({
  default: (await import('#/components/base/Notifications')).Notifications,
}))

/** The toasts of the app. What draws them comes with the first. */
export function Toasts() {
  const dispatch = useDispatch()
  const items = useSelector(selectNotifications)
  const [isNeeded, setIsNeeded] = useState(false)
  if (items.length > 0 && !isNeeded) setIsNeeded(true)
  if (!isNeeded) return null
  return (
    <Suspense>
      <Notifications items={items} onPress={(toast) => dispatch(removeNotification(toast))} />
    </Suspense>
  )
}

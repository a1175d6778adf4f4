import { Suspense, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { removeNotification } from '#/core/common/actions'
import { selectNotifications } from '#/core/common/selectors'
import { insist, later } from '#/core/utils/later'
import { whenIdle } from '#/core/utils/whenIdle'

const load = async () => (await import('#/components/base/Notifications')).Notifications
const Notifications = later(load)

/**
 * The toasts of the app. What draws them comes with the first, or once the app has opened: it has to
 * be there to say that there is no network.
 */
export function Toasts() {
  const dispatch = useDispatch()
  const items = useSelector(selectNotifications)
  const [isNeeded, setIsNeeded] = useState(false)
  if (items.length > 0 && !isNeeded) setIsNeeded(true)
  useEffect(() => whenIdle(() => insist(load)), [])
  if (!isNeeded) return null
  return (
    <Suspense>
      <Notifications items={items} onPress={(toast) => dispatch(removeNotification(toast))} />
    </Suspense>
  )
}

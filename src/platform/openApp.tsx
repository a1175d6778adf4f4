import { registerRootComponent } from 'expo'
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react'

let closeLastWindow = () => {}

/**
 * Registers the root component. Android can open the app's new window before it ends the old one, and both share one
 * JavaScript. So the old screens unmount first: later they would reset the reference to the new navigator.
 */
export function openApp(App: ComponentType) {
  registerRootComponent(function AppWindow() {
    const [isNewest, setIsNewest] = useState(false)
    // React renders the update from a layout effect first, and the one from an effect after it.
    useLayoutEffect(() => closeLastWindow(), [])
    useEffect(() => {
      closeLastWindow = () => setIsNewest(false)
      setIsNewest(true)
    }, [])
    return isNewest ? <App /> : null
  })
}

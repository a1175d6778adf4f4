import { useEffect, useEffectEvent } from 'react'
import { Popup } from '#/components/dialogs/Popup'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

const DISPLAY_TIME_MS = 4000

/** Confirms that the account was created, and closes by itself. */
export function ConfirmationModal({ dismissCallback }: { dismissCallback: () => void }) {
  const dismiss = useEffectEvent(dismissCallback)
  useEffect(() => {
    const timer = setTimeout(() => dismiss(), DISPLAY_TIME_MS)
    return () => clearTimeout(timer)
  }, [])
  useBackKey(() => undefined)
  return (
    <ThemeProvider palette={LightPalette}>
      <Popup
        isVisible
        title="Verification Complete"
        text="Your email has been verified and your account has been created."
        buttons={[]}
      />
    </ThemeProvider>
  )
}

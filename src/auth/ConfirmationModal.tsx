import { useEffect, useEffectEvent } from 'react'
import { Popup } from '#/components/dialogs/Popup'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

const READING_TIME = 4000

/** Says that the account exists, and leads on by itself. */
export function ConfirmationModal({ dismissCallback }: { dismissCallback: () => void }) {
  const dismiss = useEffectEvent(dismissCallback)
  useEffect(() => {
    const timer = setTimeout(() => dismiss(), READING_TIME)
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

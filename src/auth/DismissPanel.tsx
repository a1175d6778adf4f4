import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '#/components/base/Button'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { AngleDown } from '#/design/icons/AngleDown'

/** Closes an auth screen, by press or by the back key. */
export function DismissPanel({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  useBackKey(onPress)
  return (
    <Button
      variant="ghost"
      accessibilityLabel="DISMISS"
      onPress={onPress}
      style={{ marginTop: top }}
    >
      <AngleDown size={15} tone="contrast" />
    </Button>
  )
}

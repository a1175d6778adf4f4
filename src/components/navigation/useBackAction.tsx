import { useEffectEvent, useLayoutEffect } from 'react'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { HeaderBackButton } from '#/components/navigation/HeaderBackButton'
import type { ScreenNavigation } from '#/core/navigation/screen'

/** What a screen's back button and the device's back key do in place of going back. */
export function useBackAction(navigation: ScreenNavigation, onBack: () => void) {
  useBackKey(onBack)
  const pressHeader = useEffectEvent(onBack)
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <HeaderBackButton onPress={() => pressHeader()} />,
      }),
    [navigation],
  )
}

import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { BACK_BUTTON_WIDTH } from '#/components/navigation/sizes'
import { goBack, navigate } from '#/core/navigation/requests'
import type { RouteName } from '#/core/navigation/routes'
import { Back } from '#/design/icons/Back'

type HeaderBackButtonProps = {
  /** In place of going back. */
  onPress?: () => void
  /** A screen to open in place of the one before. */
  routeTo?: RouteName
}

export function HeaderBackButton({ onPress, routeTo }: HeaderBackButtonProps) {
  const dispatch = useDispatch()
  return (
    <Button
      appearance="rectangle"
      variant="ghost"
      width={BACK_BUTTON_WIDTH}
      height={BACK_BUTTON_WIDTH}
      accessibilityLabel="BACK"
      onPress={onPress ?? (() => dispatch(routeTo ? navigate(routeTo) : goBack()))}
    >
      <Back size={20} tone="contrast" />
    </Button>
  )
}

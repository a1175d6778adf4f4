import { useDispatch } from 'react-redux'
import { Text, type TextProps } from '#/components/base/Text'
import { navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'

/** The link that explains why somebody may be missing from a flight's photos. */
export function ShowBmtPhotoExplanationButton({ style }: Pick<TextProps, 'style'>) {
  const dispatch = useDispatch()
  return (
    <Text
      tone="action"
      accessibilityLabel="Show BMT Photos Explanation"
      style={style}
      onPress={() => dispatch(navigate(MODAL_ROUTES.BMT_PHOTO_EXPLANATION_MODAL))}
    >
      Why can't I find my friend or family member?
    </Text>
  )
}

/*
 * Draws a star button for one career and dispatches a toggle request with its slug on each press.
 * It keeps no state of its own, so the star changes only when the liked prop or the signed-in user
 * does.
 */
import { useDispatch, useSelector } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { Button } from '#/components/base/Button'
import { request } from '#/core/requests/request'
import { StarFilled } from '#/design/icons/StarFilled'
import { StarOutline } from '#/design/icons/StarOutline'
import { IconSizes } from '#/design/tokens'
import { loggedInUserSelector } from '#/profile/selectors'

/** Saves the career. A guest's star stays empty, since nothing is saved for them. */
export function LikeButton({ slug, liked }: { slug: string; liked: boolean }) {
  const dispatch = useDispatch()
  const isSignedIn = Boolean(useSelector(loggedInUserSelector))
  const isLiked = liked && isSignedIn
  // The same flag picks the icon here and the accessibility label below, which keeps what is seen
  // and what is read aloud in step.
  const Star = isLiked ? StarFilled : StarOutline
  return (
    <Button
      variant="ghost"
      appearance="rectangle"
      accessibilityLabel={isLiked ? 'Star Filled' : 'Star Outline'}
      onPress={() => dispatch(request(careersActions.TOGGLE_CAREER_LIKE, { slug }))}
    >
      <Star size={IconSizes.m} tone="contrast" />
    </Button>
  )
}

/*
 * Shows the achievements found in the route's parameters as pages of one dialog, with a button
 * that leads to the page of the achievement in view. The achievement saga opens it with completed
 * achievements only, which is why the picture is drawn as achieved without looking at the record.
 */
import { useDispatch } from 'react-redux'
import { PaginatedModal } from '#/components/dialogs/PaginatedModal'
import type { MODAL_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { LargeAchievementPicture } from '#/leaderboard/achievements/AchievementPicture'
import { achievementActions } from '#/leaderboard/achievements/slice'

/** Announces achievements that were just earned, a page for each. */
export function AchievementModal({
  route,
  navigation,
}: ScreenProps<typeof MODAL_ROUTES.ACHIEVEMENT_MODAL>) {
  const dispatch = useDispatch()
  return (
    <PaginatedModal
      items={route.params.updatedAchievements}
      itemName="Achievement"
      getTitle={({ cmsAchievement }) => `You Earned ${cmsAchievement.displayName}!`}
      renderIcon={({ cmsAchievement }) => (
        <LargeAchievementPicture achieved icon={cmsAchievement.icon?.url} />
      )}
      secondaryActions={[
        {
          label: 'View Achievement',
          // Both halves of the pair are sent, because the saga that answers drops them both if
          // either is absent, and the page would then open without its steps.
          action: ({ cmsAchievement: item, userAchievement }) =>
            dispatch(
              request(achievementActions.NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE, {
                item,
                userAchievement,
              }),
            ),
        },
      ]}
      onClose={() => navigation.goBack()}
    />
  )
}

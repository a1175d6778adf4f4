import type { ComponentProps } from 'react'
import { useDispatch } from 'react-redux'
import { getInfoIcon, IconTooltip } from '#/components/form/IconTooltip'
import { LabelContainer } from '#/components/form/parts'
import { request } from '#/core/requests/request'
import { RenderAchievements, SectionTitle } from '#/leaderboard/achievements/RenderAchievements'
import { achievementActions } from '#/leaderboard/achievements/slice'

type HeritageWallProps = Omit<ComponentProps<typeof RenderAchievements>, 'onPress'>

/** Achievements on a profile, under their title. A press on one opens its page. */
export function HeritageWall(achievements: HeritageWallProps) {
  const dispatch = useDispatch()
  return (
    <>
      <LabelContainer>
        <SectionTitle tone="contrast" weight="heading" scale="l" accessibilityRole="header">
          Heritage Wall
        </SectionTitle>
        <IconTooltip
          icon={getInfoIcon()}
          tooltipText="Earned achievements are displayed on the heritage wall."
          accessibilityLabel="Info Tooltip"
          // At the height of the title, which has more room above it than below.
          buttonVerticalOffset={-8}
        />
      </LabelContainer>
      <RenderAchievements
        {...achievements}
        onPress={(item, userAchievement) => {
          const shown = { item, userAchievement }
          dispatch(request(achievementActions.NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE, shown))
        }}
      />
    </>
  )
}

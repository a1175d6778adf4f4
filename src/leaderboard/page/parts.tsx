/*
 * Holds the building blocks that the leaderboard page and its tabs share: styled containers for
 * the header, and full-tab views for when there is no list. `Notice` and the loading view both
 * build on `NoLeaderboardContentTextContainer`, which centres its content and lets it scroll, so a
 * spinner and the text that may follow it have the same frame.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from '#/components/base/Spinner'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { DarkPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/**
 * Takes its background from the surrounding theme, while the header container below is fixed to
 * the dark palette.
 */
export const LeaderboardContainer = styled(View, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

/** The header above the tabs. */
export const LeaderboardInfoContainer = styled(View, {
  alignItems: 'center',
  gap: Spacing.s,
  padding: Spacing.m,
  backgroundColor: DarkPalette.background.level0,
})

export const LeaderboardLeagueIconsContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-evenly',
})

/**
 * The capitals are a matter of style; the text itself is passed on unchanged.
 */
export const NameText = styled(Text, { textAlign: 'center', textTransform: 'uppercase' })

/** A tab without a list. It scrolls where a small screen or large letters leave too little room. */
export const NoLeaderboardContentTextContainer = ({ children }: { children: ReactNode }) => (
  <PageScroll
    style={{ backgroundColor: useTheme().background.level0 }}
    contentContainerStyle={styles.centered}
  >
    {children}
  </PageScroll>
)

const NoLeaderboardContentText = styled(Text, { textAlign: 'center' })

/**
 * The centred parent would shrink a button to the width of its label; the full width gives it the
 * whole line. `Notice` leaves this container out when it has no children, so no empty margin
 * remains.
 */
const ButtonContainer = styled(View, { width: '100%', marginTop: Spacing.m })

/** Explains why there is no list. `children` is the button that helps. */
export const Notice = ({
  title,
  text,
  children,
}: {
  title: string
  text: string
  /**
   * Left out where the user can do nothing but wait.
   */
  children?: ReactNode
}) => (
  <NoLeaderboardContentTextContainer>
    <NoLeaderboardContentText accessibilityRole="header" scale="l" tone="contrast" weight="heading">
      {title}
    </NoLeaderboardContentText>
    <NoLeaderboardContentText tone="contrast" weight="heading">
      {text}
    </NoLeaderboardContentText>
    {children ? <ButtonContainer>{children}</ButtonContainer> : null}
  </NoLeaderboardContentTextContainer>
)

/**
 * Fills the tab in place of its content, so it suits a first load; callers leave it out once there
 * are boards to keep on screen.
 */
export const LeaderboardLoadingView = () => (
  <NoLeaderboardContentTextContainer>
    <Spinner />
  </NoLeaderboardContentTextContainer>
)

/** The number above a tab's name. */
export const TabNumber = ({ children, label }: { children: number; label?: string }) => (
  <Text weight="heading" scale="l" accessibilityLabel={label}>
    {String(children)}
  </Text>
)

/**
 * `flexGrow` stretches short content to the full height, which is what makes vertical centring
 * work, and still lets longer content grow past the screen and scroll. A fixed height would cut it
 * off.
 */
const styles = StyleSheet.create({
  centered: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
    // Clear of the account tab.
    paddingBottom: Spacing.xl,
  },
})

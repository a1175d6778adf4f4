import { useNavigationProps } from '#/components/layout/NavigationProps'

declare module '#/components/layout/NavigationProps' {
  interface TabProps {
    /** The leaderboard page shows last week. */
    isPrevious?: boolean
  }
}

/** Whether the tab shows last week, and what its list reports to the page's header. */
export function useLeaderboardTab() {
  const { isPrevious = false, onScroll, onScrollBeginDrag } = useNavigationProps()
  return { isPrevious, scrolling: { onScroll, onScrollBeginDrag } }
}

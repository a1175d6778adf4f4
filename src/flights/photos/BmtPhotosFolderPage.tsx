/*
 * Shows the photos of one activity and puts flight and activity in the header.
 */
import { useLayoutEffect } from 'react'
import { ContentPanel } from '#/components/panels/ContentPanel'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { BmtPhotosPaged } from '#/flights/photos/BmtPhotosPaged'

type FolderProps = ScreenProps<typeof NAV_ROUTES.BMT_PHOTOS_FOLDER>

/** The photos of one activity of a flight. */
export function BmtPhotosFolderPage({ route, navigation }: FolderProps) {
  const { flight, activity } = route.params
  // A layout effect sets the title before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({ title: `${flight} ${activity}` })
  }, [navigation, flight, activity])
  // The key remounts the list for another activity, so scroll position and measured width start
  // afresh.
  return (
    <ContentPanel>
      <BmtPhotosPaged key={activity} flight={flight} activity={activity} />
    </ContentPanel>
  )
}

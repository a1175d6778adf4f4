/*
 * Shows the links held in the store as a list of thumbnails, and asks for them to be loaded when
 * the page opens. Until the load counts as loaded, a load state takes the place of the list.
 * Pressing a row hands its address to the app's link handler.
 */
import { useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { handleOpenLink } from '#/core/links/links'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { DEPPageContainer } from '#/training/kit/containers'
import { type OtherLink, otherLinksActions, selectOtherLinks } from '#/training/otherLinks/slice'

export function OtherLinksPage() {
  const links = useSelector(selectOtherLinks)
  // The held links go in together with the request, so the hook can judge from both what there is
  // to show.
  const load = useLoad(links, request(otherLinksActions.GET_OTHER_LINKS), { refresh: 'onOpen' })
  if (load.state !== 'loaded') return <LoadState load={load} what="links" />
  return (
    <DEPPageContainer>
      <PrimaryFlatList
        data={links}
        renderItem={({ item }) => <OtherLinkRow {...item} />}
        ItemSeparatorComponent={ListItemDivider}
        level={0}
      />
    </DEPPageContainer>
  )
}

OtherLinksPage.navigationOptions = { title: 'Other Links', palette: LightPalette }

/**
 * The image is optional: a link without one passes undefined and still gets its row.
 */
const OtherLinkRow = ({ title, link, image }: OtherLink) => (
  <ThumbnailListItem primary={{ title }} image={image?.url} onPress={() => handleOpenLink(link)} />
)

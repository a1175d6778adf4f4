import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { createErrorSelector } from '#/core/common/selectors'
import { handleOpenLink } from '#/core/links/links'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { DEPPageContainer } from '#/training/kit/containers'
import type { OtherLink } from '#/training/otherLinks/records'
import { otherLinksActions } from '#/training/otherLinks/requests'
import { selectOtherLinks } from '#/training/otherLinks/selectors'

const selectLoadError = createErrorSelector(otherLinksActions.GET_OTHER_LINKS)

export function OtherLinksPage() {
  const dispatch = useDispatch()
  const links = useSelector(selectOtherLinks)
  const hasFailed = useSelector(selectLoadError) !== undefined
  useEffect(() => {
    dispatch(request(otherLinksActions.GET_OTHER_LINKS))
  }, [dispatch])

  if (!links.length && hasFailed) {
    const retry = () => dispatch(request(otherLinksActions.GET_OTHER_LINKS))
    return <LoadFailure what="Links" onRetry={retry} />
  }

  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        <PrimaryFlatList
          data={links}
          keyExtractor={({ title }) => title}
          renderItem={({ item }) => <OtherLinkRow {...item} />}
          ItemSeparatorComponent={ListItemDivider}
          level={0}
        />
      </DEPPageContainer>
    </ThemeProvider>
  )
}

OtherLinksPage.navigationOptions = { title: 'Other Links' }

const OtherLinkRow = ({ title, link, image }: OtherLink) => (
  <ThumbnailListItem primary={{ title }} image={image?.url} onPress={() => handleOpenLink(link)} />
)

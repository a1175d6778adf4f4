import { ListItemDivider, listContentStyles } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { trainingLinks } from '#/core/config/config'
import { handleOpenLink } from '#/core/links/links'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { DEPPageContainer } from '#/training/kit/containers'

/** In the order of their links. */
const VIDEOS = [
  { title: 'INTRODUCTION', image: pictures.couchToBMT1 },
  { title: 'BUILDING A STRONGER CORE', image: pictures.couchToBMT2 },
  { title: 'BASICS OF RUNNING', image: pictures.couchToBMT3 },
  { title: 'FOCUS ON FEET', image: pictures.couchToBMT4 },
  { title: 'FOCUS ON FOOD', image: pictures.couchToBMT5 },
  { title: 'PT SCHEDULE/WRAP-UP', image: pictures.couchToBMT6 },
]

export const CouchToBMTVideosPage = () => (
  <DEPPageContainer>
    <PrimaryFlatList
      data={VIDEOS}
      keyExtractor={({ title }) => title}
      renderItem={({ item: { title, image }, index }) => (
        <ThumbnailListItem
          primary={{ title }}
          image={image}
          onPress={() => handleOpenLink(trainingLinks.couchToBmtVideos[index] ?? '')}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
      contentContainerStyle={listContentStyles(LightPalette)}
      level={0}
    />
  </DEPPageContainer>
)

CouchToBMTVideosPage.navigationOptions = { title: 'Couch To BMT Videos', palette: LightPalette }

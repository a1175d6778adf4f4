import { decodeHTML } from 'entities'
import { useDispatch } from 'react-redux'
import { CareerCard } from '#/careers/CareerCard'
import { MainTabCard } from '#/components/layout/tabParts'
import { ListItem } from '#/components/lists/ListItem'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { career } from '#/core/cms/operations/careers'
import { pointOfInterest } from '#/core/cms/operations/places'
import { formatDate, getOffsetLocalDate } from '#/core/dates/dates'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { Games } from '#/design/drawings/Games'
import { AngleRight } from '#/design/icons/AngleRight'
import { IconSizes } from '#/design/tokens'
import { flightActions } from '#/flights/requests'
import { EventCard } from '#/home/events/EventCard'
import { eventActions } from '#/home/events/requests'
import { GameCard } from '#/home/games/GameCard'
import { useOpenGame } from '#/home/games/useOpenGame'
import { LinkRow } from '#/home/links/LinkRow'
import { BrennickCard, NewsCard, RowCard, VideoCard } from '#/home/main/cards'
import { brennickActions } from '#/home/poi/requests'
import { type SearchResult, VNA_TYPES } from '#/home/search/records'
import { openVideo } from '#/home/videos/openVideo'
import { ChannelRow } from '#/home/videos/VideoRow'

/** A search result of any type, which opens where it belongs. Unknown types show nothing. */
export function SearchHit({ hit }: { hit: SearchResult }) {
  const dispatch = useDispatch()
  const openGame = useOpenGame()
  const type = hit.vna_type?.toLowerCase()
  switch (type) {
    case VNA_TYPES.FAQ: {
      const answer = { faqData: hit, categoryFAQs: [hit], faqSubCategory: 'FEATURED' }
      return (
        <RowCard>
          <ListItem
            primary={{ title: hit.question, titleLines: 3 }}
            onPress={() => dispatch(navigate(NAV_ROUTES.FAQS_ANSWER_PAGE, answer))}
          />
        </RowCard>
      )
    }
    case VNA_TYPES.FLIGHT: {
      const updated = hit.lastUpdated && getOffsetLocalDate(hit.lastUpdated)
      return (
        <RowCard>
          <ListItem
            primary={{
              title: `Flight ${hit.name}`,
              detail: updated && formatDate(updated, 'MMM yyyy').toUpperCase(),
            }}
            onPress={() => dispatch(request(flightActions.SELECT_FLIGHT, { flight: hit }))}
          />
        </RowCard>
      )
    }
    case VNA_TYPES.OTS_MODULE: {
      const module = { activeModuleId: hit.id }
      return (
        <RowCard>
          <ListItem
            primary={{ title: 'OFFICER TRAINING SCHOOL', detail: hit.title }}
            onPress={() =>
              dispatch(
                navigate(TAB_ROUTES.MENU_TAB, {
                  screen: NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE,
                  initial: false,
                  params: module,
                }),
              )
            }
          />
        </RowCard>
      )
    }
    case VNA_TYPES.EVENT:
      return (
        <MainTabCard>
          <EventCard
            event={hit}
            onPress={() => dispatch(request(eventActions.SELECT_EVENT, hit))}
          />
        </MainTabCard>
      )
    case VNA_TYPES.VN_LINK:
      return (
        <RowCard>
          <LinkRow link={hit} />
        </RowCard>
      )
    case VNA_TYPES.PACKING_LIST:
      return (
        <RowCard>
          <ThumbnailListItem
            primary={{ title: decodeHTML(hit.title ?? ''), detail: hit.description }}
            actionIcon={arrow}
            onPress={() => dispatch(navigate(NAV_ROUTES.PACKING_LIST_PAGE))}
          />
        </RowCard>
      )
    case VNA_TYPES.GAME:
      return (
        <MainTabCard>
          <GameCard game={hit} Icon={Games} onPress={() => openGame(hit)} />
        </MainTabCard>
      )
    case VNA_TYPES.BRENNICK:
      return (
        <MainTabCard>
          <BrennickCard
            brennick={hit}
            onPress={() =>
              dispatch(
                request(
                  brennickActions.SELECT_POI,
                  pointOfInterest({ id: 0, name: '', ...hit }),
                  noLoadingOverlay,
                ),
              )
            }
          />
        </MainTabCard>
      )
    case VNA_TYPES.VDR_CAREER: {
      const found = career({ slug: '', title: '', ...hit })
      return (
        <MainTabCard>
          <CareerCard
            career={found}
            onPress={() => dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: found.slug }))}
          />
        </MainTabCard>
      )
    }
    case VNA_TYPES.CHANNEL:
      return (
        <RowCard>
          <ChannelRow channel={hit} />
        </RowCard>
      )
    case VNA_TYPES.VIDEO:
      return (
        <MainTabCard>
          <VideoCard video={hit} hasBackgroundGradient onPress={() => openVideo(hit.videoId)} />
        </MainTabCard>
      )
    case VNA_TYPES.NEWS:
      return (
        <MainTabCard>
          <NewsCard news={hit} onPress={() => hit.link && handleOpenLinkInBrowser(hit.link)} />
        </MainTabCard>
      )
    case VNA_TYPES.RELIGIOUS_SERVICE:
    case VNA_TYPES.RELIGIOUS_SERVICE_INFO:
      return (
        <RowCard>
          <ThumbnailListItem
            primary={{ title: hit.title ?? hit.name, detail: hit.description ?? hit.url }}
            image={hit.image?.url}
            actionIcon={arrow}
            onPress={() => dispatch(navigate(NAV_ROUTES.RELIGIOUS_SERVICES_PAGE))}
          />
        </RowCard>
      )
    default:
      return null
  }
}

const arrow = <AngleRight size={IconSizes.s} />

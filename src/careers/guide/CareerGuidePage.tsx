/*
 * Shows one of two career lists under a shared header. Both queries are set up whichever tab is
 * open, and the selected tab picks the one that feeds the rows, the load state and the pull to
 * refresh. Saved careers are also checked against the likes in the store, so a row can vanish
 * before the server is asked again. The header, the rows and the empty view pass presses on to
 * navigation or to the recruiter sheet.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import {
  CareerGuideHeader,
  type GuideTab,
  ViewAllCareersButton,
} from '#/careers/guide/CareerGuideHeader'
import { useSavedCareers, useValdrenCareersList } from '#/careers/guide/queries'
import { useOpenCareer } from '#/careers/guide/useOpenCareer'
import { useRecruiterSheet } from '#/careers/guide/useRecruiterSheet'
import type { Career } from '#/careers/records'
import { selectLikedCareers } from '#/careers/selectors'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { queryLoad } from '#/core/queries/queryLoad'
import { useRefetchOnFocus } from '#/core/queries/useRefetchOnFocus'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { loggedInUserDataSelector } from '#/profile/selectors'

/** The careers of a member who waits for training: those they qualify for, and those they saved. */
export function CareerGuidePage() {
  // Lives in the page and not in the header, because the query, the rows and the empty view depend
  // on it as well.
  const [selectedTab, setSelectedTab] = useState<GuideTab>('qualified')
  const training = useSelector(loggedInUserDataSelector)?.training
  const liked = useSelector(selectLikedCareers)
  // Without training or codes the list is empty, which leaves the query disabled, and the empty
  // view can explain why nothing is there.
  const qualified = useValdrenCareersList(training?.qualifiedSpecialtyCodes ?? [])
  const saved = useSavedCareers()
  // A career that is opened from here can be saved there.
  useRefetchOnFocus(saved)
  const isSaved = selectedTab === 'saved'
  // From here on, loading, errors and refreshing belong to the open tab alone.
  const query = isSaved ? saved : qualified
  // Hides a career as soon as its like is taken back, without fetching the list again.
  const careers = isSaved ? saved.data?.filter(({ slug }) => liked.includes(slug)) : qualified.data

  // A manual refetch runs even on a disabled query, so the check has to be made here. With no
  // codes or likes, pulling to refresh sends nothing.
  function reload() {
    // Without a filter the service would send every career.
    if (query.isEnabled) void query.refetch()
  }
  // The filtered rows replace the query's own data. If two saved careers were fetched and both
  // likes are taken back, the load state sees an empty list and not the two old rows.
  const load = queryLoad({ ...query, data: careers })
  // `reload` comes after the spread, so the guarded version wins over one that `load` may carry.
  const refresh = useRefresh({ ...load, reload })
  // The slug is the row key, so it has to be unique within a list. The load state sits in the
  // list's empty slot, which means that loading and errors show there while there are no rows; the
  // header with its tabs stays usable.
  return (
    <CategoriesFlatList
      data={careers}
      keyExtractor={({ slug }) => slug}
      renderItem={({ item }) => <CareerGuideItem career={item} />}
      ItemSeparatorComponent={ListItemDivider}
      ListHeaderComponent={
        <CareerGuideHeader
          training={training}
          selectedTab={selectedTab}
          onSelectTab={setSelectedTab}
        />
      }
      ListEmptyComponent={
        <ThemeProvider palette={LightPalette}>
          <LoadState
            load={load}
            what="careers"
            empty={<CareerGuideEmptyView selectedTab={selectedTab} />}
          />
        </ThemeProvider>
      }
      refreshControl={<ThemedRefreshControl darkBackground {...refresh} />}
    />
  )
}

CareerGuidePage.navigationOptions = {}

function CareerGuideItem({ career }: { career: Career }) {
  // The row already holds the full career, which the opener puts in the store before it navigates,
  // so the career page has something to show at once.
  const openCareer = useOpenCareer()
  return (
    <Row
      accessibilityLabel={`career-guide-item-${career.slug}`}
      underlayColor={DarkPalette.background.level2}
      onPress={() => openCareer(career)}
    >
      <Text weight="heading">{career.title.toUpperCase()}</Text>
    </Row>
  )
}

/**
 * The two cases need different ways out: saved careers are added by the user, so the button leads
 * to the careers, while qualified ones depend on scores that the recruiter confirms.
 */
function CareerGuideEmptyView({ selectedTab }: { selectedTab: GuideTab }) {
  const contactRecruiter = useRecruiterSheet()
  return selectedTab === 'saved' ? (
    <EmptyView>
      <EmptyText scale="s">
        Visit the careers section to start marking your favorite career options today.
      </EmptyText>
      <ViewAllCareersButton />
    </EmptyView>
  ) : (
    <EmptyView>
      <EmptyText scale="s">
        A customized list of careers based on your interests and qualifications will appear here
        once your recruiter has confirmed your ASVAB scores.
      </EmptyText>
      <Button variant="secondary" onPress={contactRecruiter}>
        Contact Your Recruiter
      </Button>
    </EmptyView>
  )
}

/**
 * A minimum and not a fixed height, so a long title or a large font can stretch the row.
 */
const Row = styled(Touchable, (palette) => ({
  justifyContent: 'center',
  minHeight: 60,
  paddingVertical: Spacing.s,
  paddingHorizontal: Spacing.m,
  backgroundColor: palette.background.level0,
}))

const EmptyView = styled(View, { alignItems: 'center', gap: Spacing.m, padding: Spacing.l })

const EmptyText = styled(Text, { textAlign: 'center' })

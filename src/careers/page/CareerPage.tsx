/*
 * Shows one career, found by the slug in the route, with its qualifications, detail sections and a
 * button for the next step. The career hook supplies the record and what belongs to it; videos and
 * rules are then derived from that record, so both hooks must cope with an undefined career at
 * first. Until the record is there, just the load state is drawn. Opening a similar career
 * navigates to this same route with another slug, so one mounted page may show several careers in
 * turn.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { careerImage } from '#/careers/CareerCard'
import { CareerSections } from '#/careers/page/CareerSections'
import { LikeButton } from '#/careers/page/LikeButton'
import { CareerTitleHeading, CareerTitleWrapper } from '#/careers/page/parts'
import { useRelatedVideos } from '#/careers/page/relatedVideos'
import { useCareer } from '#/careers/page/useCareer'
import { QualificationsSummaryPanel } from '#/careers/qualifications/QualificationsSummaryPanel'
import { careerTypeOf } from '#/careers/qualifications/rules'
import { useCareerRules } from '#/careers/qualifications/useCareerRules'
import { useNextStep } from '#/careers/qualifications/useNextStep'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { BelowHeader } from '#/components/layout/BelowHeader'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { HeaderShareButton } from '#/components/layout/HeaderShareButton'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { LoadState } from '#/components/lists/LoadState'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { inBackground, request } from '#/core/requests/request'
import type { Load } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { isRecruiterSelector, loggedInUserSelector } from '#/profile/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_PAGE']>

export function CareerPage({ route }: PageProps) {
  const slug = route.params?.slug
  const dispatch = useDispatch()
  const { career, results, isQualified, similarCareers, openJobs, load } = useCareer(slug)
  // Depends on the category's title, which is undefined until the career has arrived.
  const videos = useRelatedVideos(career?.careerCategory?.title)
  const rules = useCareerRules(career, { refresh: 'onOpen' })
  useOpenedCareer(career)
  // Has to stay below the hooks above, because a return before them would change their number
  // between renders.
  if (!career)
    return (
      <BelowHeader>
        <LoadState load={load} what="career" />
      </BelowHeader>
    )

  // Goes to the page's own route; the new slug then changes the scroll view's key, which mounts it
  // afresh.
  const openCareer = (other: string) => dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: other }))
  return (
    <View style={styles.page}>
      {/* Another career that opens in this page begins at its top. */}
      <TrackedScrollView key={slug}>
        <DetailHeading source={careerImage(career)}>
          <Heading type="secondary">{career.mustache}</Heading>
          <CareerTitleWrapper>
            <CareerTitleHeading>{career.title}</CareerTitleHeading>
            <LikeButton {...career} />
          </CareerTitleWrapper>
        </DetailHeading>
        <Summary career={career} load={rules} />
        <CareerSections
          {...{ career, results, similarCareers, openJobs, videos }}
          onOpenCareer={openCareer}
        />
      </TrackedScrollView>
      <NextStepButton career={career} isQualified={isQualified} />
    </View>
  )
}

// The share button comes after the spread, so it wins over a `headerRight` in the shared options.
CareerPage.navigationOptions = {
  ...transparentHeaderNavigationOptions,
  headerRight: () => <HeaderShareButton shareContentType="CAREER" />,
}

/** Counts the first career towards achievements, and loads the open jobs of each. */
function useOpenedCareer(career: Career | undefined) {
  const dispatch = useDispatch()
  // Holds the slug that was handled last, and null before the first. It is a ref because writing
  // it must not cause a render, and it starts over when the page is mounted again.
  const shown = useRef<string>(null)
  useEffect(() => {
    // The store may deliver a new object for the same career; comparing slugs keeps that from
    // sending the requests twice.
    if (!career || career.slug === shown.current) return
    // Null means that no career was handled yet. If A opens and then B in the same page, A alone
    // counts for achievements, but the jobs are requested for both if they have a code.
    if (!shown.current) dispatch(request(careersActions.UPDATE_CAREER_ACHIEVEMENTS, { career }))
    // Must follow the check above: set earlier, the ref would never be null there and no
    // achievement would be sent.
    shown.current = career.slug
    // The page does without the jobs when the guard's site is down.
    if (career.vdscCode)
      dispatch(request(careersActions.SEARCH_OPEN_JOBS, { career }, inBackground))
  }, [dispatch, career])
}

/** Recruiters have no members who wait for training as an officer or a specialist. */
function Summary({ career, load }: { career: Career; load: Load }) {
  const isRecruiter = useSelector(isRecruiterSelector)
  // The type is derived from the same text that the heading shows above the title. Other types
  // keep their panel for recruiters as well.
  const type = careerTypeOf(career.mustache)
  if (isRecruiter && (type === 'OFFICER' || type === 'SPECIALTY')) return null
  return (
    <DetailContent>
      <QualificationsSummaryPanel
        career={career}
        category={career.careerCategory?.slug}
        load={load}
      />
    </DetailContent>
  )
}

function NextStepButton({ career, isQualified }: { career: Career; isQualified?: boolean }) {
  // A guest is simply someone without a logged-in user in the store.
  const isGuest = !useSelector(loggedInUserSelector)
  const isRecruiter = useSelector(isRecruiterSelector)
  const category = career.careerCategory?.slug
  // Called before the return below for the sake of hook order, even though guests and recruiters
  // get no button. `isQualified` may still be undefined and is passed on as such.
  const { label, onPress } = useNextStep(isQualified, {
    label: career.slug,
    source: 'CareerPage',
    careerCategory: category,
    careerTarget: career.slug,
  })
  if (isGuest || isRecruiter) return null
  return (
    <ThemeProvider palette={LightPalette}>
      <SubmitButton onPress={onPress}>{label}</SubmitButton>
    </ThemeProvider>
  )
}

/**
 * The page fills the screen, so the button, which stands outside the scroll view, stays in sight
 * while the sections scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
})

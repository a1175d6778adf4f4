import { useEffect, useRef } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { careerImage } from '#/careers/CareerCard'
import { CareerSections } from '#/careers/page/CareerSections'
import { LikeButton } from '#/careers/page/LikeButton'
import { CareerTitleHeading, CareerTitleWrapper } from '#/careers/page/parts'
import { useRelatedVideos } from '#/careers/page/relatedVideos'
import { useCareer } from '#/careers/page/useCareer'
import { QualificationsSummaryPanel } from '#/careers/qualifications/QualificationsSummaryPanel'
import { careerTypeOf } from '#/careers/qualifications/rules'
import { useNextStep } from '#/careers/qualifications/useNextStep'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Spinner } from '#/components/base/Spinner'
import { SubmitButton } from '#/components/base/SubmitButton'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { HeaderShareButton } from '#/components/layout/HeaderShareButton'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import { selectIsOnline } from '#/core/common/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { inBackground, request } from '#/core/requests/request'
import { UtilityExplore } from '#/design/icons/UtilityExplore'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { isRecruiterSelector, loggedInUserSelector } from '#/profile/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_PAGE']>

export function CareerPage({ route }: PageProps) {
  const slug = route.params?.slug
  const dispatch = useDispatch()
  const scroll = useRef<ScrollViewInstance>(null)
  const { career, results, isQualified, similarCareers, openJobs, isLoading, retry } =
    useCareer(slug)
  const videos = useRelatedVideos(career?.careerCategory?.title)
  useOpenedCareer(career)
  if (!career)
    return (
      <View style={styles.empty}>
        {isLoading ? (
          <Spinner size="large" />
        ) : (
          <EmptyResults
            icon={<UtilityExplore size={120} />}
            header="No Career"
            subHeader="This career could not be loaded"
          >
            {slug ? <Button onPress={retry}>Try Again</Button> : null}
          </EmptyResults>
        )}
      </View>
    )

  function openCareer(other: string) {
    scroll.current?.scrollTo({ y: 0, animated: true })
    dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: other }))
  }
  return (
    <View style={styles.page}>
      <TrackedScrollView ref={scroll}>
        <DetailHeading source={careerImage(career)}>
          <Heading type="secondary">{career.mustache}</Heading>
          <CareerTitleWrapper>
            <CareerTitleHeading>{career.title}</CareerTitleHeading>
            <LikeButton {...career} />
          </CareerTitleWrapper>
        </DetailHeading>
        <Summary career={career} />
        <CareerSections
          {...{ career, results, similarCareers, openJobs, videos }}
          onOpenCareer={openCareer}
        />
      </TrackedScrollView>
      <NextStepButton career={career} isQualified={isQualified} />
    </View>
  )
}

CareerPage.navigationOptions = {
  ...transparentHeaderNavigationOptions,
  headerRight: () => <HeaderShareButton shareContentType="CAREER" />,
}

/** Loads what depends on the career, and counts the first one towards achievements. */
function useOpenedCareer(career: Career | undefined) {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const shown = useRef<{ career: Career; isOnline: boolean }>(null)
  useEffect(() => {
    if (!career) return
    const last = shown.current
    shown.current = { career, isOnline }
    if (!last) dispatch(request(careersActions.UPDATE_CAREER_ACHIEVEMENTS, { career }))
    const isOther = last?.career.slug !== career.slug
    // Without its rules everybody would qualify for a career. A reload of the category that ends late
    // drops them, and without a network they could not be loaded.
    const hasLostRules = last?.career.careerQualifications || (isOnline && !last?.isOnline)
    if (isOther || (hasLostRules && !career.careerQualifications))
      dispatch(request(careersActions.GET_CAREER_QUALIFICATIONS, { career }))
    // The page does without the jobs when the guard's site is down.
    if (isOther && career.vdscCode)
      dispatch(request(careersActions.SEARCH_OPEN_JOBS, { career }, inBackground))
  }, [dispatch, career, isOnline])
}

/** Recruiters have no members who wait for training as an officer or a specialist. */
function Summary({ career }: { career: Career }) {
  const isRecruiter = useSelector(isRecruiterSelector)
  const type = careerTypeOf(career.mustache)
  if (isRecruiter && (type === 'OFFICER' || type === 'SPECIALTY')) return null
  return (
    <DetailContent>
      <QualificationsSummaryPanel career={career} category={career.careerCategory?.slug} />
    </DetailContent>
  )
}

function NextStepButton({ career, isQualified }: { career: Career; isQualified?: boolean }) {
  const isGuest = !useSelector(loggedInUserSelector)
  const isRecruiter = useSelector(isRecruiterSelector)
  const category = career.careerCategory?.slug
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  empty: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: DarkPalette.background.level0,
  },
})

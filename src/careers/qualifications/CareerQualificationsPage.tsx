/*
 * Lists the rules of one career with the user's result for each, above a button for the next step.
 * The route brings the career's slug, useQualifiedCareer reads the stored career and its results
 * by that slug, and useCareerRules gets the stored career to load its rules. Guests see an
 * invitation to log in instead of a verdict, and their button leads to the login.
 */
import { ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useQualifiedCareer } from '#/careers/page/useCareer'
import {
  CareerQualificationsHeader,
  CareerQualificationsPageWrapper,
} from '#/careers/qualifications/pageParts'
import { verdictOf } from '#/careers/qualifications/QualificationsSummaryPanel'
import type { QualificationResult } from '#/careers/qualifications/records'
import { ruleText } from '#/careers/qualifications/ruleText'
import { useCareerRules } from '#/careers/qualifications/useCareerRules'
import { useNextStep } from '#/careers/qualifications/useNextStep'
import { selectQualificationsCollections } from '#/careers/selectors'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Divider, ThickDivider } from '#/components/lists/Divider'
import { LoadState } from '#/components/lists/LoadState'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { WarningYellow } from '#/design/icons/WarningYellow'
import { LightPalette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'
import { loggedInUserDataSelector, loggedInUserSelector } from '#/profile/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_QUALIFICATIONS_PAGE']>

/** A career's rules, the user's result for each, and the next step. */
export function CareerQualificationsPage({ route }: PageProps) {
  const { career, category } = route.params ?? {}
  const dispatch = useDispatch()
  const isGuest = !useSelector(loggedInUserSelector)
  // The career of the route serves for the title and the slug, while the one from the store feeds
  // the loading of the rules. The latter may be undefined, which useCareerRules has to accept.
  const { career: loaded, results, isQualified } = useQualifiedCareer(career?.slug)
  const load = useCareerRules(loaded)

  // Called for guests as well, although its result is then unused: a hook can't be skipped on some
  // renders.
  const nextStep = useNextStep(isQualified, {
    label: career?.slug,
    analyticId: NAV_ROUTES.CAREER_CATEGORIES_PAGE,
    careerCategory: category,
    careerTarget: career?.slug,
  })
  // Both branches have the same shape, so the button below needs no case for guests.
  const { label, onPress } = isGuest
    ? { label: 'Log in', onPress: () => dispatch(navigate(STACK_ROUTES.AUTH_STACK)) }
    : nextStep
  // Only a failed load replaces the sentence under the heading. Results without an attributeName
  // get no row; for the others that name is also the key.
  return (
    <CareerQualificationsPageWrapper>
      <ScrollView>
        <CareerQualificationsHeader category={category} title={career?.title} />
        <ThickDivider />
        <Summary>
          <Heading scale="l">Qualifications</Heading>
          {load.state === 'failed' ? (
            <LoadState load={load} what="qualifications" />
          ) : (
            <Text>
              {isGuest ? 'Log in to see if you qualify for this career.' : verdictOf(isQualified)}
            </Text>
          )}
        </Summary>
        {results
          .filter(({ attributeName }) => attributeName)
          .map((result) => (
            <Rule key={result.attributeName} result={result} />
          ))}
      </ScrollView>
      <SubmitButton onPress={onPress}>{label}</SubmitButton>
    </CareerQualificationsPageWrapper>
  )
}

CareerQualificationsPage.navigationOptions = {
  title: 'Career Qualifications',
  palette: LightPalette,
}

function Rule({ result }: { result: QualificationResult }) {
  // Read here rather than passed down, so each row follows changes to the user's answers by
  // itself. Without a user, ruleText gets undefined as the assessment.
  const data = useSelector(loggedInUserDataSelector)
  const collections = useSelector(selectQualificationsCollections)
  // The icon is the only sign of the result in the row, so its state is also given as a label for
  // screen readers.
  const { Icon, state } = stateOf(result)
  return (
    <>
      <CareerQualificationsQualificationRow>
        <Icon size={FontSizes.l} accessibilityLabel={state} />
        <Text style={{ flexShrink: 1 }}>{ruleText(result, data?.assessment, collections)}</Text>
      </CareerQualificationsQualificationRow>
      <Divider />
    </>
  )
}

function stateOf({ hasBeenCompleted, hasPassed }: QualificationResult) {
  // Has to come before the check of hasPassed, because an unanswered rule hasn't passed either. A
  // minimum rule without an answer compares NaN, which gives false for both flags; checked the
  // other way round, it would show the warning instead of the empty circle.
  if (!hasBeenCompleted) return { Icon: UnfilledCircle, state: 'Not completed' }
  return hasPassed
    ? { Icon: GreenCheck, state: 'Passed' }
    : { Icon: WarningYellow, state: 'Not passed' }
}

const Summary = styled(View, { gap: Spacing.s, padding: Spacing.m })

const CareerQualificationsQualificationRow = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.m,
  padding: Spacing.m,
})

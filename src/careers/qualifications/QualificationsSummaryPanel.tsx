import { Dimensions, ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useQualifiedCareer } from '#/careers/page/useCareer'
import type { Career } from '#/careers/records'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { Panel, PanelFooter, PanelHead } from '#/components/panels/Panel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { Load } from '#/core/requests/useLoad'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { WarningYellow } from '#/design/icons/WarningYellow'
import { FontSizes, Spacing } from '#/design/tokens'
import {
  isRecruiterSelector,
  loggedInUserApplicantLabelSelector,
  loggedInUserSelector,
} from '#/profile/selectors'
import { getAtpConnections } from '#/recruiters/connections/selectors'

type SummaryProps = {
  career: Career
  category?: string
  /** How far the career's rules are loaded. */
  load: Load
}

/** The verdict on a career page in one line, and the way to the details. */
export function QualificationsSummaryPanel({ career, category, load }: SummaryProps) {
  const dispatch = useDispatch()
  const isRecruiter = useSelector(isRecruiterSelector)
  const { heading, Icon, text, button, disabled } = useSummary(career, isRecruiter)
  const details = isRecruiter
    ? NAV_ROUTES.CAREER_QUALIFICATIONS_ATP_PAGE
    : NAV_ROUTES.CAREER_QUALIFICATIONS_PAGE
  return (
    <Panel>
      <PanelHead>
        <Heading type="secondary" style={{ textAlign: 'center' }}>
          {heading}
        </Heading>
      </PanelHead>
      <QualificationsContainer nestedScrollEnabled>
        {load.state === 'failed' ? (
          <LoadState load={load} what="qualifications" />
        ) : (
          <QualificationStatus>
            <Icon size={FontSizes.l} />
            <Text style={{ flexShrink: 1 }}>{text}</Text>
          </QualificationStatus>
        )}
      </QualificationsContainer>
      <PanelFooter>
        <Button
          appearance="roundedBottom"
          disabled={disabled}
          onPress={() => dispatch(navigate(details, { career, category }))}
        >
          {button}
        </Button>
      </PanelFooter>
    </Panel>
  )
}

function useSummary(career: Career, isRecruiter: boolean) {
  const user = useSelector(loggedInUserSelector)
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const hasMembers = useSelector(getAtpConnections).length > 0
  const { isQualified } = useQualifiedCareer(career.slug)
  const count = career.careerQualifications?.qualifiedAtpMembers.length ?? 0
  if (!user)
    return {
      heading: 'Qualification Summary',
      Icon: UnfilledCircle,
      text: 'Log in to see if you qualify for this career.',
      button: 'View Qualifications',
    }
  if (isRecruiter)
    return {
      heading: `My ${label} Member Qualification Summary`,
      Icon: hasMembers ? GreenCheck : WarningYellow,
      text: hasMembers
        ? `${count} of your ${label} members qualify for this career.`
        : `You do not have any ${label} members.`,
      button: `View My ${label} Members`,
      disabled: count === 0,
    }
  return {
    heading: 'My Qualification Summary',
    Icon: isQualified ? GreenCheck : WarningYellow,
    text: verdictOf(isQualified),
    button: 'View Qualifications',
  }
}

export const verdictOf = (isQualified?: boolean) =>
  isQualified
    ? 'You are tentatively qualified for this career.'
    : 'Contact your recruiter about this career.'

/** With large fonts the text scrolls, and the button stays in view. */
const QualificationsContainer = styled(ScrollView, {
  maxHeight: Dimensions.get('window').height / 2,
})

const QualificationStatus = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.m,
  padding: Spacing.m,
})

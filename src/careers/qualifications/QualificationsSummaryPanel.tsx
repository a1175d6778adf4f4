/*
 * Sums up in one line how a career fits the person looking at it, with a button to the full list.
 * Recruiters get a count of their qualifying members, and everyone else gets their own verdict or,
 * without a signed-in user, an invitation to log in. Both variants only choose texts, icon, load
 * and target, then hand them to Summary, which draws the panel and deals with loading and failure.
 * verdictOf is shared with the page of qualifications, so both places use the same words.
 */
import { Dimensions, ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import type { Action } from 'redux'
import { useQualifiedCareer } from '#/careers/page/useCareer'
import { isQualifiedMember, useAtpMembers } from '#/careers/qualifications/members'
import type { Career } from '#/careers/records'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { Panel, PanelFooter, PanelHead } from '#/components/panels/Panel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { joinLoads, type Load } from '#/core/requests/useLoad'
import { GreenCheck } from '#/design/icons/GreenCheck'
import type { IconComponent } from '#/design/icons/icon'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { WarningYellow } from '#/design/icons/WarningYellow'
import { FontSizes, Spacing } from '#/design/tokens'
import {
  isRecruiterSelector,
  loggedInUserApplicantLabelSelector,
  loggedInUserSelector,
} from '#/profile/selectors'
import { getAtpConnections } from '#/recruiters/connections/selectors'
import { useConnectionsLoad } from '#/recruiters/connections/useConnectionsLoad'

type SummaryProps = {
  career: Career
  category?: string
  /** How far the career's rules are loaded. */
  load: Load
}

/** The verdict on a career page in one line, and the way to the details. */
export const QualificationsSummaryPanel = (props: SummaryProps) =>
  useSelector(isRecruiterSelector) ? <MembersSummary {...props} /> : <OwnSummary {...props} />

function OwnSummary({ career, category, load }: SummaryProps) {
  const user = useSelector(loggedInUserSelector)
  const { isQualified } = useQualifiedCareer(career.slug)
  // Built on every render but shown only to a signed-in user. An undefined isQualified gives the
  // warning icon and the text about the recruiter, just as false does.
  const verdict = {
    heading: 'My Qualification Summary',
    Icon: isQualified ? GreenCheck : WarningYellow,
    text: verdictOf(isQualified),
  }
  // Has the same fields as the verdict, so one of the two can be spread into Summary as a whole.
  const invitation = {
    heading: 'Qualification Summary',
    Icon: UnfilledCircle,
    text: 'Log in to see if you qualify for this career.',
  }
  return (
    <Summary
      {...(user ? verdict : invitation)}
      load={load}
      button="View Qualifications"
      details={navigate(NAV_ROUTES.CAREER_QUALIFICATIONS_PAGE, { career, category })}
    />
  )
}

/** For recruiters: how many of their members qualify. */
function MembersSummary({ career, category, load }: SummaryProps) {
  const label = useSelector(loggedInUserApplicantLabelSelector)
  // Tracks the loading of the recruiter's connections, which is separate from the loading of the
  // career's rules. The count needs both, hence the joined load below.
  const members = useConnectionsLoad(useSelector(getAtpConnections))
  const count = useAtpMembers(career).filter(isQualifiedMember).length
  // Having no members differs from having none who qualify. With three members and no match, the
  // text says that 0 of them qualify; with an empty list, it says that there are no members. The
  // button is disabled in both cases, since it depends on the count.
  const hasNone = members.state === 'empty'
  return (
    <Summary
      heading={`My ${label} Member Qualification Summary`}
      Icon={hasNone ? WarningYellow : GreenCheck}
      text={
        hasNone
          ? `You do not have any ${label} members.`
          : `${count} of your ${label} members qualify for this career.`
      }
      load={joinLoads(load, members)}
      button={`View My ${label} Members`}
      disabled={count === 0}
      details={navigate(NAV_ROUTES.CAREER_QUALIFICATIONS_ATP_PAGE, { career, category })}
    />
  )
}

type PanelProps = {
  heading: string
  Icon: IconComponent
  text: string
  /** How far that is loaded which the text is about. */
  load: Load
  button: string
  /**
   * Left out for a user's own summary, whose button can thus be pressed by guests too.
   */
  disabled?: boolean
  /**
   * A ready-made action that is dispatched unchanged on a press, so the panel doesn't need to know
   * where the button leads.
   */
  details: Action
}

function Summary({ heading, Icon, text, load, button, disabled, details }: PanelProps) {
  const dispatch = useDispatch()
  // Only 'loading' and 'failed' are treated specially; any other state, 'empty' included, shows
  // the text. While loading, the icon is left out so that no verdict appears before the data is
  // there. The button doesn't depend on the load, only on disabled.
  const isLoading = load.state === 'loading'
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
            {isLoading ? null : <Icon size={FontSizes.l} />}
            {/* The blank keeps the height of the line. */}
            <Text style={{ flexShrink: 1 }}>{isLoading ? ' ' : text}</Text>
          </QualificationStatus>
        )}
      </QualificationsContainer>
      <PanelFooter>
        <Button appearance="roundedBottom" disabled={disabled} onPress={() => dispatch(details)}>
          {button}
        </Button>
      </PanelFooter>
    </Panel>
  )
}

/**
 * Undefined counts as not qualified. The answer for that case doesn't say that the user fails,
 * only whom to ask.
 */
export const verdictOf = (isQualified?: boolean) =>
  isQualified
    ? 'You are tentatively qualified for this career.'
    : 'Contact your recruiter about this career.'

/** With large fonts the text scrolls, and the button stays in view. */
const QualificationsContainer = styled(ScrollView, {
  maxHeight: Dimensions.get('window').height / 2,
})

/**
 * The row centers the icon on the text, and the text is allowed to shrink so that a long sentence
 * wraps beside the icon instead of running out of the panel.
 */
const QualificationStatus = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.m,
  padding: Spacing.m,
})

/*
 * Shows a recruiter which members qualify for the career given in the route. useAtpMembers
 * supplies the members with their score results, groupMembers splits them into named groups, and
 * each group gets a header with its count followed by one row per member. A row combines scores
 * and dates with a button that dispatches the opening of a direct chat.
 */
import { ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { groupMembers, scoreLines, useAtpMembers } from '#/careers/qualifications/members'
import {
  CareerQualificationsHeader,
  CareerQualificationsPageWrapper,
} from '#/careers/qualifications/pageParts'
import type { AtpMemberQualification } from '#/careers/qualifications/records'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Divider, ThickDivider } from '#/components/lists/Divider'
import { formatDate, getOffsetLocalDate } from '#/core/dates/dates'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { Messages } from '#/design/icons/Messages'
import { LightPalette } from '#/design/palettes'
import { Accessibility, IconSizes, Spacing } from '#/design/tokens'
import { openDirectChat } from '#/messaging/requests'
import { fullName } from '#/profile/fullName'
import { loggedInUserApplicantLabelSelector } from '#/profile/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREER_QUALIFICATIONS_ATP_PAGE']>

/** A recruiter's members by whether their test scores are high enough for a career. */
export function CareerQualificationsATPPage({ route }: PageProps) {
  // The page also renders without route params: career and category are then undefined, and the
  // header gets no title.
  const { career, category } = route.params ?? {}
  const label = useSelector(loggedInUserApplicantLabelSelector)
  // Only the career is passed on; the members themselves come from the hook, so they are not part
  // of the route.
  const members = useAtpMembers(career)
  return (
    <CareerQualificationsPageWrapper>
      <ScrollView>
        <CareerQualificationsHeader category={category} title={career?.title} />
        {groupMembers(members).map(({ name, verb, members }) => (
          <View key={name}>
            <ThickDivider />
            <GroupHeader>
              <Heading scale="l">{`${name} ${label} Members`}</Heading>
              <Text>
                {`${members.length} of your ${label} members ${verb} qualify for this career.`}
              </Text>
            </GroupHeader>
            {members.map((member) => (
              <Member key={member.user.sort} member={member} />
            ))}
          </View>
        ))}
      </ScrollView>
    </CareerQualificationsPageWrapper>
  )
}

CareerQualificationsATPPage.navigationOptions = {
  title: 'Qualified Members',
  palette: LightPalette,
}

/**
 * Null, undefined, an empty string and 0 all read as not set, so formatDate only sees a real
 * value. Both dates of a member go through here and share the same wording.
 */
const dayOf = (date?: string | number | null) =>
  date ? formatDate(getOffsetLocalDate(date)) : 'Date Not Set'

function Member({ member: { user, asvabQualifications } }: { member: AtpMemberQualification }) {
  const dispatch = useDispatch()
  const { profile } = user
  // Name, dates and chat id all come from the profile, so a user without one gets no row. The
  // return has to stay below useDispatch, because hooks must run in the same order on every
  // render.
  if (!profile) return null
  const { id, training, bmtStartDate } = profile
  const name = fullName(profile)
  // The date in the training data counts only when the profile's own is null or undefined. An
  // empty string in the profile is kept, and dayOf then shows it as not set.
  const availabilityDate = profile.availabilityDate ?? training?.availabilityDate
  return (
    <>
      <Divider />
      <CareerATPQualificationsWrapper>
        <View style={{ flex: 1 }}>
          <Text scale="l">{name}</Text>
          {scoreLines(asvabQualifications, training).map((line) => (
            <Text key={line} scale="s">
              {line}
            </Text>
          ))}
          <Text scale="s">{`Availability Date: ${dayOf(availabilityDate)}`}</Text>
          <Text scale="s">{`EAD Date: ${dayOf(bmtStartDate)}`}</Text>
        </View>
        <CareerATPQualificationsMessageBackground
          accessibilityLabel={`Chat with ${name}`}
          onPress={() => dispatch(openDirectChat(id))}
        >
          <Messages size={IconSizes.m} tone="utility" />
        </CareerATPQualificationsMessageBackground>
      </CareerATPQualificationsWrapper>
    </>
  )
}

const GroupHeader = styled(View, { gap: Spacing.xs, padding: Spacing.m })

const CareerATPQualificationsWrapper = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: Spacing.m,
  padding: Spacing.m,
})

/**
 * Used for width and height alike, with half of it as the corner radius, which makes the button a
 * circle: a sum of 52 would give a radius of 26. The added spacing keeps it larger than the
 * minimum touch width.
 */
const BUTTON = Accessibility.minWidth + Spacing.s

const CareerATPQualificationsMessageBackground = styled(Touchable, (palette) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: BUTTON,
  height: BUTTON,
  borderRadius: BUTTON / 2,
  backgroundColor: palette.background.action,
}))

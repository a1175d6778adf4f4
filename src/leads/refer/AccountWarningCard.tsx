import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { serviceMailDomainSuffix } from '#/core/config/config'
import { inTab, navigationActions, resetAndNavigate } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { CWarning } from '#/design/icons/CWarning'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, IconSizes, Spacing } from '#/design/tokens'
import { AddKmnId } from '#/leads/refer/AddKmnId'
import { CardLink, LearnMoreLink } from '#/leads/refer/LearnMoreLink'
import { isServiceAddress, missingItems } from '#/leads/refer/membership'
import { loggedInUserSelector } from '#/profile/selectors'

const MEMBERS = 'If you are an Corwen/Sentrel'

/** What keeps the user from being rewarded for referrals, and the way to mend it. */
export function AccountWarningCard() {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const isFocused = useIsFocused()
  const [showModal, setShowModal] = useState(false)
  const isMember = isServiceAddress(user?.email)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a save that leaves an item missing asks again
  useEffect(() => setShowModal(isFocused && isMember), [isFocused, isMember, user])

  const missing = missingItems(user)
  const profile = missing ? `and please add your ${missing} to your Vantor profile` : ''
  const editProfile = () =>
    dispatch(
      request(
        navigationActions.NAVIGATE,
        inTab(TAB_ROUTES.PROFILE_TAB, NAV_ROUTES.EDIT_PROFILE_PAGE),
      ),
    )
  const [text, link, onPress] = !user
    ? [
        `${MEMBERS} participating in the TOVAR program, please log in or create an account using your ${serviceMailDomainSuffix} email. Please add your ${missing} to your Vantor Profile.`,
        'Login / Create Account',
        () => dispatch(resetAndNavigate(STACK_ROUTES.AUTH_STACK)),
      ]
    : isMember
      ? [
          `Please add your ${missing} to your Vantor profile to participate in the TOVAR program.`,
          'Update Profile',
          () => setShowModal(true),
        ]
      : [
          `${MEMBERS} and would like to participate in the TOVAR program, please update your login email to your ${serviceMailDomainSuffix} email ${profile}.`,
          'Update Profile',
          editProfile,
        ]

  return (
    <View accessibilityLabel="Account Warning Card" style={styles.card}>
      <View style={styles.row}>
        <CWarning size={IconSizes.m} color={LightPalette.text.warning} />
        <Text accessibilityLabel="Warning" scale="s" tone="warning" style={styles.text}>
          {text}
        </Text>
      </View>
      <View style={styles.links}>
        <LearnMoreLink tone="warning" text="Learn More" />
        <CardLink tone="warning" text={link} onPress={onPress} />
      </View>
      {showModal && isFocused ? <AddKmnId onClose={() => setShowModal(false)} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    margin: Spacing.m,
    padding: Spacing.m,
    paddingBottom: Spacing.xs,
    borderWidth: 1,
    borderRadius: BorderRadius,
    borderColor: LightPalette.text.warning,
  },
  row: { flexDirection: 'row', gap: Spacing.m },
  text: { flex: 1 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: Spacing.l,
  },
})

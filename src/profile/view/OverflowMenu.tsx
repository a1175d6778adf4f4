/*
 * Shows a button that opens an action sheet for a connected user. The entries are declared
 * together with their conditions and filtered on each render, so the sheet matches the current
 * roles and connection. Most of them dispatch a request, whereas clearing the date just edits the
 * form that is passed in.
 */
import type { FormApi } from 'final-form'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { Touchable } from '#/components/base/Touchable'
import { type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { DarkPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { openDirectChat } from '#/messaging/requests'
import type { RecruitFormValues } from '#/profile/records'
import { confirmRemoval } from '#/profile/view/confirmRemoval'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { CONNECTION_TYPES } from '#/recruiters/connections/records'

/** Menu with further actions for a connected user. `form` is that of their page. */
export function OverflowMenu({ form }: { form: FormApi<RecruitFormValues> }) {
  const dispatch = useDispatch()
  const viewed = useViewedProfile()
  const { user, connection, state, isRecruiter, isSeenByRecruiter, isOwnRecruit } = viewed
  // Placed after the hooks, which must run on every render whatever the state is.
  if (state !== CONNECTION_TYPES.CONNECTED) return null

  const { id: userId } = user
  // The order here is the order in the sheet. Removing the connection is offered unconditionally,
  // so the sheet is never empty.
  const offered: [isOffered: boolean, entry: SheetAction][] = [
    [
      isRecruiter || isSeenByRecruiter,
      {
        title: 'Send Message',
        action: () => dispatch(openDirectChat(userId)),
      },
    ],
    [true, { title: 'Remove Connection', action: () => confirmRemoval(dispatch, viewed) }],
    [
      isOwnRecruit,
      {
        title: 'View IFT Attempts',
        action: () => dispatch(navigate(NAV_ROUTES.IFT_RECRUITER_PAGE, { userId })),
      },
    ],
    [
      isSeenByRecruiter && Boolean(connection?.profile?.bmtStartDate),
      // The change is sent with the next save.
      { title: 'Clear EAD Date', action: () => form.change('trainingStartDate', null) },
    ],
  ]
  // Drops the entries that don't apply, then the flags. If none of the conditions holds, 'Remove
  // Connection' alone is left.
  const actions = offered.filter(([isOffered]) => isOffered).map(([, entry]) => entry)
  return (
    <Touchable
      accessibilityLabel="Profile Options"
      style={styles.button}
      onPress={() => showActionSheet({ actions })}
    >
      <HorizontalEllipses size={IconSizes.m} color={DarkPalette.text.default} />
    </Touchable>
  )
}

const styles = StyleSheet.create({ button: { padding: Spacing.m } })

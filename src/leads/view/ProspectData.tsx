import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { openUrl } from '#/core/links/openers'
import { request } from '#/core/requests/request'
import { formatPhoneNumber } from '#/core/utils/format'
import { LightPalette } from '#/design/palettes'
import { Accessibility, Spacing } from '#/design/tokens'
import { OverweightAmountIndicator } from '#/leads/log/OverweightAmountIndicator'
import type { ReferralListItem } from '#/leads/records'
import type { DataRow } from '#/leads/view/rows'

type ProspectDataProps = { rows: readonly DataRow[]; item: ReferralListItem }

/** Labelled values. A press on the phone number or the address reaches the prospect. */
export const ProspectData = ({ rows, item }: ProspectDataProps) =>
  rows.map(({ label, value, kind }) =>
    value && (kind === 'phone' || kind === 'email') ? (
      <ActionRow key={label} label={label} value={value} kind={kind} />
    ) : (
      <View key={label} style={styles.row}>
        <RowLabel>{label}</RowLabel>
        <Text tone="contrast" weight="subheading">
          {value}
          {kind === 'weight' ? <OverweightAmountIndicator lead={item} /> : null}
        </Text>
      </View>
    ),
  )

const RowLabel = ({ children }: { children: string }) => (
  <Text weight="heading" tone="contrast" style={styles.label}>
    {children}
  </Text>
)

const LINKS = {
  phone: { scheme: 'tel', event: ACTION.PRESS_PHONE_NUMBER },
  email: { scheme: 'mailto', event: ACTION.PRESS_EMAIL },
} as const

type ActionRowProps = { label: string; value: string; kind: keyof typeof LINKS }

function ActionRow({ label, value, kind }: ActionRowProps) {
  const dispatch = useDispatch()
  const { scheme, event } = LINKS[kind]
  function open() {
    const logged = { category: CATEGORY.LEADS, action: event, value: { label } }
    dispatch(request(analyticsActions.LOG_EVENT, logged))
    openUrl(`${scheme}:${value}`)
  }
  return (
    <Touchable
      accessibilityRole="link"
      underlayColor={LightPalette.background.level1}
      style={styles.row}
      onPress={open}
    >
      <RowLabel>{label}</RowLabel>
      <Text tone="action" weight="bold">
        {kind === 'phone' ? formatPhoneNumber(value) : value}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  label: { textTransform: 'uppercase' },
  row: {
    gap: Spacing.xs,
    minHeight: Accessibility.minHeight,
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.accent,
  },
})

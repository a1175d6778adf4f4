import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { AngleRight } from '#/design/icons/AngleRight'
import type { IconComponent } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'

interface NavigationItemProps {
  title: string
  Icon: IconComponent
  /** The screen that it opens. */
  target: NavigateParams
  badgeText?: string
  badgeTextLoading?: boolean
  /** The screen can't be opened yet. */
  loading?: boolean
}

/** A row of the dashboard that opens a screen. */
export function NavigationItem({
  title,
  Icon,
  target,
  badgeText,
  badgeTextLoading = false,
  loading = false,
}: NavigationItemProps) {
  const dispatch = useDispatch()
  function open() {
    const { route, params } = target
    const event = {
      category: CATEGORY.DASHBOARD,
      action: ACTION.DASHBOARD_NAVIGATION_LINK,
      value: { title, route, params },
    }
    dispatch(request(analyticsActions.LOG_EVENT, event, noLoadingOverlay))
    dispatch(request(navigationActions.NAVIGATE, target))
  }
  return (
    <Touchable
      accessibilityLabel={badgeText ? `${title}, ${badgeText}` : title}
      disabled={loading}
      aria-busy={loading}
      underlayColor={LightPalette.background.highlight}
      style={styles.row}
      onPress={open}
    >
      <Icon size={IconSizes.m} tone="subtle" />
      <Text weight="subheading" tone="subtle" style={styles.title}>
        {title}
      </Text>
      {badgeTextLoading ? (
        <Spinner size="small" color={LightPalette.text.nonessential} />
      ) : badgeText ? (
        <View style={styles.badge}>
          <Text weight="bold" tone="utility">
            {badgeText}
          </Text>
        </View>
      ) : null}
      {loading ? <Spinner size="small" /> : <AngleRight size={IconSizes.s} tone="subtle" />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    minHeight: 56,
    paddingHorizontal: Spacing.m,
    paddingVertical: Spacing.s,
    backgroundColor: LightPalette.background.level0,
  },
  title: { flex: 1 },
  badge: {
    paddingVertical: Spacing.xs,
    paddingHorizontal: Spacing.m,
    borderRadius: 16,
    backgroundColor: LightPalette.text.action,
  },
})

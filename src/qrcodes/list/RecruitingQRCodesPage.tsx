import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useLayoutEffect } from 'react'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { RECRUITER_QR_CODES_TAB_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { MyQRCodes } from '#/qrcodes/list/MyQRCodes'
import { MySite } from '#/qrcodes/list/MySite'
import { refetchQrCodes } from '#/qrcodes/queries'

const Tabs = createTopTabs()

const { MY_QR_CODES, MY_SITE } = RECRUITER_QR_CODES_TAB_ROUTES

const tabs = [
  { name: MY_QR_CODES, component: MyQRCodes, title: 'My QR Codes' },
  { name: MY_SITE, component: MySite, title: 'My Site' },
] as const

const { background } = DarkPalette

const tabBarOptions = {
  ...topTabBarOptions,
  tabBarScrollEnabled: false,
  tabBarStyle: { backgroundColor: background.level1 },
  tabBarLabelStyle: { ...topTabBarOptions.tabBarLabelStyle, margin: Spacing.s },
  tabBarIndicatorStyle: { backgroundColor: background.tabBar },
}

export function RecruitingQRCodesPage({
  route: { params },
  navigation,
}: ScreenProps<'RecruitingQrCodesPage'>) {
  // Passed on as a nested target, which also brings the tab to the front of a page that is open.
  useLayoutEffect(() => {
    if (params && 'selectedFilters' in params)
      navigation.replaceParams({ screen: MY_QR_CODES, params })
  }, [navigation, params])
  // The screens that open over this one change its codes.
  useFocusEffect(useCallback(() => () => void refetchQrCodes(), []))
  return (
    <Tabs.Navigator screenOptions={tabBarOptions}>
      {tabs.map(({ name, component, title }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{ title, tabBarAccessibilityLabel: `My QR Codes ${title} Option` }}
        />
      ))}
    </Tabs.Navigator>
  )
}

RecruitingQRCodesPage.navigationOptions = { title: 'Recruiting QR Codes' }

import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { Valdren } from '#/design/icons/Valdren'
import { Spacing } from '#/design/tokens'
import type { DrawerItem } from '#/navigation/drawer/items'

/** How far the name of the app follows a large font of the device before it is wider than the menu. */
const LARGEST = 2

type GeneralUserMenuProps = { onOpen: (target: DrawerItem['target']) => void }

/** What guests see in place of a menu. */
export function GeneralUserMenu({ onOpen }: GeneralUserMenuProps) {
  return (
    <View style={styles.invitation}>
      <Valdren size={144} />
      <Text weight="heading" scale="xxl" maxFontSizeMultiplier={LARGEST}>
        VANTOR
      </Text>
      <Text scale="s" style={styles.text}>
        By not logging in you are missing out on the chance to have a guided experience through
        today’s US Valdren
      </Text>
      <Button onPress={() => onOpen([STACK_ROUTES.AUTH_STACK, NAV_ROUTES.LOGIN_PAGE])}>
        Log In
      </Button>
      <Button
        variant="secondary"
        onPress={() => onOpen([STACK_ROUTES.AUTH_STACK, NAV_ROUTES.CREATE_ACCOUNT_PAGE])}
      >
        Create An Account
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: Spacing.m },
  text: { textAlign: 'center' },
})

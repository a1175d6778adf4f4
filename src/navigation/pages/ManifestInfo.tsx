/*
 * Shows the last login in the device's locale above the SDK and app versions, as the closing block
 * of a scrolling page. The login text is worked out in the callback given to useLocalTime, while
 * the versions come straight from the build.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { useLocalTime } from '#/core/useNow'
import { Spacing } from '#/design/tokens'
import { build } from '#/platform/build'

/** When the user was last here, and which app this is. */
export function ManifestInfo({ lastSuccessfulLogin }: { lastSuccessfulLogin?: string | null }) {
  const login = useLocalTime(() => {
    // Null, undefined and an empty string all give an empty text, so no label appears without a
    // date.
    if (!lastSuccessfulLogin) return ''
    const date = new Date(lastSuccessfulLogin)
    return `Last Login: ${date.toLocaleDateString()} ${date.toLocaleTimeString()}`
  })
  return (
    <View style={styles.info}>
      <Text scale="s" tone="subtle" style={styles.login}>
        {login}
      </Text>
      <View style={styles.versions}>
        <Text scale="s" tone="subtle">{`SDK Version: ${build.sdkVersion}`}</Text>
        <Text scale="s" tone="subtle">{`Version: ${build.appVersion}`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  info: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', padding: Spacing.l },
  login: { textAlign: 'center' },
  versions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacing.m,
  },
})

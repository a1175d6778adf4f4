import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { CInfo } from '#/design/icons/CInfo'
import { IconSizes, Spacing } from '#/design/tokens'
import { ProfileInfoBox } from '#/profile/layout'

/** A note with an info icon. */
export function InfoNote({ text }: { text: string }) {
  return (
    <ProfileInfoBox style={styles.box}>
      <CInfo size={IconSizes.m} />
      <Text scale="s" weight="heading" tone="contrast" style={styles.text}>
        {text}
      </Text>
    </ProfileInfoBox>
  )
}

const styles = StyleSheet.create({ box: { gap: Spacing.m }, text: { flexShrink: 1 } })

import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Spacing } from '#/design/tokens'

interface SectionCardProps {
  title: string
  testID: string
  children: ReactNode
}

export const SectionCard = ({ title, testID, children }: SectionCardProps) => (
  <View testID={testID}>
    <Text weight="heading" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  title: {
    marginTop: Spacing.m,
    marginLeft: Spacing.m,
    marginBottom: Spacing.s,
    textTransform: 'uppercase',
  },
})

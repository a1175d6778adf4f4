import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Button, type ButtonProps } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import type { IconComponent } from '#/design/icons/icon'
import { Spacing } from '#/design/tokens'

export const RunnerPage = styled(View, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level0,
}))

/** Scrolls where large fonts or long titles leave the clock no room. */
export const RunnerContent = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
)

/** Smaller on low screens, which have to show the clock too. */
export function RunnerIcon({ icon: Icon }: { icon: IconComponent }) {
  const { height } = useWindowDimensions()
  return <Icon size={Math.min(156, height / 5)} tone="contrast" />
}

export const RunnerTitle = styled(View, { alignItems: 'center', margin: Spacing.m })

export const RunnerButton = (props: ButtonProps) => (
  <View style={styles.button}>
    <Button {...props} />
  </View>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: Spacing.m },
  button: { marginHorizontal: Spacing.m, marginBottom: Spacing.l },
})

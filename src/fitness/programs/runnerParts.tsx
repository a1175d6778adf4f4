import { StyleSheet, View } from 'react-native'
import { Button, type ButtonProps } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

export const RunnerPage = styled(View, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level0,
}))

export const RunnerContent = styled(View, {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingTop: Spacing.m,
})

export const RunnerTitle = styled(View, { alignItems: 'center', margin: Spacing.m })

export const RunnerButton = (props: ButtonProps) => (
  <View style={styles.button}>
    <Button {...props} />
  </View>
)

const styles = StyleSheet.create({
  button: { marginHorizontal: Spacing.m, marginBottom: Spacing.m },
})

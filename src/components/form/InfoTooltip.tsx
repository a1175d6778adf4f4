import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { getInfoIcon, IconTooltip } from '#/components/form/IconTooltip'
import { Spacing } from '#/design/tokens'

/** Explains the label or the title that it stands behind, and leaves their line as high as it is. */
export function InfoTooltip(props: Omit<ComponentProps<typeof IconTooltip>, 'icon'>) {
  return (
    <View style={styles.button}>
      <IconTooltip icon={getInfoIcon()} accessibilityLabel="Info Tooltip" {...props} />
    </View>
  )
}

const styles = StyleSheet.create({ button: { marginVertical: -Spacing.m } })

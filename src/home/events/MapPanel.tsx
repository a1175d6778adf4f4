import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Panel } from '#/components/panels/Panel'
import { Directions } from '#/design/icons/Directions'
import { BorderRadius, IconSizes } from '#/design/tokens'

interface MapPanelProps {
  height: number
  /** The map of the place; without one, the button fills the panel. */
  children?: React.ReactNode
  onPress: () => void
}

/** A small map, and the button that shows the way there. */
export const MapPanel = ({ height, children, onPress }: MapPanelProps) => (
  <Panel style={[styles.panel, { height }]}>
    {children ? <View style={styles.map}>{children}</View> : null}
    <Button
      appearance="rectangle"
      width={children ? 50 : '100%'}
      height="100%"
      accessibilityLabel="Get Directions"
      onPress={onPress}
    >
      <Directions size={IconSizes.m} tone="utility" />
    </Button>
  </Panel>
)

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', overflow: 'hidden', borderRadius: BorderRadius },
  map: { flex: 1 },
})

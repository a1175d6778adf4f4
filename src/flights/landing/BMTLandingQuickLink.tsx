/*
 * Draws a pressable row with a picture on the left and a title above a message on the right. The
 * caller supplies the texts, the picture and what a press does. The row is read out as one label
 * made of title and message, which is why the picture's own label is empty.
 */
import { Image, type ImageProps } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, Spacing } from '#/design/tokens'

type QuickLinkProps = {
  image: ImageProps['source']
  title: string
  message: string
  onPress: () => void
  /**
   * Applied after the row's own style, so its values win where both set the same property.
   */
  style?: StyleProp<ViewStyle>
}

/** A picture with a title that leads to another page. */
export const BMTLandingQuickLink = ({ image, title, message, onPress, style }: QuickLinkProps) => (
  <ThemeProvider palette={LightPalette}>
    <Touchable
      accessibilityLabel={`${title}. ${message}`}
      underlayColor={LightPalette.background.level1}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <Image source={image} accessibilityLabel="" contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Heading scale="m">{title}</Heading>
        <Text>{message}</Text>
      </View>
    </Touchable>
  </ThemeProvider>
)

/**
 * The height is only a minimum, so longer or enlarged text makes the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 80,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: BorderRadius,
    borderColor: LightPalette.background.level2,
  },
  picture: { width: 60 },
  texts: { flex: 1, justifyContent: 'center', gap: Spacing.xxs, padding: Spacing.m },
})

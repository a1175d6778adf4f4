/*
 * Builds on `ListItem`, adding a square picture, an optional icon over it and an external link
 * icon. Whether `onPress` is given decides the default line limits, and `secondaryDetail` decides
 * the size of the picture.
 */
import type { ImageSource } from 'expo-image'
import { cloneElement, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { ListItem, type ListItemProps } from '#/components/lists/ListItem'
import { RemoteImage } from '#/components/media/RemoteImage'
import type { IconProps } from '#/design/icons/icon'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { withOpacity } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'

type ThumbnailListItemProps = ListItemProps & {
  /**
   * Without it there is no thumbnail, and the overlay is not drawn either.
   */
  image?: ImageSource | string | number
  /** Drawn over the picture. */
  overlay?: ReactElement<IconProps>
}

/** A row with a picture, for what opens outside the app. One that opens nothing shows its texts whole. */
export function ThumbnailListItem({ image, overlay, primary, ...rest }: ThumbnailListItemProps) {
  // A row with a third text gets the larger square.
  const size = primary?.secondaryDetail ? 88 : 74
  // Spread before `primary`, so a caller's own `titleLines` or `detailLines` wins.
  const lines = rest.onPress ? { titleLines: 2 } : { titleLines: 0, detailLines: 0 }
  // `rest` follows the icon and the thumbnail, so a caller can replace both. The overlay's own
  // `tone` and `size` are overwritten by `cloneElement`.
  return (
    <ListItem
      actionIcon={<UtilityExternalLink size={IconSizes.l} />}
      thumbnail={
        image ? (
          <View style={{ width: size, height: size }}>
            <RemoteImage
              source={image}
              accessibilityLabel=""
              contentFit="cover"
              style={styles.picture}
            />
            {overlay && (
              <ThumbnailOverlay>
                {cloneElement(overlay, { tone: 'utility', size: IconSizes.xl })}
              </ThumbnailOverlay>
            )}
          </View>
        ) : null
      }
      {...rest}
      primary={{ ...lines, ...primary }}
    />
  )
}

/**
 * Covers the whole picture with a half opaque layer, against which the icon stands out.
 */
const ThumbnailOverlay = styled(View, (palette) => ({
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: withOpacity(palette.text.default, 0.5),
}))

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } })

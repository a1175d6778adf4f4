import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { TouchableProps } from '#/components/base/Touchable'
import { Overspread } from '#/components/cards/Overspread'
import { BaseGalleryItem } from '#/components/media/galleryParts'
import { RemoteImage } from '#/components/media/RemoteImage'
import { Play } from '#/design/icons/Play'
import { DarkPalette } from '#/design/palettes'

/** The default number of columns. */
export const BMT_PHOTO_NUMBER_OF_COLUMNS = 5

const photoLabel = (index: number) => `Photo ${index + 1}`

type GalleryItemProps = Omit<TouchableProps, 'children'> & {
  url?: string
  index: number
  numbColumns?: number
  isVideo?: boolean
  accessibilityLabelGenerator?: (index: number) => string
  /** Lie over the picture. */
  children?: ReactNode
}

/** A square of a gallery's grid. */
export function GalleryItem({
  url,
  index,
  numbColumns = BMT_PHOTO_NUMBER_OF_COLUMNS,
  isVideo,
  accessibilityLabelGenerator = photoLabel,
  children,
  ...rest
}: GalleryItemProps) {
  return (
    <BaseGalleryItem
      accessibilityLabel={accessibilityLabelGenerator(index)}
      {...(rest.onPress ? undefined : picture)}
      {...rest}
      columns={numbColumns}
    >
      <RemoteImage accessibilityLabel="" source={url} contentFit="cover" style={styles.picture} />
      <Overspread>
        {isVideo && <Play size={32} color={DarkPalette.text.contrast} />}
        {children}
      </Overspread>
    </BaseGalleryItem>
  )
}

/** Has the button role only when it has a handler. */
const picture = { accessibilityRole: 'image', tabIndex: -1 } as const

const styles = StyleSheet.create({ picture: { flex: 1 } })

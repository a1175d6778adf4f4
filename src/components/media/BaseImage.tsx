import type { ImageLoadEventData } from 'expo-image'
import { StyleSheet } from 'react-native'
import { RemoteImage } from '#/components/media/RemoteImage'

type BaseImageProps = {
  image?: string
  /** What the picture is called. Without a name it is not there for screen readers. */
  label?: string
  /** Loads out of sight. */
  isHidden?: boolean
  /** Phones shrink it to its frame, unless this is false. */
  allowDownscaling?: boolean
  onLoad: (event: ImageLoadEventData) => void
  onError: () => void
  testID?: string
}

/** One layer of a photo card: the whole picture, as large as its frame lets it be. */
export function BaseImage({ image, label = '', isHidden, ...rest }: BaseImageProps) {
  return (
    <RemoteImage
      {...rest}
      source={image}
      accessible={label !== ''}
      accessibilityLabel={label}
      contentFit="contain"
      draggable={false}
      style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
    />
  )
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } })

import { NavigationContext } from '@react-navigation/core'
import { Image, type ImageProps } from 'expo-image'
import { type ReactNode, use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { iconShadow } from '#/components/cards/iconShadow'
import {
  VIDEO_ENDED,
  VIDEO_FAILED,
  VIDEO_PAUSED,
  VIDEO_PLAYING,
  videoPlayerHtml,
} from '#/components/media/videoPlayerHtml'
import { config } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { Play } from '#/design/icons/Play'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Shadows, Spacing } from '#/design/tokens'
import { statusBar } from '#/platform/statusBar'
import { WebPage } from '#/platform/WebPage'

type BmtWeekVideoProps = {
  /** Address of the cover. */
  image?: string
  /** The video's id at the public video service. Without it there is only the cover. */
  video?: string | null
  /** A title over the cover. */
  textOverlay?: string
  /** Called with every message of the player, such as `VIDEO_ENDED`. */
  videoUpdate?: (message: string) => void
}

type Status = 'INITIAL' | 'LOADING' | 'PLAYING'

/** A cover that turns into its video. It fills its container. */
export function BmtWeekVideo({ image, video, textOverlay, videoUpdate }: BmtWeekVideoProps) {
  const screen = use(NavigationContext)
  const [status, setStatus] = useState<Status>('INITIAL')

  useEffect(() => screen?.addListener('blur', () => setStatus('INITIAL')), [screen])
  useEffect(() => () => statusBar.reveal(), [])

  function handleMessage(message: string) {
    videoUpdate?.(message)
    if (message === VIDEO_PLAYING) setStatus('PLAYING')
    // The video may have filled the screen.
    if (message === VIDEO_PAUSED || message === VIDEO_ENDED) statusBar.reveal()
    if (message === VIDEO_ENDED || message === VIDEO_FAILED) setStatus('INITIAL')
  }
  return (
    <ThemeProvider palette={DarkPalette}>
      <View style={styles.box}>
        {status !== 'PLAYING' && (
          <WeekVideoContainer source={image}>
            {status === 'LOADING' && <Spinner size="large" />}
            {status === 'INITIAL' && video ? (
              <Button
                variant="ghost"
                appearance="rectangle"
                accessibilityLabel="Play video"
                style={iconShadow}
                onPress={() => setStatus('LOADING')}
              >
                <Play size={64} tone="contrast" />
              </Button>
            ) : null}
          </WeekVideoContainer>
        )}
        {status !== 'INITIAL' && video ? (
          <View {...accessibilityElementsHidden(status === 'LOADING')} style={styles.player}>
            <WebPage
              title="Video"
              html={videoPlayerHtml(video)}
              site={config.urls.siteUrl}
              onMessage={handleMessage}
              onLink={handleOpenLinkInBrowser}
              style={styles.fill}
            />
          </View>
        ) : null}
        {textOverlay && (status === 'INITIAL' || !video) ? (
          <View pointerEvents="none" style={styles.overlay}>
            <Text weight="heading" tone="contrast" scale="xl" style={Shadows.textMid}>
              {textOverlay}
            </Text>
          </View>
        ) : null}
      </View>
    </ThemeProvider>
  )
}

type CoverProps = Pick<ImageProps, 'source'> & { children?: ReactNode }

/** A picture over the whole box, with something in its middle. */
export function WeekVideoContainer({ source, children }: CoverProps) {
  return (
    <View style={styles.cover}>
      <Image
        accessibilityLabel=""
        source={source}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // Keeps the title and the button legible without the picture.
  box: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    backgroundColor: DarkPalette.background.level2,
  },
  cover: {
    position: 'absolute',
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
  },
  player: { width: '100%', height: '100%', backgroundColor: DarkPalette.background.level0 },
  fill: { flex: 1 },
  // At the bottom, so that a large font lets the title grow upwards and not out of the box.
  overlay: {
    position: 'absolute',
    bottom: 0,
    zIndex: 999,
    paddingLeft: Spacing.m,
    paddingBottom: Spacing.s,
  },
})

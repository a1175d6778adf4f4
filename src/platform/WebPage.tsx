import type { ViewProps } from 'react-native'
import { WebView } from 'react-native-webview'

export interface WebPageProps extends Pick<ViewProps, 'style' | 'testID'> {
  /** What the page is, for people who don't see it. */
  title: string
  /** The text of the page, or else the address of one. */
  html?: string
  url?: string
  /** A script that runs in the page once it has loaded. */
  script?: string
  /**
   * Hears the texts that the page sends with `ReactNativeWebView.postMessage(text)`, and the origin
   * that it sends them from ("null" for a page given as `html`).
   */
  onMessage?(text: string, origin: string): void
}

/** A web page within a screen. Its videos start by themselves and may fill the screen. */
export function WebPage({ title, html, url = '', script, onMessage, ...view }: WebPageProps) {
  return (
    <WebView
      {...view}
      accessibilityLabel={title}
      source={html === undefined ? { uri: url } : { html }}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => {
        onMessage?.(nativeEvent.data, new URL(nativeEvent.url).origin)
      }}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
    />
  )
}

import type { ViewProps } from 'react-native'
import { WebView } from 'react-native-webview'

export interface WebPageProps extends Pick<ViewProps, 'style' | 'testID'> {
  /** What the page is, for people who don't see it. */
  title: string
  /** The text of the page, or else the address of one. */
  html?: string
  url?: string
  /** The address of the site that `html` belongs to, for players that ask who shows them. */
  site?: string
  /** A script that runs in the page once it has loaded. */
  script?: string
  /**
   * Hears the texts that the page sends with `ReactNativeWebView.postMessage(text)`, and the origin
   * that it sends them from, which is "null" when it has none. Of a page given as `html`, no frame
   * within is heard.
   */
  onMessage?(text: string, origin: string): void
  /**
   * Hears of a link that wants a window of its own, which phones would open in place of the page. A
   * browser opens it beside the app.
   */
  onLink?(url: string): void
}

const originOf = (url: string) => /^https?:\/\/[^/]+/.exec(url)?.[0] ?? 'null'

/** A web page within a screen. Its videos start by themselves and may fill the screen. */
export function WebPage({
  title,
  html,
  url = '',
  site = '',
  script,
  onMessage,
  onLink,
  ...view
}: WebPageProps) {
  return (
    <WebView
      {...view}
      accessibilityLabel={title}
      source={html === undefined ? { uri: url } : { html, baseUrl: site }}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => {
        const origin = originOf(nativeEvent.url)
        if (html === undefined || origin === originOf(site)) onMessage?.(nativeEvent.data, origin)
      }}
      onOpenWindow={({ nativeEvent }) => onLink?.(nativeEvent.targetUrl)}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
    />
  )
}

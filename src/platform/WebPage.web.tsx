import { useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import type { WebPageProps } from '#/platform/WebPage'

const bridge = `<script>
window.ReactNativeWebView = {
  postMessage: (text) => parent.postMessage({ pageMessage: String(text) }, '*')
}
</script>`

/** The bridge comes before all of the page's own scripts, but never before its doctype. */
const page = (html: string, script?: string) =>
  html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + bridge) +
  (script ? `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>` : '')

const sentText = (data: unknown) =>
  typeof data === 'object' && data !== null && 'pageMessage' in data ? data.pageMessage : undefined

export function WebPage({
  title,
  html,
  url,
  site: _,
  script,
  onMessage,
  onLink: __,
  onProcessEnd: ___,
  renderError: ____,
  ...view
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const report = useEffectEvent((text: string, origin: string) => {
    // Only the page of this text has no origin: another one may have taken its place.
    if (html === undefined || origin === 'null') onMessage?.(text, origin)
  })

  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent<unknown>) => {
      const text = sentText(data)
      // Any window can post messages to this one: only those of the embedded page count.
      if (source === frame.current?.contentWindow && typeof text === 'string') report(text, origin)
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [])

  function runScript() {
    // A browser lets no script into the page of another site.
    const site = html === undefined ? frame.current?.contentDocument : undefined
    if (!site || !script) return
    const element = site.createElement('script')
    element.textContent = script
    site.head.append(element)
  }

  // As a data address the page has an origin of its own, out of reach of what the app holds, while
  // players within it keep theirs.
  const source =
    html === undefined
      ? url
      : `data:text/html;charset=utf-8,${encodeURIComponent(page(html, script))}`

  return (
    <View {...view}>
      <iframe
        ref={frame}
        title={title}
        src={source}
        onLoad={runScript}
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-presentation"
        allow="autoplay *; encrypted-media *; fullscreen *"
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  )
}

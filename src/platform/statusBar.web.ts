import type { StatusBar } from '#/platform/statusBar'

/** Browsers on phones choose the content by themselves, to go with the ground. */
export const statusBar: StatusBar = {
  show(_, ground) {
    let meta = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]')
    if (!meta) {
      meta = document.head.appendChild(document.createElement('meta'))
      meta.name = 'theme-color'
    }
    // Browsers work out the page's whole look when it is set, even to the same.
    if (meta.content !== ground) meta.content = ground
  },
  reveal() {},
}

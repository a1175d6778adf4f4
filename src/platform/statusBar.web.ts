import type { StatusBar } from '#/platform/statusBar'

/** Browsers on phones choose the content by themselves, to go with the ground. */
export const statusBar: StatusBar = {
  show(_, ground) {
    let meta = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]')
    if (!meta) {
      meta = document.head.appendChild(document.createElement('meta'))
      meta.name = 'theme-color'
    }
    meta.content = ground
  },
  reveal() {},
}

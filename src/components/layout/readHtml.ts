import { Parser } from 'htmlparser2'
import { readAddress } from '#/core/links/address'

/** A stretch of text that looks alike throughout. */
type HtmlPiece = {
  text: string
  bold: boolean
  italic: boolean
  underlined: boolean
  /** Where it leads, when it is a link that may be opened. */
  href?: string
}

export type HtmlBlock = {
  heading: boolean
  /** Shown before an entry of a list. */
  marker?: string
  pieces: HtmlPiece[]
}

const HEADING = /^h[1-6]$/
const BLOCK = /^(p|div|ul|ol|li|h[1-6]|blockquote|table|tr|section|article|pre|hr)$/
const CELL = /^t[dh]$/
const SKIPPED_TAGS = /^(script|style|head|title|template|iframe|object|noscript|svg|select)$/

/**
 * Reduces HTML to paragraphs, headings and lists, with emphasis and links. Of everything else only
 * the text is left: nothing in it can run, load, or look like a part of the app.
 */
export function readHtml(html: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = []
  const open: { name: string; href?: string; entries: number }[] = []
  const within = (...names: string[]) => open.some(({ name }) => names.includes(name))
  let block: HtmlBlock | undefined

  function begin(marker?: string): HtmlBlock {
    const heading = open.some(({ name }) => HEADING.test(name))
    const begun: HtmlBlock = { heading, marker, pieces: [] }
    blocks.push(begun)
    return begun
  }
  function nextMarker(): string {
    const list = open.findLast(({ name }) => name === 'ol' || name === 'ul')
    if (list?.name !== 'ol') return '•'
    list.entries += 1
    return `${list.entries}.`
  }
  function add(text: string) {
    block ??= begin()
    block.pieces.push({
      text,
      bold: within('b', 'strong'),
      italic: within('i', 'em'),
      underlined: within('u'),
      href: open.findLast(({ href }) => href)?.href,
    })
  }

  const parser = new Parser({
    onopentag(name, attributes) {
      const href = attributes.href?.trim() ?? ''
      open.push({ name, href: readAddress(href) && href, entries: 0 })
      if (name === 'li') block = begin(nextMarker())
      else if (name === 'br' && block) add('\n')
      else if (CELL.test(name) && block) add(' ')
      // A paragraph that begins an entry of a list is that entry.
      else if (BLOCK.test(name) && block?.pieces.length) block = undefined
    },
    ontext(data) {
      if (open.some(({ name }) => SKIPPED_TAGS.test(name))) return
      const before = block?.pieces.at(-1)?.text ?? ' '
      const text = data.replace(/\s+/g, ' ')
      const apart = /\s$/.test(before) ? text.trimStart() : text
      if (apart) add(apart)
    },
    onclosetag(name) {
      open.pop()
      if (BLOCK.test(name)) block = undefined
    },
  })
  parser.end(html)

  for (const { pieces } of blocks) {
    for (let last = pieces.at(-1); last; last = pieces.at(-1)) {
      last.text = last.text.trimEnd()
      if (last.text) break
      pieces.pop()
    }
  }
  return blocks.filter(({ pieces }) => pieces.length > 0)
}

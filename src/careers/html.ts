import { decodeHTML } from 'entities'

/** These end a line, so the texts on both sides need a blank between them. */
const LINE_END = /<(br|\/(p|div|li|h\d))\b[^>]*>/gi

const stripTags = (html: string) =>
  html
    .replace(LINE_END, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/ *([\n ]) */g, '$1')

/** The text of a description, without its markup. */
export const getTextFromHtml = (html = '') => decodeHTML(stripTags(html)).trim()

/** The entries of an HTML list, as texts. */
export const getTextFromHtmlList = (html = '') =>
  html
    .split('</li>')
    // References first: an escaped tag would otherwise appear in the text.
    .map((entry) => stripTags(decodeHTML(entry).replace(/\s*\n\s*/g, ' ')).trim())
    .filter(Boolean)

import { decodeHTML } from 'entities'

const stripTags = (html: string) => html.replace(/<[^>]+>/g, '')

/** The text of a description, without its markup. */
export const getTextFromHtml = (html = '') => decodeHTML(stripTags(html)).trim()

/** The entries of an HTML list, as texts. */
export const getTextFromHtmlList = (html = '') =>
  html
    .split('</li>')
    // References first: an escaped tag would otherwise appear in the text.
    .map((entry) => stripTags(decodeHTML(entry).replaceAll('\n', '')).trim())
    .filter(Boolean)

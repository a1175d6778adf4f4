import { LinkifyIt } from 'linkify-it'

// Bare addresses ("site.com") count only with these endings. With every country's, a missing
// blank would make a link of "I'm ready.is it far".
const finder = new LinkifyIt({
  fuzzyLink: true,
  fuzzyEmail: false,
  tlds: ['com', 'org', 'net', 'gov', 'edu', 'mil'],
})
for (const schema of ['mailto:', 'ftp:', '//']) finder.add(schema, null)

export interface TextPiece {
  text: string
  /** Where the piece leads, when it is a web address. */
  url?: string
}

/** Splits a text into its web addresses and the texts between them. */
export function splitLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = []
  let end = 0
  for (const { index, lastIndex, schema, url } of finder.match(text) ?? []) {
    if (index > end) pieces.push({ text: text.slice(end, index) })
    pieces.push({
      text: text.slice(index, lastIndex),
      url: schema ? url : url.replace(/^http:/, 'https:'),
    })
    end = lastIndex
  }
  if (end < text.length) pieces.push({ text: text.slice(end) })
  return pieces
}

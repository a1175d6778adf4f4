/*
 * Checks what `readHtml` leaves of a piece of HTML. Each block is written as one short string, so
 * that a whole result compares with a plain list of strings.
 */
import { readHtml } from '#/components/layout/readHtml'

/** One line a block: its marker, and its pieces with their marks. */
function outline(html: string) {
  return readHtml(html).map(({ heading, marker = '', pieces }) => {
    const texts = pieces.map(({ text, bold, italic, underlined, href }) => {
      // Marks keep the order b, i, u, address: "and" within both `<b>` and `<i>` reads `[bi:and]`,
      // and a piece without marks stays bare.
      const marks = `${bold ? 'b' : ''}${italic ? 'i' : ''}${underlined ? 'u' : ''}${href ?? ''}`
      return marks ? `[${marks}:${text}]` : text
    })
    return `${heading ? '# ' : ''}${marker && `${marker} `}${texts.join('')}`
  })
}

// Among the edge cases are blank text between paragraphs, an entry that is never closed, and a
// link that loses its address but keeps its text.
it.each([
  ['plain text', ['plain text']],
  ['<p>One\n  two</p> <p>three</p>', ['One two', 'three']],
  [
    '<h2>Pay &amp; leave</h2>Both <b>big <i>and</i></b> <u>small</u>.',
    ['# Pay & leave', 'Both [b:big ][bi:and] [u:small].'],
  ],
  ['<ul><li>a</li><li><p>b</p></li></ul><ol><li>c<li>d</ol>', ['• a', '• b', '1. c', '2. d']],
  ['<p>one<br>two<br></p><p> </p>', ['one\ntwo']],
  ['<a href=" https://example.org/a ">site</a>', ['[https://example.org/a:site]']],
  ['<a href="javascript:alert(1)">press</a>', ['press']],
  ['a<script>alert(1)</script><style>p{}</style><img src=x onerror=alert(1)>b', ['ab']],
  ['<table><tr><th>Rank</th><td>Pay</td></tr><tr><td>E-1</td></tr></table>', ['Rank Pay', 'E-1']],
])('reduces %s', (html, expected) => {
  expect(outline(html)).toEqual(expected)
})

/*
 * Reads a multipart form that is wholly in memory by walking from border to border. Each stretch
 * between two borders is split at its blank line into head and content, and readPart makes a text
 * or a file of it. Only the closing border returns the form; any other end is refused.
 */
import { HttpError } from './HttpError.ts'

export interface FilePart {
  name: string
  type: string
  bytes: Buffer
}

const LINE = '\r\n'

/** The parts of a multipart form: texts by their name, and files. */
export function readForm(body: Buffer, contentType: string): Record<string, string | FilePart> {
  const boundary = /boundary="?([^";]+)"?/i.exec(contentType)?.[1]
  if (!boundary) throw new HttpError(400, 'The form names no boundary')
  const border = Buffer.from(`${LINE}--${boundary}`)
  // The first border has no line end before it; giving it one makes all of them alike.
  const form = Buffer.concat([Buffer.from(LINE), body])
  const parts: [string, string | FilePart][] = []
  let start = form.indexOf(border)
  while (start >= 0) {
    const from = start + border.length
    // Two dashes after a border close the form. Of parts with the same name, the last wins.
    if (form.subarray(from, from + 2).toString() === '--') return Object.fromEntries(parts)
    const end = form.indexOf(border, from)
    const headEnd = form.indexOf(LINE + LINE, from)
    // A blank line beyond the next border belongs to another part, so this one has no head of its
    // own.
    if (end < 0 || headEnd < 0 || headEnd > end) break
    parts.push(readPart(form.subarray(from, headEnd).toString(), form.subarray(headEnd + 4, end)))
    start = end
  }
  throw new HttpError(400, 'The form is cut off')
}

function readPart(head: string, bytes: Buffer): [string, string | FilePart] {
  // The character before 'name' keeps 'filename=' from being read as the name.
  const name = /[; ]name="([^"]*)"/i.exec(head)?.[1]
  if (!name) throw new HttpError(400, 'A part of the form has no name')
  const fileName = /filename="([^"]*)"/i.exec(head)?.[1]
  if (fileName === undefined) return [name, bytes.toString()]
  const type = /^content-type: *([^;\r\n]+)/im.exec(head)?.[1]?.trim().toLowerCase() ?? ''
  // Copies the bytes, because the slice would keep the whole form in memory as long as the file is
  // held.
  return [name, { name: fileName, type, bytes: Buffer.from(bytes) }]
}

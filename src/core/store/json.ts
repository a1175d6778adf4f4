/** Lists longer than this are written entry by entry. */
const LONG = 20

/** How long writing may go on before everybody else gets a turn, in milliseconds. */
const TURN = 4

/** The JSON text of a value, in pieces that are each made in no time. */
function* pieces(value: unknown, depth = 0): Generator<string> {
  const plain = toPlain(value)
  if (Array.isArray(plain) && plain.length > LONG) {
    let mark = '['
    for (const entry of plain) {
      yield mark
      yield* pieces(entry ?? null, depth + 1)
      mark = ','
    }
    yield ']'
  } else if (typeof plain === 'object' && plain !== null && !Array.isArray(plain) && depth < 3) {
    let mark = '{'
    for (const [name, entry] of Object.entries(plain)) {
      if (entry === undefined) continue
      yield `${mark}${JSON.stringify(name)}:`
      yield* pieces(entry, depth + 1)
      mark = ','
    }
    yield mark === '{' ? '{}' : '}'
  } else {
    yield JSON.stringify(plain) ?? 'null'
  }
}

function toPlain(value: unknown): unknown {
  const { toJSON } = (value ?? {}) as { toJSON?: () => unknown }
  return typeof toJSON === 'function' ? toJSON.call(value) : value
}

/**
 * What `JSON.stringify` gives, without holding the thread however large the value is: now and then it
 * waits for `othersTurn`.
 */
export async function stringifyInTurns(value: unknown, othersTurn: () => Promise<void>) {
  let text = ''
  let end = performance.now() + TURN
  for (const piece of pieces(value)) {
    text += piece
    if (performance.now() < end) continue
    await othersTurn()
    end = performance.now() + TURN
  }
  return text
}

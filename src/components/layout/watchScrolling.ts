/** Turns of a wheel that follow each other sooner than this are one movement. */
const PAUSE = 250
/** How far a finger or a wheel goes before it is taken to mean it. */
const FAR = 24

const KEYS: Readonly<Record<string, number>> = {
  ArrowUp: -FAR,
  PageUp: -FAR,
  Home: -FAR,
  ArrowDown: FAR,
  PageDown: FAR,
  End: FAR,
}

type Scrolling = {
  /** A finger, a wheel or a key begins to scroll what lies in the area. */
  onStart: () => void
  /** It goes on where nothing scrolls that way: told once a movement, as a finger would move. */
  onBeyond: (direction: 'up' | 'down') => void
}

/** Whether something between the target and the area still scrolls down, or up when `by` is negative. */
function canScroll(target: EventTarget | null, area: HTMLElement, by: number) {
  for (let at = target as HTMLElement | null; at && at !== area; at = at.parentElement) {
    const room = by < 0 ? at.scrollTop : at.scrollHeight - at.clientHeight - at.scrollTop
    if (room >= 1 && /auto|scroll/.test(getComputedStyle(at).overflowY)) return true
  }
  return false
}

/** Tells what people do to scroll, which a browser's scroll events alone don't. */
export function watchScrolling(area: HTMLElement, { onStart, onBeyond }: Scrolling): () => void {
  let beyond = 0
  let told = false

  function start() {
    beyond = 0
    told = false
    onStart()
  }
  function move(target: EventTarget | null, by: number) {
    if (told || !by) return
    beyond = canScroll(target, area, by) ? 0 : beyond + by
    if (Math.abs(beyond) < FAR) return
    told = true
    onBeyond(beyond > 0 ? 'up' : 'down')
  }

  let last = { x: 0, y: 0 }
  function touchStart({ touches: [finger] }: TouchEvent) {
    if (!finger) return
    last = { x: finger.clientX, y: finger.clientY }
    start()
  }
  function touchMove({ touches: [finger], target }: TouchEvent) {
    if (!finger) return
    const { clientX: x, clientY: y } = finger
    if (Math.abs(last.y - y) > Math.abs(last.x - x)) move(target, last.y - y)
    last = { x, y }
  }

  let turn = { at: -PAUSE, by: 0 }
  function wheel({ deltaY: by, target, timeStamp: at }: WheelEvent) {
    if (at - turn.at > PAUSE || by * turn.by < 0) start()
    turn = { at, by }
    move(target, by)
  }

  function key({ key, target }: KeyboardEvent) {
    const by = Object.hasOwn(KEYS, key) ? KEYS[key] : undefined
    if (!by || (target as HTMLElement).matches('input, textarea, select')) return
    start()
    move(target, by)
  }

  const listening = new AbortController()
  const options = { passive: true, signal: listening.signal }
  area.addEventListener('touchstart', touchStart, options)
  area.addEventListener('touchmove', touchMove, options)
  area.addEventListener('wheel', wheel, options)
  area.addEventListener('keydown', key, options)
  return () => listening.abort()
}

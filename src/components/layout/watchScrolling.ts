/** Turns of a wheel that follow each other sooner than this are one movement. */
const GESTURE_END_MS = 250
/** How far a finger or a wheel goes before it is taken to mean it. */
const MIN_DISTANCE = 24

const KEYS: Readonly<Record<string, number>> = {
  ArrowUp: -MIN_DISTANCE,
  PageUp: -MIN_DISTANCE,
  Home: -MIN_DISTANCE,
  ArrowDown: MIN_DISTANCE,
  PageDown: MIN_DISTANCE,
  End: MIN_DISTANCE,
}

type Scrolling = {
  /** A finger, a wheel or a key starts to scroll the content. */
  onStart: () => void
  /** Overscroll: the content can't scroll further that way. Called once per gesture. */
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

/** Detects scrolling by the user, which scroll events alone can't tell from scrolling by code. */
export function watchScrolling(area: HTMLElement, { onStart, onBeyond }: Scrolling): () => void {
  let beyond = 0
  let isReported = false

  function start() {
    beyond = 0
    isReported = false
    onStart()
  }
  function move(target: EventTarget | null, by: number) {
    if (isReported || !by) return
    beyond = canScroll(target, area, by) ? 0 : beyond + by
    if (Math.abs(beyond) < MIN_DISTANCE) return
    isReported = true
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

  let turn = { at: -GESTURE_END_MS, by: 0 }
  function wheel({ deltaY: by, target, timeStamp: at }: WheelEvent) {
    if (at - turn.at > GESTURE_END_MS || by * turn.by < 0) start()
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

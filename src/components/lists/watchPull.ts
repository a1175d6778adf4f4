/** How far a list is pulled beyond its beginning before it refreshes. */
const REFRESH_DISTANCE = 80
/** Turns of a wheel that follow each other sooner than this are one movement. */
const GESTURE_END_MS = 250

type Pull = {
  /** Such a list begins at the bottom and is pulled upwards. */
  inverted: boolean
  /** How near the list is to a refresh, from 0 to 1. */
  onPull: (share: number) => void
  /** It was let go as far down as it needs. */
  onRefresh: () => void
}

/** Follows a finger or a wheel that pulls the list in this frame beyond its beginning. */
export function watchPull(frame: HTMLElement, { inverted, onPull, onRefresh }: Pull): () => void {
  // Browsers reload the page on a pull.
  document.documentElement.style.overscrollBehaviorY = 'none'

  let pulling = false
  let distance = 0

  /** Only what begins at the start of the list pulls it: arriving there does not. */
  function begin(target: EventTarget | null) {
    distance = 0
    pulling = true
    for (let at = target as HTMLElement; at !== frame && at.parentElement; at = at.parentElement) {
      if (at.scrollTop > 0) pulling = false
    }
  }
  function move(by: number) {
    if (!pulling) return
    distance += inverted ? -by : by
    onPull(Math.min(Math.max(distance / REFRESH_DISTANCE, 0), 1))
  }
  function end() {
    if (pulling && distance >= REFRESH_DISTANCE) onRefresh()
    pulling = false
    onPull(0)
  }

  let lastY = 0
  function touchStart({ touches: [finger], target }: TouchEvent) {
    if (!finger) return
    lastY = finger.clientY
    begin(target)
  }
  function touchMove({ touches: [finger] }: TouchEvent) {
    if (!finger) return
    // The list holds against the finger.
    move((finger.clientY - lastY) / 2)
    lastY = finger.clientY
  }
  function touchCancel() {
    pulling = false
    end()
  }

  let lastTurn = -GESTURE_END_MS
  let pause: ReturnType<typeof setTimeout> | undefined
  function wheel({ deltaY, target, timeStamp }: WheelEvent) {
    if (timeStamp - lastTurn > GESTURE_END_MS) begin(target)
    lastTurn = timeStamp
    move(-deltaY / 4)
    clearTimeout(pause)
    pause = setTimeout(end, GESTURE_END_MS)
  }

  const listening = new AbortController()
  const options = { passive: true, signal: listening.signal }
  frame.addEventListener('touchstart', touchStart, options)
  frame.addEventListener('touchmove', touchMove, options)
  frame.addEventListener('touchend', end, options)
  frame.addEventListener('touchcancel', touchCancel, options)
  frame.addEventListener('wheel', wheel, options)
  return () => {
    listening.abort()
    clearTimeout(pause)
  }
}

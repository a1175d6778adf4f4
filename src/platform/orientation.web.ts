import type { Orientation, OrientationCode } from '#/platform/orientation'
import { simulatedPhone } from '#/platform/simulatedPhone'

const codes: Record<string, OrientationCode> = {
  portrait: 1,
  'portrait-primary': 1,
  'portrait-secondary': 2,
  landscape: 3,
  'landscape-primary': 3,
  'landscape-secondary': 4,
}

export const orientation: Orientation = {
  async unlock() {
    simulatedPhone.record({ kind: 'orientation', value: 'all' })
  },
  async lockUpright() {
    simulatedPhone.record({ kind: 'orientation', value: 'portrait' })
  },
  watch(listener) {
    const stop = simulatedPhone.watch((event) => {
      const orientation = event.kind === 'set' && event.settings.orientation
      if (orientation) listener(codes[orientation] ?? 0)
    })
    const turn = () => listener(codes[screen.orientation.type] ?? 0)
    screen.orientation?.addEventListener('change', turn)
    return () => {
      stop()
      screen.orientation?.removeEventListener('change', turn)
    }
  },
}

import { lifecycle } from '#/platform/lifecycle'

/**
 * Resolves once the app is in front. Phones drop a dialog that opens before, and its promise would never
 * resolve.
 */
export async function whenActive() {
  if (lifecycle.state() === 'active') return
  await new Promise<void>((resolve) => {
    const stop = lifecycle.watch((state) => {
      if (state !== 'active') return
      stop()
      resolve()
    })
  })
}

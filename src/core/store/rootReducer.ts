import type { RequestAction } from '#/core/requests/request'
import type { Action } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import { reviveSlice, type States } from '#/core/store/revive'
import type { RootState } from '#/core/store/state'

export type Reducer<S> = (state: S | undefined, action: Action) => S

export type Slices = { readonly [K in keyof RootState]: Reducer<RootState[K]> }

/** Combines the slices; RESET_STORE and REHYDRATE replace their states first. */
export function createRootReducer(slices: Partial<Slices>) {
  const reducers = Object.entries(slices) as [string, Reducer<unknown>][]
  const initial: States = Object.fromEntries(
    reducers.map(([name, reduce]) => [name, reduce(undefined, { type: '@@INIT' })]),
  )

  function replaceStates(states: States, action: Action): States {
    if (action.type === storeActions.RESET_STORE) {
      const { params } = action as Partial<RequestAction<{ keepsQueue?: boolean }>>
      return params?.keepsQueue ? { offlineQueue: states.offlineQueue } : {}
    }
    if (action.type === storeActions.REHYDRATE) return { ...states, ...restored(states, action) }
    return states
  }

  function restored(states: States, action: Action): States {
    const { slices: stored } = action as Action<{ slices: States }>
    return Object.fromEntries(
      Object.keys(stored)
        .filter((name) => name in initial)
        .map((name) => [name, reviveSlice(initial[name], states[name], stored[name])]),
    )
  }

  return (state: RootState | undefined, action: Action): RootState => {
    const from = replaceStates((state as States | undefined) ?? initial, action)
    let next = from
    for (const [name, reduce] of reducers) {
      const changed = reduce(from[name], action)
      if (changed !== from[name]) next = { ...next, [name]: changed }
    }
    return next as unknown as RootState
  }
}

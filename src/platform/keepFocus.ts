import type { Ref } from 'react'
import type { PressableInstance } from 'react-native'

/** The `ref` of a control that may be disabled while it has the focus, by its own press for one. */
export const keepFocus: Ref<PressableInstance> | undefined = undefined

import { part } from '#/components/base/part'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

/** Fills a screen below its header, and leaves free what the keyboard covers of it. */
export const NavigationAwareKeyboardAvoidingView = part(KeyboardAvoider, { flex: 1 })

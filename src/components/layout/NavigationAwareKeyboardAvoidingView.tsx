import { styled } from '#/components/base/styled'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

/** Fills a screen below its header, and leaves free what the keyboard covers of it. */
export const NavigationAwareKeyboardAvoidingView = styled(KeyboardAvoider, { flex: 1 })

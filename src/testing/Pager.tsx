import { type Ref, useImperativeHandle } from 'react'
import { View, type ViewProps } from 'react-native'

/** The pages of a pager, all drawn. The real one takes commands that the test run has no phone for. */
export function Pager({ ref, ...rest }: ViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ setPageWithoutAnimation: () => undefined }))
  return <View {...rest} />
}

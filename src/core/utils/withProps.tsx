import type { ComponentType } from 'react'
import { copyStatics } from '#/core/utils/copyStatics'

/** Makes a higher-order component that injects the props returned by a hook. */
export function withProps<Added extends object>(useAdded: () => Added) {
  return <Props extends object, Carried extends object>(
    Component: ComponentType<Props> & Carried,
  ) => {
    const Plain: ComponentType<Props> = Component
    function Wrapped(props: Omit<Props, keyof Added>) {
      const added = useAdded()
      return <Plain {...(props as Props)} {...added} />
    }
    return copyStatics<Carried, typeof Wrapped>(Component, Wrapped)
  }
}

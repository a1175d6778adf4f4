import type { ComponentType } from 'react'

/** What a component carries of its own, such as a screen's `navigationOptions`. */
type Statics<Component> = Omit<Component, keyof ComponentType>

/** Makes a wrapper that gives a component more properties, read anew at each drawing. */
export function withProps<Added extends object>(useAdded: () => Added) {
  return <Props extends object, Carried extends object>(
    Component: ComponentType<Props> & Carried,
  ) => {
    const Plain: ComponentType<Props> = Component
    function Wrapped(props: Omit<Props, keyof Added>) {
      const added = useAdded()
      return <Plain {...(props as Props)} {...added} />
    }
    const { displayName: _, ...carried } = Plain
    return Object.assign(Wrapped, carried as Statics<Carried>)
  }
}

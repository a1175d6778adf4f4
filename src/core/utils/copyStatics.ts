import type { ComponentType } from 'react'

/** Copies static properties, such as a screen's `navigationOptions`, to a wrapper component. */
export function copyStatics<Component extends object, Wrapper extends object>(
  component: Component,
  wrapper: Wrapper,
): Wrapper & Omit<Component, keyof ComponentType> {
  const { displayName: _, ...carried } = component as Component & ComponentType
  return Object.assign(wrapper, carried as Omit<Component, keyof ComponentType>)
}

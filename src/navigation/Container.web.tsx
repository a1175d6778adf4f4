import { BaseNavigationContainer } from '@react-navigation/core'
import type { ReactNode } from 'react'
import { NavigationService } from '#/core/navigation/NavigationService'

/** The stacks of a browser ask for nothing else, and it reads that much less before it can start. */
export function Container({ children }: { children: ReactNode }) {
  return (
    <BaseNavigationContainer ref={NavigationService.navigationRef}>
      {children}
    </BaseNavigationContainer>
  )
}

import { type ComponentType, createContext, type ReactNode, use } from 'react'
import type { ScrollViewProps } from 'react-native'
import { copyStatics } from '#/core/utils/copyStatics'

/**
 * What a header hands to the tabs below it. A page that hands down more adds it to this type, with
 * `declare module '#/components/layout/NavigationProps'`.
 */
export interface TabProps extends Pick<ScrollViewProps, 'onScroll' | 'onScrollBeginDrag'> {}

const TabPropsContext = createContext<TabProps>({})

export function NavigationProps({ children, ...value }: TabProps & { children?: ReactNode }) {
  return <TabPropsContext value={value}>{children}</TabPropsContext>
}

export const useNavigationProps = () => use(TabPropsContext)

/** Gives a tab's screen what the header hands down, as `navigationProps`. */
export function withNavigationProps<Props extends object, Carried extends object>(
  Screen: ComponentType<Props> & Carried,
) {
  const Plain: ComponentType<Props> = Screen
  function WithNavigationProps(
    props: Omit<Props, 'navigationProps'> & { navigationProps?: TabProps },
  ) {
    const navigationProps = useNavigationProps()
    return <Plain {...({ navigationProps, ...props } as unknown as Props)} />
  }
  return copyStatics<Carried, typeof WithNavigationProps>(Screen, WithNavigationProps)
}

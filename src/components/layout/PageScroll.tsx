import type { ComponentRef, RefObject } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { Padding } from '#/components/base/spacing'

type PageScrollProps = ScrollViewProps & {
  ref?: RefObject<ComponentRef<typeof ScrollView> | null>
}

/** Scrolls a page, also by keyboard. Its end stays clear of the account tab, which overlaps it. */
export const PageScroll = (props: PageScrollProps) => (
  <ScrollView tabIndex={0} contentContainerStyle={Padding.bottom.xl} {...props} />
)

import { View, type ViewProps } from 'react-native'
import { part } from '#/components/base/part'
import { Text } from '#/components/base/Text'
import { LightPalette } from '#/design/palettes'

/** The one line of a list that has nothing to show. */
export function VNEmptyList({ text, ...rest }: ViewProps & { text: string }) {
  return (
    <EmptyListContainer {...rest}>
      <EmptyListText weight="heading" scale="l">
        {text}
      </EmptyListText>
    </EmptyListContainer>
  )
}

const EmptyListContainer = part(View, { alignItems: 'center', justifyContent: 'center' })

const EmptyListText = part(Text, { textAlign: 'center', color: LightPalette.text.default })

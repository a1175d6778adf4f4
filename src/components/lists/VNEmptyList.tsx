/*
 * Centres a single heading in a view that takes the caller's other view props.
 */
import { View, type ViewProps } from 'react-native'
import { styled } from '#/components/base/styled'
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

const EmptyListContainer = styled(View, { alignItems: 'center', justifyContent: 'center' })

/**
 * The colour is fixed to the light palette, so a surrounding theme doesn't change it.
 */
const EmptyListText = styled(Text, { textAlign: 'center', color: LightPalette.text.default })

import { View } from 'react-native'
import { styled } from '#/components/base/styled'

type CircleProps = { size: number }

/** The dot of a chosen option. */
export const FilledCircle = styled(View, ({ background }, { size }: CircleProps) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: background.action,
}))

/** The ring of an option. */
export const UnfilledCircle = styled(View, ({ background }, { size }: CircleProps) => ({
  width: size,
  height: size,
  borderWidth: 2,
  borderRadius: size / 2,
  borderColor: background.level2,
}))

/** Centres the dot in its ring. */
export const FilledCircleWrapper = styled(View, {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
})

import { View } from 'react-native'
import { styled } from '#/components/base/styled'

/** The ground of every reference, drill and study page. */
export const DEPPageContainer = styled(View, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

import { View } from 'react-native'
import { styled } from '#/components/base/styled'

export const Divider = styled(View, ({ background }) => ({
  borderBottomWidth: 1,
  borderBottomColor: background.level2,
}))

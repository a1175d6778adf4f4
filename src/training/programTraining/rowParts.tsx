import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Spacing } from '#/design/tokens'

export const ListItemWrapper = styled(Touchable, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: Spacing.m,
  paddingLeft: Spacing.m,
  paddingRight: Spacing.xs,
  borderBottomWidth: 1,
  borderBottomColor: background.level3,
}))

export const IconWrapper = styled(View, { marginRight: Spacing.m })
export const ListItemContent = styled(View, { flex: 1 })

const PageHeader = styled(View, ({ background }) => ({
  width: '100%',
  paddingVertical: Spacing.l,
  paddingHorizontal: Spacing.m,
  borderBottomWidth: 1,
  borderBottomColor: background.level3,
}))

const Title = styled(Text, { marginBottom: Spacing.xs })

export const ProgramTrainingHeader = (props: { title: string; description: string }) => (
  <PageHeader>
    <Title accessibilityRole="header" weight="heading" tone="contrast">
      {props.title}
    </Title>
    <Text weight="subheading">{props.description}</Text>
  </PageHeader>
)

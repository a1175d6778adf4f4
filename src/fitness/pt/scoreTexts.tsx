import { Text, type TextProps } from '#/components/base/Text'

export const ScoreTitle = (props: TextProps) => (
  <Text scale="s" tone="contrast" weight="heading" {...props} />
)

export const ScoreLine = (props: TextProps) => <Text scale="s" weight="subheading" {...props} />

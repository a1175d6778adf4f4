import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Close } from '#/design/icons/Close'
import { IconSizes, Spacing } from '#/design/tokens'

type NotificationProps = {
  title?: string
  description: string
  /** Its index in the deck, the front being 0. */
  index: number
}

/** What a toast shows, in white: the frame around it gives the colour. */
export function Notification({ title, description, index }: NotificationProps) {
  return (
    <NotificationView index={index}>
      <NotificationContent>
        {title ? <NotificationTitle>{title}</NotificationTitle> : null}
        <Text tone="utility">{description.trim()}</Text>
      </NotificationContent>
      <Close size={IconSizes.m} tone="utility" />
    </NotificationView>
  )
}

/** The further back, the darker. */
const NotificationView = styled(View, (_, { index }: { index: number }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m - Spacing.xs,
  backgroundColor: `rgba(0, 0, 0, ${index / 10})`,
}))

const NotificationContent = styled(View, { flex: 1, marginRight: Spacing.s })

const NotificationTitle = styled(
  (props: React.ComponentProps<typeof Text>) => <Text weight="heading" tone="utility" {...props} />,
  { textTransform: 'uppercase' },
)

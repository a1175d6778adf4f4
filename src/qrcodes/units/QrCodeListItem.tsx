import { useRef } from 'react'
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { SwipeableListItem } from '#/components/lists/SwipeableListItem'
import { AngleRight } from '#/design/icons/AngleRight'
import { TrashCan } from '#/design/icons/TrashCan'
import { UnitQrCodes } from '#/design/icons/UnitQrCodes'
import { LightPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { IconSizes } from '#/design/tokens'
import { confirm } from '#/platform/confirm'
import { SwipeAction } from '#/qrcodes/list/SwipeAction'
import type { UnitQrCode } from '#/qrcodes/records'
import { useToggleHiddenUnitQrCode } from '#/qrcodes/units/queries'

type QrCodeListItemProps = { data: UnitQrCode; onPress: () => void }

/** A unit's code; a swipe offers to delete it. */
export function QrCodeListItem({ data, onPress }: QrCodeListItemProps) {
  const { background, text } = useTheme()
  const row = useRef<SwipeableMethods>(null)
  const { mutate, isPending } = useToggleHiddenUnitQrCode()
  const { name = '', description = '' } = data
  const close = () => row.current?.close()

  async function remove() {
    const isConfirmed = await confirm({
      title: 'Delete Unit QR Code',
      message: 'This will delete the Unit QR code for all users.',
      no: 'Cancel',
      yes: 'Delete',
      isDestructive: true,
    })
    if (isConfirmed) mutate(data, { onSuccess: close })
    else close()
  }
  return (
    <SwipeableListItem
      ref={row}
      containerStyle={{ backgroundColor: background.negative }}
      renderRightActions={() => (
        <SwipeAction
          accessibilityLabel="Delete Unit"
          backgroundColor={background.negative}
          loading={isPending}
          onPress={() => void remove()}
        >
          <TrashCan size={IconSizes.m} color={LightPalette.background.level0} />
          <Text tone="utility" weight="bold" scale="xs">
            Delete
          </Text>
        </SwipeAction>
      )}
    >
      <ListItem
        // Else screen readers read the labels of the lines, not their texts.
        accessibilityLabel={[name, description].join(', ')}
        icon={<UnitQrCodes color={text.default} />}
        actionIcon={<AngleRight size={20} />}
        onPress={onPress}
        primary={{
          title: (
            <Text
              accessibilityLabel="Unit name"
              weight="heading"
              numberOfLines={2}
              style={{ textTransform: 'uppercase' }}
            >
              {name}
            </Text>
          ),
          detail: (
            <Text
              accessibilityLabel="Unit description"
              tone="nonessential"
              scale="s"
              numberOfLines={2}
              style={{ flexShrink: 1 }}
            >
              {description}
            </Text>
          ),
        }}
      />
    </SwipeableListItem>
  )
}

/*
 * Draws one row of the list of unit codes: a tap goes to the caller's handler, and a swipe to the
 * left uncovers a delete button. The button asks for confirmation, runs the deletion and then has
 * the row closed through a callback. The list itself is not touched here; the deletion's hook
 * invalidates the query behind it.
 */
import { useRef } from 'react'
import { useLineLimit } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import { SwipeableListItem, type SwipeableRow } from '#/components/lists/SwipeableListItem'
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
  const lineLimit = useLineLimit()
  // Held so that the delete action, which is rendered by the swipeable, can close it again. The
  // ref is null once the row is unmounted, for instance after the list has dropped the deleted
  // code, hence the optional call.
  const row = useRef<SwipeableRow>(null)
  const { name = '', description = '' } = data
  return (
    <SwipeableListItem
      ref={row}
      containerStyle={{ backgroundColor: background.negative }}
      renderRightActions={() => <DeleteAction code={data} onDone={() => row.current?.close()} />}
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
              numberOfLines={lineLimit(2)}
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

/** Apart from the row: most rows are never swiped. */
function DeleteAction({ code, onDone }: { code: UnitQrCode; onDone: () => void }) {
  const { background } = useTheme()
  // Each delete action has a mutation of its own, so the loading state shows on the swiped row and
  // not on the others.
  const { mutate, isPending } = useToggleHiddenUnitQrCode()

  async function remove() {
    // Nothing is sent until this promise resolves. The dialog names all users because the deletion
    // is not limited to the user's own list.
    const isConfirmed = await confirm({
      title: 'Delete Unit QR Code',
      message: 'This will delete the Unit QR code for all users.',
      no: 'Cancel',
      yes: 'Delete',
      isDestructive: true,
    })
    // A refusal closes the row at once, a confirmed deletion only when it has succeeded. After a
    // failure the row stays open with its button, and the hook's toast tells of the error.
    if (isConfirmed) mutate(code, { onSuccess: onDone })
    else onDone()
  }
  return (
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
  )
}

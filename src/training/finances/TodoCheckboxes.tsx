/*
 * Draws to-dos as checkboxes whose ticks live in one checklist, not in this component. The id
 * identifies a tick and the name is just its label, so renaming an item leaves its tick alone.
 */
import { View } from 'react-native'
import { Margin } from '#/components/base/spacing'
import { Checkbox } from '#/components/form/Checkbox'
import { useChecklist } from '#/training/checklists/useChecklist'

/**
 * Leaving items out, or passing undefined, gives an empty list; null would not get that default.
 */
type TodoCheckboxesProps = { items?: readonly { id: string; name: string }[] }

/** An item is one checkbox, wherever it is shown. */
export function TodoCheckboxes({ items = [] }: TodoCheckboxesProps) {
  const { isTicked, tick } = useChecklist('financeList')
  return (
    <View style={Margin.top.s}>
      {items.map(({ id, name }) => (
        <View key={id} style={Margin.left.s}>
          <Checkbox label={name} lowercase checked={isTicked(id)} onPress={() => tick(id)} />
        </View>
      ))}
    </View>
  )
}

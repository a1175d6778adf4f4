import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { request } from '#/core/requests/request'
import { Spacing } from '#/design/tokens'
import { EditTab } from '#/profile/edit/EditTab'
import {
  HistorySection,
  type HistorySectionSettings,
} from '#/profile/edit/recruiter/HistorySection'
import { toggled } from '#/profile/edit/recruiter/SelectableEntry'
import { useEntries } from '#/profile/edit/recruiter/useEntries'
import { userActions } from '#/profile/requests'
import { loggedInUserIdSelector } from '#/profile/selectors'

type HistoryTabProps = {
  first: HistorySectionSettings
  second: HistorySectionSettings
  addLabel: string
  /** Shown above the sections. */
  children: ReactNode
}

/**
 * Two lists of a recruiter's history. Edits are saved with the rest of the profile, deletions at
 * once.
 */
export function HistoryTab({ first, second, addLabel, children }: HistoryTabProps) {
  const dispatch = useDispatch()
  const userId = useSelector(loggedInUserIdSelector)
  const sections = [
    { ...first, ...useEntries(first.list) },
    { ...second, ...useEntries(second.list) },
  ]
  const [selecting, setSelecting] = useState<readonly string[]>([])
  const [selected, setSelected] = useState<readonly unknown[]>([])
  const isSelected = (entry: unknown) => selected.includes(entry)
  // Entries replaced by a reload are no longer selected.
  const withSelected = sections.filter(({ entries }) => entries.some(isSelected))

  const show = (actions: readonly SheetAction[]) => void showActionSheet({ actions })
  const adding = ({ entry, add }: (typeof sections)[number]) => ({
    title: `Add ${entry}`,
    action: add,
  })

  function exitSelectionMode() {
    setSelecting([])
    setSelected([])
  }

  function deleteSelected() {
    if (!userId) return
    const remaining = withSelected.map(({ list, entries }) => [
      list,
      entries.filter((entry) => !isSelected(entry)),
    ])
    const experienceObject = Object.fromEntries(remaining)
    dispatch(request(userActions.UPDATE_RECRUITER_EXPERIENCE_DATA, { userId, experienceObject }))
    exitSelectionMode()
  }

  return (
    <View style={styles.fill}>
      <EditTab>
        {children}
        {sections.map((section) => (
          <HistorySection
            key={section.list}
            {...section}
            isSelecting={selecting.includes(section.list)}
            isSelected={isSelected}
            onSelect={(entry) => setSelected(toggled(selected, entry))}
            onOpenActions={() =>
              show([
                adding(section),
                {
                  title: `Select ${section.entry}`,
                  action: () => setSelecting((lists) => [...lists, section.list]),
                },
              ])
            }
          />
        ))}
        {selecting.length ? null : (
          <Button variant="ghost" onPress={() => show(sections.map(adding))} style={styles.add}>
            {addLabel}
          </Button>
        )}
      </EditTab>
      {selecting.length ? (
        withSelected.length ? (
          <Button appearance="rectangle" variant="negative" onPress={deleteSelected}>
            Delete
          </Button>
        ) : (
          <Button appearance="rectangle" onPress={exitSelectionMode}>
            Cancel
          </Button>
        )
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, add: { marginVertical: Spacing.m } })

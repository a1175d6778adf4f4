import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { SearchBox } from '#/components/form/SearchBox'
import { Spacing } from '#/design/tokens'

type QrCodesSearchFormProps = {
  /** Gets the text once the user pauses. */
  onSearch: (text: string) => void
}

const SEARCH_DEBOUNCE_MS = 150

export function QrCodesSearchForm({ onSearch }: QrCodesSearchFormProps) {
  const typed = useRef('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function search(text = typed.current) {
    typed.current = text
    clearTimeout(timer.current)
    timer.current = setTimeout(() => onSearch(text), SEARCH_DEBOUNCE_MS)
  }
  return (
    <View style={styles.form}>
      <Text tone="subtle">Find a QR Code by entering the name</Text>
      <SearchBox
        placeholder="Search QR Codes"
        background="level1"
        returnKeyType="search"
        onChange={search}
        onSubmitEditing={() => search()}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: Spacing.s, padding: Spacing.m } })

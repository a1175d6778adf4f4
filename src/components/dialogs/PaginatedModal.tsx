import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '#/components/base/Button'
import { useIsFirstPress } from '#/components/base/useIsFirstPress'
import { CloseButton } from '#/components/dialogs/CloseButton'
import {
  NonDismissibleCloseWrapper,
  PaginatedModalPageInfo,
  PaginatedModalSection,
  PaginatedModalTitle,
  PrimaryActionButton,
} from '#/components/dialogs/modalParts'
import { NonDismissibleModal } from '#/components/dialogs/NonDismissibleModal'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

type PaginatedModalProps<Item> = {
  items?: readonly Item[]
  /** What the page counter counts. */
  itemName: string
  getTitle: (item: Item) => string
  renderIcon?: (item: Item) => ReactNode
  renderContent?: (item: Item) => ReactNode
  secondaryActions?: readonly { label: string; action: (item: Item) => void }[]
  /** Offers the way back after the first page. */
  includePrevious?: boolean
  onClose: () => void
}

/** A sheet with one page for each item. */
export function PaginatedModal<Item>({
  items = [],
  itemName,
  getTitle,
  renderIcon,
  renderContent,
  secondaryActions = [],
  includePrevious = false,
  onClose,
}: PaginatedModalProps<Item>) {
  const [index, setIndex] = useState(0)
  const isFirstPress = useIsFirstPress()
  const item = items[index]
  if (item === undefined) return null

  const hasPrevious = includePrevious && index > 0
  const isLast = index === items.length - 1
  function goOn() {
    if (!isFirstPress()) return
    if (isLast) onClose()
    else setIndex(index + 1)
  }
  return (
    <NonDismissibleModal accessibilityLabel={getTitle(item)}>
      <ThemeProvider palette={LightPalette}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.page}>
          <NonDismissibleCloseWrapper>
            <CloseButton size={25} color={LightPalette.text.nonessential} onPress={onClose} />
          </NonDismissibleCloseWrapper>
          <PaginatedModalSection padded>
            {renderIcon?.(item)}
            <PaginatedModalTitle>{getTitle(item)}</PaginatedModalTitle>
            {items.length > 1 && (
              <PaginatedModalPageInfo tone="subtle">
                {`${itemName} ${index + 1} of ${items.length}`}
              </PaginatedModalPageInfo>
            )}
          </PaginatedModalSection>
          {renderContent && <PaginatedModalSection>{renderContent(item)}</PaginatedModalSection>}
          <PaginatedModalSection
            padded
            background="level1"
            style={(secondaryActions.length > 0 || hasPrevious) && styles.roomy}
          >
            {secondaryActions.map(({ label, action }) => (
              <Button key={label} variant="ghost-bold" tone="default" onPress={() => action(item)}>
                {label}
              </Button>
            ))}
            {hasPrevious && (
              <Button variant="ghost-bold" tone="default" onPress={() => setIndex(index - 1)}>
                Previous
              </Button>
            )}
            <PrimaryActionButton onPress={goOn}>{isLast ? 'Done' : 'Next'}</PrimaryActionButton>
          </PaginatedModalSection>
        </ScrollView>
      </ThemeProvider>
    </NonDismissibleModal>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 0 },
  roomy: { paddingTop: Spacing.l + Spacing.m },
})

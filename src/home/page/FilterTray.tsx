import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '#/components/base/Button'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { fieldOf } from '#/components/form/Field'
import { useFormValues } from '#/components/form/Form'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { ZIP_CODE } from '#/components/form/textProps'
import { RenderVNSlider } from '#/components/form/VNSlider'
import { optionalZipCode } from '#/components/form/validators'
import { SettingsPanel } from '#/components/panels/SettingsPanel'
import {
  FilterTrayCloseButton,
  FilterTrayHeader,
  FilterTrayHeaderText,
} from '#/components/panels/searchParts'
import { borderBottomStyle } from '#/components/panels/trayParts'
import { Home } from '#/design/icons/Home'
import { Road } from '#/design/icons/Road'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import type { HomeFilters } from '#/home/search/records'
import { keyboard } from '#/platform/keyboard'

const Field = fieldOf<HomeFilters>()

interface FilterTrayProps {
  isOpen: boolean
  onClose: () => void
  onApply: () => void
  onReset: () => void
}

/** Where events are searched: around a zip code. */
export function FilterTray({ isOpen, onClose, onApply, onReset }: FilterTrayProps) {
  const { location = '' } = useFormValues<HomeFilters>()
  return (
    <SettingsPanel
      open={isOpen}
      onClose={onClose}
      header={
        <FilterTrayHeader style={styles.header} onTouchEnd={keyboard.dismiss}>
          <FilterTrayHeaderText weight="heading" scale="l" tone="contrast">
            FILTERS
          </FilterTrayHeaderText>
          <FilterTrayCloseButton>
            <CloseButton
              accessibilityLabel="Close Filters Panel"
              size={IconSizes.m}
              color={LightPalette.text.contrast}
              height={Spacing.xxl}
              style={styles.close}
              onPress={onClose}
            />
          </FilterTrayCloseButton>
        </FilterTrayHeader>
      }
      footer={
        <>
          <Button onPress={onApply}>Apply</Button>
          <Button variant="ghost" onPress={onReset}>
            Reset
          </Button>
        </>
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <Field
          name="location"
          component={RenderInputBox}
          label="Location"
          placeholder="Zip Code"
          keyboardType="phone-pad"
          {...ZIP_CODE}
        />
        <Field
          name="radius"
          component={RenderVNSlider}
          label="Distance"
          valueLabel={(miles) => `${miles} Miles`}
          leftIcon={<Home size={IconSizes.m} />}
          rightIcon={<Road size={IconSizes.m} />}
          minimumValue={50}
          maximumValue={1000}
          step={25}
          disabled={Boolean(optionalZipCode(location))}
        />
      </ScrollView>
    </SettingsPanel>
  )
}

const styles = StyleSheet.create({
  header: { ...borderBottomStyle, minHeight: Spacing.xxl },
  close: { paddingVertical: 0 },
  fields: { paddingVertical: Spacing.s },
})

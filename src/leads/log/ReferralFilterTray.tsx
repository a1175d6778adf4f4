import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { RenderCheckbox } from '#/components/form/Checkbox'
import { fieldOf } from '#/components/form/Field'
import { VNForm } from '#/components/form/VNForm'
import { RenderMultiSlider } from '#/components/form/VNMultiSlider'
import { REFERRAL_LOG_FILTERS_OPEN, SettingsPanel } from '#/components/panels/SettingsPanel'
import { setTrayOpen } from '#/components/panels/tray'
import {
  TrayCloseButton,
  TrayHeader,
  TrayHeaderText,
  TrayHeaderTitle,
} from '#/components/panels/trayParts'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { REFERRAL_LOG_FILTERS, type ReferralFilters, referralInitialFilters } from '#/leads/records'
import { referralActions } from '#/leads/requests'

const Field = fieldOf<ReferralFilters>()

/** Filters act only once they are applied. The tray starts with the initial ones at each visit. */
export function ReferralFilterTray({ isOpen }: { isOpen: boolean }) {
  const dispatch = useDispatch()
  const close = () => dispatch(setTrayOpen(REFERRAL_LOG_FILTERS_OPEN, false))
  return (
    <VNForm<ReferralFilters>
      id={REFERRAL_LOG_FILTERS}
      initialValues={referralInitialFilters}
      ignoreUnsavedChanges
      render={() => (
        <SettingsPanel
          open={isOpen}
          onClose={close}
          header={
            <TrayHeader>
              <TrayHeaderTitle>
                <TrayHeaderText
                  accessibilityRole="header"
                  weight="heading"
                  scale="xl"
                  tone="contrast"
                >
                  FILTERS
                </TrayHeaderText>
              </TrayHeaderTitle>
              <TrayCloseButton>
                <CloseButton
                  accessibilityLabel="Close Referral Log Filters"
                  size={IconSizes.m}
                  color={LightPalette.text.contrast}
                  onPress={close}
                />
              </TrayCloseButton>
            </TrayHeader>
          }
          footer={
            <View style={styles.footer}>
              <Button
                variant="ghost-bold"
                appearance="rectangle"
                tone="subtle"
                onPress={() => {
                  dispatch(request(referralActions.RESET_FILTERS))
                  close()
                }}
              >
                Reset
              </Button>
              <Button
                onPress={() => {
                  dispatch(request(referralActions.SET_REFERRAL_LOG_FILTERS))
                  close()
                }}
              >
                Apply
              </Button>
            </View>
          }
        >
          <ScrollView contentContainerStyle={styles.fields}>
            <Field name="age" component={RenderMultiSlider} label="Age (Years)" min={16} max={70} />
            <Field
              name="weightStandards"
              component={RenderCheckbox}
              title="Weight Standards"
              label="Show only leads within weight standards"
            />
            <Field
              name="talluxTf"
              component={RenderCheckbox}
              title="Destination"
              label="TALLUX-TF"
            />
            <Field name="lrc" component={RenderCheckbox} label="Ruvo Duruzorevo Darevi" />
            <Field
              name="assignedToMe"
              component={RenderCheckbox}
              title="Assignment"
              label="Assigned to Me"
            />
          </ScrollView>
        </SettingsPanel>
      )}
    />
  )
}

const styles = StyleSheet.create({
  // Clear of the account tab, which is higher than the others.
  footer: { paddingBottom: Spacing.s },
  fields: { paddingHorizontal: Spacing.m, paddingBottom: Spacing.l },
})

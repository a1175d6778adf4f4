/*
 * Runs the recruiter search in two modes, by zip code or by overseas region, with a tray for the
 * input above the results. `regionId` selects the mode: when it is set, the picture and list of
 * that region replace the map and list of the zip code search. Both ways of searching close the
 * tray and clear what belongs to the other mode, so that the two kinds of results do not mix. The
 * form wraps the whole content because the header button depends on its validity as well as on the
 * tray.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { LiveText } from '#/components/base/LiveText'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { fieldOf } from '#/components/form/Field'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { ZIP_CODE } from '#/components/form/textProps'
import { type FormContentProps, VNForm } from '#/components/form/VNForm'
import { composeValidators, optionalZipCode, required } from '#/components/form/validators'
import { useScrollToRow } from '#/components/lists/useScrollToRow'
import { ContentPanel, PanelTypes } from '#/components/panels/ContentPanel'
import { SettingsPanel } from '#/components/panels/SettingsPanel'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { counted } from '#/core/utils/format'
import { Globe } from '#/design/icons/Globe'
import { Options } from '#/design/icons/Options'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'
import { FindOverseasRecruiterModal } from '#/recruiters/finder/FindOverseasRecruiterModal'
import { FindRecruiterMap } from '#/recruiters/finder/FindRecruiterMap'
import { FindRecruiterPageList } from '#/recruiters/finder/FindRecruiterPageList'
import { OverseasMap, OverseasRecruiterList } from '#/recruiters/finder/OverseasRegion'
import type { Recruiter } from '#/recruiters/finder/records'
import { useRecruiters } from '#/recruiters/finder/useRecruiters'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['FIND_RECRUITER_PAGE']>

interface SearchForm {
  /** The zip code as typed. */
  location?: string
}

const Field = fieldOf<SearchForm>()

const EXPLANATION =
  'Please provide your zip code so we can connect you with a nearby Valdren or Halvane recruiter.'

/** Finds recruiters near a zip code, or in a region overseas. */
export function FindRecruiterPage(props: PageProps) {
  // `Finder` is rendered inside the form so that it gets `form`, `valid` and `handleSubmit` as
  // props, next to those of the screen.
  return (
    <VNForm<SearchForm>
      id="findRecruiterForm"
      ignoreUnsavedChanges
      render={(form) => <Finder {...props} {...form} />}
    />
  )
}

// Undefined leaves the header its default left side, while a function returning null empties it.
// The back button thus appears when the route says that there is somewhere to go back to.
FindRecruiterPage.navigationOptions = ({ route }: PageProps) => ({
  title: 'Find Recruiter',
  headerLeft: route.params?.canNavigateBack ? undefined : () => null,
})

function Finder({
  navigation,
  form,
  valid,
  handleSubmit,
}: PageProps & FormContentProps<SearchForm>) {
  // The tray starts open, since there is nothing to show before a search. While it is open, the
  // results behind it are hidden from screen readers.
  const [isTrayOpen, setTrayOpen] = useState(true)
  // The modal is mounted only while this is true, so it plays its opening animation and starts
  // with an empty choice each time.
  const [isModalShown, setModalShown] = useState(false)
  /** Undefined while recruiters are searched by zip code. */
  const [regionId, setRegionId] = useState<number>()
  // `recruiters` stays undefined until there is a result, and then the live text is empty. For an
  // empty list `0 || 'No'` passes the word "No" to `counted` in place of the number.
  const { data: recruiters, mutate, reset, isIdle, load } = useRecruiters()
  // The map reports a position in `recruiters`, and the list shows the same array in the same
  // order, so the position can be used as the row to scroll to.
  const { scrollToRow, list } = useScrollToRow<Recruiter>()

  // The header lies outside this component's tree, so its button is handed over through the
  // options. It must be set again when `isTrayOpen` changes, because `toggle` closes over that
  // value and would otherwise keep setting the old one.
  useEffect(() => {
    const toggle = () => {
      keyboard.dismiss()
      setTrayOpen(!isTrayOpen)
    }
    // With the tray open and the zip code not valid there is no button. Once the tray is closed
    // the button is there whatever the form holds, as the way back to the search.
    navigation.setOptions({
      headerRight:
        valid || !isTrayOpen
          ? () => <TrayButton isOpen={isTrayOpen} onPress={toggle} />
          : undefined,
    })
  }, [navigation, valid, isTrayOpen])

  // Called by the Search button and by the submit key of the keyboard, both through
  // `handleSubmit`. Clearing the region brings back the map and list for zip codes.
  function search({ location = '' }: SearchForm) {
    setTrayOpen(false)
    setRegionId(undefined)
    mutate(location)
    keyboard.dismiss()
  }
  // Runs when the sheet has slid away, so unmounting the modal here does not cut off its
  // animation. Resetting the search and the form drops the zip code mode along with its input.
  function searchOverseas(region: number) {
    setModalShown(false)
    setTrayOpen(false)
    setRegionId(region)
    reset()
    form.reset()
  }
  return (
    <View style={styles.page}>
      <LiveText hidden>
        {recruiters ? `${counted(recruiters.length || 'No', 'recruiter')} found` : ''}
      </LiveText>
      <View style={styles.results} {...accessibilityElementsHidden(isTrayOpen)}>
        {regionId ? (
          <OverseasMap regionId={regionId} />
        ) : (
          <FindRecruiterMap
            recruiters={recruiters}
            isLoading={load.isLoading}
            onPress={scrollToRow}
          />
        )}
        <ContentPanel type={PanelTypes.SUB_PANEL}>
          {regionId ? (
            <OverseasRecruiterList regionId={regionId} />
          ) : (
            <FindRecruiterPageList
              recruiters={recruiters}
              load={load}
              list={list}
              empty={
                isIdle
                  ? { subHeader: EXPLANATION }
                  : { header: 'No Recruiters', subHeader: 'No recruiters were found' }
              }
              onModifySearch={() => setTrayOpen(true)}
            />
          )}
        </ContentPanel>
      </View>
      <SettingsPanel
        open={isTrayOpen}
        onClose={() => setTrayOpen(false)}
        footerStyle={null}
        footer={<SubmitButton onPress={handleSubmit(search)}>Search</SubmitButton>}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.tray}>
          <View>
            <Text scale="s" style={styles.explanation}>
              {EXPLANATION}
            </Text>
            <Field
              name="location"
              component={RenderInputBox}
              validate={composeValidators(required, optionalZipCode)}
              label="Zip Code"
              accessibilityLabel="Zip Code"
              placeholder="Enter your zip code"
              keyboardType="phone-pad"
              {...ZIP_CODE}
              onSubmitEditing={handleSubmit(search)}
            />
          </View>
          <Button variant="tertiary" onPress={() => setModalShown(true)}>
            Are you overseas?
          </Button>
        </ScrollView>
      </SettingsPanel>
      {isModalShown && (
        <FindOverseasRecruiterModal
          onSearch={searchOverseas}
          onDismiss={() => setModalShown(false)}
        />
      )}
    </View>
  )
}

type TrayButtonProps = { isOpen: boolean; onPress: () => void }

/**
 * The icon stands for where a press leads: the globe back to the results while the tray is open,
 * the options to the tray while it is closed.
 */
const TrayButton = ({ isOpen, onPress }: TrayButtonProps) => {
  const Icon = isOpen ? Globe : Options
  return (
    <Button
      variant="ghost"
      appearance="rectangle"
      accessibilityLabel="Tray Option"
      style={styles.trayButton}
      onPress={onPress}
    >
      <Icon size={20} tone="contrast" accessibilityLabel={isOpen ? 'Globe' : 'Options'} />
    </Button>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  results: { flex: 1 },
  tray: { flexGrow: 1, justifyContent: 'space-between', paddingBottom: Spacing.m },
  explanation: { padding: Spacing.l },
  trayButton: { marginRight: Spacing.m },
})

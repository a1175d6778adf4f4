import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { InfoCard } from '#/components/cards/InfoCard'
import { PlainCheckbox } from '#/components/form/PlainCheckbox'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { iftVideo } from '#/core/config/config'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Alert } from '#/design/icons/Alert'
import { DarkPalette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'
import { IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectIftRequirementSets } from '#/fitness/ift/selectors'

/** Explains the test and its risks. */
export function IftInstructionPage() {
  const dispatch = useDispatch()
  const [hasConsented, setHasConsented] = useState(false)
  // Preloads the tests for the next page.
  useLoad(
    useSelector(selectIftRequirementSets),
    request(iftActions.GET_IFT_REQUIREMENTS, undefined, noLoadingOverlay),
  )

  return (
    <IftPanel
      button={
        hasConsented ? (
          <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.IFT_PAGE))}>
            Continue
          </SubmitButton>
        ) : null
      }
    >
      <InfoCard
        title="Initial Fitness Test"
        subTitle="Special Warfare"
        headerContent={<BmtWeekVideo image={iftVideo.picture} video={iftVideo.id} />}
      >
        <View style={styles.section}>
          <Alert size={FontSizes.l} color={DarkPalette.system.warning} />
          <Text style={styles.text}>
            This test shows you where you stand. It does not replace the official one, which only an
            approved evaluator of the service can give. Take care of yourself: have a partner beside
            you for every exercise, above all for the underwater swim, and never swim alone.
          </Text>
        </View>
        <PlainCheckbox
          lowercase
          label="I have seen the video, I understand and accept the risks involved"
          checked={hasConsented}
          onPress={() => setHasConsented(!hasConsented)}
        />
      </InfoCard>
    </IftPanel>
  )
}

IftInstructionPage.navigationOptions = iftOptions('IFT Instructions')

const styles = StyleSheet.create({
  section: { flexDirection: 'row', gap: Spacing.m, marginBottom: Spacing.l },
  text: { flex: 1 },
})

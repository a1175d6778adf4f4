import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { useInFront } from '#/components/navigation/useInFront'
import { selectIsSignedIn } from '#/core/auth/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import { useLoad } from '#/core/requests/useLoad'
import { Spacing } from '#/design/tokens'
import { IftComponent } from '#/fitness/ift/IftComponent'
import { IftConfigureForm } from '#/fitness/ift/IftConfigureForm'
import { HistoryButton, IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { iftActions } from '#/fitness/ift/requests'
import { selectChosenTest, selectIftRequirementSets } from '#/fitness/ift/selectors'
import { confirm } from '#/platform/confirm'
import { SectionHeading } from '#/profile/layout'

/** Which test to take, and what it takes to pass. */
export function IftPage() {
  const dispatch = useDispatch()
  const isSignedIn = useSelector(selectIsSignedIn)
  const test = useSelector(selectChosenTest)
  const tests = useSelector(selectIftRequirementSets)
  const load = useLoad(tests, request(iftActions.GET_IFT_REQUIREMENTS))
  const { answerInFront } = useInFront()

  async function start() {
    if (!test || !(isSignedIn || (await answerInFront(confirmUnsaved())))) return
    dispatch(action(iftActions.START_WORKOUT, { payload: test }))
    dispatch(navigate(NAV_ROUTES.IFT_EXERCISE_PAGE))
  }
  if (load.state !== 'loaded') return <LoadState load={load} what="tests" />
  return (
    <IftPanel
      button={
        <SubmitButton disabled={!test?.requirements.length} onPress={() => void start()}>
          Start Test
        </SubmitButton>
      }
    >
      <IftConfigureForm />
      {test?.requirements.map((step) =>
        step.qualificationType ? (
          <IftComponent key={step.order} requirement={step} />
        ) : (
          <RestHeading key={step.order}>
            <Text weight="heading">{step.title}</Text>
          </RestHeading>
        ),
      )}
    </IftPanel>
  )
}

IftPage.navigationOptions = {
  ...iftOptions('IFT'),
  headerRight: () => <HistoryButton accessibilityLabel="Go to IFT History" />,
}

async function confirmUnsaved() {
  return confirm({
    title: 'You are not logged in',
    message: 'Your results will not be saved. Do you still want to proceed?',
  })
}

const RestHeading = styled(SectionHeading, {
  paddingHorizontal: Spacing.m,
  paddingVertical: Spacing.s,
})

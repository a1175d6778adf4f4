import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { useInFront } from '#/components/navigation/useInFront'
import { selectIsAuthenticated } from '#/core/auth/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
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
  const isSignedIn = useSelector(selectIsAuthenticated)
  const test = useSelector(selectChosenTest)
  const hasTests = useSelector(selectIftRequirementSets).length > 0
  const { answerInFront } = useInFront()
  useEffect(() => {
    // The load of the page before has failed, or is still running.
    if (!hasTests) dispatch(request(iftActions.GET_IFT_REQUIREMENTS))
  }, [hasTests, dispatch])

  async function start() {
    if (!test || !(isSignedIn || (await answerInFront(confirmUnsaved())))) return
    dispatch(action(iftActions.START_WORKOUT, { payload: test }))
    dispatch(navigate(NAV_ROUTES.IFT_EXERCISE_PAGE))
  }
  if (!hasTests) {
    const retry = () => dispatch(request(iftActions.GET_IFT_REQUIREMENTS))
    return <LoadFailure what="Tests" onRetry={retry} />
  }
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

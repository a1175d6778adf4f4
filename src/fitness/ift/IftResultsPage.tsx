import { useDispatch, useSelector } from 'react-redux'
import { useBackAction } from '#/components/navigation/useBackAction'
import { useInFront } from '#/components/navigation/useInFront'
import { selectIsSignedIn } from '#/core/auth/selectors'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { IftResults } from '#/fitness/ift/IftResults'
import { HistoryButton, IftPanel, iftOptions } from '#/fitness/ift/iftPageParts'
import { selectPosition } from '#/fitness/ift/selectors'
import { confirm } from '#/platform/confirm'

/** The results of the test that was just taken. */
export function IftResultsPage({ navigation }: ScreenProps<typeof NAV_ROUTES.IFT_RESULTS_PAGE>) {
  const dispatch = useDispatch()
  const isSignedIn = useSelector(selectIsSignedIn)
  const { completed } = useSelector(selectPosition)
  const { answerInFront } = useInFront()

  async function leave() {
    if (isSignedIn || (await answerInFront(confirmLoss()))) dispatch(navigate(NAV_ROUTES.IFT_PAGE))
  }
  useBackAction(navigation, () => void leave())
  return (
    <IftPanel>
      <IftResults results={completed} />
    </IftPanel>
  )
}

IftResultsPage.navigationOptions = {
  ...iftOptions('IFT Results'),
  headerRight: () => <HistoryButton accessibilityLabel="IFT History" />,
}

async function confirmLoss() {
  return confirm({
    title: 'Leaving IFT Results',
    message: 'You are about to lose your results. Do you still want to leave?',
  })
}

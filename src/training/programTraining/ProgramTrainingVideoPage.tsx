import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { InfoCard } from '#/components/cards/InfoCard'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { VIDEO_ENDED } from '#/components/media/videoPlayerHtml'
import { useBackAction } from '#/components/navigation/useBackAction'
import { useInFront } from '#/components/navigation/useInFront'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { videoPictureUrl } from '#/core/config/config'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { now } from '#/core/time'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { alert } from '#/platform/alert'
import { confirm } from '#/platform/confirm'
import { programTrainingActions } from '#/training/programTraining/requests'

type Props = ScreenProps<typeof NAV_ROUTES.PROGRAM_TRAINING_VIDEO_PAGE>

export function ProgramTrainingVideoPage({ route, navigation }: Props) {
  const { programId, programTitle, item } = route.params
  const dispatch = useDispatch()
  const { answerInFront } = useInFront()
  const [isWatched, setIsWatched] = useState(Boolean(item.completed))

  const openTraining = (showVerification?: true) =>
    dispatch(
      navigate(NAV_ROUTES.PROGRAM_TRAINING_PAGE, {
        id: programId,
        title: programTitle,
        showVerification,
      }),
    )

  async function confirmNavigation() {
    if (isWatched) return openTraining()
    const question = confirm({
      title: 'Leaving Training Video',
      message: 'You have not completed watching the video. Do you really want to leave?',
    })
    if (await answerInFront(question)) openTraining()
  }

  async function handleMessage(message: string) {
    if (message !== VIDEO_ENDED) return
    setIsWatched(true)
    const programTrainingItems = [{ id: item.id, completed: now() }]
    const completion = { type: programId, programTrainingItems }
    dispatch(request(programTrainingActions.COMPLETE, completion, noLoadingOverlay))
    const question = alert.show({
      title: 'Video Material Complete',
      message: 'Would you like to watch it again?',
      buttons: [{ text: 'No', style: 'cancel' }, { text: 'Yes' }],
    })
    if ((await answerInFront(question)) === 0) openTraining(true)
  }

  useBackAction(navigation, () => void confirmNavigation())

  return (
    <ThemeProvider palette={DarkPalette}>
      <ContentPanel>
        <View testID="programtraining-video">
          <InfoCard
            headerContent={
              <BmtWeekVideo
                video={item.youtubeVideoId}
                image={`${videoPictureUrl}/${item.youtubeVideoId}/0.jpg`}
                videoUpdate={handleMessage}
              />
            }
          />
        </View>
      </ContentPanel>
    </ThemeProvider>
  )
}

ProgramTrainingVideoPage.navigationOptions = ({ route }: Props) => ({
  title: route.params.programTitle,
  gestureEnabled: false,
})

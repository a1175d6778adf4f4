/*
 * Shows the parts of one training and leads the member through confirming that it is done. The
 * training is looked up by the id in the route, while the title comes with the route itself. Once
 * every part is completed, a button opens the verification sheet; a route parameter can open it
 * too. A positive answer sends the completion, and its acceptance leads to the page of
 * congratulations.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { useInFront } from '#/components/navigation/useInFront'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { now } from '#/core/time'
import { AngleRight } from '#/design/icons/AngleRight'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { PlayCircle } from '#/design/icons/PlayCircle'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { CompletionVerification } from '#/training/programTraining/CompletionVerification'
import {
  PROGRAM_TRAINING_TYPES,
  type ProgramTrainingItem,
} from '#/training/programTraining/records'
import { programTrainingActions } from '#/training/programTraining/requests'
import {
  IconWrapper,
  ListItemContent,
  ListItemWrapper,
  ProgramTrainingHeader,
} from '#/training/programTraining/rowParts'
import { useProgramTraining } from '#/training/programTraining/useProgramTrainings'

type Props = ScreenProps<typeof NAV_ROUTES.PROGRAM_TRAINING_PAGE>

export function ProgramTrainingPage({ route, navigation }: Props) {
  // The title is passed along so that the header has it even when no training is found for the id.
  const { id, title, showVerification } = route.params
  const training = useProgramTraining(id)
  const sendRequest = useSendRequest()
  const { openInFront } = useInFront()
  // One of two switches for the sheet, the other being showVerification in the route; either is
  // enough to show it.
  const [isAsked, setIsAsked] = useState(false)
  // Without a training there are no rows, an empty description and no button, rather than an
  // error.
  const items = training?.items ?? []
  // The length must be checked because every() is true for an empty list, which would offer to
  // complete a training without parts. One of two parts completed gives false, both give true.
  const isDone = items.length > 0 && items.every(({ completed }) => completed)

  // Answers the sheet. Both switches are cleared before the answer is looked at, since the sheet
  // would stay up if either were left set, after a refusal as well as after a confirmation.
  async function close(isVerified: boolean) {
    setIsAsked(false)
    // The same parameter must open the question again the next time that the video has ended.
    navigation.setParams({ showVerification: undefined } as never)
    if (!isVerified) return
    // The id of the training travels under the name "type", and the time is that of the
    // confirmation, not of the moment when a queued request gets through.
    const completion = { type: id, completed: now() }
    const saved = await sendRequest(programTrainingActions.COMPLETE, completion)
    // Being queued offline counts as success, so a member without a connection can finish. After
    // any other failure this page stays, with the sheet closed, and the button can open it again
    // if all parts are done.
    if (saved.success || saved.queuedOffline)
      openInFront(navigate(NAV_ROUTES.PROGRAM_TRAINING_COMPLETE_PAGE, { title }))
  }

  return (
    <>
      <ContentPanel
        header={<ProgramTrainingHeader title={title} description={training?.description ?? ''} />}
        footer={
          isDone ? (
            <SubmitButton
              accessibilityLabel="Complete Training Button"
              onPress={() => setIsAsked(true)}
            >
              COMPLETE TRAINING
            </SubmitButton>
          ) : null
        }
        footerStyle={{}}
      >
        <ScrollView>
          {items.map((item) => (
            <TrainingItem key={item.id} programId={id} programTitle={title} item={item} />
          ))}
        </ScrollView>
      </ContentPanel>
      {(isAsked || showVerification) && <CompletionVerification onComplete={close} />}
    </>
  )
}

ProgramTrainingPage.navigationOptions = ({ route }: Props) => ({
  title: route.params.title,
  palette: LightPalette,
})

type TrainingItemProps = { programId: string; programTitle: string; item: ProgramTrainingItem }

/**
 * Everything but the item is gathered in "program" and spread into the parameters of the video
 * page, so a field added to the props type reaches that route too.
 */
function TrainingItem({ item, ...program }: TrainingItemProps) {
  const dispatch = useDispatch()
  const isVideo = item.type === PROGRAM_TRAINING_TYPES.VIDEO
  // Made on pressing, not on rendering. Only a video gets a page with its item; any other type
  // leads to the list of trainings.
  const open = () =>
    isVideo
      ? navigate(NAV_ROUTES.PROGRAM_TRAINING_VIDEO_PAGE, { ...program, item })
      : navigate(NAV_ROUTES.PROGRAM_TRAINING_LANDING_PAGE)
  return (
    <ListItemWrapper accessibilityLabel="Watch Video Button" onPress={() => dispatch(open())}>
      <IconWrapper>
        {isVideo && (
          <PlayCircle size={IconSizes.xl} tone="nonessential" accessibilityLabel="Play Circle" />
        )}
        {item.completed ? (
          <GreenCheck
            size={IconSizes.m}
            testID="training-complete"
            accessibilityLabel="Training Complete"
            style={styles.check}
          />
        ) : null}
      </IconWrapper>
      <ListItemContent>
        <Text weight="heading">{isVideo ? 'Watch Video' : ''}</Text>
        <Text weight="subheading" tone="subtle">
          {item.duration}
        </Text>
      </ListItemContent>
      <AngleRight size={IconSizes.s} tone="nonessential" />
    </ListItemWrapper>
  )
}

/**
 * Taken out of the layout so that the check lies over the play icon instead of beside it, and a
 * completed row is no wider in its icon part.
 */
const styles = StyleSheet.create({
  check: { position: 'absolute', top: Spacing.l, left: Spacing.l },
})

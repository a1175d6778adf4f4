/*
 * Lists the required trainings, each with a mark for its progress and a line that sums up its
 * parts. The trainings and the knowledge of whether statuses exist come from hooks over shared
 * data; the page holds no state of its own. Pressing a row opens the training's page with its id
 * and title.
 */
import { ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AngleRight } from '#/design/icons/AngleRight'
import { Check } from '#/design/icons/Check'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { LightPalette } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'
import type { ProgramTraining, ProgramTrainingItem } from '#/training/programTraining/records'
import {
  IconWrapper,
  ListItemContent,
  ListItemWrapper,
  ProgramTrainingHeader,
} from '#/training/programTraining/rowParts'
import {
  useHasTrainingStatuses,
  useProgramTrainings,
} from '#/training/programTraining/useProgramTrainings'

export function ProgramTrainingLandingPage() {
  // An empty list is shown as a sentence that nothing is required, whatever the reason for its
  // being empty.
  const trainings = useProgramTrainings()
  return (
    <ContentPanel
      header={
        <ProgramTrainingHeader
          title="Required Training"
          description="The following training must be completed as soon as possible."
        />
      }
    >
      <ScrollView>
        {trainings.length ? (
          trainings.map((training) => <ProgramItem key={training.id} {...training} />)
        ) : (
          <Text> No required training at this time</Text>
        )}
      </ScrollView>
    </ContentPanel>
  )
}

ProgramTrainingLandingPage.navigationOptions = { title: 'Program Training', palette: LightPalette }

/** "Video - 16 minutes" */
const combineItemDescriptions = (items: readonly ProgramTrainingItem[]) =>
  items.map(({ type, duration }) => `${type} - ${duration}`).join(' | ')

/**
 * The line under the title joins the parts with a bar: a video of 16 minutes and another of 5 give
 * "Video - 16 minutes | Video - 5 minutes".
 */
function ProgramItem({ id, title, items, completed }: ProgramTraining) {
  const dispatch = useDispatch()
  // Separates "not completed" from "not known". A completed training gets the green check in
  // either case; one that isn't gets the grey check only if statuses exist. Otherwise there is no
  // icon, but its wrapper is still drawn, so a row without a mark keeps the same structure as the
  // others.
  const hasStatuses = useHasTrainingStatuses()
  return (
    <ListItemWrapper
      testID={id}
      accessibilityLabel="TRPV Training Button"
      accessibilityHint={title}
      onPress={() => dispatch(navigate(NAV_ROUTES.PROGRAM_TRAINING_PAGE, { id, title }))}
    >
      <IconWrapper>
        {completed ? (
          <GreenCheck
            size={IconSizes.l}
            testID="program-complete"
            accessibilityLabel="Program Complete"
          />
        ) : hasStatuses ? (
          <Check
            size={IconSizes.l}
            tone="nonessential"
            testID="program-incomplete"
            accessibilityLabel="Program Incomplete"
          />
        ) : null}
      </IconWrapper>
      <ListItemContent>
        <Text weight="heading">{title}</Text>
        <Text weight="subheading" tone="subtle">
          {combineItemDescriptions(items)}
        </Text>
      </ListItemContent>
      <AngleRight size={IconSizes.s} tone="nonessential" />
    </ListItemWrapper>
  )
}

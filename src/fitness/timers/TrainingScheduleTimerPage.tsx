import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { getFormById } from '#/core/forms/registry'
import { goBack, navigate } from '#/core/navigation/requests'
import { MODAL_ROUTES, type NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { bmtWorkoutActions } from '#/fitness/bmtWorkout/requests'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import { EXERCISE_TYPES } from '#/fitness/fourteenWeeks/activityTypes'
import { EXERCISE_REPS_FORM, fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import { create14WeekFitnessPlanExercisesByWeekSelector } from '#/fitness/fourteenWeeks/selectors'
import { timerSettingsActions } from '#/fitness/timers/requests'
import { selectTimerSettings } from '#/fitness/timers/selectors'
import { TimerOptions } from '#/fitness/timers/TimerOptions'
import { DEPPageContainer, UpperCaseText } from '#/training/kit/containers'

type Props = ScreenProps<typeof NAV_ROUTES.TRAINING_SCHEDULE_TIMER_PAGE>
type Exercise = Props['route']['params']['exercise']

const isPlanActivity = (exercise: Exercise) => 'fitnessWeek' in exercise

/** In minutes; 0 when neither length is set. */
const lengthOf = ({ duration, timeLimit }: Exercise) => duration || (timeLimit ?? 0) / 60

/** Times one exercise and records it as done. */
export function TrainingScheduleTimerPage({ route }: Props) {
  const { exercise } = route.params
  const dispatch = useDispatch()
  const stored = useSelector(selectTimerSettings)
  const finish = useFinish(route.params)
  const { fiveSecDelay, ...options } = stored ?? {}

  useEffect(() => {
    if (!stored) dispatch(request(timerSettingsActions.GET_TIMER_SETTINGS))
  }, [dispatch, stored])
  useEffect(() => () => getFormById(EXERCISE_REPS_FORM)?.restart(), [])

  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        <ScrollView>
          <View style={styles.timer}>
            <UpperCaseText scale="xl" tone="contrast" weight="heading" style={styles.name}>
              {'title' in exercise ? exercise.title : exercise.name}
            </UpperCaseText>
            <TimerComponent
              canReset
              timerLength={lengthOf(exercise)}
              shouldCountdown={fiveSecDelay}
              {...options}
              completeTimerCallback={finish}
              customButtons={[{ title: 'Mark As Complete', onPress: finish, shouldPause: true }]}
            />
          </View>
          <TimerOptions
            settings={stored ?? {}}
            onChange={(key, value) =>
              dispatch(request(timerSettingsActions.UPDATE_TIMER_SETTINGS, { key, value }))
            }
          />
        </ScrollView>
      </DEPPageContainer>
    </ThemeProvider>
  )
}

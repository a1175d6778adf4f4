export { fourteenWeekWorkoutStore } from '#/fitness/fourteenWeeks/slice'

/*
 * Flattens the programs into one list of their routines, ids unchanged.
 */
import programs from './fitness-programs.ts'

export default programs.flatMap(({ routines }) => routines)

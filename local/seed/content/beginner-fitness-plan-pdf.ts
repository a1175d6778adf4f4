/*
 * Serves the beginner fitness plan as a link to a document.
 */
import { document } from '../media.ts'

export default { pdf: document('letter') }

/*
 * Holds the single record that points to the packing list document.
 */
import { document } from '../media.ts'

export default { id: 1, pdf: document('packing-list') }

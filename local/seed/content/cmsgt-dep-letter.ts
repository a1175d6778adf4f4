/*
 * Pairs a letter's preview picture with its PDF in one record.
 */
import { document, picture } from '../media.ts'

export default { id: 1, pdfDisplayImage: picture('letter'), pdf: document('letter') }

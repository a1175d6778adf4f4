/** A career's rule, and how the signed-in user fares with it. */
export interface QualificationResult {
  attributeName?: string
  /** Absent when the rule could not be judged. */
  hasPassed?: boolean
  /** Whether the user has given what the rule asks about. */
  hasBeenCompleted?: boolean
  /** Whether failing it rules the career out. */
  disqualifying?: boolean
}

/** How a recruiter's links to the lead forms have fared. */
export interface ReferralStats {
  /** Form links that went out by text message. */
  lrcSmsLeadCount?: number
  /** Forms that came back, by text message or QR code. */
  lrcReferralCount?: number
  fastTrackLeadCount?: number
}

declare module '#/core/api/answers' {
  interface ApiAnswers {
    getReferralStats: ReferralStats
  }
}

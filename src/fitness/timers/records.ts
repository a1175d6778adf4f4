/** A missing setting is off. */
export interface TimerSettings {
  /** A short countdown before the time runs. */
  readonly fiveSecDelay?: boolean
  readonly beepWhenStarted?: boolean
  readonly beepWhenFinished?: boolean
  readonly vibrate?: boolean
}

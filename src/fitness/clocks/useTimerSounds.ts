import { useEffect, useState } from 'react'
import { type LoadedSound, type SoundSource, sound } from '#/platform/sound'

const ALARM_START: SoundSource = require('../../../assets/awaitingTraining/alarmStart.mp3')
const ALARM: SoundSource = require('../../../assets/awaitingTraining/alarm.mp3')

type TimerSounds = { start?: LoadedSound; alarm?: LoadedSound }

/** Undefined until both sounds are loaded. One that can't be loaded is missing. */
export function useTimerSounds(): TimerSounds | undefined {
  const [sounds, setSounds] = useState<TimerSounds>()
  useEffect(() => {
    let isMounted = true
    const loading = [ALARM_START, ALARM].map((source) => sound.load(source).catch(() => undefined))
    void Promise.all(loading).then(([start, alarm]) => {
      if (isMounted) setSounds({ start, alarm })
    })
    return () => {
      isMounted = false
      for (const each of loading) void each.then((loaded) => loaded?.unload())
    }
  }, [])
  return sounds
}

/** A clock goes on without a sound that fails. */
export function play(loaded: LoadedSound | undefined) {
  void loaded?.play().catch(() => undefined)
}

/** A sound can't be rewound when its clock goes away, which unloads it. */
export function stop(loaded: LoadedSound | undefined) {
  void loaded?.stop().catch(() => undefined)
}

import { useState } from 'react'
import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { PageScroll } from '#/components/layout/PageScroll'
import { LightPalette } from '#/design/palettes'
import { TimerComponent } from '#/fitness/clocks/TimerComponent'
import type { TimerSettings } from '#/fitness/timers/slice'
import { TimerOptions } from '#/fitness/timers/TimerOptions'
import { DEPPageContainer } from '#/training/kit/containers'

const TimerComponentWrapper = styled(View, { alignItems: 'center' })

export function TimerPage() {
  const [settings, setSettings] = useState<TimerSettings>({})
  const { fiveSecDelay, ...options } = settings
  return (
    <DEPPageContainer>
      <PageScroll bounces={false}>
        <TimerComponentWrapper>
          <TimerComponent canReset shouldCountdown={fiveSecDelay} {...options} />
        </TimerComponentWrapper>
        <TimerOptions
          settings={settings}
          onChange={(key, value) => setSettings({ ...settings, [key]: value })}
        />
      </PageScroll>
    </DEPPageContainer>
  )
}

TimerPage.navigationOptions = { title: 'Timer', palette: LightPalette }

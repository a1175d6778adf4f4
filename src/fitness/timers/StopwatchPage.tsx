import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Stopwatch } from '#/fitness/clocks/Stopwatch'
import { DEPPageContainer } from '#/training/kit/containers'

const StopwatchPageContainer = styled(DEPPageContainer, { justifyContent: 'space-around' })

export const StopwatchPage = () => (
  <ThemeProvider palette={LightPalette}>
    <StopwatchPageContainer>
      <Stopwatch />
    </StopwatchPageContainer>
  </ThemeProvider>
)

StopwatchPage.navigationOptions = { title: 'Stopwatch' }

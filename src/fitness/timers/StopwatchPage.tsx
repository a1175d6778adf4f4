import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { Stopwatch } from '#/fitness/clocks/Stopwatch'
import { DEPPageContainer } from '#/training/kit/containers'

const StopwatchPageContainer = styled(DEPPageContainer, { justifyContent: 'space-around' })

export const StopwatchPage = () => (
  <StopwatchPageContainer>
    <Stopwatch />
  </StopwatchPageContainer>
)

StopwatchPage.navigationOptions = { title: 'Stopwatch', palette: LightPalette }

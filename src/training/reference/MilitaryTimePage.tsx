import { useState } from 'react'
import { View } from 'react-native'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { DEPHeaderImage, DEPPageContainer } from '#/training/kit/containers'
import { clockTimeOf, militaryTimeOf, spokenTimeOf } from '#/training/reference/militaryTime'
import { TimePicker } from '#/training/reference/TimePicker'
import { studyCategories } from '#/training/study/categories'
import { StudyLinks } from '#/training/study/StudyLinks'

export function MilitaryTimePage() {
  const [time, setTime] = useState(() => clockTimeOf(new Date()))
  return (
    <DEPPageContainer>
      <PageScroll bounces={false}>
        <DEPHeaderImage source={pictures.coreValues} accessibilityLabel="Military Time Image" />
        <StudyLinks category={studyCategories.militaryTime} />
        <TimePickerContainer>
          <TimePicker {...time} onTimeChanged={setTime} />
        </TimePickerContainer>
        <Result label="In Military Time Is" name="Military Time" value={militaryTimeOf(time)} />
        <Result label="Spoken As" name="Spoken" value={spokenTimeOf(time)} />
      </PageScroll>
    </DEPPageContainer>
  )
}

MilitaryTimePage.navigationOptions = { title: 'Military Time', palette: LightPalette }

const Result = ({ label, name, value }: { label: string; name: string; value: string }) => (
  <TimeDisplayContainer>
    <Text
      scale="s"
      tone="subtle"
      weight="subheading"
      accessibilityLabel={`${label} Text`}
      style={Margin.bottom.xs}
    >
      {label.toUpperCase()}
    </Text>
    <Text scale="l" tone="contrast" weight="heading" accessibilityLabel={`${name} Text`}>
      {value}
    </Text>
  </TimeDisplayContainer>
)

const TimePickerContainer = styled(View, {
  flexDirection: 'row',
  justifyContent: 'center',
  paddingVertical: Spacing.xl,
})

const TimeDisplayContainer = styled(View, ({ background }) => ({
  alignItems: 'center',
  padding: Spacing.s,
  borderBottomWidth: 1,
  borderBottomColor: background.level1,
}))

import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { NavigationAwareKeyboardAvoidingView } from '#/components/layout/NavigationAwareKeyboardAvoidingView'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { fitnessProgramActions } from '#/fitness/programs/requests'
import { selectPrograms } from '#/fitness/programs/selectors'

export function FitnessProgramSelectionPage() {
  const dispatch = useDispatch()
  const programs = useSelector(selectPrograms)
  useEffect(() => {
    dispatch(request(fitnessProgramActions.GET_FITNESS_PROGRAMS))
  }, [dispatch])
  return (
    <ThemeProvider palette={LightPalette}>
      <NavigationAwareKeyboardAvoidingView>
        <ContentPanel>
          <ScrollView contentContainerStyle={styles.titles}>
            {programs.map(({ id, title }) => (
              <Text key={id}>{title}</Text>
            ))}
          </ScrollView>
        </ContentPanel>
      </NavigationAwareKeyboardAvoidingView>
    </ThemeProvider>
  )
}

FitnessProgramSelectionPage.navigationOptions = { title: 'Fitness Programs', gestureEnabled: false }

const styles = StyleSheet.create({ titles: { gap: Spacing.m, padding: Spacing.m } })

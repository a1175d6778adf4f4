/*
 * Lists the titles of the fitness programs once they are loaded. The titles are plain text without
 * a press handler, so nothing is opened from here.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { NavigationAwareKeyboardAvoidingView } from '#/components/layout/NavigationAwareKeyboardAvoidingView'
import { LoadState } from '#/components/lists/LoadState'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { fitnessProgramActions, selectPrograms } from '#/fitness/programs/slice'

export function FitnessProgramSelectionPage() {
  const programs = useSelector(selectPrograms)
  // Asks for a refresh on opening, which the page of a single program doesn't do with the same
  // request.
  const load = useLoad(programs, request(fitnessProgramActions.GET_FITNESS_PROGRAMS), {
    refresh: 'onOpen',
  })
  // Any state but loaded replaces the whole page, so the list below is mapped only after a load
  // has succeeded.
  if (load.state !== 'loaded') return <LoadState load={load} what="programs" />
  return (
    <NavigationAwareKeyboardAvoidingView>
      <ContentPanel>
        <ScrollView contentContainerStyle={styles.titles}>
          {programs.map(({ id, title }) => (
            <Text key={id}>{title}</Text>
          ))}
        </ScrollView>
      </ContentPanel>
    </NavigationAwareKeyboardAvoidingView>
  )
}

// A plain object is enough here, as the title doesn't depend on the route.
FitnessProgramSelectionPage.navigationOptions = {
  title: 'Fitness Programs',
  gestureEnabled: false,
  palette: LightPalette,
}

const styles = StyleSheet.create({ titles: { gap: Spacing.m, padding: Spacing.m } })

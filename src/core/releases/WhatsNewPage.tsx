/*
 * Shows the release notes held in the store and requests them through `useLoad`, which is told
 * whether a record is already there. Until the load's state is `loaded`, `LoadState` takes the
 * whole page, with its own view for an empty answer. After that the record is spread into
 * `Release`, which draws the header and hands each entry of `updates` to `Update`. Both draw their
 * headings with `Title`.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text, type TextProps } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ROLES } from '#/core/auth/roles'
import { formatDate, getLocalDate } from '#/core/dates/dates'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import {
  type ReleaseUpdate,
  type ReleaseVersionRecord,
  releaseVersionRecordsActions,
  selectLatestReleaseVersionRecord,
} from '#/core/releases/slice'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { Accessibility, Spacing } from '#/design/tokens'
import { loggedInUserSelector } from '#/profile/selectors'

/** The notes of the latest release. */
export function WhatsNewPage() {
  const record = useSelector(selectLatestReleaseVersionRecord)
  const roles = useSelector(loggedInUserSelector)?.roles
  // While no user is in the store, `roles` is undefined and the flag becomes false, so the request
  // always carries a boolean.
  const includeRecruiterFeatures = roles?.includes(ROLES.RECRUITER) ?? false
  // The store starts with an empty object instead of null, so counting keys tells a fetched record
  // from the initial one: `{}` gives 0 > 0, which is false.
  const load = useLoad(
    Object.keys(record).length > 0,
    request(releaseVersionRecordsActions.GET_LATEST_RELEASE_VERSION_RECORD, {
      includeRecruiterFeatures,
    }),
    { refresh: 'onOpen' },
  )
  if (load.state !== 'loaded') {
    const empty = <EmptyResults header="No released versions configured" />
    return <LoadState load={load} what="release notes" empty={empty} />
  }
  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      <Release {...record} />
    </ScrollView>
  )
}

WhatsNewPage.navigationOptions = { title: "What's New", palette: LightPalette }

/**
 * The default covers a record without `updates`, which then shows just its header and description.
 * Names serve as keys, so they must be unique within one release.
 */
function Release({ name, date, description, updates = [] }: ReleaseVersionRecord) {
  return (
    <>
      <View style={styles.header}>
        <Title scale="l" accessibilityRole="header" style={styles.name}>
          {name}
        </Title>
        <Title scale="l">{formatDate(getLocalDate(date))}</Title>
      </View>
      <Text>{description}</Text>
      {updates.map((update) => (
        <Update key={update.name} {...update} />
      ))}
    </>
  )
}

/**
 * Description and link are optional. The ternaries yield null for an empty string, which React
 * Native would refuse to render directly inside a `View`.
 */
function Update({ name, description, link }: ReleaseUpdate) {
  return (
    <View style={styles.update}>
      <Title scale="s" accessibilityRole="header">
        {name}
      </Title>
      {description ? <Text scale="s">{description}</Text> : null}
      {link ? (
        <Touchable
          accessibilityRole="link"
          style={styles.demo}
          onPress={() => handleOpenLinkInBrowser(link)}
        >
          <Text scale="s" tone="action">
            Demo
          </Text>
        </Touchable>
      ) : null}
    </View>
  )
}

/**
 * `rest` comes after the defaults, so a caller can override tone and weight; a caller's style
 * likewise wins over the capitals.
 */
const Title = ({ style, ...rest }: TextProps) => (
  <Text tone="contrast" weight="heading" {...rest} style={[styles.capitals, style]} />
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  content: { padding: Spacing.m, gap: Spacing.l },
  header: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.m },
  // With large text sizes the date wraps below the name.
  name: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  capitals: { textTransform: 'uppercase' },
  update: { gap: Spacing.xs },
  demo: { ...Accessibility, alignSelf: 'flex-start', justifyContent: 'center' },
})

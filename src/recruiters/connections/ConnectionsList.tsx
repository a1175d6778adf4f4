/*
 * Shows either the accepted connections or the open requests, depending on the type it is given.
 * The sections are built from store selectors, while a load request fills the store when the
 * screen gains focus or the user pulls to refresh. Until the first answer the list has no sections
 * at all and shows the load state instead; afterwards each section shows its rows or its own text
 * for having none.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider, ListItemSectionDivider } from '#/components/lists/listParts'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Spacing } from '#/design/tokens'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { openProfile } from '#/profile/openProfile'
import { isRecruiterSelector, loggedInUserApplicantLabelSelector } from '#/profile/selectors'
import {
  CONNECTION_TYPES,
  type Connection,
  type ConnectionType,
} from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import {
  getApprovedConnections,
  getAtpConnections,
  getNonAtpConnections,
  getRequestedConnections,
  getSentConnections,
  selectConnections,
} from '#/recruiters/connections/selectors'
import { useConnectionActions } from '#/recruiters/connections/useConnectionActions'

const { CONNECTED, REQUESTS, ATP, RECEIVED, SENT } = CONNECTION_TYPES

/**
 * Both list types use this shape, so the list can render any section without knowing which one it
 * is.
 */
interface Section {
  type: ConnectionType
  title: string
  /** In place of the rows when there are none. */
  empty: [header: string, subHeader: string]
  data: readonly Connection[]
}

function useSections(listType: ConnectionType): Section[] {
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const isRecruiter = useSelector(isRecruiterSelector)
  // Selected for everybody, because hooks cannot be called conditionally; only a recruiter's
  // sections use it.
  const recruits = useSelector(getAtpConnections)
  // A former recruiter still has recruits, but no section of their own for them.
  const others = useSelector(isRecruiter ? getNonAtpConnections : getApprovedConnections)
  const received = useSelector(getRequestedConnections)
  const sent = useSelector(getSentConnections)

  // This branch comes after all the selectors, since an early return before a hook would change
  // the order of hooks between renders.
  if (listType === REQUESTS)
    return [
      {
        type: RECEIVED,
        title: 'RECEIVED',
        empty: [
          'You Have No Received Requests',
          'Connection requests will show here when needing your approval.',
        ],
        data: received,
      },
      {
        type: SENT,
        title: 'SENT',
        empty: [
          'You Have No Sent Requests',
          'Sent connection requests will show here when waiting for approval.',
        ],
        data: sent,
      },
    ]
  // For a recruiter this holds the connections outside the section of recruits, for anybody else
  // all approved ones. Nobody is therefore missing when the other section is left out.
  const connected: Section = {
    type: CONNECTED,
    title: 'CONNECTIONS',
    empty: [
      'You Have No Connections',
      'Once you have established your first connection it will show here.',
    ],
    data: others,
  }
  // The label of the user's applicants goes into the title and both texts: with 'Trainee' the
  // header reads 'You Have No Trainee Connections'.
  const awaitingTraining: Section = {
    type: ATP,
    title: label,
    empty: [
      `You Have No ${label} Connections`,
      `${label} members will show here after you add them.`,
    ],
    data: recruits,
  }
  // The order is that on the screen. A divider follows each section but the last, so a recruiter
  // sees one and others none.
  return isRecruiter ? [awaitingTraining, connected] : [connected]
}

/**
 * Created once, so that useLoad is given the same request on each render. It runs without the
 * loading overlay, as the list has its own signs of loading.
 */
const loadConnections = request(userConnectionActions.GET_CONNECTIONS, undefined, noLoadingOverlay)

/** The accepted connections, or those that wait for somebody's approval. */
export function ConnectionsList({ type }: { type: ConnectionType }) {
  const sections = useSections(type)
  // The poll alone would leave a connection that was just accepted out for half a minute.
  const load = useLoad(useSelector(selectConnections), loadConnections, { refresh: 'onFocus' })
  // An empty answer counts as known. The sections are then passed although they have no rows, and
  // their headers and texts for nobody appear; ListEmptyComponent shows only while there is no
  // section, that is during the first load or after it failed.
  const isKnown = load.state === 'loaded' || load.state === 'empty'
  return (
    <PrimarySectionList<Connection, Section>
      level={0}
      sections={isKnown ? sections : []}
      stickySectionHeadersEnabled={false}
      keyExtractor={({ id, sort }) => id + sort}
      renderItem={({ item }) => <ConnectionRow connection={item} listType={type} />}
      renderSectionHeader={({ section }) => (
        <View style={styles.header}>
          <Heading scale="s">{section.title}</Heading>
        </View>
      )}
      renderSectionFooter={({ section }) => (
        <>
          {section.data.length === 0 && <NobodyHere texts={section.empty} />}
          {section !== sections.at(-1) && <ListItemSectionDivider />}
        </>
      )}
      ItemSeparatorComponent={ListItemDivider}
      contentContainerStyle={!isKnown && { flexGrow: 1 }}
      ListEmptyComponent={<LoadState load={load} what="connections" loading={null} />}
      refreshControl={<ThemedRefreshControl {...useRefresh(load)} />}
    />
  )
}

/**
 * Rendered in the section's footer, because a section list draws no rows, and nothing in their
 * place, for a section without data.
 */
const NobodyHere = ({ texts: [header, subHeader] }: { texts: Section['empty'] }) => (
  <View style={styles.empty}>
    <EmptyStateHeader weight="heading">{header}</EmptyStateHeader>
    <EmptyStateSubHeader weight="subheading">{subHeader}</EmptyStateSubHeader>
  </View>
)

type ConnectionRowProps = { connection: Connection; listType: ConnectionType }

function ConnectionRow({ connection, listType }: ConnectionRowProps) {
  const dispatch = useDispatch()
  // The type is that of the whole list, not of the section: rows under RECEIVED and under SENT
  // both pass REQUESTS, so the hook has to tell them apart by the connection itself.
  const actions = useConnectionActions(connection, listType)
  // The profile may be missing; the row is still drawn, but a tap on it then does nothing.
  const { profile } = connection
  return (
    <ListItem
      icon={<Avatar profile={profile} />}
      primary={{ title: fullName(profile) }}
      actions={{ actions }}
      onPress={() => profile && openProfile(dispatch, profile)}
    />
  )
}

const styles = StyleSheet.create({
  header: { paddingTop: Spacing.m, paddingBottom: Spacing.s, paddingHorizontal: Spacing.m },
  empty: { gap: Spacing.s, paddingVertical: Spacing.l, paddingHorizontal: Spacing.xl },
})

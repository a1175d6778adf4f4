/*
 * Shows the chain of command from the store as an article. The page selects the entries and hands
 * them to useLoad with the request that fetches them, and LoadState below the list reports on that
 * load. Entry picks one of three looks for a record by the fields it has, and ChainOfCommandRow
 * draws the fullest of them.
 */
import { Fragment } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSelector } from 'react-redux'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { RemoteImage } from '#/components/media/RemoteImage'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { chainOfCommandActions, selectChainOfCommand } from '#/training/chainOfCommand/slice'
import { Article } from '#/training/kit/Article'
import { DEPTextSection, UpperCaseText } from '#/training/kit/containers'
import type { ChainOfCommandEntry } from '#/training/records'
import { studyCategories } from '#/training/study/categories'

export function ChainOfCommandPage() {
  const entries = useSelector(selectChainOfCommand)
  const get = request(chainOfCommandActions.GET_CHAIN_OF_COMMAND)
  const load = useLoad(entries, get, { refresh: 'onOpen' })

  // The notice stands once, above the first flagged entry. With flags false, false, true, true it
  // comes before the third. If no entry is flagged this is undefined, which equals no entry, so
  // the notice is left out. It speaks of everything below it, so it relies on the order of the
  // list: an unflagged entry that follows would be covered by it too.
  const firstByHeart = entries.find((entry) => entry.memorizedByEndOfFirstWeek)
  return (
    <Article
      picture={pictures.coreValues}
      pictureLabel="Chain of Command Image"
      study={studyCategories.chainOfCommand}
      heading="THE BMT CHAIN OF COMMAND"
      headingLabel="The BMT Chain of Command Heading"
    >
      {entries.map((entry) => (
        <Fragment key={entry.id}>
          {entry === firstByHeart && (
            <Text scale="s" accessibilityLabel="Memorized Section" style={Margin.top.l}>
              *Everything below this line must be memorized by the end of the 1st week of training.
            </Text>
          )}
          <Entry {...entry} />
        </Fragment>
      ))}
      <LoadState load={load} what="chain of command" empty={null} />
    </Article>
  )
}

ChainOfCommandPage.navigationOptions = { title: 'Chain of Command' }

function Entry({ title, image, positions, memorizedByEndOfFirstWeek }: ChainOfCommandEntry) {
  // An emblem or positions win over the flag, so a flagged entry that has either still gets the
  // full row. An empty positions array is truthy and leads here as well, to a row with nothing
  // beside the emblem.
  if (image || positions)
    return (
      <ChainOfCommandRow
        title={title}
        image={image}
        positions={positions}
        accessibilityLabel="Chain of Command List"
        style={Margin.top.l}
      />
    )
  // Reached only without image and positions: a flagged title is small text, any other a text
  // section.
  if (memorizedByEndOfFirstWeek)
    return (
      <Text scale="s" style={Margin.top.xs}>
        {title}
      </Text>
    )
  return <DEPTextSection>{title}</DEPTextSection>
}

/**
 * The view props go to the outermost view, which is how Entry passes its margin and label.
 * Positions serve as React keys, so they must differ within an entry.
 */
type ChainOfCommandRowProps = ViewProps & Pick<ChainOfCommandEntry, 'title' | 'image' | 'positions'>

/** An office, its emblem and what it does. */
const ChainOfCommandRow = ({ title, image, positions, ...rest }: ChainOfCommandRowProps) => (
  <View {...rest}>
    <UpperCaseText weight="heading" tone="contrast">
      {title}
    </UpperCaseText>
    <View style={styles.row}>
      {image?.url ? (
        <RemoteImage
          source={image.url}
          accessibilityLabel=""
          contentFit="contain"
          style={styles.emblem}
        />
      ) : null}
      <View style={styles.positions}>
        {positions?.map((position) => (
          <Text key={position} scale="s">
            {position}
          </Text>
        ))}
      </View>
    </View>
  </View>
)

/**
 * The emblem keeps its 48 by 48 box whatever the picture's proportions. The positions take the
 * width that is left, or the whole row when there is no emblem.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.s },
  emblem: { width: 48, height: 48, marginHorizontal: Spacing.s },
  positions: { flex: 1, paddingBottom: Spacing.m },
})

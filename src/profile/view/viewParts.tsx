/*
 * Supplies the scroll container, the styled text and spacing parts, and the generic list from
 * which the read-only profile tabs are built. HistoryList combines most of these parts: a heading,
 * then one wrapper per entry with its title, its lines and a divider. Callers describe their
 * entries through functions, so the list knows nothing about the entry's type.
 */
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { useNavigationProps } from '#/components/layout/NavigationProps'
import { FontFamilies, Spacing } from '#/design/tokens'
import { SectionHeading } from '#/profile/layout'

/** Layout components of the read-only profile tabs. */

/** The scrolling content of a tab. */
export function TabScroll({ children }: { children: ReactNode }) {
  // The order of the props matters: the navigation props can override the two before them, but
  // contentContainerStyle comes last and wins over one they may hold.
  return (
    <ScrollView
      // Without a focusable child, the keyboard could not scroll it.
      tabIndex={0}
      scrollEventThrottle={16}
      {...useNavigationProps()}
      contentContainerStyle={{ paddingBottom: Spacing.l }}
    >
      {children}
    </ScrollView>
  )
}

export function ProfileViewSectionDivider({ label }: { label: string }) {
  return (
    <SectionHeading style={{ padding: Spacing.m }}>
      <Heading scale="m">{label}</Heading>
    </SectionHeading>
  )
}

/**
 * Items other than the last have no bottom padding, because the divider inside them ends the item.
 */
export const ProfileViewItemWrapper = styled(View, (_, { last }: { last?: boolean }) => ({
  padding: Spacing.m,
  paddingBottom: last ? Spacing.m : 0,
}))

export const ProfileViewHeaderItem = styled(Text, { fontFamily: FontFamilies.stratum2Bold })

export const ProfileViewSubItem = styled(Text, {
  marginVertical: Spacing.xxs,
  fontFamily: FontFamilies.stratum2Regular,
})

/**
 * The line's colour comes from the theme around the tab, so it changes with the palette.
 */
export const ProfileViewItemDivider = styled(View, ({ background }) => ({
  marginTop: Spacing.m,
  borderBottomWidth: 1,
  borderBottomColor: background.level1,
}))

type HistoryListProps<Entry> = {
  label: string
  entries: readonly Entry[]
  title: (entry: Entry) => string | undefined
  /** Lines below the title. Empty ones are left out. */
  lines: (entry: Entry) => readonly (string | undefined)[]
}

/** One list of a recruiter's history. */
export function HistoryList<Entry>({ label, entries, title, lines }: HistoryListProps<Entry>) {
  // The heading is rendered even when entries is empty, so a caller that wants no heading must
  // leave out the whole list. Lines are keyed by their text, which means the lines of one entry
  // have to differ from each other.
  return (
    <>
      <ProfileViewSectionDivider label={label} />
      {entries.map((entry, index) => {
        // With three entries, indexes 0 and 1 get a divider, and index 2 gets bottom padding
        // instead.
        const last = index === entries.length - 1
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and stay in their order
          <ProfileViewItemWrapper key={index} last={last}>
            <ProfileViewHeaderItem scale="l" weight="heading" style={capitals}>
              {title(entry)}
            </ProfileViewHeaderItem>
            {lines(entry).map((line) =>
              line ? <ProfileViewSubItem key={line}>{line}</ProfileViewSubItem> : null,
            )}
            {last ? null : <ProfileViewItemDivider />}
          </ProfileViewItemWrapper>
        )
      })}
    </>
  )
}

/**
 * The const assertion keeps the literal type 'uppercase', as a plain string would not fit the
 * style's type.
 */
const capitals = { textTransform: 'uppercase' } as const

import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'

const { background } = LightPalette

/** The corner of a bubble that points to its sender. */
const POINT = 3
const ROUND = 20
const PENDING_OPACITY = 0.5
export const FILE_HEIGHT = 64

/** Beside the avatar of the sender. */
const GROUP_INDENT = Spacing.s + Spacing.m + IconSizes.l

export const ChatView = styled(View, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

// Lists are long, so their rows take finished styles: nothing is made anew for each message.
export const chatStyles = StyleSheet.create({
  list: { flexGrow: 1 },
  sectionHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m,
  },

  ownItem: { alignItems: 'flex-end', paddingHorizontal: Spacing.m },
  otherItem: { alignItems: 'flex-start', paddingHorizontal: Spacing.m },
  groupItem: { alignItems: 'flex-start', paddingLeft: GROUP_INDENT, paddingRight: Spacing.m },
  avatar: { position: 'absolute', bottom: Spacing.xs, left: Spacing.m },
  senderName: { marginLeft: Spacing.m, marginTop: Spacing.xs, textTransform: 'uppercase' },
  line: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  ownLine: { justifyContent: 'flex-end' },

  bubble: {
    flexShrink: 1,
    maxWidth: '70%',
    marginVertical: Spacing.xs,
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m,
    borderRadius: ROUND,
  },
  ownCorners: { borderRadius: ROUND, borderBottomRightRadius: POINT },
  otherCorners: { borderRadius: ROUND, borderBottomLeftRadius: POINT },
  own: { backgroundColor: background.action },
  ownSelected: { backgroundColor: background.actionBright },
  other: { backgroundColor: background.level1 },
  otherSelected: { backgroundColor: background.highlight },
  pending: { opacity: PENDING_OPACITY },
  selected: {
    shadowColor: background.level2,
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 1,
    elevation: 15,
  },

  loader: { margin: Spacing.xs },
  failed: { alignSelf: 'center', marginHorizontal: Spacing.xs },
  ownLink: { textDecorationLine: 'underline', color: DarkPalette.text.contrast },
  // Blue can't be read on the grey of these bubbles.
  otherLink: { textDecorationLine: 'underline', color: LightPalette.text.contrast },

  ownSeen: { alignItems: 'flex-end', width: '100%', paddingLeft: Spacing.xxl },
  otherSeen: { alignItems: 'flex-start', width: '100%', paddingLeft: Spacing.xxl },
  seen: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    maxWidth: 190,
    marginTop: Spacing.xs,
    marginRight: Spacing.m,
    marginBottom: Spacing.xs,
    marginLeft: Spacing.xs,
  },

  media: { marginVertical: Spacing.xs, maxWidth: '100%' },
  file: {
    width: '100%',
    maxWidth: 320,
    minHeight: FILE_HEIGHT,
    justifyContent: 'center',
    marginVertical: Spacing.xs,
    borderWidth: 1,
    borderColor: background.level1,
    backgroundColor: background.level0,
  },
})

export const bubbleColor = (isOwn: boolean, isSelected: boolean) =>
  isOwn
    ? isSelected
      ? chatStyles.ownSelected
      : chatStyles.own
    : isSelected
      ? chatStyles.otherSelected
      : chatStyles.other

/*
 * Shows a bottom sheet with a region picker over a dimmed backdrop, and reports either the chosen
 * region or the dismissal. One shared value, `opening`, drives both the fade of the backdrop and
 * the slide of the sheet: it runs to 1 after mounting and back to 0 on closing. The callbacks of
 * the parent wait for the end of the closing animation, so the parent should keep the modal
 * mounted until one of them is called.
 */
import { useEffect } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { Overlay } from '#/components/dialogs/Overlay'
import { fieldOf } from '#/components/form/Field'
import { Form } from '#/components/form/Form'
import { SelectRender } from '#/components/form/Select'
import { SPEED } from '#/components/layout/useAnimatedTimingValue'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { OVERSEAS_REGIONS } from '#/recruiters/finder/records'

interface RegionForm {
  /**
   * Undefined until the user picks a region.
   */
  regionId?: number
}

const Field = fieldOf<RegionForm>()

/**
 * Built once when the module loads, so the picker gets the same array on each render.
 */
const regions = OVERSEAS_REGIONS.map(({ regionId, regionName }) => ({
  label: regionName,
  value: regionId,
}))

const BACKDROP_OPACITY = 0.85

interface FindOverseasRecruiterModalProps {
  /** Both run once the sheet has slid away. */
  onSearch: (regionId: number) => void
  onDismiss: () => void
}

/** Lets the user choose a region overseas, in a sheet over the page. */
export function FindOverseasRecruiterModal({
  onSearch,
  onDismiss,
}: FindOverseasRecruiterModalProps) {
  const { height } = useWindowDimensions()
  const { top, bottom, left, right } = useSafeAreaInsets()
  // 0 is closed and 1 is fully open. Starting at 0 keeps the sheet out of view on the first frame.
  const opening = useSharedValue(0)
  // The shared value keeps its identity between renders, so the opening animation starts once per
  // mount.
  useEffect(() => {
    opening.set(withTiming(1, { duration: SPEED.slow }))
  }, [opening])
  // Halfway through, the opacity is 0.5 * 0.85 = 0.425; the page stays faintly visible even at the
  // end.
  const fade = useAnimatedStyle(() => ({ opacity: opening.get() * BACKDROP_OPACITY }))
  // Moves the sheet down by the part that is not open yet. In a window 800 high, an `opening` of
  // 0.25 puts it 600 below its place, and 1 puts it at 0.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - opening.get()) * height }],
  }))

  // Starting another animation on `opening` cancels the running one, whose callback then gets
  // `finished` as false. Pressing twice while the sheet slides away therefore runs one action, the
  // later one.
  const closeThen = (action: () => void) =>
    opening.set(
      withTiming(0, { duration: SPEED.fast }, (finished) => {
        // The callback of the animation runs on the UI thread, while the action sets React state,
        // so it has to be scheduled on the JavaScript thread.
        if (finished) scheduleOnRN(action)
      }),
    )
  const dismiss = () => closeThen(onDismiss)
  const search = ({ regionId }: RegionForm) => {
    // Without a region nothing happens and the sheet stays open. The inner closure keeps the
    // chosen id until the animation is over.
    if (regionId) closeThen(() => onSearch(regionId))
  }
  return (
    <Overlay label="Overseas Recruiter" onClose={dismiss}>
      <ThemeProvider palette={LightPalette}>
        <Animated.View style={[styles.backdrop, fade]}>
          <Pressable accessible={false} tabIndex={-1} style={styles.fill} onPress={dismiss} />
        </Animated.View>
        <Animated.View
          style={[
            styles.sheet,
            {
              maxHeight: height - top,
              paddingBottom: bottom,
              paddingLeft: left,
              paddingRight: right,
            },
            slide,
          ]}
        >
          {/* Makes room for the wheel of regions on low screens. */}
          <ScrollView style={styles.texts} alwaysBounceVertical={false}>
            <Text
              accessibilityRole="header"
              scale="xl"
              weight="heading"
              tone="contrast"
              style={styles.title}
            >
              OVERSEAS RECRUITER
            </Text>
            <Text style={styles.instructions}>
              Please let us know which region you live so we can match you up with an Valdren or
              Halvane recruiter close to you.
            </Text>
          </ScrollView>
          <Form<RegionForm> onSubmit={search}>
            {({ dirty, handleSubmit }) => (
              <>
                <Field
                  name="regionId"
                  component={SelectRender<number>}
                  label="Select Region"
                  placeholder="Select"
                  items={regions}
                />
                <View style={styles.buttons}>
                  <Button disabled={!dirty} onPress={handleSubmit} style={styles.search}>
                    Search
                  </Button>
                  <Button variant="ghost-bold" tone="subtle" onPress={dismiss}>
                    Dismiss
                  </Button>
                </View>
              </>
            )}
          </Form>
        </Animated.View>
      </ThemeProvider>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: {
    position: 'absolute',
    inset: 0,
    backgroundColor: LightPalette.content.contrast,
  },
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: Spacing.m,
    borderTopLeftRadius: Spacing.m,
    borderTopRightRadius: Spacing.m,
    backgroundColor: LightPalette.background.level0,
  },
  texts: { flexGrow: 0 },
  title: { textAlign: 'center', paddingTop: Spacing.l },
  instructions: { textAlign: 'center', padding: Spacing.m },
  buttons: { paddingHorizontal: Spacing.m, paddingTop: Spacing.m },
  search: { marginTop: Spacing.xl, marginBottom: Spacing.m },
})

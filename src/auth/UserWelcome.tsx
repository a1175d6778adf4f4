import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { DefaultSection } from '#/auth/layout'
import { Heading } from '#/components/base/Heading'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { resetAndNavigate } from '#/core/navigation/requests'
import { STACK_ROUTES } from '#/core/navigation/routes'
import { DarkPalette } from '#/design/palettes'
import { animation, MovingView } from '#/platform/motion'
import { loggedInUserSelector } from '#/profile/selectors'

const GREETING = 4000
const LEAVING = 500
const leaving = { duration: LEAVING, delay: GREETING, curve: [0.42, 0, 1, 1] } as const

/** Greets the user while the home screen loads. */
export function UserWelcome() {
  const dispatch = useDispatch()
  const { height } = useWindowDimensions()
  const { firstName, lastName } = useSelector(loggedInUserSelector) ?? {}

  useEffect(() => {
    const timer = setTimeout(
      () => dispatch(resetAndNavigate(STACK_ROUTES.APP_STACK)),
      GREETING + LEAVING,
    )
    return () => clearTimeout(timer)
  }, [dispatch])
  useBackKey(() => undefined)

  return (
    <View style={styles.page}>
      <DefaultSection style={{ minHeight: height }}>
        <MovingView style={[styles.greeting, { minHeight: height / 3 }]}>
          <Heading type="secondary" scale="l">
            Welcome
          </Heading>
          {firstName && lastName ? (
            <Heading scale="xxl">{`${firstName} ${lastName}`}</Heading>
          ) : null}
        </MovingView>
      </DefaultSection>
      <MovingView pointerEvents="none" style={styles.curtain} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  greeting: animation({ to: { transform: [{ translateY: '-100%' }] } }, leaving),
  // Stands below the screen, twice as high, until it is drawn over it.
  curtain: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: '200%',
    backgroundImage: `linear-gradient(transparent, ${DarkPalette.background.level0} 50%)`,
    ...animation({ to: { transform: [{ translateY: '-100%' }] } }, leaving),
  },
})

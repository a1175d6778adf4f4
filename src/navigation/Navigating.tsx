import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { selectIsLoading } from '#/core/common/selectors'

/** In milliseconds. */
const WORTH_SHOWING = 250

/**
 * Covers the app while it is busy. Most waits, such as that for a change of screen, are over before
 * anybody could see it.
 */
export function Navigating() {
  return useSelector(selectIsLoading) ? <Cover /> : null
}

function Cover() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), WORTH_SHOWING)
    return () => clearTimeout(timer)
  }, [])
  return isShown ? (
    <LoadingView accessibilityLabel="Navigating" />
  ) : (
    <View accessibilityLabel="Navigating" style={StyleSheet.absoluteFill} />
  )
}

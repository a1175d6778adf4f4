import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Text, type TextProps } from '#/components/base/Text'
import { screenReader } from '#/platform/screenReader'

type LiveTextProps = Omit<TextProps, 'children'> & {
  children: string
  /** Not drawn: what it says is shown elsewhere. */
  hidden?: boolean
}

/**
 * A text that screen readers read when it changes, wherever they are on the screen. They notice only
 * changes of a text that was there before: draw it from the start, empty if need be.
 */
export function LiveText({ children, hidden, style, ...rest }: LiveTextProps) {
  const navigation = useContext(NavigationContext)
  const read = useRef(children)
  useEffect(() => {
    const isNew = children !== read.current
    read.current = children
    // Android and browsers are silent about screens below others by themselves.
    if (isNew && navigation?.isFocused() !== false) screenReader.announce(children)
  }, [children, navigation])
  return (
    <Text
      accessibilityLiveRegion="polite"
      accessible={hidden ? false : undefined}
      {...rest}
      style={hidden ? styles.hidden : style}
    >
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
})

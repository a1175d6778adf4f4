import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Spacing } from '#/design/tokens'

const DIGIT_SIZE = 48

const DigitText = styled(Text, { fontSize: DIGIT_SIZE, textAlign: 'center' })

/** One character of a clock. The fixed width keeps the others in place while it changes. */
const Digit = ({ width, children }: { width?: number; children: string }) => (
  <DigitText
    scale="xxl"
    tone="contrast"
    weight="heading"
    allowFontScaling={false}
    style={width ? { width } : styles.separator}
  >
    {children}
  </DigitText>
)

/** At least two digits, each in a cell of its own. */
export const Digits = ({ number }: { number: number }) =>
  twoDigits(number)
    .split('')
    .map((digit, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
      <Digit key={index} width={26}>
        {digit}
      </Digit>
    ))

export const Colon = () => <Digit width={14}>:</Digit>

/** Between the parts of a stopwatch. */
export const Separator = ({ children }: { children: string }) => <Digit>{children}</Digit>

export const twoDigits = (number: number) => String(number).padStart(2, '0')

/** What is left of a countdown, from a moment and a length in milliseconds. */
export function TimerDigits({
  totalTime,
  currentTime,
}: {
  totalTime: number
  currentTime: number
}) {
  const left = Math.max(0, Math.ceil((totalTime - currentTime) / 1000) || 0)
  const hours = Math.floor(left / 3600)
  return (
    <View style={styles.row}>
      {hours > 0 ? (
        <>
          <Digits number={hours} />
          <Colon />
        </>
      ) : null}
      <Digits number={Math.floor(left / 60) % 60} />
      <Colon />
      <Digits number={left % 60} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  separator: { marginHorizontal: Spacing.xxs },
})

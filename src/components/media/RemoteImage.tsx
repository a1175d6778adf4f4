import { Image, type ImageProps } from 'expo-image'
import { useState } from 'react'
import { useOnReconnect } from '#/core/common/useOnReconnect'

/**
 * A picture from the network. One that failed is tried again once the network is back, which only Android
 * does by itself.
 */
export function RemoteImage({ onError, ...rest }: ImageProps) {
  const [attempt, setAttempt] = useState({ number: 1, hasFailed: false })
  return (
    <>
      <Image
        key={attempt.number}
        {...rest}
        onError={(event) => {
          setAttempt({ ...attempt, hasFailed: true })
          onError?.(event)
        }}
      />
      {attempt.hasFailed && (
        <Retry onRetry={() => setAttempt({ number: attempt.number + 1, hasFailed: false })} />
      )}
    </>
  )
}

/** Only the few pictures that have failed watch the network. */
function Retry({ onRetry }: { onRetry: () => void }) {
  useOnReconnect(onRetry)
  return null
}

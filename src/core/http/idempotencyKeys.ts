import { userIdOf } from '#/core/auth/tokens'
import { isRefusal, responseStatus } from '#/core/http/HttpFailure'
import { now } from '#/core/time'

/** In milliseconds. Later it is a new write: the first response, such as a token, may have expired. */
const REPEAT_MS = 120_000

interface UnansweredWrite {
  url: string
  key: string
  /** Set while no try is running. */
  expiry?: { time: number; timer: ReturnType<typeof setTimeout> }
}

/** By user, method, address and body. A body can hold a password, so none is kept longer than needed. */
const unanswered = new Map<string, UnansweredWrite>()

export const createIdempotencyKey = () => `${now()}.${Math.random()}`

/**
 * Gives a write that is repeated, because its response was lost, the key of its first try. The backend
 * would do it twice, or refuse it: the old password is no longer correct, the name is taken.
 */
export async function sendWithKey<T>(
  {
    method,
    url,
    body,
    token,
  }: { method: string; url: string; body?: string; token?: string | null },
  send: (key: string) => Promise<T>,
): Promise<T> {
  const id = JSON.stringify([userIdOf({ token }), method, url, body])
  const earlier = unanswered.get(id)
  // Phones stop the timer in the background.
  const hasExpired = earlier?.expiry && earlier.expiry.time < now()
  const write = earlier && !hasExpired ? earlier : begin(id, method, url)
  stopExpiry(write)
  const forget = () => {
    stopExpiry(write)
    if (unanswered.get(id) === write) unanswered.delete(id)
  }
  try {
    const response = await send(write.key)
    forget()
    return response
  } catch (error) {
    stopExpiry(write)
    // After a refused token or an overload, an earlier try may still have arrived.
    if (isRefusal(responseStatus(error))) forget()
    else write.expiry = { time: now() + REPEAT_MS, timer: setTimeout(forget, REPEAT_MS) }
    throw error
  }
}

function stopExpiry(write: UnansweredWrite) {
  clearTimeout(write.expiry?.timer)
  write.expiry = undefined
}

/**
 * A newer write to the same record, such as "unfollow" after "follow", ends the earlier one: a later
 * "follow" would get the old response, and not be done. A PUT changes nothing above or below its address: saving
 * the profile doesn't end a change of the password.
 */
function begin(id: string, method: string, url: string): UnansweredWrite {
  const isRelated = (other: string) => other.startsWith(url) || url.startsWith(other)
  for (const [earlier, write] of unanswered)
    if (method === 'PUT' ? write.url === url : isRelated(write.url)) {
      stopExpiry(write)
      unanswered.delete(earlier)
    }
  const write = { url, key: createIdempotencyKey() }
  unanswered.set(id, write)
  return write
}

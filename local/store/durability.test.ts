/** @jest-environment node */
import { TestServices } from '../testServices'

const services = new TestServices()
afterAll(() => services.stop())

test('ending the services in the middle of writing loses nothing that was answered', async () => {
  await services.start()
  const { token } = await services.signIn('general')
  const events = '/backend/user/users/user-general/events'
  const answered: string[] = []
  const write = async (eventId: string) => {
    const body = { eventId, checkedIn: true, favorite: false, addedToCalendar: false, name: 'x' }
    const { status } = await services.call('POST', events, { token, body })
    // Only an id whose success reached the client counts as answered.
    if (status === 200) answered.push(eventId)
    // At the hundredth success many of the 400 writes are still open.
    if (answered.length === 100) await services.kill()
  }
  const outcomes = await Promise.allSettled(Array.from({ length: 400 }, (_, n) => write(`e${n}`)))
  // A cut connection proves that the end came in the middle of writing.
  expect(outcomes.filter(({ status }) => status === 'rejected').length).toBeGreaterThan(0)

  await services.start()
  const { body } = await services.call<{ data: { eventId: string }[] }>('GET', events, { token })
  const kept = body.data.map(({ eventId }) => eventId)
  // More may be kept than was answered: a write can be committed and its answer lost.
  expect(kept).toEqual(expect.arrayContaining(answered))
})

import { type Check, fields, filled, list, number, optional, unchecked } from '../server/check.ts'
import { anyone, post } from '../server/endpoint.ts'
import { json, type Service } from '../server/service.ts'
import { journal } from '../store/journal.ts'

const eventFields = fields({
  event_type: filled(1024),
  event_properties: optional(fields({ user: unchecked })),
  time: number(0),
  device_id: filled(),
  insert_id: filled(),
})

type Event = ReturnType<typeof eventFields>

/** An event with all that was sent, so that tests find what should not be in it. */
const event: Check<Event> = (value, name) => {
  eventFields(value, name)
  return value as Event
}

/** Ids of the events so far: one that is sent again counts once. */
const received = new Set<string>()

/** The analytics service's API for batches of events. */
export const analytics: Service = {
  prefix: '/analytics',
  wrap: (result) => json(200, result),
  endpoints: [
    post('', anyone, fields({ api_key: filled(), events: list(event, 2000) }), ({ body }) => {
      for (const each of body.events) {
        const id = `${each.device_id} ${each.insert_id}`
        if (received.has(id)) continue
        received.add(id)
        journal.add('event', { at: new Date().toISOString(), ...each })
        print(each)
      }
      return { code: 200, events_ingested: body.events.length }
    }),
  ],
}

function print({ event_type, event_properties = {} }: Event) {
  const { user, ...properties } = event_properties
  const who = Object(user).id ?? 'nobody'
  console.log(`[event of ${who}] ${event_type} ${JSON.stringify(properties)}`)
}

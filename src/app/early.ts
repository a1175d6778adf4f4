import { keyValueStore } from '#/platform/keyValueStore'

// The start waits for what is stored. The first question makes the device open its database, which it
// does while the rest of the app's code is read.
keyValueStore.get('').catch(() => undefined)

import { once } from 'node:events'
import { createServer } from 'node:net'
import { endOnTakenPort } from '../local/server/endOnTakenPort.ts'
import { port } from '../local/settings.ts'
import { PROGRAMS, runTogether } from './processes.ts'

// The app and the services behind it, for this computer and for phones on the same network.
const LOCAL_HOST = process.env.LOCAL_HOST || '0.0.0.0'

// Tried first: with `--watch`, services that can't start would wait for a change, and the app run without them.
const probe = createServer()
endOnTakenPort(probe, port)
await once(probe.listen(port, LOCAL_HOST), 'listening')
await new Promise((resolve) => probe.close(resolve))

const desktop = process.platform === 'darwin' || process.platform === 'win32'
const display = desktop || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
const open = display && !process.env.CI ? ['--web'] : []

runTogether([
  { words: ['--watch', 'local/main.ts'], env: { LOCAL_HOST } },
  {
    words: [PROGRAMS.expo, 'start', ...open, ...process.argv.slice(2)],
    env: { EXPO_NO_DEPENDENCY_VALIDATION: '1' },
  },
])

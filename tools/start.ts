import { parseArgs } from 'node:util'
import { PROGRAMS, runTogether } from './processes.ts'

// The app and the services behind it, for this computer and for phones on the same network.
const given = process.argv.slice(2)
const options = { port: { type: 'string', short: 'p', default: '8081' } } as const
const { port } = parseArgs({ args: given, options, strict: false }).values

const desktop = process.platform === 'darwin' || process.platform === 'win32'
const display = desktop || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
const open = display && !process.env.CI ? ['--web'] : []

console.log(`Vantor runs at http://localhost:${port}`)
runTogether([
  { words: ['--watch', 'local/main.ts'], env: { LOCAL_HOST: process.env.LOCAL_HOST || '0.0.0.0' } },
  {
    words: [PROGRAMS.expo, 'start', ...open, ...given],
    env: { EXPO_NO_DEPENDENCY_VALIDATION: '1' },
  },
])

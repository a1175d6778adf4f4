// Runs before `npm start` and `npm test`, on any Node from 20: brings the packages, and with them
// the Node that everything else runs on. Where nothing is missing it does nothing.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages

/** Whether every package of the lock file is there, in its version. npm keeps the second list. */
function installed() {
  if (!existsSync(join(root, 'node_modules/.package-lock.json'))) return false
  const present = read('node_modules/.package-lock.json')
  return Object.entries(read('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || optional || present[path]?.version === version,
  )
}

function install() {
  console.log('Installing packages …')
  const npm = process.env.npm_execpath
  const command = npm ? [process.execPath, npm] : ['npm']
  const { status } = spawnSync(command[0], [...command.slice(1), 'ci', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: !npm && process.platform === 'win32',
  })
  if (status !== 0) process.exit(status ?? 1)
}

/** The packages hold a Node for the usual systems; elsewhere the installed one must do. */
function checkNode() {
  const { stdout } = spawnSync(join(root, 'node_modules/.bin/node'), ['--version'], {
    encoding: 'utf8',
    shell: process.platform === 'win32',
  })
  const version = stdout || process.version
  if (Number.parseInt(version.slice(1), 10) >= 24) return
  console.error(
    `Vantor needs Node 24 or newer and found ${version.trim()}. Install it from your system.`,
  )
  process.exit(1)
}

if (!installed()) {
  install()
  checkNode()
}

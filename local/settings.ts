import { join, resolve } from 'node:path'

const root = join(import.meta.dirname, '..')

/** 0 takes any free one. */
export const port = Number(process.env.LOCAL_PORT || 4600)
/** 0.0.0.0 opens the services to phones on the same network. */
export const host = process.env.LOCAL_HOST || '127.0.0.1'
/** What the services keep; delete it to start afresh. */
export const dataFolder = resolve(root, process.env.LOCAL_DATA || '.local')
/** The app built for the browser. */
export const appFolder = resolve(root, process.env.LOCAL_APP || 'dist/web')

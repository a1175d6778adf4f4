import { buildWeb } from './buildWeb.ts'
import { runTogether } from './processes.ts'

const port: string = process.env.LOCAL_PORT || '4600'
const app = await buildWeb()
console.log(`Vantor runs at http://localhost:${port}`)
runTogether([{ words: ['local/main.ts'], env: { LOCAL_APP: app } }])

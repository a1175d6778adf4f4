import { join } from 'node:path'
import { backend } from './backend/service.ts'
import { ensureSecret } from './backend/tokens.ts'
import { content, legacyContent } from './content/service.ts'
import { control } from './control/service.ts'
import { analytics } from './outside/analytics.ts'
import { videos } from './outside/player.ts'
import { reports } from './outside/reports.ts'
import { maps } from './outside/services.ts'
import { site } from './outside/site.ts'
import { search } from './search/service.ts'
import { plantOnce } from './seed/plant.ts'
import { endOnTakenPort } from './server/endOnTakenPort.ts'
import { folder } from './server/folder.ts'
import { serve } from './server/http.ts'
import { appFolder, host, port } from './settings.ts'
import { database, transaction } from './store/database.ts'

transaction(() => {
  ensureSecret()
  plantOnce()
})

const media = join(import.meta.dirname, 'media')
const server = serve({
  control,
  services: [backend, content, legacyContent, search, maps, site, videos, analytics, reports],
  folders: [
    folder('/media', media),
    // Career pictures lie on the public web site.
    folder('/site/service/images', media),
    folder('/content/api/s3', media),
    folder('', appFolder, 'index.html'),
  ],
})

endOnTakenPort(server, port)
server.listen(port, host, () => {
  const address = server.address()
  console.log(`Local services: http://localhost:${Object(address).port}`)
})

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    database.close()
    process.exit()
  })
}

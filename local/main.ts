import { backend } from './backend/service.ts'
import { ensureSecret } from './backend/tokens.ts'
import { control } from './control/service.ts'
import { isPlanted, plant } from './seed/plant.ts'
import { folder } from './server/folder.ts'
import { serve } from './server/http.ts'
import { appFolder, host, port } from './settings.ts'
import { database, transaction } from './store/database.ts'

transaction(() => {
  ensureSecret()
  if (!isPlanted()) plant()
})

const server = serve({
  control,
  services: [backend],
  folders: [folder('', appFolder, 'index.html')],
})

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error
  console.error(`Port ${port} is in use. Stop what runs there, or choose another with LOCAL_PORT.`)
  process.exit(1)
})

server.listen(port, host, () => console.log(`Local services: http://localhost:${port}`))

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    database.close()
    process.exit()
  })
}

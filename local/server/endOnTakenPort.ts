import type { Server } from 'node:net'

/** Ends the process, and says why, when the server's port is in use. */
export function endOnTakenPort(server: Server, port: number): void {
  server.on('error', (error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error
    console.error(
      `Port ${port} is in use. Stop what runs there, or choose another with LOCAL_PORT.`,
    )
    process.exit(1)
  })
}

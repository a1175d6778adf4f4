import type { build as phoneBuild } from '#/platform/build'

// Written in by metro.config.cjs. The package that tells phones is much for a browser to read first.
export const build: typeof phoneBuild = JSON.parse(process.env.EXPO_PUBLIC_BUILD ?? '{}')

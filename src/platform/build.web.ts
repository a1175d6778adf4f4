import type { build as phoneBuild } from '#/platform/build'

// Inlined by metro.config.cjs, since expo-constants would add too much code to the first screen.
export const build: typeof phoneBuild = JSON.parse(process.env.EXPO_PUBLIC_BUILD ?? '{}')

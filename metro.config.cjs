const { createHash } = require('node:crypto')
const { resolve } = require('node:path')
const { getSentryExpoConfig } = require('@sentry/react-native/metro')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Expo's default configuration, with an id in each bundle by which error reports find its source map.
// NO_DEBUG_IDS leaves out the plugin that adds it.
const config = getSentryExpoConfig(__dirname, {
  getDefaultConfig: (root, options) =>
    getDefaultConfig(root, process.env.NO_DEBUG_IDS ? undefined : options),
  includeWebReplay: false,
  includeWebFeedback: false,
  injectReleaseForWeb: false,
  optionsFile: false,
  enableSourceContextInDevelopment: false,
})

// The browser's bundle holds the build configuration, and Metro would keep serving an older one:
// a build for one environment must never find the addresses of another in the cache.
const { exp } = getConfig(__dirname, { isPublicConfig: true, skipSDKVersionRequirement: true })
config.cacheVersion = createHash('sha256').update(JSON.stringify(exp)).digest('hex')
// Known while building, so that code for other environments stays out of the bundle.
process.env.EXPO_PUBLIC_ENVIRONMENT = exp.extra.environment
process.env.EXPO_PUBLIC_BUILD = JSON.stringify({
  appVersion: exp.version,
  sdkVersion: exp.sdkVersion,
  extra: exp.extra,
})

// Phones run a module when something of it is first used, and not all at the start: the first screen
// needs half of them. Browsers get their code in pieces instead.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (files, options, dependencies) => {
  const { transform, ...rest } = await getTransformOptions(files, options, dependencies)
  return { ...rest, transform: { ...transform, inlineRequires: options.platform !== 'web' } }
}

// A look at one component alone (`npm run look -- --file FILE`): its file stands in for the app.
const alone = process.env.LOOK_AT
if (alone) {
  config.resolver.resolveRequest = (context, name, platform) =>
    name === '#/app/App'
      ? { type: 'sourceFile', filePath: resolve(__dirname, alone) }
      : context.resolveRequest(context, name, platform)
}

module.exports = config

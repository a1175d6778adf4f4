import { build } from '#/platform/build'
import { serviceAddress } from '#/platform/serviceAddress'

/** A text of the build configuration's extra settings. */
const setting = (name: string) => {
  const value = build.extra[name]
  return typeof value === 'string' && value ? value : undefined
}

export const getEnvironment = () => setting('environment')
export const getGoogleMapsApiKey = () => setting('googleMapsApiKey')

const DEFAULT_TOGGLES = {
  chatAttachments: true,
  leaderboard: true,
  purgeAppState: false,
  componentLibrary: false,
  recruiterWeightLogView: true,
  showIftOption: true,
  useNewCms: false,
}

const address = (name: string) => serviceAddress(setting(name) ?? '')

/** Public addresses that are the same in every environment. */
const COMMON_URLS = {
  grwServiceUrl: address('grwServiceUrl'),
  valdrenWebsiteUrl: address('valdrenWebsiteUrl'),
  valdrenCareerPageBase: address('valdrenCareerPageBase'),
  vdrcHomePage: address('vdrcHomePage'),
  /** The article on the rewards for referrals. */
  referralProgramArticleUrl: address('referralProgramArticleUrl'),
}

export const appStoreUrl = address('appStoreUrl')
export const googlePlayStoreUrl = address('googlePlayStoreUrl')
export const geolocatingUrl = address('geolocatingUrl')
/** The maps provider's page that shows the way to the address in its query \`daddr\`. */
export const directionsUrl = address('directionsUrl')
/** Official pages about the tests that careers ask for. */
export const asvabInformationUrl = address('asvabInformationUrl')
export const officerTestInformationUrl = address('officerTestInformationUrl')
/** Pictures of the browser's map, with {z}, {x} and {y} for their place. */
export const mapTilesUrl = address('mapTilesUrl')
/** The domain of the vendor of training photos, and its page for questions. */
export const photoService = setting('photoService') ?? ''
export const photoServiceFaqUrl = address('photoServiceFaqUrl')
/** The script of the public video service's embeddable player. */
export const videoPlayerUrl = address('videoPlayerUrl')
/** The public video service's page of a video, but for the id at its end. */
export const videoPageUrl = address('videoPageUrl')
/** Where the public video service has a still picture of each video. */
export const videoPictureUrl = address('videoPictureUrl')
/** The instructions for the fitness test: the id of their video, and its picture. */
export const iftVideo = { id: setting('iftVideo') ?? '', picture: address('iftVideoPictureUrl') }
/** The list of instructional videos for the 14-week plan. */
export const workoutVideosUrl = address('workoutVideosUrl')

const texts = (name: string) => setting(name)?.split(/[\s,]+/) ?? []

/** Where the training pages lead for more. */
export const trainingLinks = {
  couchToBmtVideos: texts('couchToBmtVideoUrls').map(serviceAddress),
  educationBenefitsVideo: address('educationBenefitsVideoUrl'),
  healthyWeight: address('healthyWeightUrl'),
  runningShoeGuide: address('runningShoeGuideUrl'),
  lifeInsurance: address('lifeInsuranceUrl'),
  savingsPlan: address('savingsPlanUrl'),
  militaryPay: address('militaryPayUrl'),
}
/** Ten digits each. */
export const complaintsPhone = setting('complaintsPhone') ?? ''
export const legalHotlinePhone = setting('legalHotlinePhone') ?? ''

/** Hosts and whole addresses, besides the services', that open without asking the user first. */
export const allowedDomains = texts('allowedDomains')
export const allowedUrls = texts('allowedUrls')

/** Whose mail address ends so belongs to the service already. */
export const serviceMailDomainSuffix = setting('serviceMailDomainSuffix')

const settings = {
  polling: { active: 5000, short: 10_000, long: 30_000 },
  analyticsConfig: { apiKey: setting('analyticsApiKey') ?? '', endpoint: address('analyticsUrl') },
  urls: {
    ...COMMON_URLS,
    apiUrl: address('apiUrl'),
    vdreCmsServiceUrl: address('vdreCmsServiceUrl'),
    vdreCmsServiceApiUrl: address('vdreCmsServiceApiUrl'),
    imageResizeUrl: address('imageResizeUrl'),
    siteUrl: address('siteUrl'),
    openSearchUrl: address('openSearchUrl'),
  },
}

/** Reports that stay on this machine may be sent by any build. */
const local = build.extra.reportsStayLocal === true

const reportsUrl = address('reportsUrl')

const reporting = {
  /** With the public key and the project number, of which the local service takes any. */
  dsn: local ? `${reportsUrl.replace('://', `://${'0'.repeat(32)}@`)}/1` : reportsUrl,
  enabled: local,
  trackRuns: true,
  debug: false,
  inDevelopmentClient: local,
  /** How many of the screen changes and touches are traced, from 0 to 1. */
  tracesSampleRate: local ? 1 : 0.1,
  /** Crashes of native code are reported from the start of the process on. */
  hasNativeStart: !local,
}

const develop = {
  ...settings,
  reporting,
  features: { ...DEFAULT_TOGGLES, purgeAppState: true, componentLibrary: true, useNewCms: true },
}

const staging = { ...develop, reporting: { ...reporting, trackRuns: false } }

const production = {
  ...settings,
  reporting: { ...reporting, enabled: true },
  features: { ...DEFAULT_TOGGLES, showIftOption: true, useNewCms: true },
}

const environments = new Map([
  ['production', production],
  ['staging', staging],
  ['develop', develop],
])

/** The settings of the environment that the app was built for; `develop` for any other name. */
export const config = environments.get(getEnvironment() ?? '') ?? develop

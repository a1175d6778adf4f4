/**
 * Holds the fixed settings that tests run with: made-up service addresses, spread into `extra`
 * beside the environment. The hosts end in `.test`, a domain reserved for testing, so a request
 * that slips past a mocked `fetch` reaches no real service.
 */
const services = {
  apiUrl: 'https://api.test',
  vdreCmsServiceUrl: 'https://cms.test',
  vdreCmsServiceApiUrl: 'https://cms.test/api',
  siteUrl: 'https://site.test',
  valdrenWebsiteUrl: 'https://service.test',
  openSearchUrl: 'https://search.test/vantor/_search',
  geolocatingUrl: 'https://maps.test/maps/api/geocode/json',
  googleMapsApiKey: 'maps-key',
  directionsUrl: 'https://maps.test/maps/directions',
  analyticsUrl: 'https://analytics.test',
  reportsUrl: 'https://0123456789abcdef0123456789abcdef@reports.test/1',
  appStoreUrl: 'https://apps.test/vantor',
  googlePlayStoreUrl: 'https://play.test/vantor',
}

/** The build that tests run in. */
export const build: typeof import('#/platform/build').build = {
  appVersion: '2.4.0',
  sdkVersion: '58.0.0',
  extra: { environment: 'develop', allowedUrls: 'https://video.test/watch?v=1', ...services },
}

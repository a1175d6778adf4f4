test.each([
  ['http://192.168.1.5:8081/index.bundle?platform=ios', 'http://192.168.1.5:4600/site'],
  ['file:///app/main.jsbundle', 'http://127.0.0.1:4600/site'],
])('a phone with code from %s finds the local services at %s', (scriptURL, expected) => {
  jest.isolateModules(() => {
    const { TurboModuleRegistry } = require('react-native')
    const sourceCode = { getConstants: () => ({ scriptURL }) }
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(sourceCode)
    const { serviceAddress } = require('#/platform/serviceAddress')
    expect(serviceAddress('http://127.0.0.1:4600/site')).toBe(expected)
    expect(serviceAddress('https://api.test/localhost')).toBe('https://api.test/localhost')
  })
})

test.each([
  // Another host than the app's, as foreign sites are.
  ['localhost', 'http://127.0.0.1:4600/site'],
  ['192.168.1.5', 'http://192.168.1.5:4600/site'],
])('a browser with the app from %s finds foreign local sites at %s', (hostname, expected) => {
  jest.isolateModules(() => {
    Object.assign(globalThis, { location: { hostname, origin: `http://${hostname}:8081` } })
    const { serviceAddress } = require('./serviceAddress.web')
    expect(serviceAddress('http://127.0.0.1:4600/site')).toBe(expected)
    expect(serviceAddress('http://localhost:4600/site')).toBe(`http://${hostname}:4600/site`)
  })
})

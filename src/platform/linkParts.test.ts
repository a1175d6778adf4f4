import { linkParts } from '#/platform/linkParts'

const page = 'http://localhost:8081/'

test.each([
  ['vantor://connect?code=1234-5678-9012', 'vantor://', 'connect', { code: '1234-5678-9012' }],
  ['vantor:///homePage/', 'vantor://', 'homePage', {}],
  ['vantor://', 'vantor://', '', {}],
  ['vantor://connect', page, 'connect', {}],
  ['http://localhost:8081/connect?code=a%20b&x=1#top', page, 'connect', { code: 'a b', x: '1' }],
  ['http://localhost:8081', page, '', {}],
  ['exp://192.168.1.2:8081/--/homePage', 'exp://192.168.1.2:8081/--/', 'homePage', {}],
  ['http://localhost:80810/connect?code=1', page, '', {}],
  ['https://elsewhere.test/connect?code=1', page, '', {}],
  ['javascript://connect?code=1', page, '', {}],
  ['no link at all', page, '', {}],
])('%s in the app at %s', (url, home, path, queryParams) => {
  expect(linkParts(url, home)).toEqual({ path, queryParams })
})

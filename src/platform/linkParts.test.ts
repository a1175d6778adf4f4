import { linkParts } from '#/platform/linkParts'

test.each([
  ['vantor://connect?code=1234-5678-9012', 'connect', { code: '1234-5678-9012' }],
  ['vantor:///homePage', 'homePage', {}],
  ['vantor://', '', {}],
  ['http://localhost:8081/connect?code=a%20b&x=1#top', 'connect', { code: 'a b', x: '1' }],
  ['http://localhost:8081', '', {}],
  ['exp://192.168.1.2:8081/--/homePage', 'homePage', {}],
  ['no link at all', '', {}],
])('%s', (url, path, queryParams) => {
  expect(linkParts(url)).toEqual({ path, queryParams })
})

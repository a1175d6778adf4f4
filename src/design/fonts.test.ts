import { FontFamilies } from '#/design/tokens'
import config from '../../app.config'

test('Android is built with a font for every family', () => {
  const plugins = JSON.stringify(config.plugins)
  for (const family of Object.values(FontFamilies))
    expect(plugins).toContain(`"fontFamily":"${family}"`)
})

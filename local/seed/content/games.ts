/*
 * Lists the four games in display order, with the same number as id and order.
 */
import { picture } from '../media.ts'

/**
 * `rest` has to bring the url, and it is spread last so that a game can turn exchangesData on over
 * the default.
 */
const game = (order: number, title: string, description: string, image: string, rest: object) => ({
  id: order,
  order,
  title,
  description,
  image: picture(image),
  exchangesData: false,
  ...rest,
})

export default [
  game(1, 'Alfa to Zulu', 'Spell words over the radio, against the clock.', 'tower', {
    url: '/site/games/alphabet',
    exchangesData: true,
  }),
  game(2, 'Scramble', 'The light turns green. How fast are you?', 'runway', {
    url: '/site/games/scramble',
    exchangesData: true,
  }),
  game(3, 'Name That Constellation', 'Twelve stars, four answers.', 'stars', {
    url: 'https://games.test/constellations',
  }),
  game(4, 'Pack the Bag', 'What goes along, and what stays at home?', 'gate', {
    url: 'https://games.test/pack',
  }),
]

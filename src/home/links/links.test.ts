import { linkActions } from '#/home/links/requests'
import { createLinkCategorySelector } from '#/home/links/selectors'
import { link } from '#/home/links/slice'
import { linkSagas } from '#/home/links/tasks'
import { refusal, startFeature, wholeBody } from '#/testing/startFeature'

const { GET_LINK_CATEGORIES } = linkActions

const category = (id: number) => ({ id, name: `${id}`, slug: `city-${id}`, vnLinks: [] })
const categories = Array.from({ length: 30 }, (_, id) => category(id))
const pageOf = (number: number, query = '') =>
  `GET /vn-link-categories?${query}pagination%5BpageSize%5D=25&pagination%5Bpage%5D=${number}&populate=vnLinks`

test('a category that was loaded by itself does not shift the pages', async () => {
  const contact = { id: 1, title: 'Map', url: 'https://map.test' }
  const { answers, request, sent, store } = startFeature({
    slices: { link },
    tasks: [linkSagas],
    answers: {
      'GET /vn-link-categories/count': wholeBody(30),
      [pageOf(1)]: categories.slice(0, 25),
      [pageOf(2)]: categories.slice(25),
      [pageOf(1, 'filters%5Bslug%5D%5B%24eq%5D=city-27&')]: [
        { ...category(27), vnLinks: [contact] },
      ],
    },
  })
  const held = () => store.getState().link.categories.map(({ id }) => id)
  await request(GET_LINK_CATEGORIES, { initial: true })
  await request(GET_LINK_CATEGORIES, { query: { 'filters[slug][$eq]': 'city-27' } })
  expect(held()).toHaveLength(26)
  expect(createLinkCategorySelector(() => 'city-27')(store.getState())).toEqual([contact])

  await request(GET_LINK_CATEGORIES)
  expect(new Set(held()).size).toBe(30)
  const before = sent().length
  await request(GET_LINK_CATEGORIES)
  expect([held().length, sent().length]).toEqual([30, before])

  answers['GET /vn-link-categories/count'] = refusal(500)
  await expect(request(GET_LINK_CATEGORIES, { initial: true })).rejects.toBe('Error getting links')
  expect(held()).toHaveLength(30)
})

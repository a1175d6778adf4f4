import { all, listOf, number, recordOf, text, texts } from '#/core/http/schemas'

/** A field of work of one component of the service. */
export const careerFilter = recordOf({ title: text }, { imageName: text })

/** A career as the component browser carries it from page to page. */
export const careerListing = recordOf(
  { title: text },
  {
    ...all(text, 'component', 'personnelType'),
    categories: texts,
    image: recordOf({}, { url: text }),
    detailContent: listOf(recordOf({}, all(text, 'key', 'title', 'content'))),
  },
)

export type CareerFilter = ReturnType<typeof careerFilter>
export type CareerListing = ReturnType<typeof careerListing>

export const pagination = recordOf({ page: number, pageCount: number })

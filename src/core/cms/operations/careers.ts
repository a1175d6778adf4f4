import * as keys from '#/core/cache/keys'
import { cachedDaily, fetchList } from '#/core/cms/cached'
import { cms, inUse, newCms, readContent } from '#/core/cms/content'
import {
  all,
  flag,
  list,
  listOf,
  number,
  recordOf,
  text,
  textOrNumber,
  texts,
} from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

export const careerCategory = recordOf({ id: number, slug: text, title: text })

const labelled = recordOf({}, { text })

/** `slug` identifies a career in links and favourites, `vdscCode` is the service's specialty code. */
export const career = recordOf(
  { slug: text, title: text },
  {
    vdscCode: text,
    /** Enlisted, officer or specialty, in any case. */
    mustache: text,
    careerCategory,
    subCategories: texts,
    careerInfo: recordOf(
      {},
      {
        heading: labelled,
        /** HTML, as are the sections' contents. */
        description: text,
        summarySections: listOf(recordOf({}, all(text, 'title', 'content'))),
      },
    ),
    careerInfoTextCarousel: recordOf({}, { slides: listOf(labelled) }),
    /** Below the service's public web site. */
    image: recordOf({}, { small: text }),
    trainingInfo: recordOf(
      {},
      {
        ...all(text, 'trainingStatus', 'trainingLocation'),
        trainings: listOf(recordOf({}, all(text, 'trainingName', 'trainingDuration'))),
      },
    ),
    links: recordOf({}, { slug: text }),
  },
)

/** Requirements of a specialty code: the lowest test scores, and whether citizenship is needed. */
export const vdscQualifications = recordOf(
  {},
  {
    vdsc: text,
    ...all(textOrNumber, 'mechanical', 'admin', 'electrical', 'general'),
    requiresCitizenship: flag,
  },
)

/** The collections that the rules of careers look up by name. */
export const COLLECTION_TYPES = {
  HEIGHT_AND_WEIGHTS: inUse('vdr-height-and-weights', 'vdrheightandweights'),
}

const getHeightAndWeights = cachedDaily(
  list,
  keys.HEIGHT_AND_WEIGHTS_KEY,
  cms(COLLECTION_TYPES.HEIGHT_AND_WEIGHTS, COLLECTION_TYPES.HEIGHT_AND_WEIGHTS),
)

export const careers = {
  getHeightAndWeights,
  getCollection: (name: string) =>
    name === COLLECTION_TYPES.HEIGHT_AND_WEIGHTS
      ? getHeightAndWeights()
      : fetchList(list, cms(encoded`${name}`, encoded`${name}`)),

  // These exist in the new generation alone.
  getAllCareers: () =>
    readContent(listOf(career), newCms('vdr-careers-v2?populate=*&pagination[pageSize]=500')),
  getCareerBySlug: (slug: string) =>
    readContent(
      listOf(career),
      newCms(encoded`vdr-careers-v2?populate=*&filters[slug][$eq]=${slug}`),
    ),
  getCareerCategories: () => readContent(listOf(careerCategory), newCms('career-categories')),
  getCareerQualifications: (code: string) =>
    readContent(
      listOf(vdscQualifications),
      newCms(encoded`vdsc-qualifications?populate=*&filters[vdsc][$contains]=${code}`),
    ),
  searchCareers: (query?: Query) =>
    readContent(listOf(career), newCms('vdr-careers-v2'), { ...query, populate: '*' }),
}

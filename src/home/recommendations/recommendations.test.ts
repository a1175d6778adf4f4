import { eventSagas } from '#/home/events/tasks'
import { AppQuestionsState } from '#/home/questionnaire/slice'
import { recommendationsActions } from '#/home/recommendations/requests'
import { sortedRecommendationsSelector } from '#/home/recommendations/selectors'
import { RecommendationsState, recommendations } from '#/home/recommendations/slice'
import { recommendationSagas } from '#/home/recommendations/tasks'
import { UserState, user } from '#/profile/slice'
import { refusal, startFeature } from '#/testing/startFeature'

const { GET_ALL_RECOMMENDATIONS, GO_TO_RECOMMENDATION } = recommendationsActions

const signedIn = (...roles: string[]) =>
  UserState({ loggedInUser: roles.length ? ({ id: 'u1', roles } as never) : null })

const openDay = { id: 3, name: 'Open Day' }

const start = (...roles: string[]) =>
  startFeature({
    slices: { recommendations, user },
    state: { user: signedIn(...roles) },
    tasks: [recommendationSagas, eventSagas],
    access: roles.length ? undefined : null,
    answers: {
      'GET /events/3?populate=*': openDay,
      'GET /events/4?populate=*': refusal(404),
    },
  })

test.each([
  [['recruiter', 'dep'], 'audienceRecruiter'],
  [['dep', 'general'], 'audienceAtp'],
  [['general'], 'audienceGeneral'],
  [['manager'], 'audienceNotLoggedIn'],
  [[], 'audienceNotLoggedIn'],
])('users with the roles %j are %s', async (roles, audience) => {
  const { request, sent } = start(...roles)
  await request(GET_ALL_RECOMMENDATIONS).catch(() => undefined)
  expect(sent()[0]?.[0]).toContain(`filters%5B${audience}%5D%5B%24eq%5D=true`)
})

test.each([
  [{ route: 'CareerPage', params: { slug: 'pilot' } }, [['CareerPage', { slug: 'pilot' }]]],
  [{ route: 'CareerPage' }, []],
  [{ route: 'EventPage', params: { id: 3 } }, [['EventPage', { event: openDay }]]],
  [{ route: 'EventPage', params: { id: 4 } }, []],
  [
    { route: 'BrennickPage' },
    [['menuTab', { screen: 'BrennickPage', params: undefined, initial: false }]],
  ],
  [{ route: 'QuestionnaireModal' }, [['QuestionnaireModal', undefined]]],
  [
    { route: 'ProfilePage', params: { title: 'You' } },
    [
      [
        'menuTab',
        {
          screen: 'ProfilePage',
          params: { title: 'You', profile: { id: 'u1', roles: ['general'] } },
          initial: false,
        },
      ],
    ],
  ],
])('%j opens its screen', async (target, expected) => {
  const { request, opened } = start('general')
  await request(GO_TO_RECOMMENDATION, target).catch(() => undefined)
  expect(opened()).toEqual(expected)
})

test('a guest has no profile that could open', async () => {
  const { request, opened } = start()
  await request(GO_TO_RECOMMENDATION, { route: 'ProfilePage' })
  expect(opened()).toEqual([])
})

test('they are in the order of the role, and an unfinished questionnaire comes last', () => {
  const one = (name: string, orderGeneral?: number, orderAtp?: number) => ({
    name,
    route: 'MenuPage',
    orderGeneral,
    orderAtp,
  })
  const names = (questionnaireCompleted: boolean, ...roles: string[]) =>
    sortedRecommendationsSelector({
      recommendations: RecommendationsState({
        recommendations: [one('a', 0, 2), one('b'), one('c', 2, 1), one('d', 1)],
      }),
      user: signedIn(...roles),
      appQuestions: AppQuestionsState({ questionnaireCompleted, initialQuestions: [{} as never] }),
    } as never).map(({ name }) => name)
  expect(names(true, 'general')).toEqual(['d', 'c', 'a', 'b'])
  expect(names(false, 'dep')).toEqual(['c', 'a', 'b', 'd', 'New to Vantor?'])
})

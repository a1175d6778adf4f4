import type { CmsListResponse } from '#/core/cms/content'
import type { HttpResponse } from '#/core/http/HttpRequests'
import type { ReleaseVersionRecord } from '#/core/releases/requests'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { FeatureToggle } from '#/core/toggles/requests'
import type { RouteVersion } from '#/core/versions/requests'

/**
 * What each operation finds at the content service. Features add the rows of their own records where
 * they define them (`declare module '#/core/cms/answers'`); without a row it is unknown.
 */
export interface CmsAnswers {
  getFeatureToggles: FeatureToggle[] | undefined
  getVersionChecks: { minimumVersion?: string }[] | undefined
  getRouteVersions: RouteVersion[] | undefined
  getLatestReleaseVersionRecord: ReleaseVersionRecord | undefined
  getAllQuestionsCount: number
  getLinkCategoriesCount: number
}

type AnswerTo<Name> = Name extends keyof CmsAnswers ? CmsAnswers[Name] : unknown

type Answering<Operation, Answer> = Operation extends (...args: infer Args) => unknown
  ? (...args: Args) => SagaGenerator<Answer>
  : never

export type Lists<T> = { [N in keyof T]: Answering<T[N], CmsListResponse<AnswerTo<N>>> }
export type Reads<T> = {
  [N in keyof T]: Answering<T[N], HttpResponse<CmsListResponse<AnswerTo<N>>>>
}
export type Bodies<T> = { [N in keyof T]: Answering<T[N], HttpResponse<AnswerTo<N>>> }

import { useSelector, useStore } from 'react-redux'
import { authActions } from '#/core/auth/actions'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { listOf, nothing } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { useBackendMutation, useBackendQuery } from '#/core/queries/backend'
import { inBackground, request } from '#/core/requests/request'
import { Run } from '#/core/requests/runs'
import { now } from '#/core/time'
import { loggedInUserIdSelector } from '#/profile/selectors'
import { programTrainingStatus, withStatuses } from '#/training/programTraining/records'

const STATUSES = 'programTrainingStatuses'

const pathOf = (userId: string | null) => encoded`/user/users/${userId ?? ''}/programTraining`

function useProgramTrainingStatuses() {
  const userId = useSelector(loggedInUserIdSelector)
  const token = useSelector(selectAuthUserToken)
  return useBackendQuery(
    [STATUSES, token],
    (backend) => backend.get(listOf(programTrainingStatus), pathOf(userId)),
    {
      enabled: Boolean(userId && token),
      // Shows the last statuses while those for a renewed token load.
      placeholderData: (previous) => previous,
    },
  )
}

/** The trainings, without completion until the backend has answered. */
export const useProgramTrainings = () => withStatuses(useProgramTrainingStatuses().data)

export const useProgramTraining = (id: string) =>
  useProgramTrainings().find((training) => training.id === id)

export const useCompletedTrainingCount = () =>
  useProgramTrainings().filter(({ completed }) => completed).length

interface Completion {
  type: string
  completed?: number
  programTrainingItems?: { id: string; completed: number }[]
}

/** Saves a completion. After a 401 the access token is refreshed and the call repeated once. */
function useCompletionMutation<Params>(name: string, completionOf: (params: Params) => Completion) {
  const store = useStore()
  const userId = useSelector(loggedInUserIdSelector)

  function renewToken() {
    const run = new Run()
    store.dispatch({ ...request(authActions.REFRESH_TOKEN, undefined, inBackground), run })
    return new Promise((resolve) => run.wait(resolve))
  }

  return useBackendMutation(
    [name],
    async (backend, params: Params) => {
      const send = () => backend.post(nothing, pathOf(userId), completionOf(params))
      try {
        await send()
      } catch (error) {
        if (responseStatus(error) !== 401) throw error
        await renewToken()
        await send()
      }
    },
    {
      invalidates: [[STATUSES]],
      errorToast: {
        title: 'Failed to Save Training',
        description: 'Your progress was not saved. Please try again.',
      },
    },
  )
}

export const useCompleteProgramTrainingMutation = () =>
  useCompletionMutation(
    'completeProgramTraining',
    ({ programId }: { programId: string }): Completion => ({ type: programId, completed: now() }),
  )

export const useCompleteProgramTrainingItemMutation = () =>
  useCompletionMutation(
    'completeProgramTrainingItem',
    ({ programId, itemId }: { programId: string; itemId: string }): Completion => ({
      type: programId,
      programTrainingItems: [{ id: itemId, completed: now() }],
    }),
  )

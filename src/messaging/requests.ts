import { requestType } from '#/core/requests/requestType'

export const messageActions = {
  GET_USERS_CHATROOMS: requestType<{ user: { id: string } }, unknown[]>(
    'GET_SELECTED_USER_CHATROOMS',
  ),
}

import { List, Record } from 'immutable'
import { auth } from '#/core/auth/slice'
import { parkRequest } from '#/core/offline/actions'
import { offlineQueue } from '#/core/offline/slice'
import type { Action } from '#/core/requests/requestType'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import { memoryStore } from '#/testing/memoryStore'
import { token } from '#/testing/token'

const NotesState = Record({ notes: List<string>(), draft: 'none', secretNotes: null })

/** A slice that belongs to a person. */
const notes = (state = NotesState(), { type, text }: { type: string; text?: string }) =>
  type === 'NOTE' && text ? state.update('notes', (all) => all.push(text)) : state

const persisted = {
  auth: { secrets: ['token', 'refreshToken'], passing: ['accountCreationDetails'] },
  notes: { personal: true },
  offlineQueue: {},
}

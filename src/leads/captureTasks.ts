import { all, call, put, select } from 'typed-redux-saga'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { selectSessionUserId } from '#/core/auth/selectors'
import { removeNotification, successToast } from '#/core/common/actions'
import { getFormById } from '#/core/forms/registry'
import { responseStatus } from '#/core/http/HttpFailure'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { keepRefused } from '#/core/offline/outbox'
import { createUnsentSelector } from '#/core/offline/selectors'
import { permissions } from '#/core/permissions/actions'
import { requirePermission } from '#/core/permissions/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { type RequestMeta, request } from '#/core/requests/request'
import { type Action, action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { notCreatedText } from '#/leads/prospect'
import { RECRUITER_FORM } from '#/leads/records'
import { type LeadFields, referralActions } from '#/leads/requests'
import { selectPellmarkLead, selectRefusedLeads } from '#/leads/selectors'
import { keyboard } from '#/platform/keyboard'
import { mediaLibrary } from '#/platform/mediaLibrary'
import { fullName } from '#/profile/fullName'
import { loggedInRecruiterComponentSelector } from '#/profile/selectors'

const CONFLICT = 409

const EMAIL_TAKEN = 'This email has already been submitted.'

export const createLead = new AsyncSaga(
  referralActions.CREATE_LEAD,
  function* ({ params: { fastTrack, data } }): SagaGenerator {
    if (!fastTrack && (yield* select(selectPellmarkLead))) return
    const userId = yield* select(selectSessionUserId)
    // Guests see the pages that ask for a lead, too.
    if (!userId) return
    const recruiterComponent = yield* select(loggedInRecruiterComponentSelector)
    const fields = { contactType: 'QR', recruiterComponent, ...data }
    const from = NavigationService.getCurrentRoute()?.key
    const lead = (yield* ApiService.createLead(userId, fastTrack, fields)).data.data
    yield* put(createLead.success({ lead }))
    if (!fastTrack) return
    getFormById(RECRUITER_FORM)?.restart()
    if (fields.contactType === 'QR')
      yield* leaveScreen(from, navigate(NAV_ROUTES.RECRUITER_QR_CODE_PAGE))
  },
).catch(function* (error): SagaGenerator {
  const isTaken = responseStatus(error) === CONFLICT
  yield* put(createLead.error(isTaken ? EMAIL_TAKEN : 'Error creating lead'))
})

export const createQr = new AsyncSaga(
  referralActions.CREATE_QR,
  function* ({ params }): SagaGenerator {
    const fields = { ...params, contactType: 'QR' }
    const lead = (yield* ApiService.createQr(yield* ownId(), fields)).data.data
    yield* put(createQr.success(lead))
    yield* leaveScreen(
      NAV_ROUTES.SEND_CUSTOM_APPLICATION,
      navigate(NAV_ROUTES.CUSTOM_QR_PAGE, lead),
    )
  },
)

/**
 * A queued lead that conflicts when it is sent again may have arrived before, when only the response was
 * lost. Otherwise its address belongs to another lead.
 */
function* createLeadOnce(
  userId: string,
  { fastTrack, ...fields }: SentLead,
  meta: RequestMeta = {},
): SagaGenerator {
  try {
    yield* ApiService.createLead(userId, fastTrack, fields)
  } catch (error) {
    if (!meta.isRetry || responseStatus(error) !== CONFLICT) throw error
    const held = yield* ApiService.getLeads(userId, { fastTrack: true, hidden: false })
    if (!held.data.data?.some((lead) => isSameLead(lead, fields))) throw error
  }
  // The user may have corrected a refused lead in the form that still held it, without pressing "Edit".
  for (const item of yield* select(selectRefusedLeads))
    if (isSamePerson(item.params as LeadFields, fields))
      yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item }))
}

/** Brothers and sisters can share the address and the number of a parent. */
const isSameLead = (a: LeadFields, b: LeadFields) =>
  a.email?.toLowerCase() === b.email?.toLowerCase() && isSamePerson(a, b)

const isSamePerson = (a: LeadFields, b: LeadFields) =>
  nameKey(a) === nameKey(b) && a.phoneNumber === b.phoneNumber

/** The backend may have tidied a name. */
const nameKey = (lead: LeadFields) => fullName(lead).toLowerCase().replace(/\s/g, '')

/** The form that sent a lead may have been closed, and even opened again for the next prospect. */
function isInForm(id: string, lead: LeadFields) {
  const form = getFormById<LeadFields>(id)
  return form !== undefined && isSamePerson(form.getState().values, lead)
}

export const submitLead = new AsyncSaga(
  referralActions.SUBMIT_LEAD,
  function* ({ params, meta }): SagaGenerator {
    yield* createLeadOnce(yield* ownId(), { ...params, fastTrack: true }, meta)
    yield* put(successToast('Lead Created', '', meta?.isRetry ? 'queuedLeadCreated' : undefined))
    yield* put(submitLead.success())
  },
  { retryOnFail: true, keepRefused: true },
).catch(function* (error, { params, meta, queueId }): SagaGenerator {
  const isKept = !meta?.isRetry && isInForm(submitLead.id, params)
  if (!isKept) yield* keepRefused({ queueId })
  const reason = responseStatus(error) === CONFLICT ? ` ${EMAIL_TAKEN}` : ''
  const message = isKept
    ? 'There was an error when creating a lead. Please try again later.'
    : `${notCreatedText(params)}.${reason}`
  yield* put(submitLead.error(new SagaError({ title: 'Lead Creation Error', message })))
})

export function* submitLeadQueuedOffline(): SagaGenerator {
  const text = 'The lead will be created when you are online'
  yield* put(successToast('Added to Queue', text, 'leadQueued'))
}

export const sendMessageViaSMS = new AsyncSaga(
  referralActions.SEND_MESSAGE_VIA_SMS,
  function* ({ params, meta }): SagaGenerator {
    const userId = yield* ownId()
    yield* createLeadOnce(userId, { ...params, contactType: 'SMS' }, meta)
    // One toast at a time for what was queued: many messages may be sent at once.
    const id = meta?.isRetry ? 'queuedMessageSent' : undefined
    yield* put(successToast('Referral Sent', `A message was sent to ${params.phoneNumber}`, id))
    yield* put(sendMessageViaSMS.success(params))
    yield* logCreatedLead(userId, params)
    emptyRecruiterForm(params)
  },
  { retryRefused: true, keepRefused: true },
).catch(function* (error, { params, meta, queueId }): SagaGenerator {
  const isTaken = responseStatus(error) === CONFLICT
  const message = isTaken ? 'Lead with that email already exists' : 'Error sending message via sms'
  const isFirstTry = !meta?.isRetry
  // A batch reports one error for all its numbers.
  const isOfBatch = isFirstTry && meta?.globalErrors === false
  const isKept =
    isFirstTry &&
    (isOfBatch ? getFormById(sendMessagesViaSMS.id) : isInForm(RECRUITER_FORM, params))
  if (!isKept) yield* keepRefused({ queueId })
  const isNamed = !isKept && !isOfBatch
  const failure = isNamed ? new SagaError({ title: notCreatedText(params), message }) : message
  yield* put(sendMessageViaSMS.error(failure, !isOfBatch))
})

/** Without names, addresses, numbers and notes. */
function* logCreatedLead(
  userId: string,
  { leadType, recruitAssignedToMe, recruiterComponent, secondarySource, fastTrack }: SentLead,
): SagaGenerator {
  const lead = { leadType, recruitAssignedToMe, recruiterComponent, secondarySource }
  const value = { ...lead, userId, fastTrack, contactType: 'SMS' }
  const event = { category: CATEGORY.LEADS, action: ACTION.CREATE_LEAD, value }
  yield* put(request(analyticsActions.LOG_EVENT, event))
}

type SentLead = LeadFields & { fastTrack?: boolean }

/** Makes room for the next prospect. One who was typed while a queued message was sent stays. */
function emptyRecruiterForm(sent: SentLead) {
  if (!isInForm(RECRUITER_FORM, sent)) return
  keyboard.dismiss()
  const { leadType, recruitAssignedToMe, recruiterComponent } = sent
  getFormById<SentLead>(RECRUITER_FORM)?.restart({
    leadType,
    recruitAssignedToMe,
    recruiterComponent,
  })
}

const selectUnsentMessages = createUnsentSelector(referralActions.SEND_MESSAGE_VIA_SMS)

/** Runs each time a message has been queued for lack of a network. */
export function* sendMessageViaSMSQueuedOffline({
  payload,
}: Action<{ payload: OfflineQueueItem }>): SagaGenerator {
  const { phoneNumber } = payload.params as { phoneNumber: string }
  const { length } = yield* select(selectUnsentMessages)
  const messages =
    length > 1 ? `${length} messages will be sent` : `A message will be sent to ${phoneNumber}`
  const toast = successToast('Added to Queue', `${messages} when you are online`, 'messagesQueued')
  // One for all numbers: those of a batch, or of a busy hour, would cover the page for a minute.
  yield* put(removeNotification(toast.notification))
  yield* put(toast)
}

export const sendMessagesViaSMS = new AsyncSaga(
  referralActions.SEND_MESSAGES_VIA_SMS,
  function* ({ params: { phoneNumbers, ...fields }, meta }): SagaGenerator {
    function* isSent(phoneNumber: string): SagaGenerator<boolean> {
      // Each number waits by itself: as a whole, the batch would text the same people again.
      const flags: RequestMeta = { ...meta, globalErrors: false, retryOnFail: true }
      try {
        const message = { ...fields, phoneNumber }
        yield* runAsyncSaga(referralActions.SEND_MESSAGE_VIA_SMS, message, flags)
        return true
      } catch {
        return false
      }
    }
    const sent = yield* all(phoneNumbers.filter(Boolean).map((number) => call(isSent, number)))
    if (sent.includes(false)) {
      yield* put(sendMessagesViaSMS.error('Error sending messages via sms'))
      return
    }
    getFormById(fields.fastTrack ? RECRUITER_FORM : sendMessagesViaSMS.id)?.restart()
    yield* put(sendMessagesViaSMS.success())
  },
)

export const saveQRImage = new AsyncSaga(
  referralActions.SAVE_QR_IMAGE,
  function* ({ params: { qrUri, fileName } }): SagaGenerator {
    yield* requirePermission(permissions.MEDIA_LIBRARY)
    yield* call(mediaLibrary.save, qrUri, `QR_${cleanFileName(fileName)}.png`)
    yield* put(successToast('Image Saved', 'QR code image saved to your phone'))
    yield* put(saveQRImage.success())
  },
).catch(function* (error): SagaGenerator {
  const isDenied = error instanceof SagaError
  yield* put(saveQRImage.error(isDenied ? error : 'QR code image was not saved to your phone'))
})

/** Removes blanks, and replaces characters that some phones don't allow in file names. */
const cleanFileName = (name: string) => name.replace(/\s/g, '').replace(/[\\/:*?"<>|]/g, '_')

/*
 * Keeps the instructions of a room's current conversation in step with the service, and holds what
 * the user is typing for a new or an edited one. Loading, adding, updating and deleting all end in
 * replacing the whole list, and an answer for a conversation that the room has left is dropped.
 * Changes report failure as a text: adding shows it beside the input, editing and removing as a
 * toast. The limits that arrive with a load decide whether another instruction may be added.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import { createOnce } from '@/api/createOnce'
import { requestUrl } from '@/api/endpoints'
import type { Refusal } from '@/api/http'
import { load, RefusedError } from '@/api/load'
import { t, type TextKey } from '@/i18n'
import { useTyped } from '@/ui/drafts/useTyped'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import type { ChatRoom } from '../../room'
import { post, reasonOr, type Outcome } from '@/api/post'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/userDirectives': ListAnswer
    'POST /ai/character/conversation/userDirective/add': ListAnswer
    'POST /ai/character/conversation/userDirective/update': ListAnswer
    'POST /ai/character/conversation/userDirective/delete': ListAnswer
  }
}

/** A lasting instruction of one conversation. */
export interface Directive {
  sourceId: string
  text: string
  /** "manual" when the user wrote it. */
  origin: string
}

interface ListAnswer {
  list?: Directive[]
  maxCount?: number
  maxLength?: number
}

type ChangeUrl = (typeof requestUrl)[`${'update' | 'delete'}UserDirective`]

/** What has arrived already is answered as the service does: with the whole list. */
const createDirective = createOnce(
  (sent: { conversationId: string; text: string }) => post(requestUrl.addUserDirective, sent),
  async ({ conversationId, text }): Promise<ListAnswer[]> => {
    // Looks for an instruction with exactly the text that was sent. If there is one, the whole
    // list is handed back as a single answer, in the same form that the service gives; an empty
    // array means that none was found.
    const { list = [] } = await load(requestUrl.getUserDirectives, { conversationId })
    const alike = list.filter((one) => one.text === text)
    return alike.length ? [{ list }] : []
  },
  'unanswered_directive',
)

/** The service owns the list: it answers every change with the whole new one. */
export function useDirectives(room: ChatRoom) {
  // Shallow: only assigning a new array updates the screen, changing the array in place does not.
  const directives = shallowRef<Directive[]>([])
  const maxCount = ref(10)
  const maxLength = ref(200)
  const isLoading = ref(false)
  const ask = useLatest()

  async function loadDirectives() {
    // A later load makes this one outdated. Its list, its error and its loading flag are then
    // ignored, so a slow answer can't overwrite a newer conversation.
    const isLatest = ask()
    const { conversationId } = room
    isLoading.value = true
    try {
      const answer = await load(requestUrl.getUserDirectives, { conversationId })
      if (!isLatest()) return
      directives.value = answer.list ?? []
      // With || a limit of 0 counts as missing too, and falls back to 10 here and to 200 below.
      maxCount.value = answer.maxCount || 10
      maxLength.value = answer.maxLength || 200
    } catch (error) {
      console.warn('The instructions did not load:', error)
      // A refusal by the service gets no toast from here, only other failures do.
      if (isLatest() && !(error instanceof RefusedError)) toast(t('directive.loadFailed'))
    } finally {
      // An outdated load leaves the flag alone, because the newer one is still running.
      if (isLatest()) isLoading.value = false
    }
  }
  // Runs at once and again for each new conversation. While the id is empty nothing is asked.
  watch(
    () => room.conversationId,
    (id) => id && loadDirectives(),
    { immediate: true },
  )

  /** Answers the text of what went wrong, if anything did. */
  async function change(url: ChangeUrl, data: Partial<Directive>): Promise<string | undefined> {
    // Taken before the request, since the room may have moved to another conversation by the time
    // show compares the two.
    const { conversationId } = room
    return show(conversationId, await post(url, { conversationId, ...data }))
  }

  // Shared by adding, updating and deleting. A success for a conversation that is no longer open
  // still counts as one and returns undefined, but leaves the list on screen as it is.
  function show(conversationId: string, answer: Outcome<ListAnswer>): string | undefined {
    if (!answer.ok) return messageOf(answer.data)
    if (conversationId === room.conversationId) directives.value = answer.data.list ?? []
    return undefined
  }

  async function addOne(text: string) {
    const { conversationId } = room
    return show(conversationId, await createDirective({ conversationId, text }))
  }

  const newText = useTyped(`directive for ${room.roleId}`)
  const addError = ref('')
  // Blank input gets its message without a request. The input is cleared only when no error came
  // back, so a refused text can be corrected and sent again.
  const [add, isAdding] = useOneAtATime(async () => {
    const text = newText.value.trim()
    addError.value = text ? ((await addOne(text)) ?? '') : t('directive.emptyInput')
    if (!addError.value) newText.value = ''
  })
  // The next keystroke removes the message. A failed add doesn't touch newText, so its own message
  // stays until then.
  watch(newText, () => (addError.value = ''))

  const typed = useTyped(`edited directive for ${room.roleId}`)
  // The directive being edited is kept as JSON in the typed text. It is given out only while the
  // list has its sourceId: before the list has loaded, or once the directive was deleted, this is
  // undefined though the JSON is still there. An empty string is read as {}, whose missing
  // sourceId matches nothing.
  const edited = computed({
    get() {
      const kept = JSON.parse(typed.value || '{}') as Partial<Directive>
      const isThere = directives.value.some(({ sourceId }) => sourceId === kept.sourceId)
      return isThere ? (kept as Directive) : undefined
    },
    set: (directive) => (typed.value = directive ? JSON.stringify(directive) : ''),
  })
  // A blank text is neither sent nor closes the editor. After a failure the edited text stays open
  // for another try.
  const [saveEdited, isSaving] = useOneAtATime(async () => {
    const { sourceId, text = '' } = edited.value ?? {}
    if (!text.trim()) return
    const fault = await change(requestUrl.updateUserDirective, { sourceId, text: text.trim() })
    if (fault) toast(fault)
    else edited.value = undefined
  })

  async function remove({ sourceId }: Directive) {
    const fault = await change(requestUrl.deleteUserDirective, { sourceId })
    if (!fault) return
    toast(fault)
    // It may be gone, and only the answer was lost.
    await loadDirectives()
  }

  // With a maxCount of 10 the tenth directive closes the input. A room without a conversation is
  // closed as well, as there is nothing to add to.
  const isClosedToNew = computed(
    () => !room.conversationId || directives.value.length >= maxCount.value,
  )
  // The missing conversation is tested first, because isClosedToNew is true for it too and would
  // tell of a limit that isn't reached.
  const placeholder = computed((): TextKey => {
    if (!room.conversationId) return 'directive.waitingConversation'
    return isClosedToNew.value ? 'directive.limitReached' : 'directive.placeholder'
  })
  // Opening an editor alone doesn't count: its text must differ from the one in the list.
  const isDirty = computed(() => {
    const before = directives.value.find(({ sourceId }) => sourceId === edited.value?.sourceId)
    return !!newText.value.trim() || (!!edited.value && edited.value.text !== before?.text)
  })

  return {
    directives,
    maxCount,
    maxLength,
    isLoading,
    newText,
    addError,
    add,
    isAdding,
    edited,
    saveEdited,
    isSaving,
    remove,
    isClosedToNew,
    placeholder,
    isDirty,
    discard() {
      newText.value = ''
      edited.value = undefined
    },
  }
}

const reasons: Partial<Record<string, TextKey>> = {
  DIRECTIVE_LIMIT_REACHED: 'directive.limitReached',
  DIRECTIVE_TOO_LONG: 'directive.tooLong',
  DIRECTIVE_INVALID_CHARS: 'directive.invalidChars',
}

/** Where other refusals have a sentence, those of the list have a code. */
function messageOf(refusal?: Partial<Refusal>): string {
  // A DIRECTIVE_ code without an entry in reasons gives the general saveFailed text. For any other
  // error that text is what reasonOr gets along with the refusal.
  const { error = '' } = refusal ?? {}
  const failed = t(reasons[error] ?? 'directive.saveFailed')
  return error.startsWith('DIRECTIVE_') ? failed : reasonOr(failed, refusal)
}

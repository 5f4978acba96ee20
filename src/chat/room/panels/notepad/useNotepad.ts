/*
 * Loads the notebook of a room's conversation, lets it be edited and saves it without losing text
 * when another device has saved in between or an answer got lost. Three texts are compared for
 * this: the one on screen, the last one known from the service, and the one whose saving seemed to
 * fail. Typed text that a newer version displaces moves to a separate outdated text. Unsaved work
 * goes to a draft on the device, which the next load merges with the service's answer.
 */
import { computed, ref, watch } from 'vue'
import { afterLostAnswer } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t, tc } from '@/i18n'
import { grouped } from '@/ui/format/grouped'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { startConversation } from '../../conversation'
import type { ChatRoom } from '../../room'
import { post, reasonOr } from '@/api/post'
import {
  NOTEPAD_MAX_LENGTH,
  NOTEPAD_NOTICE_THRESHOLD,
  notepadNoticeLevel,
  notepadOverBy,
  notepadRuneLength,
} from './limits'
import { unsavedNotepad, useNotepadDraft } from './useNotepadDraft'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/notepad': NotepadAnswer
    'POST /ai/character/conversation/notepad/save': NotepadAnswer
  }
}

interface NotepadAnswer {
  content?: string
  maxLength?: number
  discountThreshold?: number
}

/** The private text that goes with every message of a conversation. */
export function useNotepad(room: ChatRoom, whenSaved: () => void) {
  const state = ref<'loading' | 'failed' | 'ready'>('loading')
  const text = ref('')
  /** As the service has it. */
  const saved = ref('')
  /** Written here over a text that was changed elsewhere since. */
  const outdated = ref('')
  const maxLength = ref(NOTEPAD_MAX_LENGTH)
  const threshold = ref(NOTEPAD_NOTICE_THRESHOLD)
  /** Was sent, and may have arrived though nobody said so. */
  const unheard = ref<string>()
  const ask = useLatest()

  async function loadNotepad() {
    const isLatest = ask()
    const { conversationId } = room
    state.value = 'loading'
    try {
      const url = requestUrl.getConversationNotepad
      const answer = await load(url, { conversationId })
      if (!isLatest()) return
      const { content = '' } = answer
      const draft = unsavedNotepad(conversationId)
      unheard.value = draft?.unheard
      // If the service has just the text whose saving seemed to fail, it did arrive and is the new
      // base. Otherwise the draft's own base is kept, so that a difference from content shows a
      // change made elsewhere.
      saved.value = content === unheard.value ? content : (draft?.saved ?? content)
      text.value = draft?.text ?? saved.value
      outdated.value = draft?.outdated ?? ''
      // Before takeNewer, which may add the typed text to outdated. One line that isn't in content
      // would then keep the older, already merged lines as well.
      forgetMerged(content)
      if (saved.value !== content) takeNewer(content)
      maxLength.value = answer.maxLength || maxLength.value
      // A threshold of 0 is kept, as it turns the notice off, while a maxLength of 0 above is
      // ignored.
      threshold.value = answer.discountThreshold ?? threshold.value
      // Last, because the draft is undefined until now. It is written synchronously, so an earlier
      // change of state would store a half-filled one.
      state.value = 'ready'
    } catch (error) {
      console.warn('The notebook did not load:', error)
      if (isLatest()) state.value = 'failed'
    }
  }

  /** It may be opened before there is a conversation. */
  const conversation = () => room.conversationId || (room.starting ? 'starting' : 'none')
  watch(
    conversation,
    (id) => {
      if (room.conversationId) void loadNotepad()
      else state.value = id === 'starting' ? 'loading' : 'failed'
    },
    { immediate: true },
  )
  // Without a conversation there is nothing to load, so one is started; its id then triggers the
  // load through the watch above.
  const retry = () => (room.conversationId ? loadNotepad() : startConversation(room))

  /** Another device has saved since. What was typed here stays below its text. */
  function takeNewer(newest: string) {
    // Text equal to the old or the new version holds nothing of the user's own. With "a" saved,
    // "b" typed and "c" arriving, "b" goes to outdated and "c" is shown; with "a" still on screen,
    // it is just replaced.
    const isTyped = ![saved.value, newest].includes(text.value)
    if (isTyped) outdated.value = [outdated.value, text.value].filter(Boolean).join('\n\n')
    saved.value = text.value = newest
  }

  /**
   * Whoever has put both texts together needs the older one no more. Lines count as a whole: a short
   * one stands within other words by chance.
   */
  function forgetMerged(newest: string) {
    // The empty string lets blank lines pass. An outdated "milk" is forgotten once the new text
    // has a line "milk", but not for a line "milkshake".
    const merged = new Set(['', ...linesOf(newest)])
    if (linesOf(outdated.value).every((line) => merged.has(line))) outdated.value = ''
  }

  const isDirty = computed(() => state.value === 'ready' && text.value !== saved.value)
  const draft = computed(() => {
    if (state.value !== 'ready') return undefined
    // An outdated text keeps the draft alive even when nothing is left to save.
    if (!isDirty.value && !outdated.value) return null
    return {
      text: text.value,
      saved: saved.value,
      outdated: outdated.value,
      unheard: unheard.value,
    }
  })
  useNotepadDraft(() => room.conversationId, draft)

  const length = computed(() => notepadRuneLength(text.value))
  const notice = computed(() => notepadNoticeLevel(length.value, threshold.value))
  function tooLong() {
    const over = notepadOverBy(length.value)
    return tc('notepad.overBy', over, { count: grouped(over) })
  }

  async function save(): Promise<void> {
    const { conversationId } = room
    // The base goes along as before; NOTEPAD_CHANGED answers with the content that the service has
    // instead.
    const data = { conversationId, content: text.value, before: saved.value }
    const answer = await afterLostAnswer(
      await post(requestUrl.saveConversationNotepad, data),
      async () => (await load(requestUrl.getConversationNotepad, data)).content === data.content,
    )
    if (!answer.ok && answer.data?.errorCode === 'NOTEPAD_CHANGED') {
      const { content = '' } = answer.data
      // The other version may be an earlier try of this very notebook. Say "a" was saved, "ab" was
      // sent without an answer and the text is now "abc": the service reports "ab", which becomes
      // the base, and "abc" is sent again. Any other content was written elsewhere and is taken
      // over without saving.
      if (content !== unheard.value) return takeNewer(content)
      saved.value = content
      return save()
    }
    if (!answer.ok) {
      // Remembered after every failure that gets here, for the comparisons in loadNotepad and
      // above.
      unheard.value = data.content
      return toast(
        answer.data?.errorCode === 'NOTEPAD_TOO_LONG'
          ? tooLong()
          : reasonOr(t('notepad.saveFailed'), answer.data),
      )
    }
    saved.value = text.value = answer.data.content ?? data.content
    forgetMerged(text.value)
    toast(t('notepad.saved'))
    whenSaved()
  }
  const [saveNotepad, isSaving] = useOneAtATime(save)

  return {
    state,
    text,
    outdated,
    isDirty,
    isSaving,
    canSave: computed(() => isDirty.value && !isSaving.value && notice.value !== 'over'),
    notice,
    counter: computed(() => `${grouped(length.value)} / ${grouped(maxLength.value)}`),
    hint: computed(() =>
      notice.value === 'over'
        ? tooLong()
        : t('notepad.costNotice', { threshold: grouped(threshold.value) }),
    ),
    retry,
    saveNotepad,
    // Makes the text equal to its base, which also clears the draft unless an outdated text
    // remains.
    discard: () => void (text.value = saved.value),
  }
}

const linesOf = (text: string) => text.split('\n').map((line) => line.trim())

/*
 * Holds the texts of a world book in a reactive form tied to a draft, and saves them as a new book
 * or as changes to an existing one. `save` checks the name, then `send` uploads a picked picture
 * before the book itself, because the request needs its address. A failure comes back as a
 * sentence to show; only success settles the draft, refreshes the list and leaves the page.
 */
import { reactive, ref } from 'vue'
import { reasonOr } from '@/api/post'
import { locale, t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { usePage } from '@/platform/pages'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { changesIn } from '@/ui/drafts/changesIn'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { leavePage } from '@/ui/page/leavePage'
import { loadingManager } from '@/ui/dialogs/loading'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import {
  createWorldbook,
  updateWorldbook,
  type Worldbook,
  type WorldbookFields,
} from '@/worldbooks'
import { sendPicture } from '../../wizard/picture/sendPicture'

type Texts = Omit<WorldbookFields, 'iconUrl'>

/**
 * A function, so that no two new forms share one `tags` array.
 */
const emptyBook = (): Texts => ({ name: '', description: '', visibility: 'private', tags: [] })
const textsOf = ({ name, description, visibility, tags }: Worldbook): Texts => ({
  name,
  description,
  visibility,
  tags,
})

/** A world book being written; `book` is the one that is edited. */
export function useWorldbookForm(book?: Worldbook) {
  const page = usePage()
  const { $customAlert } = useCustomDialog()
  const saved = book ? textsOf(book) : emptyBook()
  // The copy is one level deep: `tags` is the same array in both. Assign a new array to change it,
  // or `saved` changes along and the difference is lost.
  const form = reactive({ ...saved })
  /** An address, or a file of this device until it is saved. It stands apart: no draft can keep a file. */
  const icon = ref(book?.iconUrl ?? '')

  const unsaved = useUnsavedForm(`worldbook_draft:${book?.worldbookId ?? ''}`, form, () => saved)

  const [save, isSaving] = useOneAtATime(async () => {
    if (!form.name.trim()) return $customAlert(t('worldbook.nameRequired'))
    const wait = loadingManager.show(t(book ? 'worldbook.updating' : 'worldbook.creating'))
    const arrived = unsaved.send()
    const failure = await send()
    loadingManager.hide(wait)
    if (failure) return $customAlert(failure)
    arrived()
    pageEventBus.emit('worldbookListRefresh')
    if (page.visible) await leavePage()
  })

  /** Answers why the book was not saved. */
  async function send(): Promise<string | undefined> {
    if (icon.value && !icon.value.startsWith('http')) {
      const sent = await sendPicture(icon.value)
      if ('error' in sent) return sent.error
      // Kept in the ref, so a second try after a failed save can go on with the address and skip
      // the upload.
      icon.value = sent.url
    }
    const iconUrl = icon.value
    const answer = book
      ? await updateWorldbook(
          book.worldbookId,
          changesIn({ ...form, iconUrl }, { ...saved, iconUrl: book.iconUrl }),
        )
      : await createWorldbook({ ...form, iconUrl, language: locale.value })
    return answer.ok ? undefined : reasonOr(t('worldbook.changeFailed'), answer.data)
  }

  return { form, icon, save, isSaving }
}

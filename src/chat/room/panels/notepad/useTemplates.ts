/*
 * Lists the user's notebook templates, reads the text of a single one, and saves or deletes one
 * after a confirmation. The list is never edited here: a change is sent to the service and the
 * list is then loaded again. When loads overlap, only the latest one may touch the list and the
 * loading flag. Failures are shown as toasts.
 */
import { ref, shallowRef } from 'vue'
import { deleteAt } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { post } from '@/api/post'
import { templateRefusal } from './templateRefusal'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/notepad/templates': { list?: NotepadTemplate[] }
    'GET /ai/character/notepad/template': { content?: string }
  }
}

export interface NotepadTemplate {
  templateId: string
  title: string
  /** The length of its text. */
  contentRunes?: number
}

/**
 * In UTF-16 units, of which an emoji takes two or more.
 */
const titleLength = 20

/** The user's own templates. Every change loads the list anew. */
export function useTemplates() {
  const templates = shallowRef<NotepadTemplate[]>([])
  const isLoading = ref(false)
  const ask = useLatest()

  async function loadTemplates() {
    const isLatest = ask()
    isLoading.value = true
    // The handler returns undefined, so a failed load goes on below without an answer: it shows
    // the toast and keeps the previous list.
    const answer = await load(requestUrl.notepadTemplates).catch((error: unknown) =>
      console.warn('The templates did not load:', error),
    )
    // Comes before the flag is reset, because a newer load is still running and will reset it
    // itself.
    if (!isLatest()) return
    isLoading.value = false
    if (answer) templates.value = answer.list ?? []
    else toast(t('template.loadFailed'))
  }

  // An empty string is a template without text, undefined a failed load that the user has been
  // told of. Callers must tell the two apart.
  async function contentOf({ templateId }: NotepadTemplate): Promise<string | undefined> {
    try {
      const url = requestUrl.notepadTemplate
      return (await load(url, { templateId })).content ?? ''
    } catch (error) {
      console.warn('The template did not load:', error)
      toast(t('template.loadFailed'))
      return undefined
    }
  }

  async function saveAsTemplate(content: string) {
    const answer = await askDialog({
      title: t('template.saveCurrent'),
      content: t('template.saveCurrentHint'),
      confirmText: t('template.save'),
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const data = { title: titleOf(content), content }
    const saved = await post(requestUrl.notepadTemplateSave, data)
    // Nothing was added after a refusal, so the list isn't loaded again.
    if (!saved.ok) return toast(templateRefusal(saved, 'template.saveFailed'))
    toast(t('template.saved'))
    await loadTemplates()
  }

  async function remove({ templateId }: NotepadTemplate) {
    const answer = await askDialog({
      title: t('template.delete'),
      content: t('template.deleteConfirm'),
      confirmText: t('template.delete'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const removed = await deleteAt(requestUrl.notepadTemplateDelete, { templateId })
    // No return here: the list is loaded after a refusal too, and so shows whether the template is
    // still there.
    if (!removed.ok) toast(templateRefusal(removed, 'template.deleteFailed'))
    await loadTemplates()
  }

  return { templates, isLoading, loadTemplates, contentOf, saveAsTemplate, remove }
}

/** The first line that says anything. */
function titleOf(content: string): string {
  // For "\n  \n  Shopping\nmilk" this finds "  Shopping", which becomes "Shopping". Text of blank
  // lines only gets the untitled name.
  const line = content.split('\n').find((line) => line.trim())
  // Trimmed before the cut, so that leading blanks don't use up the 20 units. After 19 letters an
  // emoji would be cut in half; the line below drops that half and leaves the 19.
  const title = (line ?? t('template.untitled')).trim().slice(0, titleLength)
  // The cut may go through an emoji.
  return title.replace(/[\uD800-\uDBFF]$/, '')
}

/*
 * Sends the name and content of an entry to the service and appends the proposed keywords that the
 * form lacks. An aborted call ends without a word, and a failed one leaves the form as it was.
 */
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { useModelCall } from '@/ui/useModelCall'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { suggestKeywords, type EntryFields } from '@/worldbooks'

/** Has the service read the entry, and adds the keywords that it proposes. */
export function useKeywordSuggestions(form: EntryFields) {
  const call = useModelCall()
  return useOneAtATime(async () => {
    const { name, content } = form
    const { ok, statusCode, data } = await suggestKeywords({ name, content }, call)
    if (call.signal.aborted) return
    if (!ok || !data.keywords) {
      const own = t(statusCode ? 'worldbook.entry.aiExtractFailed' : 'common.networkError')
      return toast(ok ? own : reasonOr(own, data))
    }
    // Built after the answer, so that keywords added during the wait count as known.
    const known = new Set(form.keywords.map((keyword) => keyword.toLowerCase()))
    const added = data.keywords.filter((keyword) => {
      const isNew = !known.has(keyword.toLowerCase())
      // Catches repeats within the answer too: of 'Lamp' and 'lamp' only the first is added.
      known.add(keyword.toLowerCase())
      return isNew
    })
    // A new array, not a push, which could also change the saved fields that the form was copied
    // from.
    form.keywords = [...form.keywords, ...added]
    const count = added.length
    toast(
      count
        ? t('worldbook.entry.aiExtractSuccess', { count })
        : t('worldbook.entry.aiExtractNoNew'),
    )
  })
}

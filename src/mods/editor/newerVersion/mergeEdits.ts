import { writeContent, type ContentCopy, type Written } from './contentCopy'
import { FORM_TEXTS } from './form/form'

/** What can be edited apart from one another, each as text. */
function partsOf({ core, ...settings }: Written): Record<string, string> {
  const { sourceJson, ...plain } = core
  const { industryFields, card, params, importMeta } = JSON.parse(sourceJson)
  const parts = { ...plain, ...industryFields, card, params, importMeta, settings }
  return Object.fromEntries(
    Object.entries(parts).map(([name, value]) => [name, JSON.stringify(value)]),
  )
}

/** The latest state of a mod with somebody's edits of an older one in it. */
export function mergeEdits(latest: ContentCopy, edits: ContentCopy): ContentCopy {
  const before = partsOf(JSON.parse(edits.saved))
  const after = partsOf(writeContent(edits))
  const pick = (part: string) => (after[part] === before[part] ? latest : edits)
  const rules = (part: 'mainPrompt' | 'prefixRules' | 'suffixRules') =>
    pick(part).form.industryFields[part]
  return {
    form: {
      ...latest.form,
      ...Object.fromEntries(FORM_TEXTS.map((name) => [name, pick(name).form[name]])),
      category: pick('category').form.category,
      card: pick('card').form.card,
      appearance: pick('card').form.appearance,
      params: pick('params').form.params,
      importMeta: pick('importMeta').form.importMeta,
      industryFields: {
        mainPrompt: rules('mainPrompt'),
        prefixRules: rules('prefixRules'),
        suffixRules: rules('suffixRules'),
      },
      importedWorldBookEntries: edits.form.importedWorldBookEntries,
    },
    settings: pick('settings').settings,
    avatar: pick('avatarImageId').avatar,
    background: pick('backgroundImageId').background,
    saved: latest.saved,
  }
}

import type { IndustryFields } from '../../source/document'

/** What the rules of a mod are called, by their place in the prompt. */
export const ruleLabels = {
  mainPrompt: 'mod.contribution.mainPrompt',
  prefixRules: 'mod.contribution.prefixRules',
  suffixRules: 'mod.contribution.suffixRules',
} as const satisfies Record<keyof IndustryFields, string>

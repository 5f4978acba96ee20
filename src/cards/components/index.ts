/*
 * Maps the tag names of card markup to the Vue components that draw them, in the table type that
 * the registry defines. The tags d and n stand for Dialogue and Narration.
 */
import type { ResolverTable } from '../registry'
import Choice from './Choice.vue'
import Dialogue from './Dialogue.vue'
import FormCheckbox from './FormCheckbox.vue'
import FormContainer from './FormContainer.vue'
import FormInput from './FormInput.vue'
import FormRadio from './FormRadio.vue'
import Narration from './Narration.vue'
import Quote from './Quote.vue'
import Scene from './Scene.vue'
import Speaker from './Speaker.vue'

export const coreResolvers: ResolverTable = {
  speaker: Speaker,
  d: Dialogue,
  n: Narration,
  quote: Quote,
  scene: Scene,
  choice: Choice,
  form: FormContainer,
  input: FormInput,
  radio: FormRadio,
  checkbox: FormCheckbox,
}

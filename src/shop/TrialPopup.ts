import { defineComponent } from 'vue'

/** Offers new users to go on without limits. Its host is ready; it draws nothing yet. */
export default defineComponent({
  props: { show: Boolean, remainingSeconds: { type: Number, required: true } },
  emits: { close: () => true, 'start-chat': () => true, upgrade: () => true },
  render: () => null,
})

import { defineComponent } from 'vue'

/** Reminds of the daily check-in. Its host is ready; it draws nothing yet. */
export default defineComponent({
  props: { show: Boolean },
  emits: { go: () => true, close: () => true },
  render: () => null,
})

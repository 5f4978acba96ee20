import { defineComponent } from 'vue'

/** Welcomes back who has been away. Its host is ready; it draws nothing yet. */
export default defineComponent({
  emits: { rewarded: (_reward: unknown) => true },
  render: () => null,
})

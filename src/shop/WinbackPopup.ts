import { defineComponent } from 'vue'

declare module '@/platform/events' {
  interface PageEvents {
    /** Time to see whether somebody has come back. */
    'winback-check': undefined
  }
}

/** Welcomes back who has been away. Its host is ready; it draws nothing yet. */
export default defineComponent({
  emits: { rewarded: (_reward: unknown) => true },
  render: () => null,
})

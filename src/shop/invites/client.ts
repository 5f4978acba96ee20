/**
 * Adds the answers of two invite requests to the shared `Answers` interface.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/getInvite': { invite: string }
    'GET /ai/character/getConstant': { desc: string }
  }
}

/**
 * Makes this a module; otherwise the declaration above would not extend the existing one.
 */
export {}

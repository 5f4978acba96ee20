/** Older services answer less, so these answers are read field by field. */
declare module '@/api/answers' {
  interface Answers {
    [operations: `GET /ai/character/conversation/operations${string}`]: object
    'POST /ai/character/role/loadConversation': object
    'GET /ai/character/role/multiPassPreference': object
    'POST /ai/character/role/multiPassPreference': object
    'GET /ai/character/conversation/promptDiagnostics': object
  }
}

export {}

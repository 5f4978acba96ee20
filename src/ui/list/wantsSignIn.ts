/** Whether something failed to load because it belongs to members. */
export const wantsSignIn = (error: unknown) =>
  error instanceof Error && 'statusCode' in error && error.statusCode === 401

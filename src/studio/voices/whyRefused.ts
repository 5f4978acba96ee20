/** What the service says of a refused upload, to stand behind the app's own words. */
export function whyRefused(body: { error?: string } | string | null | undefined): string {
  const reason = typeof body === 'string' ? body.trim() : body?.error
  // A gateway in between answers with a page of its own.
  return reason && !reason.startsWith('<') ? `: ${reason}` : ''
}

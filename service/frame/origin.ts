/** Where the caller reaches the service, also behind an https proxy: "https://host:port". */
export function originOf(request: Request): string {
  const url = new URL(request.url)
  const protocol = request.headers.get('x-forwarded-proto')?.split(',')[0] ?? url.protocol
  const host = request.headers.get('x-forwarded-host')?.split(',')[0] ?? url.host
  return `${protocol.replace(':', '')}://${host}`
}

const local = ['localhost', '127.0.0.1', '[::1]', '::1']

/** Where people develop the app, or try it in their own network. */
export const isDevelopmentHost = ({ hostname, port }: Pick<Location, 'hostname' | 'port'>) =>
  local.includes(hostname) ||
  /^(192\.168|10|172\.(1[6-9]|2\d|3[01]))\./.test(hostname) ||
  !['', '80', '443'].includes(port)

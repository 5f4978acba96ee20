/** What a phone shell adds to the web view. Each plug-in's own module gives its type. */
const plugins = new Map<string, unknown>()

/** The plug-in of that name; none in a browser. */
export function requireNativePlugin<Plugin>(name: string): Plugin | undefined {
  return plugins.get(name) as Plugin | undefined
}

/** Called by a phone shell before the app starts, and by tests. Without a plug-in, takes it away. */
export function registerNativePlugin(name: string, plugin?: unknown) {
  if (plugin === undefined) plugins.delete(name)
  else plugins.set(name, plugin)
}

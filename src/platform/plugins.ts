declare global {
  /** What a phone shell adds to its web view, put there before the page loads. */
  var velmoraPlugins: Record<string, unknown> | undefined
}

/** The plug-in of that name, whose type its caller knows; none in a browser. */
export function requireNativePlugin<Plugin>(name: string): Plugin | undefined {
  return globalThis.velmoraPlugins?.[name] as Plugin | undefined
}

/** For tests. Without a plug-in, takes it away. */
export function registerNativePlugin(name: string, plugin?: unknown) {
  globalThis.velmoraPlugins = { ...globalThis.velmoraPlugins, [name]: plugin }
}

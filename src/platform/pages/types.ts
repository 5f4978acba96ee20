import type { Component } from 'vue'

/** The route table adds the paths of all pages, by declaration merging. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Pages {}

type PagePath = Pages extends { path: infer Path extends string } ? Path : string

/** Where a page of the app opens: "/pages/chat/chat?roleId=…". */
export type PageUrl = `/${PagePath}` | `/${PagePath}?${string}`

/** One page as the route table describes it. */
export interface PageRoute {
  /** Without a leading slash; the page's address is this path with one. */
  path: string
  /** A message key, or a text that is the same in every language. Absent: the product's name. */
  title?: { key: string } | { text: string }
  /** The message key of what stands in the page's own bar, '' for nothing. Absent: that of the title. */
  heading?: string | ((query: PageQuery) => string)
  /** "system" pages get the app's plain title bar; all others draw their own header. */
  bar: 'custom' | 'system'
  /** Going back from here leaves the app. */
  root?: boolean
  /** One of the five tab pages, which stay alive and are reached by `switchTab`. */
  tab?: boolean
  /** The page takes the whole window, however wide, and not the phone column alone. */
  wholeWindow?: true
  /** Replaces the default page background. */
  background?: string
  component: (query: PageQuery) => Promise<PageModule>
  /** Asks for what the page shows first, while its code is on the way. See `api/ahead.ts`. */
  ahead?: (query: PageQuery) => unknown
}

/** What an address says behind its "?". Each value is decoded exactly once. */
export type PageQuery = Readonly<Record<string, string>>

export interface PageModule {
  default: Component
}

/** What the opener knew of a page already. It stands in the page's frame until the page has its own. */
export interface PagePreview {
  title: string
  text?: string
  /** Addresses of pictures as they are stored. */
  avatar?: string
  background?: string
}

/** An opened page. The same route can be open twice: the entry owns its component, not the route. */
export interface PageEntry {
  readonly id: number
  readonly route: PageRoute
  readonly query: PageQuery
  /** With leading slash and query, as given to `navigateTo`. */
  readonly url: string
  readonly preview: PagePreview | undefined
  /** True while this is the page that the user sees. Reactive. */
  readonly visible: boolean
  /** Replaces the route's title until the page closes. */
  title: string | undefined
  /** The page's own root, once drawn. Look elements up and add page styles in here only. */
  readonly element: HTMLElement | undefined
  /** The element that scrolls the page. */
  readonly scroller: HTMLElement | undefined
}

/** What `navigateTo` and its sisters reject with. The page that showed before still shows. */
export class NavigationError extends Error {
  readonly errMsg: string

  constructor(navigation: string, cause: Error) {
    super(`${navigation}:fail ${cause.message}`, { cause })
    this.errMsg = this.message
  }
}

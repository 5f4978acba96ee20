/** Where style sheets go that belong to no single component. Nothing where there is no page. */
export const pageHead = (): HTMLHeadElement | undefined => globalThis.document?.head

const section = /<think(?:ing)?(?:\s[^>]*)?>([\s\S]*?)<\/think(?:ing)?>/gi

export interface SplitReply {
  /** The text without its thinking sections. */
  visibleContent: string
  thinkingContent: string
  hasThinking: boolean
}

/** Some models write their thinking into the reply. */
export function splitThinkingContent(text = ''): SplitReply {
  const thoughts: string[] = []
  const visibleContent = text.replace(section, (_, thought: string) => {
    if (thought.trim()) thoughts.push(thought.trim())
    return ''
  })
  return {
    visibleContent,
    thinkingContent: thoughts.join('\n'),
    hasThinking: thoughts.length > 0,
  }
}

const section = /<think(?:ing)?(?:\s[^>]*)?>([\s\S]*?)<\/think(?:ing)?>/gi

/** Some models write their thinking into the reply. Takes it out of the text that is shown. */
export function splitThinkingContent(text = '') {
  const thoughts: string[] = []
  const visibleContent = text.replace(section, (_, thought: string) => {
    if (thought.trim()) thoughts.push(thought.trim())
    return ''
  })
  return { visibleContent, thinkingContent: thoughts.join('\n') }
}

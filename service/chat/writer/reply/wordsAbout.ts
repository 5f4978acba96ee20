/** What assistants say before and after the thing that was asked of them. */
const phrases =
  /\b(?:here(?:[’']s| is| are)|below is|as requested|let me know|feel free|would you like me|want me to|i hope (?:this|you)|i[’' ]ha?ve (?:written|created|made))\b|以下是|下面是|这是|這是|告诉我|告訴我|如果(?:你|您)?(?:需要|想)|以下(?:が|は|に)|こちら(?:が|は|です)|お知らせください|다음은|아래는|여기 있|알려 ?주세요|원하시면/i
const onlyYes =
  /^[\s*_]*(?:sure(?: thing)?|certainly|of course|okay|ok|absolutely|alright|great|understood|好的|当然|當然|没问题|沒問題|はい|もちろん(?:です)?|かしこまりました|承知しました|네|물론(?:이죠|입니다)?|알겠습니다)[\s*_!.,！。，、]*$/i
const endsWithColon = /[:：][\s*_]*$/

/** Whether words beside a card or a page speak of it, and are no part of the story. */
export const areAboutReply = (text: string) =>
  phrases.test(text) || onlyYes.test(text) || endsWithColon.test(text)

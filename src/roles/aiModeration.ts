interface ModelVerdict {
  model?: string
  /** Of a text. */
  suggestedRating?: string
  isPass?: boolean
  /** Of a picture. */
  contentRating?: string
  level?: string
  reason?: string
  /** The model gave no verdict. */
  error?: string
}

interface PictureVerdict {
  url?: string
  contentRating?: string
  level?: string
  /** The models that answered agree. */
  consensus?: boolean
  reason?: string
  modelResults?: ModelVerdict[]
  /** Older records know three models by name. */
  sonnetLevel?: string
  gptLevel?: string
  miniMaxLevel?: string
}

/** What AI moderation found in a role. */
export interface AiModeration {
  action?: string
  aiSuggestion?: string
  textContentRating?: string
  textLevel?: string
  imageContentRating?: string
  imageLevel?: string
  contentRating?: string
  textModels?: ModelVerdict[]
  images?: PictureVerdict[]
}

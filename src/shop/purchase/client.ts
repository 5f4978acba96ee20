/**
 * Types the answers of the purchase routes by merging them into the shared `Answers` map; nothing
 * here exists at run time.
 */
declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/createAppleIAPOrder': { orderId: string }
    'POST /ai/character/createGoogleIAPOrder': { orderId: string; obfuscatedAccountId: string }
    'POST /ai/character/verifyAppleIAPReceipt': Verified
    'POST /ai/character/verifyGoogleIAPPurchase': Verified
    'GET /ai/character/listPendingIapOrders': { orders: { orderId: string }[] }
  }
}

interface Verified {
  message: string
  orderId?: string
}

/**
 * Makes this a module, so that the block above adds to `@/api/answers` instead of declaring it
 * anew.
 */
export {}

/*
 * Turns usage reports into analytics events and hands each one to the phone's plug-in or, where
 * there is none, to the measurement calls over HTTP. Reports that may come with an email address
 * go out after an await, since the code that makes its digest is loaded on demand; the others are
 * handed on within the call. The user id is kept here for the HTTP route, and the plug-in is told
 * of it when it is set.
 */
import { analyticsPlugin, tellPlugin } from './firebase'
import { isMeasurementConfigured, sendMeasuredEvent, sendMeasuredProperties } from './measurement'
import type { EnhancedUserData } from './userData'

type Params = Record<string, unknown>

interface Purchase {
  transaction_id: string
  value: number
  currency: string
  items: object[]
  coupon?: string
  tax?: number
  shipping?: number
  email?: string
}

let userId: string | undefined

function sendEvent(name: string, params: Params) {
  // tellPlugin answers true whenever a plug-in exists, even if the call to it failed, so no event
  // goes out by both routes.
  if (tellPlugin('logEvent', { name, params })) return
  if (isMeasurementConfigured()) void sendMeasuredEvent(name, params, userId)
}

async function describeUser(email: string): Promise<EnhancedUserData> {
  const { buildEnhancedUserData } = await import('./userData')
  return buildEnhancedUserData(email)
}

/** Adds who it was, as a digest only, if the code for that can be loaded. */
async function sendEventOf(email: string | undefined, name: string, params: Params) {
  // A failed import becomes an empty record, so the event still goes out, just without user_data.
  // Callers drop the promise, so nobody would catch a rejection.
  const user = email ? await describeUser(email).catch((): EnhancedUserData => ({})) : {}
  sendEvent(name, user.sha256_email_address ? { ...params, user_data: user } : params)
}

/**
 * Drops a field only if it is named and falsy: a tax of 0 goes, while a value of 0 stays because
 * it isn't listed.
 */
const without = (params: Params, ...empty: string[]): Params =>
  Object.fromEntries(
    Object.entries(params).filter(([name, value]) => value || !empty.includes(name)),
  )

/**
 * Usage events. Senders never wait and never hear of a failure: an event that can't be sent is
 * lost, and a build without an analytics secret sends none.
 */
export const ga4Events = {
  reportCustomEvent(name: string, params: Params = {}) {
    sendEvent(name, params)
  },
  reportCustomEventWithStandardParams(name: string, params: Params = {}, email?: string) {
    void sendEventOf(email, name, params)
  },
  reportSignUp(method: string, email?: string) {
    void sendEventOf(email, 'sign_up', { method })
  },
  // The address is split off here so that it can't end up in plain form among the event's
  // parameters.
  reportPurchase({ email, ...purchase }: Purchase) {
    void sendEventOf(email, 'purchase', without({ ...purchase }, 'coupon', 'tax', 'shipping'))
  },
  reportBeginCheckout(params: {
    currency: string
    value: number
    items: object[]
    coupon?: string
  }) {
    sendEvent('begin_checkout', without(params, 'coupon'))
  },
  reportAddToCart(params: { currency: string; value: number; items: object[] }) {
    sendEvent('add_to_cart', params)
  },
  reportViewItem(params: { currency: string; value: number; items: object[] }) {
    sendEvent('view_item', params)
  },
  reportPageView(page_title: string, page_location: string) {
    sendEvent('page_view', { page_title, page_location })
  },
  reportLogin(method: string, email?: string, email_suffix?: string) {
    void sendEventOf(email, 'login', without({ method, email_suffix }, 'email_suffix'))
  },

  /** The account that later events belong to; none after signing out. */
  setUserId(id: string | undefined) {
    userId = id
    tellPlugin('setUserId', { userId: id ?? '' })
  },
  setUserProperties(properties: Params) {
    // The plug-in takes one property per call and only as text, so 3 becomes '3'. The HTTP route
    // sends them all at once with their types kept.
    if (analyticsPlugin())
      for (const [name, value] of Object.entries(properties))
        tellPlugin('setUserProperty', { name, value: String(value) })
    else if (isMeasurementConfigured()) void sendMeasuredProperties(properties, userId)
  },
  isAvailable: () => analyticsPlugin() !== undefined || isMeasurementConfigured(),
}

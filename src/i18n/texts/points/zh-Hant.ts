/*
 * Holds a few Traditional Chinese texts for paying by Alipay QR code; Partial means the rest of
 * the English keys may be left out.
 */
import type en from './en'

export default {
  'alipay.subtitle': '請用支付寶掃描下方 QR Code 付款，成功後 0 到 40 秒內入帳。',
  'alipay.saveQrcode': '儲存 QR Code',
  'alipay.step3': '掃描 QR Code 完成付款',
  'alipay.qrcodeNotReady': 'QR Code 還沒準備好',
} satisfies Partial<Record<keyof typeof en, string>>

/*
 * Japanese messages for MOD actions that fail, under the same keys as the English object. The
 * English import serves as a type alone and vanishes on compilation, so loading this object does
 * not load the English one. The check at the end makes a missing or unknown key a compile error,
 * yet it sees the values as plain strings: a lost or misspelt {wait} or {n} passes unnoticed.
 */
import type en from './en'

/**
 * The sentences put 後に straight after {wait}, so the wait texts leave it out: n = 30 gives 30秒,
 * and the claim message ends 30秒後にまた受け取れます. `waitShortly` gives しばらく後に in the same place. The
 * counters 秒 and 分 do not change with the number, so one form is enough and there is no pipe.
 * English says both points and credits; here it is ポイント throughout. The check uses string for the
 * values because the English type holds exact English sentences, which a translation could not
 * match.
 */
export default {
  'mod.error.buyer_not_eligible':
    'このアカウントでは今MODを購入できません。お困りの場合はサポートにご連絡ください。',
  'mod.error.commerce_policy_rejected': 'この購入はできません。',
  'mod.error.commerce_rate_limited': '価格の確認が多すぎます。{wait}後にもう一度お試しください。',
  'mod.error.commerce_transition_pending':
    '作者が販売方法を変更中です。しばらくしてからもう一度お試しください。',
  'mod.error.creator_not_eligible': 'この作者は現在販売していないため、まだ入手できません。',
  'mod.error.entitlement_already_lifetime': 'このMODはすでに無期限で持っています。',
  'mod.error.forbidden': 'このMODを変更する権限がありません。',
  'mod.error.free_claim_unavailable': 'このMODは今は無料で入手できません。',
  'mod.error.free_promotion_already_acquired': 'すでに受け取っています。',
  'mod.error.free_velocity_limited': '短い時間に受け取りすぎています。{wait}後にまた受け取れます。',
  'mod.error.idempotency_conflict':
    '先ほどの操作と内容が違います。マーケットに戻ってプランを選び直してください。',
  'mod.error.insufficient_permanent_points': 'ポイントが足りません。チャージすると続けられます。',
  'mod.error.invalid': '設定に正しくない箇所があります。確認してもう一度保存してください。',
  'mod.error.invalid_request':
    '購入の情報が足りません。マーケットに戻ってプランを選び直してください。',
  'mod.error.lineage_required': '元の作品の情報が足りないため、まだ公開できません。',
  'mod.error.mod_not_found': 'このMODが見つかりません。作者が削除した可能性があります。',
  'mod.error.mod_not_listed': 'このMODは今マーケットにありません。',
  'mod.error.not_found': 'このMODが見つかりません。',
  'mod.error.not_listed': 'このMODは今マーケットにありません。',
  'mod.error.offer_disabled': '作者がこのプランを停止しています。',
  'mod.error.offer_not_active': 'このプランは今は販売していません。',
  'mod.error.offer_not_found': 'このプランはなくなりました。再読み込みしてもう一度お試しください。',
  'mod.error.official_policy_violation': '公式MODはこの設定にできません。',
  'mod.error.open_collaboration_irreversible': '共同制作は一度オンにすると、オフに戻せません。',
  'mod.error.open_collaboration_must_be_free':
    '共同制作のMODは常に無料です。価格は付けられません。',
  'mod.error.open_lineage_policy_violation':
    'このMODは自由に共有された作品から生まれたため、今後も共有と無料のままです。',
  'mod.error.permanentize_scope_too_large':
    '一度に無期限にするには多すぎます。分けて行ってください。',
  'mod.error.permanentize_transition_pending':
    '前の切り替えがまだ続いています。終わってからもう一度お試しください。',
  'mod.error.plan_discount_window_invalid':
    '割引の開始と終了の時刻が正しくありません。設定し直してください。',
  'mod.error.plan_not_allowed_when_free': '無料のMODに有料プランは付けられません。',
  'mod.error.plan_price_above_author_tier':
    'この価格は今の上限を超えています。必要な条件は作成ページにあります。',
  'mod.error.plan_price_out_of_range': 'このプランで付けられる価格ではありません。',
  'mod.error.plan_required': 'ポイントで販売するには、プランを1つ以上オンにしてください。',
  'mod.error.points_purchase_unavailable': 'このMODは今ポイントで入手できません。',
  'mod.error.public_metadata_incomplete':
    '審査に出す前に、名前、カテゴリー、画像を追加してください。',
  'mod.error.purchase_in_progress': '前の購入を処理しています。まもなく終わります。',
  'mod.error.purchase_velocity_limited':
    '短い時間に購入しすぎています。{wait}後にまた購入できます。',
  'mod.error.qa_account_forbidden': 'このアカウントではMODを購入できません。',
  'mod.error.quote_stale': '価格が変わりました。もう一度確認してください。',
  'mod.error.related_account_forbidden':
    'この購入はできません。心当たりがない場合はサポートにご連絡ください。',
  'mod.error.rollout_attempt_terminal':
    'この購入はすでに終わっています。続けるには新しく始めてください。',
  'mod.error.self_purchase_forbidden': '自作のMODは、購入しなくても使えます。',
  'mod.error.timed_commerce_unavailable':
    '期間プランは今は販売できません。無期限プランは使えます。',
  'mod.error.unavailable': '保存できませんでした。しばらくしてからもう一度お試しください。',
  'mod.error.version_conflict':
    'このMODは別の場所で変更されました。再読み込みしてもう一度保存してください。',
  'mod.error.worldbook_public_required':
    '公開するには、このMODのワールドブックも公開にしてください。',
  'mod.error.writer_forbidden':
    'このMODは今変更できません。しばらくしてからもう一度お試しください。',
  'mod.marketplaceV2.waitSeconds': '{n}秒',
  'mod.marketplaceV2.waitMinutes': '{n}分',
  'mod.marketplaceV2.waitShortly': 'しばらく',
} satisfies Record<keyof typeof en, string>

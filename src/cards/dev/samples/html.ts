/*
 * Holds one gallery reply written as HTML with hc- tags and a style block of its own, where the
 * other samples use card tags.
 */
import type { CardSample } from './sample'

/**
 * The style block names the bare elements body and h3, so the sample also shows what becomes of
 * such rules inside a reply. One button has two colours in bg and a text to send, the other a full
 * width and a text to copy. A short and a long value follow each other in the hc-stat tags, and
 * the tags come with and without a colour.
 */
const samples: CardSample[] = [
  {
    name: 'An order slip',
    markup: `<style>
body { padding: 18px; border-radius: 14px; background: linear-gradient(160deg, #2a1a4a, #4a2350); color: #f6efff }
h3 { margin: 0 0 8px; color: #6af0c0 }
</style>
<h3>Order no. 108</h3>
<p>One <b>“tidy the desk”</b>, extra small.</p>
<hc-stat icon="☕" label="Strength" value="gentle"></hc-stat>
<hc-stat icon="⏱️" label="Ready in" value="two minutes, four if the cat helps"></hc-stat>
<hc-meter label="You today" value="64" max="100"></hc-meter>
<hc-bar value="30" color="#e0559b"></hc-bar>
<hc-tag bg="#6b3fa0">warm</hc-tag><hc-tag>to go</hc-tag>
<hc-tabs>
<hc-tab title="Bites"><hc-list><hc-item icon="✏️">The ugliest possible first version.</hc-item><hc-item icon="🎯">Make one part of it nice. Then stop.</hc-item></hc-list></hc-tab>
<hc-tab title="Menu"><hc-btn bg="#6b3fa0,#e0559b" send="A tiny espresso, please.">A tiny espresso</hc-btn><hc-btn w="full" c bg="#1f8f6f" copy="LATTE-7">Copy the voucher</hc-btn></hc-tab>
</hc-tabs>
<hc-collapse title="Small print"><p>Crumbs are part of the agreement.</p></hc-collapse>
<hc-alert type="success">Today’s foam says: done is a flavour too.</hc-alert>
<hc-alert type="danger">The milk is out of patience.</hc-alert>
<hc-form title="What next?" btn="Put it on the tray" bg="#6b3fa0">
<hc-input label="Too big for today" name="wish" placeholder="Say it in one breath"></hc-input>
<hc-radio label="Mood" options="sleepy, fine, on fire"></hc-radio>
<hc-checkbox label="With" options="sugar, courage, a spoon"></hc-checkbox>
</hc-form>`,
  },
]

export default samples

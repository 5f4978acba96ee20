/*
 * Holds gallery replies for storytelling: a scene with speech and choices, the tones and variants
 * of a choice, a form, and markup with mistakes in it.
 */
import type { CardSample } from './sample'

const samples: CardSample[] = [
  {
    name: 'A scene',
    markup: `<scene time="23:40" location="The lighthouse at Hollow Point" mood="tense">
<n>Rain runs down the glass in crooked lines. Somewhere below, the sea is arguing with the rocks.</n>
<speaker>Mira</speaker><d>You came. I had already written you a letter that begins with "never mind".</d>
<quote>She still hasn't let go of the lamp</quote>
<n>She turns the flame down until only her eyes are left of her.</n>
<quote>For whoever keeps the light:
do not answer the third bell.</quote>
</scene>
<choice tone="clue">Ask about the third bell</choice>
<choice tone="trust">Take the lamp from her</choice>
<choice tone="danger" send="I go back down the stairs.">Leave</choice>`,
  },
  {
    name: 'Choices',
    markup: `<n>Every tone and every variant.</n>
<choice tone="action">Action</choice><d></d><choice tone="clue">Clue</choice><d></d><choice tone="risk">Risk</choice><d></d><choice tone="neutral">Neutral</choice>
<n>Variants:</n>
<choices cols="2" gap="sm"><choice variant="soft">Soft</choice><choice variant="solid">Solid</choice><choice variant="outline">Outline</choice><choice variant="ghost">Ghost</choice><choice variant="glass">Glass</choice></choices>
<choice width="full" align="left" bg="#2b1d4f" color="#e7d9ff" border="#7c5cd6" radius="lg">A choice with colours of its own and a label that is long enough to need a second line</choice>`,
  },
  {
    name: 'A form',
    markup: `<n>The clerk pushes a sheet across the desk without looking up.</n>
<form btn="Sign the register">
<input name="Name" label="Name" placeholder="As it shall be remembered"/>
<radio name="Calling" label="Calling" options="Cartographer, Duelist, Apothecary"/>
<checkbox name="Luggage" label="Luggage" options="A coil of rope | A sealed letter | Someone else's sword"/>
</form>`,
  },
  {
    name: 'Sloppy markup',
    markup: `<d>I <3 you <( ^_^ )></d>
<choice send="Walk on”>Walk on</choice>
<panel title="Notes” tone="clue"><fact label=「Mood」 value=『uneasy』/> <strong>Unknown tags</strong> show what they hold.
<state>{"scene":{"round":3}}</state>
<d>Nothing here was closed`,
  },
]

export default samples

/*
 * Holds gallery replies for quiz results and illustrations: result cards with bars, tags and loot,
 * collapsible texts, a text to share and pictures.
 */
import type { CardSample } from './sample'

/**
 * The variants sit side by side: tags without a colour, with color and with bg; a collapse that
 * starts open and one that does not say so; a picture with an address and one that failed. The
 * Sleep bar has its own max, so 30 of 120 is a quarter, not 30 percent.
 */
const samples: CardSample[] = [
  {
    name: 'A result',
    markup: `<result-card title="The Lighthouse Keeper" theme="purple"><n>You answer storms with tea.</n><tag>patient</tag><tag color="#222">stubborn</tag><tag bg="#3fc99a">salty</tag></result-card>
<result-card title="Eleven out of twelve, and the twelfth was a trick question" theme="gold"><speaker>The examiner</speaker><d>I have never been so politely contradicted.</d><bar label="Courtesy" value="11" max="12" color="crimson"/><image src="/static/logo.svg" width="64" height="64"/></result-card>
<result-card title="Night owl" theme="light"><n>You do your best work after the last tram.</n><loot><item name="Return ticket" rarity="legendary"/></loot></result-card>
<bar label="Nerve" value="72"/><bar label="Sleep" value="30" max="120" color="#6ea8ff"/>
<collapse title="How this was worked out" open="true">Three questions, one of them a trick.</collapse>
<collapse title="What the others got">Nobody tells.</collapse>
<share-text>I am the Lighthouse Keeper.
Who are you?</share-text>`,
  },
  {
    name: 'An illustration',
    markup: `<flag name="met-mira"/><cg prompt="A lighthouse at the edge of a paper sea" url="/static/logo.svg" style="square"/><cg prompt="The same lighthouse, after the storm" status="failed"/>`,
  },
]

export default samples

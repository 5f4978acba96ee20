/*
 * Holds gallery replies for panels, text and box primitives, and nested layouts. The entries are
 * grouped so that related variants can be compared in one reply, such as the tones of a badge or
 * the surfaces of a panel.
 */
import type { CardSample } from './sample'

/**
 * In the character sheet one field wraps a text and the others close themselves; the Suspicion
 * meter names no max, which meterPercent reads as 35 of 100. The two buttons under Primitives take
 * the two ways through readTap: the first only has send, the second declares copy and keeps its
 * payload in tap-value. The long list item and the avatar's row with wrap="false" show how text
 * behaves when room is short. The tags grid, row and stack appear as well as grid-layout,
 * flex-layout and linear-layout, and the last panel brings its own colours, radius and padding.
 */
const samples: CardSample[] = [
  {
    name: 'A character sheet',
    markup: `<panel title="Ilse Varga" subtitle="Night-shift archivist, Ward 9" tone="clue">
<field label="Mood" value="Guarded">but she saved you the chair by the radiator</field>
<field label="Owes you" value="One honest answer"/>
<field label="Secret" tone="danger" value="Reads the letters first"/>
<divider label="Tonight"/>
<meter label="Trust" value="64" max="100" tone="success"/>
<meter label="Suspicion" value="35" tone="danger"/>
</panel>`,
  },
  {
    name: 'Primitives',
    markup: `<heading level="2">The Amber Exchange</heading>
<paragraph>Prices are written in chalk and change when nobody looks.</paragraph>
<flex-layout gap="xs"><badge tone="primary">Open</badge><badge tone="success">Safe</badge><badge tone="warning">Crowded</badge><badge tone="danger">Watched</badge><badge tone="accent">Members</badge></flex-layout>
<card><flex-layout wrap="false"><avatar src="/static/logo.svg" alt="Teller"/><view><heading level="4">Old Teller</heading><text>"Everything is for sale, dear. Except the ledger."</text></view></flex-layout></card>
<info-row label="Amber, raw" value="12 marks"/>
<info-row label="A name, forgotten" value="on request"/>
<notice tone="warning" title="House rule">What you sell here stays sold.</notice>
<list><list-item>A key without teeth</list-item><list-item>Half a map, the wrong half, wrapped in somebody's wedding photograph</list-item></list>
<grid cols="2"><card><fact label="Purse" value="48"/></card><card><fact label="Debt" value="none"/></card></grid>
<row gap="sm"><button send="I look at the ledger.">Look at the ledger</button><button variant="ghost" tap-action="copy" tap-value="AMBER-7" tap-feedback="Copied">Copy the pass</button></row>`,
  },
  {
    name: 'Panels',
    markup: `<panel title="Glass">The default surface.</panel>
<panel title="Solid" variant="solid" tone="warning">A warning that wants to be read.</panel>
<panel title="Outline" variant="outline">Only its border.</panel>
<panel title="Own colours" bg="#1d2b24" border="#3d7a5c" title-color="#8ff0c0" radius="xl" padding="lg">Colours from the reply.</panel>`,
  },
  {
    name: 'Layouts',
    markup: `<sheet><heading level="3">The tide table</heading>
<linear-layout gap="sm"><text>High water at the third bell.</text><text tone="warning">Low water is nobody's business.</text></linear-layout>
<spacer size="md"/>
<grid-layout columns="3" gap="sm"><container><fact label="Mon" value="4.2"/></container><container><fact label="Tue" value="4.6"/></container><container><fact label="Wed" value="5.1"/></container></grid-layout></sheet>
<stack gap="sm"><container>One below</container><container>the other</container></stack>
<image src="/static/logo.svg" width="half" fit="contain" radius="lg" alt="The lighthouse"/>`,
  },
]

export default samples

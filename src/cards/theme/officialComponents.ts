/**
 * Lists the card components that a theme may ask for, each with its texts and the pack it belongs
 * to. The list is built once, when the module loads: `pack` turns short rows of id, description
 * and sample into full records and stamps the same pack id and state key on each row of a group.
 * The two can differ, as with `mini-game` and `minigame`, so one can't stand in for the other. Ids
 * must be written in lower case, since requested names are lower-cased before an exact comparison;
 * an id with a capital would never be found.
 */
export interface OfficialComponent {
  /** Also its tag. */
  id: string
  packId: string
  /** Where the state of a conversation keeps what the component tells. */
  stateKey: string
  description: string
  miniSampleXml: string
}

/**
 * Texts left out of a row become empty strings, so a row with just an id still gives a complete
 * record.
 */
const pack = (packId: string, stateKey: string, components: [id: string, ...texts: string[]][]) =>
  components.map(([id, description = '', miniSampleXml = '']) => ({
    id,
    packId,
    stateKey,
    description,
    miniSampleXml,
  }))

/** The components that a theme may ask for by name. */
export const officialComponents: readonly OfficialComponent[] = [
  ...pack('trpg', 'trpg', [
    ['roll', '擲骰結果，顯示點數與判定。', '<roll dice="1d20" result="17"/>'],
    ['check', '技能檢定，顯示難度與成敗。', '<check skill="察覺" dc="12" result="success"/>'],
    [
      'announcement',
      '醒目地宣告關鍵劇情。',
      '<announcement title="第二幕">鐘聲響了。</announcement>',
    ],
  ]),
  ...pack('battle', 'battle', [
    ['action', '戰鬥中的一次攻擊或技能。', '<action actor="米拉" name="突刺" target="石像"/>'],
    ['damage', '一次傷害的數值與目標。', '<damage target="石像" amount="12" type="fire"/>'],
    ['turn', '進入下一個戰鬥回合。', '<turn number="2" actor="米拉"/>'],
  ]),
  ...pack('inventory', 'inventory', [
    ['loot', '獲得物品的提示。', '<loot item="銅鑰匙" count="1"/>'],
    ['item', '背包裡的一件物品。', '<item name="銅鑰匙" rarity="rare"/>'],
    ['stat', '角色的一項數值。', '<stat label="力量" value="14"/>'],
    ['desc', '物品或數值的說明。', '<desc>齒已磨平。</desc>'],
  ]),
  ...pack('vn', 'vn', [
    ['cg', '解鎖並展示劇情插圖。', '<cg id="harbour" title="港口之夜"/>'],
    ['flag', '記錄劇情分支的狀態。', '<flag name="met-mira" value="true"/>'],
  ]),
  ...pack('mini-game', 'minigame', [
    ['bar', '好感、生命等數值的進度條。', '<bar label="好感" value="64" max="100"/>'],
    ['tag', '標示狀態的彩色小標籤。', '<tag tone="clue">警戒</tag>'],
    ['collapse', '可展開與收合的區塊。', '<collapse title="線索">桌上有兩只杯子。</collapse>'],
    ['result-card', '一局小遊戲的結果卡。', '<result-card title="過關" score="88"/>'],
    ['share-text', '可分享的一句戰績。', '<share-text>我在第七夜找到了燈塔。</share-text>'],
  ]),
]

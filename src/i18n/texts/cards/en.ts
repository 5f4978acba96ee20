/** What the cards in a reply say by themselves. */
const texts = {
  'themeV3.common.copyFailed': 'Copy failed',
  'themeV3.trpg.success': 'Success',
  'themeV3.trpg.fail': 'Fail',
  'themeV3.trpg.awaitingRoll': 'Awaiting player roll',
  'themeV3.battle.nextTurn': 'Next turn',
  'themeV3.battle.current': 'Now: {name}',
  'themeV3.statusbar.round': 'Round {n}',
  'themeV3.inventory.rarityCommon': 'Common',
  'themeV3.inventory.rarityRare': 'Rare',
  'themeV3.inventory.rarityEpic': 'Epic',
  'themeV3.inventory.rarityLegendary': 'Legendary',
  'themeV3.inventory.typeWeapon': 'Weapon',
  'themeV3.inventory.typeArmor': 'Armor',
  'themeV3.inventory.typeConsumable': 'Consumable',
  'themeV3.inventory.typeKey': 'Key',
  'themeV3.inventory.typeMisc': 'Misc',
  'themeV3.inventory.lootTitle': 'New find',
  'themeV3.inventory.capacity': 'Capacity',
  'themeV3.inventory.equipment': 'Equipment',
  'themeV3.inventory.items': 'Items',
  'themeV3.inventory.none': '(none)',
  'themeV3.inventory.unnamed': '(unnamed)',
  'themeV3.inventory.empty': 'Backpack is empty',
  'themeV3.minigame.shareScreenshot': 'Share screenshot',
  'themeV3.minigame.generating': 'Generating…',
  'themeV3.minigame.longPressToSave': 'Long-press to save the screenshot',
  'themeV3.minigame.screenshotFailed': 'Failed to generate, please try again',
  'themeV3.minigame.copy': 'Copy',
  'themeV3.minigame.copied': 'Copied',
  'themeV3.minigame.copyEmpty': 'Nothing to copy',
  'themeV3.minigame.copyFailed': 'Copy failed',
  'themeV3.vnCg.drawing': 'Drawing…',
  'themeV3.vnCg.drawFailed': 'Failed to draw: ',
  'themeV3.vnCg.retry': 'Retry',
  'themeV3.vnCg.unlockedTitle': 'Unlocked CG ({n})',
  'themeV3.html.copied': 'Copied',
  'themeV3.html.confirm': 'Confirm',
  'themeV3.html.filled': 'Filled in',
  'themeV3.html.expand': 'Show more',
  'themeV3.html.tab': 'Tab {n}',
} as const

/**
 * Names in braces are slots for values and must survive rewording: {name} in battle.current, {n}
 * in statusbar.round, vnCg.unlockedTitle and html.tab. With n = 3 the round text reads "Round 3".
 * The text of vnCg.drawFailed ends in a colon and a space, so more text can follow it directly;
 * trimming the space would glue the two together.
 */
export default texts

/**
 * The default export makes this file a module, which is what lets the block extend the existing
 * module instead of declaring a new one.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Some wording occurs under two keys, such as "Copied" for minigame and html, so changing one
     * leaves the other as it was.
     */
    cards: typeof texts
  }
}

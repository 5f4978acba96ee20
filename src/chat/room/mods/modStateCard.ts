import type { Component } from 'vue'

/**
 * Draws what a mod remembers, in the mod's own look. Its properties are `data`, `modId`,
 * `enabledVersion`, `theme` and `template`, or `loading` alone. The mods bring it.
 */
export const modStateCard: Component | undefined = undefined

/*
 * Pairs each tag of an HTML card with the class that draws it, and hands the pairs to the
 * browser's registry when the exported function is called.
 */
import { HcAlert } from './HcAlert'
import { HcBar } from './HcBar'
import { HcBtn } from './HcBtn'
import { HcCollapse } from './HcCollapse'
import { HcForm } from './HcForm'
import { HcInput } from './HcInput'
import { HcItem, HcList } from './HcList'
import { HcMeter } from './HcMeter'
import { HcCheckbox, HcRadio } from './HcOptions'
import { HcStat } from './HcStat'
import { HcTab, HcTabs } from './HcTabs'
import { HcTag } from './HcTag'

/**
 * Custom element names must be lower case and contain a hyphen, or define throws.
 */
const elements: Record<string, CustomElementConstructor> = {
  'hc-btn': HcBtn,
  'hc-bar': HcBar,
  'hc-stat': HcStat,
  'hc-tag': HcTag,
  'hc-collapse': HcCollapse,
  'hc-radio': HcRadio,
  'hc-checkbox': HcCheckbox,
  'hc-input': HcInput,
  'hc-form': HcForm,
  'hc-meter': HcMeter,
  'hc-tabs': HcTabs,
  'hc-tab': HcTab,
  'hc-list': HcList,
  'hc-item': HcItem,
  'hc-alert': HcAlert,
}

/** Makes the elements of HTML cards known to the page, once. */
export function registerHtmlCardComponents() {
  // Defining a name twice throws, so tags already taken are passed over and repeated calls do
  // nothing.
  for (const [tag, element] of Object.entries(elements))
    if (!customElements.get(tag)) customElements.define(tag, element)
}

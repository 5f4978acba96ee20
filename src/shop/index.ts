export { default as CheckinRemind } from './CheckinRemind'
export { default as TrialPopup } from './TrialPopup'
export { default as WinbackPopup } from './WinbackPopup'

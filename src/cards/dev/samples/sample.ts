/** A reply of the gallery. Files in this folder export a list of them and join by being there. */
export interface CardSample {
  name: string
  markup: string
}

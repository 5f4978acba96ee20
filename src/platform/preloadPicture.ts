/** Resolves when the picture can be drawn without delay. Rejects when it can't be had. */
export function preloadPicture(url: string): Promise<void> {
  const picture = new Image()
  picture.src = url
  return picture.decode()
}

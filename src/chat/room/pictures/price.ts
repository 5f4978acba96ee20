/** What a picture of a message costs, in points. */
export const picturePrice = 15

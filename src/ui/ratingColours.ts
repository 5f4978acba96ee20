/** Of the badges that say for whom something is made. */
export const ratingColours: Record<string, string> = {
  G: '#4CAF50',
  PG: '#2196F3',
  PG12: '#FF9800',
  PG15: '#FF5722',
  R18: '#F44336',
}

export const otherRating = '#666'

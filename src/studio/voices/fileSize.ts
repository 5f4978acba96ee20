/**
 * Writes a byte count in steps of 1024, so 1023 stays in bytes.
 */
const kilobyte = 1024

/** 512 B, 1.5 KB, 10.0 MB */
export function formatFileSize(bytes: number): string {
  if (bytes < kilobyte) return `${bytes} B`
  if (bytes < kilobyte ** 2) return `${(bytes / kilobyte).toFixed(1)} KB`
  return `${(bytes / kilobyte ** 2).toFixed(1)} MB`
}

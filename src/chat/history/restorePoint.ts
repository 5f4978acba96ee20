/**
 * What stays of a conversation is always a run from its first message. A tap on a message that
 * stays takes it and all that follows away; a tap on one that goes keeps everything up to it.
 */
export const keptAfterTap = (kept: number, index: number) => (index < kept ? index : index + 1)

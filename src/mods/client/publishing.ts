/*
 * Submits, withdraws and deletes the user's own mods. Each change goes through sendOnce; when a
 * failure leaves open whether it took effect, the user's mods are listed again, and the call
 * succeeds if the wanted state already holds.
 */
import { listAuthorMods } from './authorMods'
import { sendModRequest, sendOnce } from './modRequest'

/** A mod of the user as the service has it by now. */
const findOwn = async (modId: string) => (await listAuthorMods()).find((mod) => mod.modId === modId)

/** Publishes this version, or has it reviewed. */
export const submitAuthorMod = (modId: string, expectedVersion: string) =>
  sendOnce(
    () =>
      sendModRequest('POST', '/ai/mod/submit', {
        data: { modId, expectedVersion, writeContractVersion: 'mod.author.submit.v1' },
      }),
    async () => {
      const mod = await findOwn(modId)
      return mod?.status === 1 || mod?.lastPublishedVersion === expectedVersion
    },
  )

export const unpublishAuthorMod = (modId: string) =>
  sendOnce(
    () => sendModRequest('POST', '/ai/mod/unpublish', { data: { modId } }),
    async () => (await findOwn(modId))?.status === 4,
  )

/**
 * Absence from the list proves the deletion. A list that can't be fetched proves nothing, and the
 * first error is thrown.
 */
export const deleteAuthorMod = (modId: string) =>
  sendOnce(
    () => sendModRequest('POST', '/ai/mod/delete', { data: { modId } }),
    async () => !(await findOwn(modId)),
  )

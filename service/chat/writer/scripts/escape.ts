export { escapeHtml } from '../../../frame/escapeHtml'

/** What people wrote, as text within card markup, which knows no entities. */
export const escapeCard = (text: string) => text.replaceAll('<', '‹').replaceAll('>', '›')

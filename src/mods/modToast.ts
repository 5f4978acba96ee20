import { toast } from '@/ui/dialogs/toast'

/** How mod screens tell what came of a tap. */
export const modToast = (text: string) => toast({ text, duration: 1700 })

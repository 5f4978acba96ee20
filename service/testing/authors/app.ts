/*
 * Runs the app's own forms for one tab, mounted on a renderer that draws nothing, and hands them
 * out as fields to write in. `enter` signs somebody in, one of the functions in `write` opens the
 * page of a kind and returns its `Writing`, and `leave` goes elsewhere. The page stack ties these
 * together: a page lives as long as it is in there, and whoever waits for one gives up when the
 * stack is empty. Dialogs aren't answered here, so a caller has to do that while a promise of
 * these functions is pending.
 */
import { createPinia, setActivePinia } from 'pinia'
import { computed, createRenderer, watch, type Ref } from 'vue'
import { endExpiredSession, useSession } from '@/account'
import { signIn } from '@/account/signIn'
import { onSessionEnded } from '@/api/endedSession'
import { createEditor } from '@/mods/editor/editor'
import { navigateBack, switchTab } from '@/platform/pages'
import { createPage, stack, type OpenPage } from '@/platform/pages/openPages'
import { pageKey } from '@/platform/pages/hooks'
import { startAnew } from '@/platform/startAnew'
import { onStoredElsewhere, storedText } from '@/platform/storage'
import { useComposer } from '@/roleHome/comments/useComposer'
import { useThread } from '@/roleHome/comments/useThread'
import { emptyRole } from '@/stories/creator/form'
import { createCreator } from '@/stories/creator/useCreator'
import { roleDraft, startDraft } from '@/studio/draft'
import { usePublishing } from '@/studio/wizard/publish/usePublishing'
import { useShownRole } from '@/studio/wizard/publish/useShownRole'
import { useRoleForm } from '@/studio/wizard/settings/useRoleForm'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'

// The app as one tab of a browser runs it, without the looks of its pages.
setActivePinia(createPinia())
const session = useSession()
onSessionEnded((sentence) => void endExpiredSession(sentence))
onStoredElsewhere('accountId', () => {
  // `Browser` tells the tab that made the change as well, so only another account than the
  // session's starts the app anew.
  if (storedText('accountId') !== session.accountId) startAnew()
})

const nothing = () => ({})
/**
 * Vue needs these operations to mount at all. With empty nodes and no parents, setup, watchers and
 * unmounting still run as on a real page.
 */
const { createApp } = createRenderer<object, object>({
  ...{ createElement: nothing, createText: nothing, createComment: nothing },
  ...{ setText: nothing, setElementText: nothing, patchProp: nothing },
  ...{ insert: nothing, remove: nothing, parentNode: () => null, nextSibling: () => null },
})

/** Opens a page on top. It closes when the app goes elsewhere. */
function openPage<Shown>(query: Record<string, string>, setup: (page: OpenPage) => Shown): Shown {
  const route = { path: '', bar: 'custom', component: () => Promise.reject() } as const
  const page = createPage(route, `/?${new URLSearchParams(query)}`)
  stack.value = [...stack.value, page]
  // Filled before the return, since `mount` runs `setup` synchronously.
  let shown!: Shown
  const app = createApp({
    setup() {
      shown = setup(page)
      return () => null
    },
  })
  // The page has to be provided before mounting, because setup may already inject it.
  app.provide(pageKey, page).mount({})
  // Made outside any component, this watcher ends with nothing else, so it stops itself once its
  // page has left the stack.
  const stop = watch(stack, (pages) => {
    if (pages.includes(page)) return
    stop()
    app.unmount()
  })
  return shown
}

/** Which one of its kind is written. */
export interface Thing {
  /** Empty for a new one. */
  id: string
  /** Its page has been loaded anew. */
  isReloaded?: boolean
}

/** A form that somebody writes in. */
export interface Writing {
  readonly fields: Record<string, Ref<string>>
  /** The thing, once the service has it. */
  id: () => string
  /** Gives it to the service, with whatever else that needs. */
  send: () => Promise<unknown>
  /** Leaves it and its words. */
  giveUp?: () => void
}

const fieldsOf = <Form extends object>(form: () => Form, ...names: (keyof Form & string)[]) =>
  Object.fromEntries(
    names.map((name) => [
      name,
      computed({
        // Asks for the form at each access, so a field follows along when the form object is
        // replaced.
        get: () => form()[name] as string,
        set: (text) => void (form()[name] = text as Form[typeof name]),
      }),
    ]),
  )

/** Whoever leaves meanwhile waits for nothing any more. */
async function until(holds: () => unknown) {
  // Waits 100 ms before the first look, too, so that work just begun can show a dialog or set its
  // state.
  do await new Promise((next) => setTimeout(next, 100))
  while (isShown() && !holds())
  // Never settles, so nothing after an `until` runs for a page that is gone. Callers need a limit
  // of their own, as `Tab` has with its `patience`.
  if (!isShown()) await new Promise(() => {})
}

async function writeRole({ id, isReloaded }: Thing): Promise<Writing> {
  async function showRole() {
    const query = { ...(id && { roleId: id }) }
    const role = openPage(query, () => ({ ...useShownRole(), ...usePublishing() }))
    // A dialog may still be open when the role is here, and its answer can change what is shown.
    await until(() => role.isHere.value && !shownDialog())
    return role
  }
  // Only a new role that wasn't reloaded starts a draft. After a reload the tab's own draft has to
  // stay, as it may hold words that were never sent.
  if (!id && !isReloaded) startDraft({ roleSex: 'man' })
  let role = id && !isReloaded ? await showRole() : undefined
  const required = ['roleName', 'roleWelcome', 'roleDesc', 'roleDetailDesc'] as const
  // Lies on top of the role's page where there is one, so that going back in `send` uncovers that
  // page.
  let settings: ReturnType<typeof useRoleForm> | undefined = openPage({}, useRoleForm)
  return {
    get fields() {
      return settings ? fieldsOf(() => settings!.form.value, ...required, 'userName') : {}
    },
    id: () => roleDraft().characterRoleId ?? '',
    async send() {
      if (!settings) return
      const { form, merge } = settings
      // Fills only what is empty, so no written word is replaced.
      for (const name of required) form.value[name] ||= 'Odette'
      form.value.roleVisibility = 'private'
      merge()
      // Unset before the first wait: meanwhile `fields` is empty, so nobody types into a closed
      // form, and a second `send` returns at once.
      settings = undefined
      await navigateBack()
      // A new or reloaded role has no page yet. It gets one at the first sending and keeps it for
      // later ones.
      role ??= await showRole()
      await role.publish()
      // Whoever left during publishing would otherwise find a page on the stack again.
      if (isShown()) settings = openPage({}, useRoleForm)
    },
  }
}

async function writeStory({ id }: Thing): Promise<Writing> {
  const query = { ...(id && { premiseId: id }) }
  const { form, loading, loadStory, publish } = openPage(query, createCreator)
  // Not awaited, because the wait below also covers the dialogs that loading may show, and ends
  // for good if the page is left.
  if (id) void loadStory()
  await until(() => loading.value === 'done' && !shownDialog())
  return {
    fields: fieldsOf(() => form, 'title', 'subtitle', 'description', 'storyGoal', 'openingText'),
    id: () => id,
    send() {
      form.coverImage ||= '/cover.svg'
      form.title ||= 'Untitled'
      // Adds to the text instead of replacing it, so its words stay. Even an empty description
      // gets to 24 characters, and an empty opening text to 12 with the next line.
      if (form.description.length < 20) form.description += ' She keeps a lighthouse.'
      if (form.openingText.length < 10) form.openingText += ' It is dark.'
      if (!form.roles.length) form.roles.push({ ...emptyRole(), name: 'Iris' })
      return publish()
    },
  }
}

async function writeMod({ id }: Thing): Promise<Writing> {
  const editor = openPage({ ...(id && { modId: id }) }, (page) => createEditor(page, () => null))
  const { mod, form, loading, saving, newerVersion, unsaved } = editor
  // Answers in the author's place as soon as there is a question, with 'both' for each
  // contradiction, so that neither side's words are dropped.
  watch(newerVersion.question, (question) =>
    question?.settle(question.contradictions.map(() => ({ choice: 'both' }))),
  )
  if (id) await editor.load()
  await until(() => loading.value === 'done')
  // Comes after loading, so a draft is offered against the mod as the service has it.
  await unsaved.offer()
  return {
    fields: {
      ...fieldsOf(() => form, 'name', 'description'),
      ...fieldsOf(() => form.industryFields, 'mainPrompt'),
    },
    id: () => mod.modId,
    async send() {
      form.name ||= 'Untitled'
      form.category ||= 'utility'
      await saving.saveDraft()
      // An overtaken save shows in the notice, not as an error, so sending goes on until the newer
      // version has been dealt with.
      if (saving.notice.value?.isOvertaken) await newerVersion.catchUp()
    },
    giveUp: unsaved.forget,
  }
}

async function writeComment({ id }: Thing): Promise<Writing> {
  const composer = openPage({ roleId: id }, () => useComposer(useThread(id)))
  return {
    fields: fieldsOf(() => composer, 'text'),
    id: () => id,
    send: composer.send,
    giveUp: () => void (composer.text = ''),
  }
}

export const write = { role: writeRole, story: writeStory, mod: writeMod, comment: writeComment }
export type Kind = keyof typeof write

/**
 * `signIn` gets a ready answer in place of a call, so no fault on the line can stop it.
 */
export const enter = (accountId: string, accountToken: string) =>
  signIn({ ask: async () => ({ statusCode: 200, data: { accountId, accountToken } }) })

export const leave = () => switchTab('/pages/chat/main')
export { answerDialog, shownDialog }
export const isShown = () => stack.value.length > 0

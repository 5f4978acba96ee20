import { computed, inject, provide, type ComputedRef, type InjectionKey } from 'vue'
import { noDefinitions, type Definitions, type Resolvers } from '../registry'
import { composeResolvers } from '../resolvers'

/** How replies are drawn below a role's theme. */
export interface CardLook {
  /** Belongs on the container of every reply of the role, plain ones included. */
  scopeClass: string
  /** The role's theme gives its scenes a ground. */
  hasTheme: boolean
  resolvers: Resolvers
  definitions: Definitions
  templateTags: ReadonlySet<string>
}

export const plainLook = (scopeClass = ''): CardLook => ({
  scopeClass,
  hasTheme: false,
  resolvers: composeResolvers(),
  definitions: noDefinitions,
  templateTags: new Set(),
})

const key: InjectionKey<ComputedRef<CardLook>> = Symbol('card look')

export const provideCardLook = (look: ComputedRef<CardLook>) => provide(key, look)
export const useCardLook = () => inject(key, () => computed(() => plainLook()), true)

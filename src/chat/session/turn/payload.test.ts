/*
 * Checks how prepareChatPayload fills, trims and judges a turn frame, and how
 * operationKindFromPayload names the kind of turn from its flags.
 */
import { expect, test } from 'vitest'
import { operationKindFromPayload } from './kind'
import { prepareChatPayload } from './payload'

/**
 * The numeric account id passes as present, whereas a numeric conversationId, as in the second row
 * below, counts as missing.
 */
const complete = { conversationId: 'c1', accountId: 7, clientTurnId: 't1' }

test.each<[object, string[]]>([
  [{}, []],
  [{ conversationId: 12 }, ['conversationId']],
  [{ accountId: null, clientTurnId: '' }, ['accountId', 'clientTurnId']],
  [{ rewrite: true }, ['chatId']],
  [{ contine: true }, []],
  [{ supportsOperationOutcome: true, clientOperationId: ' ' }, ['clientOperationId']],
])('a payload with %j lacks %j', (input, missing) => {
  const { ok, missingFields } = prepareChatPayload({ ...complete, ...input })
  expect({ ok, missingFields }).toEqual({ ok: !missing.length, missingFields: missing })
})

test('what only some turns carry is left out of the others', () => {
  const keysOf = (input: object) =>
    Object.keys(prepareChatPayload({ ...complete, ...input }).payload)
  // The string 'true' is not the boolean, and blanks trim to nothing, so neither input adds a key.
  const plain = keysOf({ supportsOperationOutcome: 'true', resumeFromOperationId: '  ' })
  expect(plain.join()).toBe(
    'conversationId,storyId,message,model,thinkingDepth,rewrite,contine,presetCmd,accountId,' +
      'language,chatId,clientTurnId,ackToken,supportsPassBlock',
  )
  // Slicing works because the optional keys are spread in after the fixed ones.
  expect(
    keysOf({ supportsOperationOutcome: true, resumeFromOperationId: 'op' }).slice(plain.length),
  ).toEqual([
    'resumeFromOperationId',
    'supportsOperationOutcome',
    'clientOperationId',
    'operationKind',
  ])
})

// A message with text turns a continue into a send, and an explicit operationKind wins over the
// flags.
test.each([
  [{}, 'send'],
  [{ rewrite: true }, 'rewrite'],
  [{ contine: true, message: ' ' }, 'continue'],
  [{ contine: true, message: 'And then?' }, 'send'],
  [{ rewrite: true, operationKind: 'CONTINUE' }, 'continue'],
  [{ rewrite: true, operationKind: 'retry_generation' }, 'retry_generation'],
])('%j is a %s', (payload, kind) => expect(operationKindFromPayload(payload)).toBe(kind))

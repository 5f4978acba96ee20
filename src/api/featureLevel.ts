/** The newest card markup that this client can draw. */
export const XMLV3_SUPPORTED_FEATURE_LEVEL = 4
export const XMLV3_FEATURE_LEVEL_HEADER = 'X-XMLV3-Feature-Level'

export function buildXMLV3FeatureHeaders() {
  return { [XMLV3_FEATURE_LEVEL_HEADER]: String(XMLV3_SUPPORTED_FEATURE_LEVEL) }
}

/** Whether a card that asks for a level can be drawn here. */
export function getXMLV3Compatibility(
  options: { xmlV3MinFeatureLevel?: unknown } = {},
  clientLevel: unknown = XMLV3_SUPPORTED_FEATURE_LEVEL,
) {
  const clientFeatureLevel = readLevel(clientLevel)
  const minFeatureLevel = readLevel(options.xmlV3MinFeatureLevel)
  return {
    clientFeatureLevel,
    minFeatureLevel,
    canRender: clientFeatureLevel >= minFeatureLevel,
  }
}

function readLevel(value: unknown): number {
  const level = Number(value)
  return Number.isFinite(level) && level > 0 ? Math.floor(level) : 1
}

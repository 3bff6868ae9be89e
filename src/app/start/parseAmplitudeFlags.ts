/** The shell's experiments as it hands them over: JSON, or nothing worth reading. */
export function parseAmplitudeFlags(text: string | undefined): unknown {
  if (!text || text === 'null') return {};
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

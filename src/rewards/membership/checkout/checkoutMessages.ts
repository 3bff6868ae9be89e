/** What the checkout page tells the app. */
export const QvProCoreWebViewTopic = { QV_PRO_NAVIGATION: 'qv_pro_navigation' } as const;
export const QvProCoreWebViewMethod = { QV_PRO_SUCCESS: 'QV_PRO_SUCCESS' } as const;

/** Web pages reach the app through a handler of this name, which wraps what they say. */
export const CORE_WEB_VIEW_HANDLER = 'coreWebView';

const isCoreWebViewEnvelope = (value: unknown): value is { topic?: unknown; method?: unknown } =>
  typeof value === 'object' && value !== null && ('topic' in value || 'method' in value);

/** What a message is about, whether it came wrapped or not. */
function normalizeBridgeEnvelope(topic: string, method: string, payload: unknown) {
  if (topic !== CORE_WEB_VIEW_HANDLER || method !== 'POST' || !isCoreWebViewEnvelope(payload)) return { topic, method };
  return {
    topic: typeof payload.topic === 'string' ? payload.topic : topic,
    method: typeof payload.method === 'string' ? payload.method : method,
  };
}

export function isSubscriptionSuccess(...message: Parameters<typeof normalizeBridgeEnvelope>): boolean {
  const { topic, method } = normalizeBridgeEnvelope(...message);
  return topic === QvProCoreWebViewTopic.QV_PRO_NAVIGATION && method === QvProCoreWebViewMethod.QV_PRO_SUCCESS;
}

import type { AccountBridge } from '../bridge/account';
import type { SessionListener } from '../bridge/nativeEventListener';

/** One subscription to the account module's session at a time; after `cancel` it can be set anew. */
export function createSessionSubscription(account: Pick<AccountBridge, 'subscribeSession'>, onChange: SessionListener) {
  let current: { isSet: Promise<(() => void) | undefined> } | undefined;
  /** The module knows a subscription only by its product, so the old one must be gone before a new one starts. */
  let former: Promise<unknown> = Promise.resolve();

  return {
    async set() {
      if (!current) {
        const subscription = {
          isSet: former.then(() =>
            account.subscribeSession((session) => {
              if (current === subscription) onChange(session);
            }),
          ),
        };
        current = subscription;
      }
      const subscription = current;
      const remove = await subscription.isSet.catch((error: unknown) => {
        console.error('The account module refused to tell of the session:', String(error));
      });
      if (!remove && current === subscription) current = undefined;
    },
    cancel() {
      const ended = current;
      current = undefined;
      if (!ended) return;
      former = ended.isSet.then(
        (remove) => remove?.(),
        () => undefined,
      );
    },
  };
}

import { type ComponentType, useEffect, useState } from 'react';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { renewSite } from './renewSite';

export type LazyPart<Props extends object> = ComponentType<Props> & {
  /** Loads the code ahead of the first drawing. */
  preload(): Promise<unknown>;
};

interface LazyPartOptions {
  Loading?: ComponentType;
  /** Without its code there is nothing to show: the frame around it says so. Otherwise the part's place stays empty. */
  isIndispensable?: boolean;
}

const Nothing = () => null;

/** Chromium doesn't ask again for code that it has failed to get once, until the site is loaded anew. */
export class LostCode extends Error {}

/**
 * A part whose code loads when it is first drawn, and that draws at once when the code is there. `React.lazy` would keep
 * the customer waiting: a fallback, once drawn, stays for 300 ms however soon the code arrives.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { Loading = Nothing, isIndispensable = false }: LazyPartOptions = {},
): LazyPart<Props> {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;
  /** The same without a limit. */
  let arrival: Promise<ComponentType<Props>> | undefined;

  async function loadOnce() {
    try {
      loaded = await load();
      return loaded;
    } catch (error) {
      // The next one who needs it tries again.
      loading = undefined;
      throw error;
    }
  }
  // Who comes after the limit has waited enough, unless the code has come since.
  const preload = () => (loading ??= withTimeLimit({ promise: (arrival = loadOnce()) }));

  function Part(props: Props) {
    const [Content, setContent] = useState(() => loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (Content) return;
      const draw = (component: ComponentType<Props>) => setContent(() => component);
      preload()
        .catch(renewSite)
        .then(draw, (error: unknown) => {
          if (!isIndispensable) errorReporting.captureException(error);
          setFailure({ error });
          // It may only be late.
          arrival?.then(draw, () => undefined);
        });
    }, [Content]);

    if (Content) return <Content {...props} />;
    if (failure && isIndispensable)
      throw new LostCode('The code of a page could not be loaded', { cause: failure.error });
    return failure ? null : <Loading />;
  }
  return Object.assign(Part, { preload });
}

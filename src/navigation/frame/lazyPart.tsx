import { type ComponentType, useEffect, useState } from 'react';
import { errorReporting } from '#/shell/vendors/errorReporting';

export type LazyPart<Props extends object> = ComponentType<Props> & {
  /** Loads the code ahead of the first drawing. */
  preload(): Promise<unknown>;
};

interface Substitutes {
  Loading?: ComponentType;
  Failed?: ComponentType;
}

const Nothing = () => null;

/**
 * A part whose code loads when it is first drawn, and that draws at once when the code is there. `React.lazy` would keep
 * the customer waiting: a fallback, once drawn, stays for 300 ms however soon the code arrives.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { Loading = Nothing, Failed = Nothing }: Substitutes = {},
): LazyPart<Props> {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;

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
  const preload = () => (loading ??= loadOnce());

  function Part(props: Props) {
    const [Content, setContent] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Content) return;
      preload().then(
        (component) => setContent(() => component),
        (error: unknown) => {
          errorReporting.captureException(error);
          setHasFailed(true);
        },
      );
    }, [Content]);

    if (Content) return <Content {...props} />;
    return hasFailed ? <Failed /> : <Loading />;
  }
  return Object.assign(Part, { preload });
}

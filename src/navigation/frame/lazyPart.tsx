import { type ComponentType, useEffect, useState } from 'react';
import { errorReporting } from '#/shell/vendors/errorReporting';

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
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (Content) return;
      preload().then(
        (component) => setContent(() => component),
        (error: unknown) => {
          if (!isIndispensable) errorReporting.captureException(error);
          setFailure({ error });
        },
      );
    }, [Content]);

    if (Content) return <Content {...props} />;
    if (failure && isIndispensable) throw failure.error;
    return failure ? null : <Loading />;
  }
  return Object.assign(Part, { preload });
}

import { useEffect, useState } from 'react';

const measure = () => ({ width: globalThis.innerWidth || 0, height: globalThis.innerHeight || 0 });

/** In pixels. */
export function useBrowserWindowSize() {
  const [size, setSize] = useState(measure);

  useEffect(() => {
    const update = () => setSize(measure());
    update();
    const events = ['resize', 'orientationchange'];
    for (const event of events) window.addEventListener(event, update, { passive: true });
    return () => {
      for (const event of events) window.removeEventListener(event, update);
    };
  }, []);
  return size;
}

import type { View } from 'react-native';

const ATTRIBUTE = 'aria-description';

/** The library passes no description on to the page. */
export const spokenDescription = (description: string | undefined) => ({
  ref(view: View | null) {
    const control = view as unknown as HTMLElement | null;
    if (description) control?.setAttribute(ATTRIBUTE, description);
    else control?.removeAttribute(ATTRIBUTE);
  },
});

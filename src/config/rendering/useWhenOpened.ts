import { useWhenShown } from './useWhenShown';

/**
 * Runs once for each subject: when the view is opened and when there is a new one. A kept view that comes back runs its
 * effects again, but not this one. Without a subject nothing runs.
 */
export function useWhenOpened<Subject>(subject: Subject | undefined, run: (subject: Subject) => void) {
  useWhenShown(subject, (isBack) => {
    if (!isBack && subject !== undefined) run(subject);
  });
}

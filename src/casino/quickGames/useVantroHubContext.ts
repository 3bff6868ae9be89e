import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStoredText } from '#/config/storage/useStoredText';

const IS_HIDDEN = 'casino/isHubButtonHidden';

/** Whether the customer allows the floating button with the casino's quick games, and what changes that. */
export function useVantroHubContext() {
  const { storage } = useDependencies();
  const showButton = useStoredText(IS_HIDDEN) !== 'true';
  return { showButton, toggleButton: () => storage.setItem(IS_HIDDEN, String(showButton)) };
}

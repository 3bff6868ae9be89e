import { useRoute } from '@react-navigation/native';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';

/** Where a customer comes in they are nobody yet; every other page gets their session. */
export function useWebviewAuthCheck() {
  const { name } = useRoute();
  return { requiresAuthentication: !ENTRY_ROUTES.includes(name) };
}

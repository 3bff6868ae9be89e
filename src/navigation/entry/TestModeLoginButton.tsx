import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';

/** Starts a session without the log-in page, on the mock server. */
export default function TestModeLoginButton(props: ButtonProps) {
  const { accountManager } = useDependencies();
  return <Button {...props} onInteraction={() => void accountManager.getSession('Normal')} />;
}

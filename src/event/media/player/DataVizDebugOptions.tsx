import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { addDeveloperMenuItem } from '#/shell/developerMenu';
import { playerEvents } from './playerMessages';

const errors = [
  { action: 'error.not_logged_in', errorText: 'Log in to watch this event.' },
  { action: 'error.api.insufficient_funding', errorText: 'Deposit to watch this event.' },
  { action: 'error.player.unavailable', errorText: 'This event can’t be watched right now.' },
];
const samples = {
  errors: errors.map((payload) => ({ action: payload.action, message: { type: 'error', payload } })),
  analytics: [...playerEvents.keys()].map((action) => ({ action, message: { action } })),
};

const OptionButton = (props: ButtonProps) => (
  <Button
    type="tertiary"
    backgroundGradientOverride="transparent"
    underlayColor="#FFFFFF10"
    fontSize="tinycopy"
    marginLeft={0}
    marginRight={0}
    marginTop={0}
    marginBottom={0}
    {...props}
  />
);

interface DataVizDebugOptionsProps {
  hasError: boolean;
  /** Takes a message as if the player's page had posted it. */
  post(message: unknown): void;
}

/** Lets developers see what the app makes of a player's messages. It comes and goes by the developer menu. */
export function DataVizDebugOptions({ hasError, post }: DataVizDebugOptionsProps) {
  const { runtimeEnv } = useDependencies();
  const [isShown, setIsShown] = useState(false);
  const [isMinimised, setIsMinimised] = useState(false);
  const [list, setList] = useState<keyof typeof samples>();
  useEffect(() => {
    if (runtimeEnv.target === EnvironmentFlag.PROD) return;
    addDeveloperMenuItem('Player Messages', () => setIsShown((wasShown) => !wasShown));
  }, [runtimeEnv]);
  if (!isShown) return null;
  const close = () => setList(undefined);
  return (
    <Column absolute top={0} right={0} zIndex={1} padding="smaller" alignChildren="end">
      <OptionButton
        text={isMinimised ? 'Expand' : 'Minimise'}
        marginBottom="smaller"
        onInteraction={() => setIsMinimised(!isMinimised)}
      />
      {!isMinimised && (
        <>
          {hasError ? (
            <OptionButton text="Clear error" onInteraction={() => post({ type: 'error' })} />
          ) : (
            <OptionButton text="Trigger error" onInteraction={() => setList('errors')} />
          )}
          <OptionButton text="Trigger analytic" onInteraction={() => setList('analytics')} />
        </>
      )}
      <Modal isVisible={list !== undefined} onTapOutside={close} touchableWithoutFeedback>
        <Column height={400} padding="base" backgroundColor="content">
          <ScrollView>
            {samples[list ?? 'errors'].map(({ action, message }) => (
              <Button
                key={action}
                type="naked"
                fontSize="default"
                text={action}
                onInteraction={() => {
                  post(message);
                  close();
                }}
              />
            ))}
          </ScrollView>
        </Column>
      </Modal>
    </Column>
  );
}

/*
 * A full-width button that reads the state of its collapsible from context and asks to flip it
 * when pressed. The caller's props come last, so an `onPress` given here replaces the toggle.
 */
import { isWeb } from '#/config/platform/platformChecks';
import { Pressable, type PressableProps } from '../press/Pressable';
import { useCollapsible } from './CollapsibleProvider';

/** Opens and closes the panel of its collapsible. */
export function CollapsibleTrigger(props: PressableProps) {
  const { isOpen, disabled, toggle, uid } = useCollapsible();
  // Off the web this is false, which spreads as nothing. The id must match the one that
  // `CollapsiblePanel` builds.
  const ofWebPage = isWeb && {
    'aria-controls': `${uid}-panel`,
    style: { cursor: disabled ? 'not-allowed' : 'pointer' } as object,
  };
  return (
    <Pressable
      role="button"
      id={`${uid}-trigger`}
      aria-expanded={isOpen}
      aria-disabled={disabled}
      isDisabled={disabled}
      width="100%"
      bg="backgroundTransparent"
      color="contentDefault"
      border={0}
      p="space0"
      onPress={toggle}
      {...ofWebPage}
      {...props}
    />
  );
}

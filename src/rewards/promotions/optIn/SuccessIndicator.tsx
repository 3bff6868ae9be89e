import { useEffect, useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { announce } from '#/design-system/accessibility/announce';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';

/** In the place of a button that has just done its work: the tick fades in. */
export function SuccessIndicator(layout: Omit<ButtonProps, 'children' | 'type'>) {
  const text = LocalisedString('promotions.disabledOptInButtonText');
  useEffect(() => announce(text), [text]);
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsVisible(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <Button {...layout} type="secondary" accessibilityLabel={text}>
      <AnimatableView isVisible={isVisible}>
        <Icon name="tickCircle" size={16} fill="link" testID="successIcon" />
      </AnimatableView>
    </Button>
  );
}

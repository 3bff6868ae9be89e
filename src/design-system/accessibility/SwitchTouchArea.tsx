import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HiddenTouchArea } from './HiddenTouchArea';
import { touchSlop } from './touchSlop';

interface SwitchTouchAreaProps {
  isOn: boolean;
  onChange: ((isOn: boolean) => void) | undefined;
  disabled: boolean | undefined;
  /** The platform's switch. */
  children: ReactNode;
}

/** The smallest that a platform draws it. */
const SWITCH_SIZE = { height: 20, width: 40 };

/** Switches are too low to be hit with ease: a touch just beside one turns it, too. */
export const SwitchTouchArea = ({ isOn, onChange, disabled, children }: SwitchTouchAreaProps) => (
  <View>
    <HiddenTouchArea
      disabled={disabled}
      hitSlop={touchSlop(SWITCH_SIZE.height, SWITCH_SIZE.width)}
      onPress={() => onChange?.(!isOn)}
    />
    {children}
  </View>
);

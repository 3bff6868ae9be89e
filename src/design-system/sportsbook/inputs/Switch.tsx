import { Switch as NativeSwitch } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { SwitchTouchArea } from '../../accessibility/SwitchTouchArea';
import { switchOnce } from '../../layers/doublePress';

const tracks = {
  usual: { on: 'radioChecked', off: 'switchOff' },
  reward: { on: 'success', off: 'rewardSwitchOff' },
} as const;

interface SwitchProps {
  checked: boolean;
  onValueChange: (isChecked: boolean) => void;
  disabled?: boolean;
  look?: keyof typeof tracks;
  accessibilityLabel?: string;
  testID?: string;
}

/** An on/off toggle. The caller holds the value. */
export function Switch({ checked, look = 'usual', ...props }: SwitchProps) {
  const { backgroundColors, textColors } = useStyleTheme();
  return (
    <SwitchTouchArea isOn={checked} disabled={props.disabled} onChange={props.onValueChange}>
      <NativeSwitch
        {...props}
        value={checked}
        onValueChange={switchOnce(props.onValueChange)}
        style={props.disabled && { opacity: 0.5 }}
        trackColor={{ false: backgroundColors[tracks[look].off], true: backgroundColors[tracks[look].on] }}
        thumbColor={textColors.light}
        // The library's own name for the thumb while it is on, in a browser.
        {...{ activeThumbColor: textColors.light }}
      />
    </SwitchTouchArea>
  );
}

import { Switch as NativeSwitch } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { SwitchTouchArea } from '../../accessibility/SwitchTouchArea';

interface SwitchProps {
  checked: boolean;
  onValueChange: (isChecked: boolean) => void;
  disabled?: boolean;
  /** Of the track while it is on. */
  color?: 'radioChecked' | 'success';
  accessibilityLabel?: string;
  testID?: string;
}

/** An on/off toggle. The caller holds the value. */
export function Switch({ checked, color = 'radioChecked', ...props }: SwitchProps) {
  const { backgroundColors, textColors } = useStyleTheme();
  return (
    <SwitchTouchArea isOn={checked} disabled={props.disabled} onChange={props.onValueChange}>
      <NativeSwitch
        {...props}
        value={checked}
        style={props.disabled && { opacity: 0.5 }}
        trackColor={{ false: backgroundColors.switchOff, true: backgroundColors[color] }}
        thumbColor={textColors.light}
        // The library's own name for the thumb while it is on, in a browser.
        {...{ activeThumbColor: textColors.light }}
      />
    </SwitchTouchArea>
  );
}

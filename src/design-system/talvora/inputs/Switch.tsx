import type { Ref } from 'react';
import { Switch as NativeSwitch, type View } from 'react-native';
import { SwitchTouchArea } from '../../accessibility/SwitchTouchArea';
import { tokenMappers } from '../../styles/tokenMappers';
import { Stack } from '../layout/Stack';
import { useTheme } from '../TalvoraProvider';
import { BodyText } from '../text/BodyText';

export interface SwitchProps {
  on?: boolean;
  /** Gets the new value. The caller passes it back as `on`. */
  onChange?: (isOn: boolean) => void;
  disabled?: boolean;
  label?: string;
  /** Where the label stands; a hidden one is for screen readers only. */
  labelPosition?: 'left' | 'right' | 'hidden';
  /** The row that holds label and switch. */
  ref?: Ref<View>;
}

export function Switch({ on = false, onChange, disabled = false, label, labelPosition = 'right', ref }: SwitchProps) {
  const { colors } = useTheme();
  const looks = tokenMappers.switch();
  const offTrack = colors[looks[disabled ? 'disabled' : 'default'].background];
  const onTrack = colors[looks[disabled ? 'disabled' : 'checked'].background];
  return (
    <Stack direction="column" align="start">
      <Stack
        ref={ref}
        direction={labelPosition === 'right' ? 'row-reverse' : 'row'}
        align="center"
        gap="space2"
        wrap={false}
      >
        {labelPosition !== 'hidden' && label && <BodyText color="contentDefault">{label}</BodyText>}
        <SwitchTouchArea isOn={on} disabled={disabled} onChange={onChange}>
          <NativeSwitch
            testID="switch-component"
            accessibilityLabel={label}
            disabled={disabled}
            value={on}
            onValueChange={onChange}
            thumbColor={colors.coreWhite}
            // The thumb while it is on, in a browser.
            {...{ activeThumbColor: colors.coreWhite }}
            trackColor={{ false: offTrack, true: onTrack }}
            ios_backgroundColor={offTrack}
          />
        </SwitchTouchArea>
      </Stack>
    </Stack>
  );
}

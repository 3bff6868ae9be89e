import { useState } from 'react';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { Checkbox as TokenKitCheckbox } from '../../talvora/inputs/Checkbox';
import { TalvoraProvider } from '../../talvora/TalvoraProvider';
import { Box } from '../layout/Box';
import { Touchable } from '../press/Touchable';

interface CheckboxProps {
  /** Read when it is first drawn only. */
  initialValue: boolean;
  onValueChange: (isChecked: boolean) => void;
  accessibilityLabel?: string;
}

const TOUCH_SIZE = 49;

/** A checkbox that keeps its own value. */
export function Checkbox({ initialValue, onValueChange, accessibilityLabel }: CheckboxProps) {
  const { type } = useStyleTheme();
  const [isChecked, setIsChecked] = useState(initialValue);
  const theme = type === SportsbookThemeMode.LIGHT ? THEMES.sportsbook : THEMES.sportsbookDark;

  function toggle() {
    onValueChange(!isChecked);
    setIsChecked(!isChecked);
  }

  return (
    <Touchable
      width={TOUCH_SIZE}
      height={TOUCH_SIZE}
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked }}
      accessibilityLabel={accessibilityLabel}
      onInteraction={toggle}
    >
      {/* One control: the drawn box is its picture. The margin balances the room that it keeps for a label. */}
      <Box interactionEnabled={false} accessibilityHideChildren marginLeft="siblingSpace">
        <TalvoraProvider theme={applyNativeThemeTransforms(theme)}>
          <TokenKitCheckbox checked={isChecked} tabIndex={-1} accessibilityRole="none" />
        </TalvoraProvider>
      </Box>
    </Touchable>
  );
}

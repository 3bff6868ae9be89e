import { useContext } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { styleUtils, type IconSize } from '../../styles/styleUtils';
import { useTheme } from '../TalvoraProvider';
import { TextSurroundingsContext } from '../text/textSurroundings';

interface LoaderProps extends Omit<ActivityIndicatorProps, 'size'> {
  size?: IconSize;
  /** What a screen reader says. */
  label?: string;
}

/** A spinner for work of unknown length, in the colour of the text around it. */
export function Loader({ size = 'md', label, ...props }: LoaderProps) {
  const theme = useTheme();
  const surroundings = useContext(TextSurroundingsContext);
  return (
    <ActivityIndicator
      size={styleUtils.getIconSize(size)}
      color={surroundings.color ?? theme.colors.contentBrandPrimary}
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      {...props}
    />
  );
}

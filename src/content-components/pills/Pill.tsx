import { Box, Pill as KitPill } from '#/design-system/talvora';
import { Icon, type IconProps } from '../theme/Icon';

interface PillProps {
  label: string;
  onPress: () => void;
  isActive: boolean;
  /** Stands before the label, in its own colours. */
  iconProps?: IconProps;
}

const ICON_SIZE = 16;

/** One filter in a row of them. */
export const Pill = ({ label, onPress, isActive, iconProps }: PillProps) => (
  <KitPill label={label} selected={isActive} onPress={onPress}>
    {iconProps && (
      // The pill sets its content as text, where a view stands on the base line.
      <Box width={ICON_SIZE} height={ICON_SIZE} top={3}>
        <Icon {...iconProps} />
      </Box>
    )}
    {label}
  </KitPill>
);

import { markShape } from '#/design-system/sportsbook/icons/brandIcons';
import { drawing } from '#/design-system/talvora/icon/drawing';

const Logo = drawing({ areas: markShape });

interface LogoFallbackProps {
  width?: number;
  height?: number | string;
}

/** Stands in for a logo that can't be shown. */
export const LogoFallback = (props: LogoFallbackProps) => <Logo {...props} testID="fallback-image-icon-image" />;

import type { ReactNode } from 'react';
import { DisplaySize, displaySize, useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Row } from '#/design-system/sportsbook/layout/Row';

interface TeamPlayerLogoProps {
  logo?: string;
  size: number;
  name?: string;
  children?: ReactNode;
  paddingRight?: number;
  marginRight?: number;
}

/** Up to this width a window has no room for logos. */
export const NARROW_WINDOW = 375;

/** The logo of a team or player before what is said of it. */
export function TeamPlayerLogo({
  logo,
  size,
  name,
  children,
  paddingRight = 10,
  marginRight = 4,
}: TeamPlayerLogoProps) {
  const { width } = useDisplayDimensions();
  return (
    <Row shrink alignChildren="center" paddingRight={paddingRight}>
      {logo && width > NARROW_WINDOW ? (
        <Image
          src={logo}
          alt={name ? `${name} Logo` : 'Logo'}
          resizeMode="contain"
          style={{ width: size, height: size, marginRight }}
        />
      ) : null}
      {children}
    </Row>
  );
}

/** For rows that know both names: a small display has room for the short one only. */
export function generateDisplayName(shortName: string | undefined, fullName: string | undefined): string {
  return shortName && displaySize() === DisplaySize.SMALL ? shortName : (fullName ?? '');
}

import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';

const sizeWords = { xs: 'XSmall', sm: 'Small', md: 'Medium', lg: 'Large', xl: 'XLarge', xxl: 'XxLarge' } as const;
export type TypographySize = keyof typeof sizeWords;

/** One size, or one for each range of widths. */
export type ResponsiveSize<Size extends TypographySize = TypographySize> = Size | readonly Size[];

type Roles = TypographyRole | TypographyRole[];

/** Applies `convert` to each size of a list; a list of one counts as its only entry. */
function mapResponsive(size: ResponsiveSize, convert: (size: TypographySize) => string) {
  const sizes: readonly TypographySize[] = typeof size === 'string' ? [size] : size;
  const [first, ...others] = sizes.map(convert) as TypographyRole[];
  return first === undefined ? [] : others.length === 0 ? first : [first, ...others];
}

interface SizeOption {
  size?: ResponsiveSize;
}
interface ButtonOptions extends SizeOption {
  strong?: boolean;
}
interface BodyOptions extends ButtonOptions {
  strikethrough?: boolean;
}

const weightWord = (strong: boolean) => (strong ? 'Strong' : 'Regular');
const mapperOf =
  (family: string) =>
  ({ size = 'md' }: SizeOption = {}): Roles =>
    mapResponsive(size, (one) => `${family}${sizeWords[one]}`);

/** The names of type styles; each name is a key of every typographic group of the theme. */
export const typographyMappers = {
  typographyBody({ size = 'md', strong = false, strikethrough = false }: BodyOptions = {}): Roles {
    const ending = `${weightWord(strong)}${strikethrough ? 'Strikethrough' : ''}`;
    return mapResponsive(size, (one) => `body${sizeWords[one]}${ending}`);
  },
  typographyButton({ size = 'md', strong = false }: ButtonOptions = {}): Roles {
    return mapResponsive(size, (one) => `button${sizeWords[one]}${weightWord(strong)}`);
  },
  typographyHeader: mapperOf('heading'),
  typographyJumbo: mapperOf('jumbo'),
  typographyLabel: mapperOf('label'),
  typographyMeta: mapperOf('metadata'),
};

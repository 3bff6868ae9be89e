import { typographyMappers, type ResponsiveSize } from '../../styles/typographyMappers';
import { Text, type TextProps } from './Text';

interface SizedProps<Size extends 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl'> extends Omit<TextProps, 'typography'> {
  size?: ResponsiveSize<Size>;
}
interface ButtonTextProps extends SizedProps<'xs' | 'sm' | 'md' | 'lg'> {
  strong?: boolean;
}
interface BodyTextProps extends SizedProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'> {
  strong?: boolean;
  strikethrough?: boolean;
}

export const BodyText = ({ size, strong, strikethrough, ...props }: BodyTextProps) => (
  <Text typography={typographyMappers.typographyBody({ size, strong, strikethrough })} {...props} />
);
export const ButtonText = ({ size, strong, ...props }: ButtonTextProps) => (
  <Text typography={typographyMappers.typographyButton({ size, strong })} {...props} />
);
export const HeaderText = ({ size, ...props }: SizedProps<'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) => (
  <Text typography={typographyMappers.typographyHeader({ size })} {...props} />
);
export const JumboText = ({ size, ...props }: SizedProps<'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) => (
  <Text typography={typographyMappers.typographyJumbo({ size })} {...props} />
);
export const LabelText = ({ size, ...props }: SizedProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'>) => (
  <Text typography={typographyMappers.typographyLabel({ size })} {...props} />
);
export const MetaDataText = ({ size, ...props }: SizedProps<'sm' | 'md'>) => (
  <Text typography={typographyMappers.typographyMeta({ size })} {...props} />
);

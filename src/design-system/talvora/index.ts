/** The public surface of the token kit: screens import its components from here, the kit's own modules never do. */
export { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
export { TalvoraProvider, useTheme } from './TalvoraProvider';

export { BodyText } from './text/BodyText';
export { ButtonText } from './text/ButtonText';
export { HeaderText } from './text/HeaderText';
export { JumboText } from './text/JumboText';
export { LabelText } from './text/LabelText';
export { MetaDataText } from './text/MetaDataText';
export { Text } from './text/Text';

export { Icon } from './icon/Icon';
export { Checkbox } from './inputs/Checkbox';
export { Box } from './layout/Box';
export { Card } from './layout/Card';
export { CardContent } from './layout/CardContent';
export { Flex } from './layout/Flex';
export { Grid } from './layout/Grid';
export { GridItem } from './layout/GridItem';
export { Image } from './layout/Image';
export { Loader } from './layout/Loader';
export { Stack } from './layout/Stack';
export { View } from './layout/View';
export { Pressable } from './press/Pressable';
export { Touchable } from './press/Touchable';

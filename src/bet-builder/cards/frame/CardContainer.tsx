import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Under a card whose choices can't be had. */
export const CardError = ({ message }: { message: string }) => (
  <Column width="100%" paddingY="small">
    <Text textAlign="center" backgroundColor="warningSubtle" paddingX="smaller" accessibilityRole="alert">
      {message}
    </Text>
  </Column>
);

interface CardContainerProps extends Pick<
  BoxStyleProps,
  'fill' | 'marginY' | 'paddingX' | 'paddingTop' | 'paddingBottom' | 'alignChildren'
> {
  children: ReactNode;
  hasBorder?: boolean;
  /** What went wrong. */
  error?: string;
}

/** The frame of every card. */
export function CardContainer({ children, hasBorder = true, error, ...layout }: CardContainerProps) {
  const borderColor = hasBorder ? 'default' : 'transparent';
  return (
    <Column
      width="100%"
      backgroundColor="content"
      marginY="smaller"
      paddingX="screenEdge"
      paddingTop="base"
      paddingBottom="siblingSpace"
      alignChildren="center"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderTopColor={borderColor}
      borderBottomColor={borderColor}
      {...layout}
    >
      {children}
      {error ? <CardError message={error} /> : null}
    </Column>
  );
}

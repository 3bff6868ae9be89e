/*
 * Nests the strong title inside the body text, so that both wrap as one paragraph. The space after
 * the title belongs to it and goes away when there is no title.
 */
import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { Flex } from '../layout/Flex';
import { BodyText } from '../text/BodyText';

interface MessageTextProps {
  title: string | undefined;
  color: ColorToken;
  children: ReactNode;
}

/** The title runs into the text. */
export function MessageText({ title, color, children }: MessageTextProps) {
  return (
    <Flex wrap flex={1}>
      <BodyText color={color} flexShrink={1}>
        {title && <BodyText strong>{title} </BodyText>}
        {children}
      </BodyText>
    </Flex>
  );
}

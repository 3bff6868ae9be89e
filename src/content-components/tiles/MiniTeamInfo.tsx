/*
 * Stacks a team's logo, main text and an optional quieter line in a centred column.
 */
import { BodyText, Box, Flex, LabelText } from '#/design-system/talvora';
import { Icon } from '../theme/Icon';
import { LogoFallback } from './LogoFallback';

interface MiniTeamInfoProps {
  /**
   * Missing or empty, it leaves out the logo and its space. An address that can't be drawn gets
   * the fallback in a box of the same size, so the text doesn't move.
   */
  iconUrl?: string;
  mainText: string;
  subText?: string;
}

const LOGO_SIZE = 14;

/** A team in a few letters, with its logo. */
export const MiniTeamInfo = ({ iconUrl, mainText, subText }: MiniTeamInfoProps) => (
  <Flex direction="column" align="center">
    {!!iconUrl && (
      <Box width={LOGO_SIZE} height={LOGO_SIZE}>
        <Icon srcType="url" src={iconUrl} FallbackComponent={<LogoFallback width={LOGO_SIZE} height={LOGO_SIZE} />} />
      </Box>
    )}
    <BodyText strong fontSize="fontSize030">
      {mainText}
    </BodyText>
    {!!subText && (
      <LabelText color="contentSubtle" fontSize="fontSize020">
        {subText}
      </LabelText>
    )}
  </Flex>
);

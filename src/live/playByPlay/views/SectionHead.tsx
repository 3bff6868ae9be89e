/*
 * Lays out the pressable row that opens and closes a section: an optional logo, the caller's
 * content, the live dot, the scores and an arrow. It keeps no open state of its own: a press only
 * calls onExpanded, and the arrow turns once the caller passes a changed expanded back in. The
 * scores are also joined to the spoken label, so "Inning 1" with teams A on 7 and B without a
 * score is read as "Inning 1, A 7, B 0".
 */
import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useIsNarrow } from '#/design-system/sportsbook/display/useIsNarrow';
import { LiveDot } from './LiveDot';
import type { SectionTeam } from '../data/placeScore';

export interface HeadProps {
  expanded: boolean;
  onExpanded(): void;
  /**
   * A floor and not a fixed height, so content that needs more room can make the head taller.
   */
  minHeight: number;
}

/**
 * Border widths given here are spread after the head's own and replace them. Left out, the bottom
 * line shows only while the section is open; a 0 removes it in both states.
 */
interface SectionHeadProps extends HeadProps, Pick<BoxStyleProps, 'borderTopWidth' | 'borderBottomWidth'> {
  /** For screen readers: what the head opens, and how it stands. */
  label: string;
  /** At the start. */
  children: ReactNode;
  logoUrl?: string;
  inPlay?: boolean;
  /** Left, then right. */
  teams?: readonly SectionTeam[];
}

const logoStyle = { width: 32, height: 32 };

/** A team's score as a column under its name. */
const TeamScore = ({ abbr, score = 0 }: SectionTeam) => (
  <Column minWidth={32} alignChildren="center">
    <Text fontSize="smallcopy" fontVariation="condensed" color="contentSubtle">
      {abbr}
    </Text>
    <Text fontSize="subheading" fontVariation="bold">
      {score}
    </Text>
  </Column>
);

/**
 * The hook runs on each render of the name, whatever the width, so the order of hooks stays the
 * same.
 */
export const SectionName = ({ children }: { children?: string }) => (
  <Text fontSize={useIsNarrow() ? 'default' : 'title'} fontVariation="bold" numberOfLines={1}>
    {children}
  </Text>
);

/** The head of a section: a press anywhere on it opens or closes. */
export const SectionHead = ({
  label,
  children,
  logoUrl,
  inPlay = false,
  teams = [],
  expanded,
  onExpanded,
  ...box
}: SectionHeadProps) => (
  <Touchable
    direction="row"
    alignChildren="center"
    gap="small"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    backgroundColor="content"
    borderBottomWidth={expanded ? 1 : 0}
    borderBottomColor="default"
    borderTopColor="default"
    {...box}
    accessibilityRole="button"
    accessibilityState={{ expanded }}
    accessibilityLabel={[label, ...teams.map(({ abbr, score = 0 }) => `${abbr} ${score}`)].join(', ')}
    onInteraction={onExpanded}
  >
    {logoUrl && <Image src={logoUrl} resizeMode="contain" style={logoStyle} />}
    <Column fill>{children}</Column>
    {inPlay && <LiveDot size={8} />}
    {teams.map((team, index) => (
      <TeamScore key={index} {...team} />
    ))}
    <Icon name={expanded ? 'arrowUp' : 'arrowDown'} size={20} fill="link" />
  </Touchable>
);

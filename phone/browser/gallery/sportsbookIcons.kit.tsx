/*
 * Shows the icon sets as wrapped tables, each cell an icon above its name. The sections differ in
 * the set and the sizes they pass; one table component does the drawing, turning the keys of a set
 * into icon names.
 */
import { actionIcons } from '#/design-system/sportsbook/icons/actionIcons';
import { artwork } from '#/design-system/sportsbook/icons/artwork';
import { brandIcons } from '#/design-system/sportsbook/icons/brandIcons';
import { contentIcons, leagueIcons, sportIcons } from '#/design-system/sportsbook/icons/contentIcons';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { illustrations } from '#/design-system/sportsbook/icons/illustrations';
import { liveActivityIllustrations } from '#/design-system/sportsbook/icons/liveActivityIllustrations';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GalleryKit } from './galleryTypes.ts';

interface IconTableProps {
  icons: object;
  /**
   * Typed loosely because the table reads the keys alone; the values of a set are not used here.
   */
  cell?: number;
  size?: number;
  width?: number;
}

/**
 * Despite its name, the rest object `size` holds both `size` and `width`. Spreading it passes on
 * just what the caller gave: brand icons get neither prop, artwork gets `width` 140 inside a cell
 * of 160.
 */
function IconTable({ icons, cell = 80, ...size }: IconTableProps) {
  return (
    <Row flexWrap="wrap" gap="siblingSpace" backgroundColor="content" padding="siblingSpace" borderRadius="default">
      {Object.keys(icons).map((name) => (
        <Column key={name} width={cell} minHeight={52} alignChildren="center" contentPosition="end" gap="smaller">
          <Icon name={toIconName(name)} {...size} />
          <Text fontSize="tinylabel" color="subCopy" numberOfLines={1}>
            {name}
          </Text>
        </Column>
      ))}
    </Row>
  );
}

export default {
  title: 'Icons',
  sections: {
    Actions: () => <IconTable icons={actionIcons} size={24} />,
    Contents: () => <IconTable icons={contentIcons} size={24} />,
    'Sports and leagues': () => <IconTable icons={{ ...sportIcons, ...leagueIcons }} size={24} />,
    'Marks and signs': () => <IconTable icons={brandIcons} cell={160} />,
    // Merging two sets by spread means a name found in both would show once, at its first
    // position.
    Illustrations: () => <IconTable icons={{ ...illustrations, ...liveActivityIllustrations }} cell={160} />,
    Artwork: () => <IconTable icons={artwork} cell={160} width={140} />,
  },
} satisfies GalleryKit;

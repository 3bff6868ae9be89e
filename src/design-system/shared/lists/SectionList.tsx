import { SectionList as NativeSectionList, type SectionListProps as NativeSectionListProps } from 'react-native';
import { Box } from '../../sportsbook/layout/Box';
import type { Space } from '../../sportsbook/styles/styleProps';

type PassedOn = 'sections' | 'keyExtractor' | 'renderItem' | 'renderSectionHeader' | 'stickySectionHeadersEnabled';

interface SectionListProps<Item, Section> extends Pick<NativeSectionListProps<Item, Section>, PassedOn> {
  paddingTop?: Space;
}

/** A long list in sections. */
export function SectionList<Item, Section>({ paddingTop = 0, ...props }: SectionListProps<Item, Section>) {
  return (
    <Box fill paddingTop={paddingTop}>
      <NativeSectionList {...props} />
    </Box>
  );
}

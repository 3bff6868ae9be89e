import { Grid } from '#/design-system/talvora';
import { ContentCardWithLink, type ContentCardWithLinkProps } from './ContentCardWithLink';

interface ContentCardWithLinkGridProps<Content> {
  contents: readonly Content[];
  /** Nothing for content that has no card. */
  getPropsForContentCardWithLink(content: Content): ContentCardWithLinkProps | undefined;
}

/** Cards in two columns, without gaps for content that has none. */
export const ContentCardWithLinkGrid = <Content,>({
  contents,
  getPropsForContentCardWithLink,
}: ContentCardWithLinkGridProps<Content>) => (
  <Grid columns={2} gap="space05">
    {contents.map((content, index) => {
      const card = getPropsForContentCardWithLink(content);
      return card && <ContentCardWithLink key={`${index}-${card.displayTitle}`} {...card} />;
    })}
  </Grid>
);

import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PAGINATION_INCREMENT } from '../model/searchConstants';

interface PageControlProps {
  direction: 'prev' | 'next';
  disabled: boolean;
  onPress(): void;
}

function PageControl({ direction, disabled, onPress }: PageControlProps) {
  const color = disabled ? 'disabled' : 'link';
  const icon = <Icon name={direction === 'prev' ? 'arrowLeft' : 'arrowRight'} size={10} fill={color} />;
  return (
    <Touchable
      direction="row"
      height={44}
      minWidth={72}
      alignChildren="center"
      contentPosition="center"
      gap="smaller"
      disabled={disabled}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      onInteraction={onPress}
    >
      {direction === 'prev' && icon}
      <Text color={color}>{QVLocalisedString(`search.pagination.${direction}`)}</Text>
      {direction === 'next' && icon}
    </Touchable>
  );
}

interface SearchPaginationProps {
  /** Of the first result on the page. */
  pageIndex: number;
  totalResults: number;
  requestSearchResultsPreviousPage(): void;
  requestSearchResultsNextPage(): void;
}

export function SearchPagination({
  pageIndex,
  totalResults,
  requestSearchResultsPreviousPage,
  requestSearchResultsNextPage,
}: SearchPaginationProps) {
  const page = Math.floor(pageIndex / PAGINATION_INCREMENT) + 1;
  const pages = Math.ceil(totalResults / PAGINATION_INCREMENT);
  const spansPage = useSmallOrNativeDisplayOnly();
  return (
    <Row
      alignSelf={spansPage ? undefined : 'center'}
      alignChildren="center"
      contentDistribution="space-between"
      gap="base"
      paddingX="screenEdge"
      paddingY="siblingSpace"
    >
      <PageControl direction="prev" disabled={page <= 1} onPress={requestSearchResultsPreviousPage} />
      <Text>
        <Text fontVariation="bold">{page}</Text>
        {` ${QVLocalisedString('search.pagination.of')} ${pages}`}
      </Text>
      <PageControl direction="next" disabled={page >= pages} onPress={requestSearchResultsNextPage} />
    </Row>
  );
}

import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { CardError } from '../frame/CardContainer';
import { SubCardRow } from '../frame/SubCardRow';
import { SubCardTitleWithLine } from '../frame/SubCardTitleWithLine';
import { type LineChangeMethod, LineSlider } from './LineSlider';
import { canMoveLine } from './lineValues';

interface LineSubCardProps {
  title: string;
  picture?: ReactNode;
  line: Partial<LineOption> | undefined;
  /** For a screen reader. */
  description: string;
  period: string;
  isLast: boolean;
  isEditingLine: boolean;
  toggleExpandLineEdit(): void;
  onLineChange(value: number, method: LineChangeMethod): void;
  /** What went wrong with the last line. */
  error?: string;
  /** Its choices. */
  children: ReactNode;
}

/** A bet with a line of its own. A press on its title opens and closes the line's editor. */
export function LineSubCard(props: LineSubCardProps) {
  const { title, picture, line, description, period, isLast, isEditingLine, toggleExpandLineEdit } = props;
  const { onLineChange, error, children } = props;
  const titleWithLine = <SubCardTitleWithLine plainTitle={title} selectedLine={line?.value} />;
  return (
    <Column width="100%">
      <SubCardRow
        picture={picture}
        title={
          canMoveLine(line) ? (
            <Touchable
              direction="row"
              minHeight={44}
              gap="smaller"
              alignChildren="center"
              onInteraction={toggleExpandLineEdit}
              accessibilityRole="button"
              accessibilityLabel={description}
              accessibilityState={{ expanded: isEditingLine }}
            >
              <Column fill>{titleWithLine}</Column>
              <Icon name={isEditingLine ? 'arrowUp' : 'arrowDown'} width={16} height={16} fill="link" />
            </Touchable>
          ) : (
            titleWithLine
          )
        }
        isLast={isLast}
      >
        {children}
      </SubCardRow>
      {isEditingLine && canMoveLine(line) && (
        <LineSlider line={line} templateName={title} period={period} onChange={onLineChange} />
      )}
      {error && <CardError message={error} />}
    </Column>
  );
}

/*
 * Lays out one bet as a row with its title, picture and choices, and puts the line's slider and an
 * error message beneath it when there are any. Whether the editor is open is decided by the
 * parent: a press on the title just calls toggleExpandLineEdit, and the new isEditingLine comes
 * back as a prop. Values from the slider go straight to onLineChange and logLineChange, so no
 * state is kept here.
 */
import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { CardError } from '../frame/CardContainer';
import { SubCardRow } from '../frame/SubCardRow';
import { SubCardTitleWithLine } from '../frame/SubCardTitleWithLine';
import { readTitle, type TitleWithLine } from '../frame/subCardTitles';
import { LineSlider } from './LineSlider';
import { canMoveLine } from './lineValues';
import type { LogLineChange } from './useLogLineChange';

interface LineSubCardProps {
  title: string;
  /** Of a title that holds the line. */
  titleWithLine?: TitleWithLine;
  picture?: ReactNode;
  /**
   * May lack its value or its bounds. canMoveLine narrows it to a full LineOption for the slider:
   * a value of 5 with min 5 and max 5, or no value at all, counts as fixed.
   */
  line: Partial<LineOption> | undefined;
  /** For a screen reader. */
  description: string;
  period: string;
  isLast: boolean;
  /**
   * Can be true for a line that can't be moved; the title is then no button and no slider shows,
   * which is why both places ask canMoveLine.
   */
  isEditingLine: boolean;
  toggleExpandLineEdit(): void;
  onLineChange(value: number): void;
  logLineChange: LogLineChange;
  /** What went wrong with the last line. */
  error?: string;
  /** Its choices. */
  children: ReactNode;
}

/** A bet with a line of its own. A press on its title opens and closes the line's editor. */
export function LineSubCard(props: LineSubCardProps) {
  const { title, titleWithLine, picture, line, description, period, isLast, isEditingLine, toggleExpandLineEdit } =
    props;
  const { onLineChange, logLineChange, error, children } = props;
  // Made once, since it stands either inside the button or alone as the title.
  const heading = <SubCardTitleWithLine title={titleWithLine} plainTitle={title} selectedLine={line?.value} />;
  return (
    <Column width="100%">
      <SubCardRow
        picture={picture}
        title={
          canMoveLine(line) ? (
            <Touchable
              direction="row"
              minHeight={44}
              gap="smallest"
              alignChildren="center"
              onInteraction={toggleExpandLineEdit}
              accessibilityRole="button"
              accessibilityLabel={description}
              accessibilityState={{ expanded: isEditingLine }}
            >
              <Column fill>{heading}</Column>
              <Icon name={isEditingLine ? 'arrowUp' : 'arrowDown'} width={12} height={12} fill="link" />
            </Touchable>
          ) : (
            heading
          )
        }
        isLast={isLast}
      >
        {children}
      </SubCardRow>
      {isEditingLine && canMoveLine(line) && (
        <LineSlider
          line={line}
          templateName={titleWithLine ? readTitle(titleWithLine) : title}
          period={period}
          onChange={onLineChange}
          logChange={logLineChange}
        />
      )}
      {error && <CardError message={error} />}
    </Column>
  );
}

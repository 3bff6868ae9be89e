import { SubCardLegs } from '../choice/SubCardLegs';
import { useSubCardOptions } from '../options/useSubCardOptions';
import { LineSubCard } from './LineSubCard';
import { getPeriodOf, getSubCardDescriptions, getTitleWithLine } from './subCardDescriptions';
import type { SubCardProps } from './subCardProps';
import { useLogLineChange } from './useLogLineChange';

interface DynamicLinesSubCardProps extends SubCardProps {
  eventId: string;
  isEditingLine: boolean;
  toggleExpandLineEdit(): void;
}

/** Another line asks for this sub card alone. */
export function DynamicLinesSubCard(props: DynamicLinesSubCardProps) {
  const { subCard, card, meta, eventId, isCardOptionsLoading, isCardOptionsErrored } = props;
  const { title = '', legs, selectedOptions: { lines } = {} } = subCard;
  const logLineChange = useLogLineChange(card.type, title, lines);
  const { changeOptions, ...request } = useSubCardOptions(subCard, card.id, eventId);
  const description = getSubCardDescriptions(subCard, card, meta);

  return (
    <LineSubCard
      title={title}
      titleWithLine={getTitleWithLine(subCard, card)}
      picture={props.picture}
      line={lines}
      description={description}
      period={getPeriodOf(card, meta)}
      isLast={props.isLast}
      isEditingLine={props.isEditingLine}
      toggleExpandLineEdit={props.toggleExpandLineEdit}
      onLineChange={(value) => changeOptions({ lines: { ...lines, value } })}
      logLineChange={logLineChange}
      error={request.isCardOptionsErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
    >
      <SubCardLegs
        legs={legs}
        cardId={card.id}
        cardDescription={description}
        isCardOptionsLoading={isCardOptionsLoading || request.isCardOptionsLoading}
        isCardOptionsErrored={isCardOptionsErrored || request.isCardOptionsErrored}
      />
    </LineSubCard>
  );
}

/*
 * Lists players who share a single line, with one slider above them that moves it for the whole
 * card. The line lives in the store under the card's key: the slider calls changeOptions, and the
 * new value comes back through useCardView into the title, the rows and the spoken descriptions.
 * Nothing is drawn in full until the view, template name, line value and sub cards are all there.
 * The expand button opens the card as a modal without the slider.
 */
import type { GraphSubCard } from '#/services/betBuilder/graphExperience';
import { ExpandButton } from '../../../cards/expansion/ExpandButton';
import { CardFullError } from '../../../cards/frame/CardFullError';
import { CardWithOptions } from '../../../cards/frame/CardWithOptions';
import { LineSlider } from '../../../cards/lines/LineSlider';
import { canMoveLine } from '../../../cards/lines/lineValues';
import { describeGoal } from '../../../cards/lines/subCardDescriptions';
import { useLogLineChange } from '../../../cards/lines/useLogLineChange';
import { getPlayerMeta } from '../../../cards/players/playerMeta';
import { PlayerSubCard } from '../../../cards/players/PlayerSubCard';
import { useCardError } from '../cardErrors';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { SubCardLegs } from '../choice/SubCardLegs';
import { getShownSubCards, useExpandCard } from '../expansion';
import { Period } from '../options/Period';
import { useCardOptions } from '../options/useCardOptions';
import { useCardView } from '../players/useCardView';

/** "${line}+ ${template}" names the places of both. */
export const getOpportunityCardTitle = (cardTitle = '', templateName = '', line: number | string = '') =>
  cardTitle.replace('${line}', () => String(line)).replace('${template}', () => templateName.toLowerCase());

/** Several players, all measured against one line. */
export function StaticLineCard(props: GraphCardProps) {
  const { card, cardGroupId, renderType = 'card' } = props;
  const view = useCardView(props);
  const error = useCardError(props);
  // Uses the card's key, not that of a sub card, which is what makes the line common to all rows.
  const { changeOptions } = useCardOptions({ cardType: card.type, card, cardKey: getCardKey(props), cardGroupId });
  // Undefined as long as there is no view. The hooks below accept that, since they must run before
  // the early return.
  const line = view?.selected.lines;
  const templateName = view?.template?.name;
  const logLineChange = useLogLineChange(card.type, templateName, line);
  // With "${line}+ ${template}", a line of 25 and the template "Passing Yards" this gives "25+
  // passing yards". The replacements are functions so that a dollar sign in the inserted text is
  // taken literally. Missing parts become empty text, but then the check below keeps the title off
  // the screen.
  const title = getOpportunityCardTitle(card.title, templateName, line?.value);
  // The page passes the bare template name, leaving the line out of the modal's title; a group
  // passes the title with the line filled in.
  const expand = useExpandCard(props, renderType === 'card' ? templateName : title, view?.period);
  // The value is compared with undefined because 0 is a line too and must not hide the card.
  if (!view || !templateName || line?.value === undefined || !card.subCards) {
    return renderType === 'card' ? null : <CardFullError />;
  }
  const { period, meta } = view;
  // Keeps rows whose first default player is among the participants of the view. A row without a
  // default player is looked up under an empty id and dropped unless there is an entry for it.
  const isAboutKnownPlayer = ({ defaultOptions }: GraphSubCard) =>
    (defaultOptions?.players?.[0] ?? '') in meta.options.participants.players;
  const orMore = QVLocalisedString('obp.cards.playerSubCard.orMore');
  // The rows are numbered from this filtered list, so the last one drawn is marked as last even if
  // players after it were dropped.
  const shown = getShownSubCards(card.subCards, renderType).filter(isAboutKnownPlayer);
  return (
    <CardWithOptions title={title} renderType={renderType} error={error} options={<Period {...props} />}>
      {renderType !== 'modal' && canMoveLine(line) && (
        <LineSlider
          line={line}
          templateName={templateName}
          period={period}
          onChange={(value) => changeOptions({ type: 'lines', newValue: value })}
          logChange={logLineChange}
        />
      )}
      {shown.map((subCard, index) => {
        // The sub card's title serves as the player's name, while the pictures are found through
        // the player's id.
        const { title: name = '', defaultOptions } = subCard;
        return (
          <PlayerSubCard
            key={subCard.id}
            name={name}
            pictures={getPlayerMeta(meta.options.participants, defaultOptions?.players?.[0]).pictures}
            selectedLine={line.value}
            isLast={index === shown.length - 1}
          >
            <SubCardLegs
              subCard={subCard}
              card={card}
              cardGroupId={cardGroupId}
              cardDescription={describeGoal(name, `${line.value} ${orMore} ${templateName}`, period)}
            />
          </PlayerSubCard>
        );
      })}
      <ExpandButton subCardCount={card.subCards.length} renderType={renderType} onExpand={expand} />
    </CardWithOptions>
  );
}

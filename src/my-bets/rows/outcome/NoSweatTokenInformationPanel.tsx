/*
 * Draws a strip with the token's icon and a short text in one of two forms: a void bet gets the
 * warning colour and a text of its own, any other result the information colour and the text for a
 * lost bet.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { noSweatTokenIcon } from '#/rewards/model/rewardVocabulary';
import { MyBetResult } from '#/services/documents/myBetVocabulary';

/** Whether a no sweat token has given its bonus bet. */
export function NoSweatTokenInformationPanel({ result }: { result: string | undefined }) {
  // An undefined result also takes the lost text, so callers must choose which bets get the panel.
  const isVoid = result === MyBetResult.VOID;
  return (
    <Row
      alignChildren="center"
      gap="siblingSpace"
      marginTop="siblingSpace"
      paddingX="screenEdge"
      paddingY="siblingSpace"
      borderRadius="default"
      backgroundColor={isVoid ? 'warningSubtle' : 'informationBackground'}
    >
      <RewardIcon iconName={noSweatTokenIcon.iconName} />
      <Text shrink color="copy" fontSize="smallcopy" lineHeight={18}>
        {QVLocalisedString(`myBets.rewards.noSweatToken.${isVoid ? 'voidBetInfo' : 'lostBetInfo'}`)}
      </Text>
    </Row>
  );
}

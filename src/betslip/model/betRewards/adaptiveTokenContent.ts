/*
 * Reads the texts of an adaptive token from a JSON string.
 */
import { array, looseObject, optional, parseJson, pipe, safeParse, string } from 'valibot';
import type { AdaptiveTokenContent } from '#/rewards/model/rewardKinds';

const text = optional(string());
/**
 * Any field may be missing, but one of the wrong type fails the whole content.
 */
const ContentSchema = pipe(
  string(),
  parseJson(),
  looseObject({
    betslipName: text,
    title: text,
    group: optional(
      looseObject({
        title: text,
        iconUrl: text,
        learnMoreUrl: text,
        howItWorksBullets: optional(array(string())),
        rewardUsedTag: text,
      }),
    ),
  }),
);

export function getParsedAdaptiveTokenContent(cmsData: string | undefined): AdaptiveTokenContent | undefined {
  // Missing data, broken JSON and wrong types don't throw; they all end as undefined.
  const { success, output } = safeParse(ContentSchema, cmsData);
  return success ? output : undefined;
}

import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventIdOfExperience } from '../../model/bets/betIds';
import { getCurrentExperienceKey } from '../../model/selectors/cardSelectors';

/** The game that the betslip belongs to: the one whose cards were opened last, else that of the page. */
export function useGetEventIdForExperience(): string {
  const ofExperience = getEventIdOfExperience(useStateSelector(getCurrentExperienceKey));
  // "ottersharbors-34000016"
  const eventName = useRouterSelector((state) => state?.route.params?.eventName);
  const ofPage = typeof eventName === 'string' ? eventName.split('-').at(-1) : undefined;
  return ofExperience || ofPage || '';
}

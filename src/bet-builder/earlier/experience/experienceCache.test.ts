/*
 * Checks the two rules of createExperienceCache by writing lists of experiences and reading them
 * back through the same query.
 */
import { gql } from '@apollo/client';
import { expect, it } from 'vitest';
import { createExperienceCache } from './useBetBuilderClient';

it('keeps cards of one id apart, and a later answer takes the place of the former', () => {
  const cache = createExperienceCache();
  const query = gql`
    {
      getActiveExperiences {
        title
        cards {
          id
          text
        }
      }
    }
  `;
  const experience = (title: string) => ({
    __typename: 'Experience',
    title,
    cards: [{ __typename: 'Card', id: '1', text: title }],
  });
  const write = (...titles: string[]) =>
    cache.writeQuery({ query, data: { getActiveExperiences: titles.map(experience) } });

  // Both cards are of type Card with id '1'. Stored under that identity they would share one
  // entry, and both experiences would show the text 'second'.
  write('first', 'second');
  expect(cache.readQuery({ query })).toEqual({ getActiveExperiences: [experience('first'), experience('second')] });
  // The shorter list replaces the two before it; nothing is joined.
  write('third');
  expect(cache.readQuery({ query })).toEqual({ getActiveExperiences: [experience('third')] });
});

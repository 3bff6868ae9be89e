/*
 * Builds the query and the subscription for a game's experience out of nested pieces of GraphQL:
 * the choice structure goes into the sub card, that into the card, and the card into the
 * experience. The pieces are plain strings, and gql parses them only when the documents are first
 * asked for. Both operations select the same fields, so an update can be laid over the answer
 * field by field.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ExperienceQueryData, ExperienceUpdate } from './experienceAnswers';

/**
 * Each piece must stand above those that use it, as the strings are put together while the module
 * loads.
 */
const choiceStructure = /* GraphQL */ `
  operator
  position
  type
  label
  template
  line
`;

const subCard = /* GraphQL */ `
  cardStyle
  choiceStructure { ${choiceStructure} }
  defaultOptions {
    templates
    periods
    players
    teams
    lines { increment max min value }
  }
  displayOrder
  operator
  id
  options {
    templates
    lines { increment max min value }
    players
    periods
    teams
  }
  subType
  tieInclusiveOptions { periods }
  title
`;

/**
 * The template and the ready sub cards select the same fields, so a row filled from a template has
 * the shape of one that was sent.
 */
const card = /* GraphQL */ `
  cardStyle
  staticLines { max min period value }
  choiceStructure { ${choiceStructure} }
  defaultOptions {
    templates
    lines { increment max min value }
    periods
    teams
    players
  }
  displayOrder
  id
  operator
  options {
    templates
    lines { increment max min value }
    periods
    players
    teams
  }
  subCardsTemplate { ${subCard} }
  subCards { ${subCard} }
  tieInclusiveOptions { periods }
  type
  title
`;

/**
 * A field added here is asked for by the query and the subscription alike. Cards are selected
 * twice, since they come both in groups and on the page itself.
 */
const experience = /* GraphQL */ `
  status
  eventName
  hwm
  statusHwm
  competition
  competitionId
  content {
    cardGroups {
      id
      displayOrder
      title
      cardStyle
      cards { ${card} }
    }
    cards { ${card} }
  }
  createdAt
  eventId
  experience
  experienceId
  inPlay
  id
  optionsDescriptions {
    templates { choiceOptions id name }
    periods { description id status }
    players {
      description
      assets { teamLogo headshot }
      id
      status
      teamId
    }
    teams {
      abbr
      assets { headshot teamLogo }
      compositeIds
      description
      id
      side
    }
  }
  sportexEventId
`;

interface AskedEvent {
  eventId: string;
}

/**
 * These types are given by hand. Nothing here compares them with the selected fields, so a change
 * to one needs a look at the other.
 */
interface Documents {
  query: TypedDocumentNode<ExperienceQueryData, AskedEvent>;
  subscription: TypedDocumentNode<ExperienceUpdate, AskedEvent>;
}

let documents: Documents | undefined;

/** A game's cards, and what changes of them. Read when first wanted: the start of the app needs neither. */
export function getExperienceBySportexIdDocuments(): Documents {
  // Filled by the first call and kept for the module's life: later calls give the very same
  // objects, so passing them on at each render changes nothing.
  documents ??= {
    query: gql`
      query getExperience($eventId: String!) {
        getExperienceBySportexId(sportexEventId: $eventId) { ${experience} }
      }
    `,
    subscription: gql`
      subscription getExperienceSubscription($eventId: String!) {
        onUpdateExperienceSportexId(sportexEventId: $eventId) { ${experience} }
      }
    `,
  };
  return documents;
}

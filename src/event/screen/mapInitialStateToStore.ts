import type { EventPageDocument } from '#/services/documents/live/eventPage';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';

/** The odds of the page's document, in the form of the documents that its tabs come with. */
export const mapInitialStateToStore = ({ content, attachments }: EventPageDocument) =>
  layoutEventDocumentParser.parse({ response: { layout: content?.odds, attachments } });

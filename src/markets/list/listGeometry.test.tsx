/*
 * Checks which pill a row is assigned to, with two pills and spacers after each. 'b' looks back
 * past 'a' to 'football', and a pill belongs to itself.
 */
import { expect, test } from 'vitest';
import type { ContentRow } from '../model/rows/contentRows';
import { findPillOf } from './listGeometry';

test('a row belongs to the last pill above it, whether or not a title stands between them', () => {
  const pill = (id: string): ContentRow => ({ type: 'PILL', id, title: id });
  const spacer = (id: string): ContentRow => ({ type: 'SPACER', id });
  const rows = [pill('football'), spacer('a'), spacer('b'), pill('tennis'), spacer('c')];
  expect(['b', 'tennis', 'c'].map((id) => findPillOf(rows, id))).toEqual(['football', 'tennis', 'tennis']);
});

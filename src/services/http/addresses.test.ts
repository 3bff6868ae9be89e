import { expect, test } from 'vitest';
import { addParametersToUrl, path, pathOf, RefusedPath } from './addresses';
import { getResponseAgeHeaders } from './answers';

test('queries are encoded, unset values stay away, lists and zones stay readable', () => {
  const parameters = {
    q: 'a+b@x.com & co',
    betIds: [11, 12],
    timezone: 'America/New_York',
    isOn: false,
    page: 0,
    none: undefined,
    nothing: null,
    nobody: [],
  };
  expect(addParametersToUrl('/search', parameters)).toBe(
    '/search?q=a%2Bb%40x.com%20%26%20co&betIds=11,12&timezone=America/New_York&isOn=false&page=0',
  );
  expect(addParametersToUrl('/search', { none: undefined })).toBe('/search');
  expect(addParametersToUrl('/a?b=1', { flags: ['x', 'y'] })).toBe('/a?b=1&flags=x,y');
});

test('a value stays one segment of the path, whatever it holds; one that would leave it is refused', () => {
  expect(path`/bets/${'../wallet?a=1'}/legs/${7}`).toBe('/bets/..%2Fwallet%3Fa%3D1/legs/7');
  expect(pathOf('v1', 'cards', 'N J', 'event', 12)).toBe('/v1/cards/N%20J/event/12');
  for (const value of ['', '.', '..']) {
    expect(path`/bets/${value}`).toBeInstanceOf(RefusedPath);
    expect(pathOf('bets', value)).toBeInstanceOf(RefusedPath);
  }
});

test('without caching headers the age of an answer is unknown', () => {
  expect(getResponseAgeHeaders({ headers: { 'cache-control': 'public, max-age=5', age: '2' } })).toEqual({
    maxAge: 5,
    age: 2,
  });
  expect(getResponseAgeHeaders({ headers: {} })).toEqual({});
  // A network's default for files.
  expect(getResponseAgeHeaders({ headers: { 'cache-control': 'max-age=2592000' } })).toEqual({});
});

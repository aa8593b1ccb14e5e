/*
 * Checks isOwnPage for pairs of the app's own protocol and a scanned text. The expected results
 * rest on localhost being the configured web host.
 */
import { expect, it, vi } from 'vitest';
import { isOwnPage } from './ownPage';

it.each([
  ['https:', 'https://localhost/class/7', true],
  ['https:', 'http://localhost/class/7', false],
  ['http:', 'http://localhost:8080/class/7', true],
  ['http:', 'https://localhost.example.com/', false],
  ['http:', 'javascript://localhost/%0Aalert(1)', false],
  ['http:', 'localhost', false],
])('an app on %s opens the scanned code %s: %s', (protocol, text, opens) => {
  // Comes before the call because isOwnPage reads location.protocol each time it runs.
  vi.stubGlobal('location', { protocol });
  expect(isOwnPage(text)).toBe(opens);
});

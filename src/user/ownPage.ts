import { settings } from '@/base/settings';

/**
 * Whether a scanned text is a page of the maker's web host. Only secure pages count; an app that is
 * itself served without, as on a developer's machine, takes others of its kind.
 */
export function isOwnPage(text: string): boolean {
  if (!URL.canParse(text)) return false;
  const { protocol, hostname } = new URL(text);
  return hostname === settings.webHost && ['https:', location.protocol].includes(protocol);
}

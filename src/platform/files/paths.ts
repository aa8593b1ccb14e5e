const roots = ['/support', '/documents', '/temp'];

const partsOf = (path: string) => path.split('/').filter((part) => part && part !== '.');

/** Whether a text is a path of the store: below one of its roots, and never out of it again. */
export function isPath(path: string): boolean {
  const parts = partsOf(path);
  return roots.includes(`/${parts[0]}`) && !parts.includes('..');
}

/** The one form of a path under which it is stored. */
export function clean(path: string): string {
  if (!isPath(path)) throw new Error('a path leads out of the file store');
  return `/${partsOf(path).join('/')}`;
}

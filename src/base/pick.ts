/** Random characters out of a set. */
export function pick(set: string, count: number): string {
  const numbers = crypto.getRandomValues(new Uint32Array(count));
  return Array.from(numbers, (each) => set[each % set.length]).join('');
}

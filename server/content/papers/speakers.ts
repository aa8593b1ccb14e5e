/** Who speaks in the scripts of papers and textbooks, and with which kind of voice. */
export type Speaker = 'narrator' | 'woman' | 'man' | 'girl' | 'boy' | 'teacher';

export const speakers: Record<string, Speaker> = {
  narrator: 'narrator',
  W: 'woman',
  M: 'man',
  Girl: 'girl',
  Boy: 'boy',
  Nora: 'girl',
  Felix: 'boy',
  'Mr Hale': 'teacher',
  Mum: 'woman',
  Cook: 'man',
};

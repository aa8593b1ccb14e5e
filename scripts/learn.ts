/** The coach learns from its examples what bad news sounds like. */
import { writeFileSync } from 'node:fs';
import { learn } from '../server/coach/learn.ts';
import { weightsFile } from '../server/coach/resemble.ts';

writeFileSync(weightsFile, learn());

/** The coach learns from its examples what bad news sounds like. */
import { writeFileSync } from 'node:fs';
import { learn } from '../server/partner/learn.ts';
import { weightsFile } from '../server/partner/resemble.ts';

writeFileSync(weightsFile, learn());

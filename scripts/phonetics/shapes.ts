/**
 * How each sound looks when it is spoken alone, for the speech engine: as the app's own voice says it,
 * and the mean of flite's and of espeak-ng's voices.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readWav } from '@/platform/recorder/wav';
import { closeUp } from '@/speech/engine/listen';
import { findSound } from '@/speech/engine/scoreSymbols';
import { type SoundShape, soundShape, writeShape } from '@/speech/engine/soundShape';
import { sounds } from '../../server/content/phonetics/index.ts';
import { run } from '../tools.ts';
import { readTable } from './voice.ts';

/**
 * Collects three shapes for each sound and writes them all to this file at the end. The recording
 * in the folder, four voices of flite and four of espeak-ng pass through the same steps, so their
 * shapes can be compared; the voices of each engine are then averaged. The folder must already
 * hold the MP3 files.
 */
const file = new URL('../../src/speech/engine/soundShapes.json', import.meta.url);

/**
 * A comma parts two phones, and a plus stands where a short vowel is added, before or after the
 * consonant.
 */
const flite = readTable(
  `i:=iy ɪ=ih e=eh æ=ae ɜ:=er ə=ax ʌ=ah u:=uw ʊ=uh ɔ:=ao ɒ=aa ɑ:=aa eɪ=ey aɪ=ay ɔɪ=oy əʊ=ow aʊ=aw
  ɪə=ih,r eə=eh,r ʊə=uh,r p=p b=b+ t=t d=d+ k=k+ g=g+ f=f v=v+ θ=th ð=dh+ s=s z=z ʃ=sh ʒ=zh h=hh r=r+
  tʃ=ch dʒ=jh tr=t,r dr=d,r+ ts=t,s dz=d,z m=m+ n=n+ ŋ=+ng l=l+ w=w+ j=y+`,
);
/**
 * Many consonants are repeated to make them last; others get the vowel @ to lean on.
 */
const espeak = readTable(
  `i:=i: ɪ=I e=E æ=a ɜ:=3: ə=@ ʌ=V u:=u: ʊ=U ɔ:=O: ɒ=0 ɑ:=A: eɪ=eI aɪ=aI ɔɪ=OI əʊ=oU aʊ=aU ɪə=i@
  eə=e@ ʊə=U@ p=ph b=b@ t=t d=d@ k=kh g=g@ f=ffff v=vvvvvv θ=TTTT ð=D@ s=ssss z=zzzzzz ʃ=SSSS ʒ=ZZZZ
  h=h@ r=r@ tʃ=tS dʒ=dZ tr=tr@ dr=dr@ ts=ts dz=dz m=mmmm n=nnnn ŋ=NNNN l=l@ w=w@ j=j@`,
);

/** Looks at the sounds in a folder, and speaks them again with other voices. */
export async function writeShapes(folder: string, work: string) {
  // Every take overwrites these two files, so the takes must follow one another.
  const raw = join(work, 'shape-raw.wav');
  const spoken = join(work, 'shape.wav');
  const look = async (source: string): Promise<SoundShape> => {
    const format = '-af adelay=400:all=1,apad=pad_dur=0.4 -ac 1 -ar 16000'.split(' ');
    await run('ffmpeg', ['-loglevel', 'error', '-y', '-i', source, ...format, spoken]);
    const samples = readWav(new Uint8Array(readFileSync(spoken)).buffer) ?? new Float32Array();
    const sound = findSound(samples);
    // Stops before anything is written, so the old shapes stay.
    if (!sound) throw new Error(`${source} is silent`);
    return soundShape(closeUp(samples, sound, 0.3));
  };
  const shapes: Record<string, string[]> = {};
  for (const { symbol, code } of sounds) {
    // "b+" becomes "b ax0", "+ng" becomes "ax0 ng", and "d,r+" becomes "d r ax0".
    const phones = (flite.get(symbol) ?? '').replace(',', ' ').replace('+', ' ax0 ');
    const byFlite: SoundShape[] = [];
    for (const voice of ['slt', 'awb', 'kal16', 'rms']) {
      const tone = ['--setf', 'duration_stretch=1.7'];
      await run('flite', ['-voice', voice, ...tone, '-p', `pau ${phones} pau`, '-o', raw]);
      byFlite.push(await look(raw));
    }
    const byEspeak: SoundShape[] = [];
    for (const voice of ['en-us', 'en-us+f2', 'en-gb+f4', 'en-gb-x-rp+m3']) {
      await run('espeak-ng', ['-v', voice, '-s', '110', '-w', raw, `[[${espeak.get(symbol)}]]`]);
      byEspeak.push(await look(raw));
    }
    const own = await look(join(folder, `${code}.mp3`));
    // The order is fixed: own voice, flite, espeak-ng.
    shapes[code] = [own, mean(byFlite), mean(byEspeak)].map(writeShape);
  }
  writeFileSync(file, `${JSON.stringify(shapes, null, 2)}\n`);
}

/**
 * Averages cell by cell: 1, 2, 3 and 6 give 3. The first shape sets the size, so all must have the
 * same one; a missing cell would turn the mean into NaN.
 */
const mean = (shapes: SoundShape[]): SoundShape =>
  (shapes[0] ?? []).map((part, quarter) =>
    part.map((_, band) =>
      shapes.reduce((sum, each) => sum + Number(each[quarter]?.[band]) / shapes.length, 0),
    ),
  );

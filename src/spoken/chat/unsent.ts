/**
 * What a student has said stays on the device until the coach has it: a call or a full memory can end
 * the app at any moment.
 */
import { type Codec, field, int, maybe, type RecordOf, record, string } from '@/base/codec';
import { files } from '@/platform/files';
import { evaluateResult } from '@/speech';
import { recordingFolder } from '../recordingFolder';

/** A path by the name of its file: a sign-out leaves the recordings that a text names. */
const recording: Codec<string> = {
  read: (name, path) => `${recordingFolder}/${string.read(name, path)}`,
  write: (path) => path.slice(recordingFolder.length + 1),
};

const unsentSentence = record({
  recording: field('recording', recording),
  /** The stored sentence that it takes the place of. */
  replacedId: maybe(int('replaced_id')),
  /** Missing as long as it isn't scored. */
  analysis: maybe(field('analysis', evaluateResult)),
});
type UnsentSentence = RecordOf<typeof unsentSentence>;

const fileOf = (chatId: number) => `${recordingFolder}/${chatId}.txt`;

export const keepUnsent = (chatId: number, sentence: UnsentSentence): Promise<boolean> =>
  files.keep(fileOf(chatId), JSON.stringify(unsentSentence.write(sentence)));

export const forgetUnsent = (chatId: number) => files.delete(fileOf(chatId));

export async function findUnsent(chatId: number): Promise<UnsentSentence | undefined> {
  try {
    const sentence = unsentSentence.read(JSON.parse((await files.text(fileOf(chatId))) ?? ''));
    return sentence.analysis || files.isFile(sentence.recording) ? sentence : undefined;
  } catch {
    return undefined;
  }
}

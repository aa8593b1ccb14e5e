/** What is told of every scored recording, and of every one that couldn't be scored. */
import { reportError } from '@/base/errorReporter';
import { Statistics } from '@/base/Statistics';
import type { EvaluateEntity } from './EvaluateEntity';
import type { EvaluateResult } from './EvaluateResult';

const engineTypes: Record<string, string> = { zhiyan: '4', singsound: '2' };

export const tellScore = ({ from, score }: EvaluateResult): void =>
  tell({
    status: 'success',
    type: engineTypes[from] ?? '-1',
    score: Number.isInteger(score) ? score.toFixed(1) : String(score),
    code: '0',
    msg: '评测正确',
  });

/** An error's code is the type of the engine, a hyphen, and the engine's own code. */
export function tellFailure(
  errorCode: string,
  errorMsg: string,
  { recordType }: EvaluateEntity,
  errorMethod: 'record' | 'file',
): void {
  reportError(
    '引擎报错',
    { errorCode, speech: 'zhiyan' },
    { errorCode, errorMsg, errorCore: recordType, errorMethod },
  );
  const pieces = errorCode.split('-');
  const code = String(pieces.at(-1));
  tell({
    status: 'error',
    type: String(pieces[0]),
    score: '-1',
    code,
    msg: errorMsg,
    IdError: `${code}_${errorMsg}`,
  });
}

const tell = (attributes: Record<string, string>) =>
  Statistics.onEvent('rd_speech_all', { ...attributes, audioUrl: '' });

/** What the answering engines keep on the device, below one root. */
export const answerRoot = '/support/useAnswers';

/** `commonCache`: downloaded question files; `answerCache`: progress and recordings. */
export type CacheType = 'commonCache' | 'answerCache';

/**
 * What a free speaker probably says next. The channel's request has no place for it, so it is left
 * here for the app's own engine; a native one recognises speech without it.
 */
let sentences: string[] = [];

export const expectSentences = (expected: string[] = []) => {
  sentences = expected;
};

export const expectedSentences = () => sentences;

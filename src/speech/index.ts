/**
 * Spoken answers: the request and the result of a score, and the bridge to the engine that records
 * and scores. Where no native engine answers, the app's own one does, on the device.
 */
export {
  answerTypes,
  type EvaluateEntity,
  evaluateEntity,
  type RecordEvaluateType,
  recordEvaluateType,
} from './EvaluateEntity';
export {
  type EvaluateResult,
  evaluateResult,
  isSilent,
  submittedResult,
} from './EvaluateResult';
export { isEngineMissing, speechEngine, type Take } from './SpeechEngine';
export { symbolCodes } from './symbolCodes';

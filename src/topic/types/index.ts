/** All types of question. To add one, make its folder and name it here. */
import { answerQuestion } from './answerQuestion';
import { answerQuestionsNew, briefAndAnswer } from './answerQuestionsNew';
import { completeDialogue, readComprehension, taskComprehension } from './comprehension';
import { hearingJudgment } from './hearingJudgment';
import { hearingMatch } from './hearingMatch';
import { imitateReading } from './imitateReading';
import { informationCommunication } from './informationCommunication';
import { informationInquiries } from './informationInquiries';
import { informationObtain } from './informationObtain';
import { informationParaphrasing, informationParaphrasingNew } from './informationParaphrasing';
import { inquiries } from './inquiries';
import { listenSectionA } from './listenSectionA';
import { listenSectionB } from './listenSectionB';
import { listenSelect } from './listenSelect';
import { listeningChooseCompound, listeningSelectedInformation } from './listenSelectInformation';
import { pictureDescription } from './pictureDescription';
import type { QuestionType } from './questionType';
import { quickResponse } from './quickResponse';
import { paragraphReading, readAloud } from './readAloud';
import { readAnswer } from './readAnswer';
import { readingAloud } from './readingAloud';
import { readWordFour, readWordTwo } from './readWords';
import { readWordThree } from './readWordThree';
import { recordListening } from './recordListening';
import { retelling } from './retelling';
import { rolePlay } from './rolePlay';
import { scenarioQuestionAnswer } from './scenarioQuestionAnswer';
import { sceneAsk } from './sceneAsk';
import { sceneAskAndAnswer } from './sceneAskAndAnswer';
import { sentenceFollowReading } from './sentenceFollowReading';
import { situationAnswerQuestion } from './situationAnswerQuestion';
import { topicBrief } from './topicBrief';
import { unsupported } from './unsupported';
import { writing } from './writing';

/**
 * The lookup in typeOf walks this list from the top and takes the first type whose codes include
 * the given one, so a code should belong to a single type; if two shared it, the later one would
 * not be reached. For example, '1003' finds hearingMatch and '2030' finds informationInquiries. A
 * type that is imported but not listed here is not found, and its questions fall back to
 * unsupported. That fallback stays out of the list, and isSupported compares against the very same
 * object, so a copy of it would count as supported.
 */
const questionTypes: readonly QuestionType[] = [
  answerQuestion,
  answerQuestionsNew,
  briefAndAnswer,
  completeDialogue,
  hearingJudgment,
  hearingMatch,
  imitateReading,
  informationCommunication,
  informationInquiries,
  informationObtain,
  informationParaphrasing,
  informationParaphrasingNew,
  inquiries,
  listeningChooseCompound,
  listeningSelectedInformation,
  listenSectionA,
  listenSectionB,
  listenSelect,
  paragraphReading,
  pictureDescription,
  quickResponse,
  readAloud,
  readAnswer,
  readComprehension,
  readWordFour,
  readWordThree,
  readWordTwo,
  readingAloud,
  recordListening,
  retelling,
  rolePlay,
  scenarioQuestionAnswer,
  sceneAsk,
  sceneAskAndAnswer,
  sentenceFollowReading,
  situationAnswerQuestion,
  taskComprehension,
  topicBrief,
  writing,
];

/** The type of a server code; a code that none has is shown as not supported. */
export const typeOf = (biz: string): QuestionType =>
  questionTypes.find(({ codes }) => codes.includes(biz)) ?? unsupported;

/** Questions that can't be answered in this app aren't submitted. */
export const isSupported = ({ biz }: { biz: string }): boolean => typeOf(biz) !== unsupported;

import type { QuestionModule } from '@/base/modules';

/** Which paper, homework or drill a session is about, as the lists hand it over. */
export type TopicPara =
  | { kind: 'mentor'; homeId: number }
  | { kind: 'paper'; id: number; rId: number; collectionId: number }
  | {
      kind: 'special';
      quesSubId: number;
      quesId: number;
      collectionId: number;
      /** Handed on by the drill list for its next question. */
      extraArguments: Record<string, unknown>;
    };

/** What the pages before a paper and of its history get. */
export interface TopicArguments {
  moduleType: QuestionModule;
  topicPara: TopicPara;
}

/** The id under which the server knows the paper within its module. */
export function moduleIdOf(para: TopicPara): number {
  if (para.kind === 'mentor') return para.homeId;
  return para.kind === 'paper' ? para.id : para.quesSubId;
}

export const historyIdOf = (para: TopicPara): number =>
  para.kind === 'paper' ? para.rId : para.kind === 'special' ? para.quesId : 0;

export const collectionIdOf = (para: TopicPara): number =>
  para.kind === 'mentor' ? 0 : para.collectionId;

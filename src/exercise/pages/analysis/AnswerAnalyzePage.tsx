import { AnalysisPager } from '@/answering/widgets/AnalysisPager';
import { MediaFolder } from '@/answering/widgets/mediaFolder';
import type { ExerciseDelver } from '../../model/ExerciseDelver';
import { exerciseFolders } from '../../model/paths';
import { typeOf } from '../../types';

interface Props {
  /** A practice that holds the server's judgement of the answers. */
  delver: ExerciseDelver;
  /** The place of the question that shows first, from 0. */
  index: number;
}

/** What the student answered, question by question. */
export default function AnswerAnalyzePage({ delver, index }: Props) {
  const { itemList, moduleId, moduleType } = delver;
  return (
    <MediaFolder value={exerciseFolders.audioCache}>
      <AnalysisPager
        title="答案解析"
        total={itemList.length}
        index={index}
        aboutOf={(at) => ({
          id: moduleId,
          moduleType,
          currentId: `${at + 1}_${itemList[at]?.topicId}`,
        })}
      >
        {(at) => {
          const item = itemList[at];
          if (!item) return null;
          const { Analysis } = typeOf(item.biz);
          return <Analysis item={item} />;
        }}
      </AnalysisPager>
    </MediaFolder>
  );
}

import { AnalysisPager } from '@/answering/widgets/AnalysisPager';
import { MediaFolder } from '@/answering/widgets/mediaFolder';
import type { TopicDelver } from '../../model/TopicDelver';
import { typeOf } from '../../types';

interface Props {
  /** A paper that holds the server's judgement of the answers. */
  delver: TopicDelver;
  /** The place of the question that shows first, from 0. */
  index: number;
}

/** What the student answered, question by question, beside what was asked for. */
export default function AnswerAnalyzePage({ delver, index }: Props) {
  const { itemList, folder, moduleId, moduleType, originDirName } = delver;
  return (
    <MediaFolder value={folder}>
      <AnalysisPager
        title="解析详情"
        total={itemList.length}
        index={index}
        aboutOf={(at) => ({
          id: moduleId,
          moduleType,
          currentId: `${at + 1}_${itemList[at]?.topicId}`,
          pack: originDirName,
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

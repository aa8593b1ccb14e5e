import type { Remark } from './CommentedCard';
import { isScored, isSubmitted, type Part, type Report } from './parts';

/** What the mascot says of a result. */
export function verdictOf(report: Report): Remark {
  if (!isSubmitted(report)) return { title: '还没有做' };
  if (!isScored(report)) return { title: '正在评分', words: '稍后再来看看吧' };
  const share = shareOf(report);
  // A grade in words, or no points at all.
  if (Number.isNaN(share)) return { title: '做完啦！' };
  const weakest = weakestOf(report.answers);
  if (share < 0.6) {
    return {
      title: '别灰心！',
      words: weakest ? `先从${weakest}练起` : '多练几次，会更好',
      picture: 'paper/papers_home_header_logo',
    };
  }
  if (share < 0.85) return { title: '做得不错！', words: `再练练${weakest ?? '失分处'}，会更好` };
  return { title: '太棒了！', words: '继续保持～', picture: 'topic/golden_cup' };
}

const shareOf = ({ score, allScore }: { score: string; allScore: string }) =>
  Number.parseFloat(score) / Number.parseFloat(allScore);

/** The name of the part that went worst, where there are others. */
function weakestOf(parts: readonly Part[]): string | undefined {
  const [weakest] = parts
    .filter((part) => isScored(part) && shareOf(part) < 1)
    .sort((one, other) => shareOf(one) - shareOf(other));
  return parts.length > 1 && weakest ? `“${weakest.name}”` : undefined;
}

/*
 * Shows a fixed picture and message, whatever the question holds.
 */
import { DefaultPage } from '@/ui/defaultPages';

export default function NoSupport() {
  return <DefaultPage image="topic/topic_analyze_no_support" text="当前版本暂不支持该题型" />;
}

export default function AnswerSheetPage() {
  return null;
}

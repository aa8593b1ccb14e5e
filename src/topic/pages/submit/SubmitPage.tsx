/**
 * Draws nothing, since the component returns null in every case.
 */
export default function SubmitPage() {
  return null;
}

export default function RetellingAnalysis() {
  return null;
}

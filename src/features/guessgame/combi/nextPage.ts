import type { CombiViewModel } from '@/foundation/records';

/** The page to show after a pick. The summary is the page after the last question. */
export function nextPage({ questions, selectedAnswers }: CombiViewModel, picked: number): number {
  const open = questions
    .map((_, index) => index)
    .filter(index => index !== picked && !(Number(selectedAnswers[index]) > 0));
  if (open.length === 0) return questions.length;
  return open.some(index => index > picked) ? picked + 1 : open[0];
}

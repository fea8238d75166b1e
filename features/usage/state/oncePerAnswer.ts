import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";

/**
 * Works an answer out once, however many cards and screens show it; the result goes when the answer does.
 * It keeps the day of its first reading: read anew after midnight, it would claim that yesterday was unused.
 */
export function oncePerAnswer<Answer extends object, Result>(
  read: (answer: Answer, today: CalendarDay) => Result,
) {
  const known = new WeakMap<Answer, { result: Result }>();
  return (answer: Answer): Result => {
    const reading = known.get(answer) ?? { result: read(answer, Tempo.today()) };
    known.set(answer, reading);
    return reading.result;
  };
}

import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";

/** Works an answer out once a day, however many cards and screens show it; the result goes when the answer does. */
export function oncePerAnswer<Answer extends object, Result>(
  read: (answer: Answer, today: CalendarDay) => Result,
) {
  const known = new WeakMap<Answer, { today: CalendarDay; result: Result }>();
  return (answer: Answer): Result => {
    const today = Tempo.today();
    const before = known.get(answer);
    if (before?.today === today) return before.result;
    const result = read(answer, today);
    known.set(answer, { today, result });
    return result;
  };
}

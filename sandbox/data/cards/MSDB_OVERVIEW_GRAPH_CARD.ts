/*
 * Draws the blocked calls of the last seven days, each beside the same weekday one week earlier,
 * added up over all the customer's phones.
 */
import type { OverviewGraphData } from "@quarvel/features/security/dashboard";
import { dayOf } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { dayText } from "../bills/words";
import { blockedCalls, phonesOf, sumOf } from "../protection/protection";

const WEEK = 7;

const card: Card = (call): OverviewGraphData | undefined => {
  const phones = phonesOf(call);
  if (phones.length === 0) return undefined;
  const say = speaking(call);
  // The same day as start and end limits the count to that one day.
  const callsOn = (day: number) =>
    phones.reduce((sum, line) => sum + sumOf(blockedCalls(call, line, day, day)), 0);
  const days = Array.from({ length: WEEK }, (_, index) => {
    // Index 0 gives -6 and index 6 gives 0, which is today, so the days run from oldest to newest.
    // Their partners run from -13 to -7, and the two weeks never overlap.
    const day = index - WEEK + 1;
    const [calls, comparedCalls] = [callsOn(day), callsOn(day - WEEK)];
    const date = dayOf(call, day);
    const weekday = dayText(date, call.language, { weekday: "long" });
    return {
      label: dayText(date, call.language, { weekday: "short" }),
      calls,
      comparedCalls,
      spokenText: say(
        `${weekday}: ${calls}, a week before ${comparedCalls}`,
        `${weekday}: ${calls}, una semana antes ${comparedCalls}`,
      ),
    };
  });
  // Only the newer week counts towards the title.
  const total = days.reduce((sum, { calls }) => sum + calls, 0);
  return {
    title:
      total === 1
        ? say("1 call blocked", "1 llamada bloqueada")
        : say(`${total} calls blocked`, `${total} llamadas bloqueadas`),
    subtitle: say("On all phones, in the last 7 days", "En todos los teléfonos, en los últimos 7 días"),
    days,
    callsLabel: say("These 7 days", "Estos 7 días"),
    comparedLabel: say("The 7 days before", "Los 7 días anteriores"),
  };
};

export default card;

import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { onAppState } from "@quarvel/platform/app-state";
import { useEffect, useState } from "react";

const msUntilMidnight = () => Tempo().add(1, "day").startOf("day").diff(Tempo());

/** For a page that may stay open over midnight: it draws anew when the day changes. */
export function useToday(): CalendarDay {
  const [, setToday] = useState(Tempo.today);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function look() {
      clearTimeout(timer);
      timer = setTimeout(look, msUntilMidnight());
      setToday(Tempo.today());
    }
    look();
    // A phone's timers stand still while it sleeps.
    const stopWatching = onAppState(look);
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, []);

  return Tempo.today();
}

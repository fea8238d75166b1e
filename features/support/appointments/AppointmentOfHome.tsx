import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { Fetched, NothingThere, Page, PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import type { PendingAppointmentInfo } from "./appointment";
import { fetchSchedule, onChangeElsewhere, selectAppointmentInfo } from "./state";
import { text } from "./texts";

interface AppointmentOfHomeProps {
  ban: string;
  /** The screen before has just loaded it. */
  takesStored?: boolean;
  children: (info: PendingAppointmentInfo) => ReactNode;
}

/** Loads a home's appointment, and stands in until there is one to show. */
export function AppointmentOfHome({ ban, takesStored = false, children }: AppointmentOfHomeProps) {
  const stored = useAppSelector(selectAppointmentInfo);

  useLayoutEffect(() => {
    const now = getAppSelector(selectAppointmentInfo);
    if (!takesStored || now.isOutdated || now.ban !== ban || !now.data) void fetchSchedule(ban);
  }, [ban, takesStored]);

  useEffect(() => onChangeElsewhere(() => void fetchSchedule(ban)), [ban]);

  const data = stored.ban === ban ? stored.data : undefined;
  const fetching = { data, isLoading: stored.isLoading, hasError: !data, retry: () => fetchSchedule(ban) };
  return (
    <Fetched
      fetching={fetching}
      errorTitle={text("appointments.notLoaded")}
      placeholder={<PagePlaceholder />}
    >
      {({ appointment, ...info }) =>
        appointment ? (
          children({ ...info, appointment })
        ) : (
          <Page>
            <NothingThere
              pictogram="Calendar"
              title={text("appointments.none")}
              description={text("appointments.noneDescription")}
            />
          </Page>
        )
      }
    </Fetched>
  );
}

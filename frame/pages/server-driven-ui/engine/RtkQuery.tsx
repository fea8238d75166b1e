import type { QueryArgs } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import type { LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { getRtkHooks, type ServerDrivenApi } from "./serverDrivenApi";

/** How a layout talks to the back end: two functions for its actions, two results for its expressions. */
export interface RequestHandles {
  sendRtkGetRequest: (request: QueryArgs) => Promise<unknown>;
  getDataResult: LayoutData;
  sendRtkPostRequest: (request: QueryArgs) => Promise<unknown>;
  postDataResult: LayoutData;
}

interface RtkQueryProps {
  apiReducerPath: string;
  setRtkHooks: (handles: RequestHandles) => void;
}

export function RtkQuery({ apiReducerPath, setRtkHooks }: RtkQueryProps) {
  const [service, setService] = useState<ServerDrivenApi>();
  // The service joins the store, which must not change while a component is drawn.
  useLayoutEffect(() => setService(getRtkHooks(apiReducerPath)), [apiReducerPath]);
  return service && <Requests key={apiReducerPath} service={service} setRtkHooks={setRtkHooks} />;
}

type RequestState = Record<"data" | "error", unknown> &
  Record<"isLoading" | "isSuccess" | "isError", boolean>;

type Post = ReturnType<ServerDrivenApi["usePostDataMutation"]>[0];

/** Two presses can come before the next drawing: what they order is ordered once. */
const sendOnce = oneAtATime(
  async (post: Post, request: QueryArgs) => {
    try {
      return await post(request).unwrap();
    } finally {
      // The card may be scrolled away and come back: it would offer again what has been ordered.
      realTimeUpdateService.noteChange();
    }
  },
  (_, request) => JSON.stringify(request),
);

function Requests({
  service,
  setRtkHooks,
}: Pick<RtkQueryProps, "setRtkHooks"> & { service: ServerDrivenApi }) {
  const [get, getState] = service.useLazyGetDataQuery();
  const [post, postState] = service.usePostDataMutation();
  const getDataResult = useResult(getState);
  const postDataResult = useResult(postState);

  useEffect(() => {
    setRtkHooks({
      sendRtkGetRequest: (request) => get(request).unwrap(),
      getDataResult,
      sendRtkPostRequest: (request) => sendOnce(post, request),
      postDataResult,
    });
  }, [get, getDataResult, post, postDataResult, setRtkHooks]);
  return null;
}

function useResult({ data, error, isLoading, isSuccess, isError }: Partial<RequestState>): LayoutData {
  return useMemo(
    () => ({ data, error, isLoading, isSuccess, isError }),
    [data, error, isLoading, isSuccess, isError],
  );
}

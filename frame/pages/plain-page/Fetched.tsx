import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import type { ReactNode } from "react";
import { Page } from "./Page";
import type { Fetching } from "./useFetchAll";

interface FetchedProps<Data> {
  fetching: Fetching<Data>;
  /** Says what is missing. */
  errorTitle: string;
  placeholder?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** A page whose content is fetched: it loads, offers another try, or is there. */
export function Fetched<Data>({ fetching, errorTitle, placeholder, children }: FetchedProps<Data>) {
  if (fetching.data) return children(fetching.data);
  if (fetching.isLoading) return <Page>{placeholder ?? <LoadingSpinner />}</Page>;
  return (
    <Page>
      <PageError title={errorTitle} error={fetching.error} onRetry={fetching.retry} />
    </Page>
  );
}

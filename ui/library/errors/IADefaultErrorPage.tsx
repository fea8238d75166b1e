import { ErrorCard } from "./ErrorCard";

/** Takes the place of settings or add-ons that did not load. */
export function IADefaultErrorPage({ refetchData }: { refetchData?: () => void }) {
  return <ErrorCard errorCode={500} handleTryAgain={refetchData} />;
}

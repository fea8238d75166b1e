export interface UsageLoad {
  state: "loading" | "failed" | "loaded";
  retry(): void;
}

/** An answer without its figures is a failure, not a customer who has used nothing. */
export const loadOf = (
  query: { isFetching: boolean; refetch(): unknown },
  hasFigures: boolean,
): UsageLoad => ({
  state: hasFigures ? "loaded" : query.isFetching ? "loading" : "failed",
  retry: () => void query.refetch(),
});

import type { ListItem } from "@quarvel/frame/pages/skeleton-page/list";
import { CardFailureContext } from "@quarvel/frame/pages/skeleton-page/wrapper";
import {
  createContext,
  type ReactElement,
  type ReactNode,
  useCallback,
  useContext,
  useMemo,
  useState,
} from "react";
import { PageError, RetryContext } from "./PageError";

type Refetches = ReadonlyMap<string, () => void>;

const NONE: Refetches = new Map();

interface Failure {
  lastCard: string | undefined;
  /** Stands at the page's end. */
  notice: ReactElement;
}

/** Set while none of the page's cards is there. */
export const WholeFailureContext = createContext<Failure | undefined>(undefined);

/** For what a page draws around its cards and has no place without them. */
export const useHasWholePageFailed = () => useContext(WholeFailureContext) !== undefined;

interface WholeFailureProps {
  items: ListItem[];
  errorPage?: ReactElement;
  children: ReactNode;
}

/** A page none of whose cards has come says so once, not in the place of each. */
export function WholeFailure({ items, errorPage, children }: WholeFailureProps) {
  const [missing, setMissing] = useState(NONE);
  const report = useCallback((name: string, refetch: (() => void) | undefined) => {
    setMissing((known) => {
      const others = [...known].filter(([other]) => other !== name);
      return new Map(refetch ? [...others, [name, refetch]] : others);
    });
  }, []);

  const failure = useMemo(() => {
    // Cards that the page can do without make no page of their own: each hides, or offers another try.
    const isOptional = items.every(({ hideOnError }) => hideOnError);
    if (items.length < 2 || isOptional || !items.every(({ name }) => missing.has(name))) return undefined;
    function retry() {
      for (const refetch of missing.values()) refetch();
    }
    return {
      lastCard: items.at(-1)?.name,
      notice: <RetryContext value={retry}>{errorPage ?? <PageError />}</RetryContext>,
    };
  }, [items, missing, errorPage]);

  return (
    <CardFailureContext value={report}>
      <WholeFailureContext value={failure}>{children}</WholeFailureContext>
    </CardFailureContext>
  );
}

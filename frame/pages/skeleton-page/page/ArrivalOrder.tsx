import { CardPref } from "@quarvel/frame/pages/card-factory/names";
import { isSeparator, type ListItem, type ListRow } from "@quarvel/frame/pages/skeleton-page/list";
import { CardArrivalContext, IsHeldBackContext } from "@quarvel/frame/pages/skeleton-page/wrapper";
import { outOfReach } from "@quarvel/platform/accessibility";
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { WholeFailureContext } from "./WholeFailure";

/** A slow card keeps the others out of sight no longer than this. */
const PATIENCE_MS = 3000;

const NONE: string[] = [];
/** Stands for what a screen draws below its cards. */
const END = "END";
const HeldBackContext = createContext(NONE);

/**
 * Nobody knows how high a card is before it has come. So what stands below a card with priority loads behind
 * placeholders until that card is drawn, and does not slip away under a finger.
 */
export function ArrivalOrder({ items, children }: { items: ListItem[]; children: ReactNode }) {
  const [arrived, setArrived] = useState(NONE);
  const [isOverdue, setIsOverdue] = useState(false);
  const awaited = items.findIndex(
    (item) => item.preference === CardPref.PRIORITY && !arrived.includes(item.name),
  );
  const isWaiting = awaited >= 0 && !isOverdue;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const heldBack = useMemo(
    () => (isWaiting ? [...items.slice(awaited + 1).map(({ name }) => name), END] : NONE),
    [isWaiting, items, awaited],
  );
  const onArrival = useCallback(
    (name: string) => setArrived((names) => (names.includes(name) ? names : [...names, name])),
    [],
  );
  return (
    <CardArrivalContext value={onArrival}>
      <HeldBackContext value={heldBack}>{children}</HeldBackContext>
    </CardArrivalContext>
  );
}

/** A section's title shows with its first card. Cards that have failed together go on listening, out of sight. */
export function RowInTurn({ row, children }: { row: ListRow; children: ReactNode }) {
  const name = isSeparator(row) ? row.section.data[0]?.name : row.name;
  const isHeldBack = useContext(HeldBackContext).includes(name ?? "");
  const failure = useContext(WholeFailureContext);
  // A card hides itself: only it knows what stands for it meanwhile.
  const isUnseen = isHeldBack && isSeparator(row);
  return (
    <>
      <View style={[styles.row, isUnseen && styles.unseen, failure && styles.gone]} {...outOfReach(isUnseen)}>
        <IsHeldBackContext value={isHeldBack}>{children}</IsHeldBackContext>
      </View>
      {failure && isEndOf(row, failure.lastCard) && failure.notice}
    </>
  );
}

/** A "Sign out" that stood where the first cards are about to come would be pressed in their place. */
export function EndInTurn({ children }: { children: ReactNode }) {
  const isHeldBack = useContext(HeldBackContext).includes(END);
  return (
    <View style={isHeldBack && styles.unseen} {...outOfReach(isHeldBack)}>
      {children}
    </View>
  );
}

/** The last row may fill what is left of the page; after a titled section that is the section's footer. */
function isEndOf(row: ListRow, lastCard: string | undefined): boolean {
  if (!isSeparator(row)) return row.name === lastCard && !row.sectionTitle;
  return row.type === "footer" && row.section.data.at(-1)?.name === lastCard;
}

const styles = StyleSheet.create({
  row: { flexGrow: 1 },
  unseen: { opacity: 0, pointerEvents: "none" },
  gone: { display: "none" },
});

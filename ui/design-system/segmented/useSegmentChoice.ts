import { type ReactNode, useState } from "react";

export type Segment = {
  id: string;
  label?: string;
  accessibilityLabel?: string;
  /** Drawn before the label. */
  icon?: ReactNode;
};

export type SegmentChoiceOptions = {
  /** Another id chooses that segment, without `onChange`. */
  startSegmentById?: string;
  /** With `isAsyncAction` it answers whether the change was made; false takes it back. */
  onChange?: (segment: Segment) => unknown;
  isAsyncAction?: boolean;
};

export function useSegmentChoice({
  startSegmentById,
  onChange,
  isAsyncAction = false,
}: SegmentChoiceOptions) {
  const [chosenId, setChosenId] = useState(startSegmentById);
  const [isPending, setIsPending] = useState(false);
  const [startId, setStartId] = useState(startSegmentById);
  if (startId !== startSegmentById) {
    setStartId(startSegmentById);
    setChosenId(startSegmentById);
  }

  async function choose(segment: Segment) {
    if (isPending || segment.id === chosenId) return;
    setChosenId(segment.id);
    const answer = onChange?.(segment);
    if (!isAsyncAction) return;

    setIsPending(true);
    const isDone = await Promise.resolve(answer).catch(() => false);
    if (isDone === false) setChosenId(chosenId);
    setIsPending(false);
  }

  return { chosenId, isPending, choose };
}

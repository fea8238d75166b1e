import { LegalText } from "@quarvel/ui/library/legal";
import type { LongLegal } from "../legal/fetchLongLegal";
import { useLongLegal } from "../legal/useLongLegal";
import { useUpgrade } from "./usePhone";

interface LegalLineProps {
  legal?: string;
  /** The full terms can be read without the short ones, too. */
  hasLongLegal: boolean;
  longLegal: LongLegal;
}

/** Small print under the choice that it limits, and the way to all of it. */
export function LegalLine({ legal, hasLongLegal, longLegal }: LegalLineProps) {
  const { seeDetailsLabel, legalHeader } = useUpgrade().payload.labels;
  const { open, isLoading } = useLongLegal(legalHeader, seeDetailsLabel);
  if (!legal && !hasLongLegal) return null;
  return (
    <LegalText
      legalText={legal}
      linkText={seeDetailsLabel}
      onPressLink={() => isLoading || open(longLegal)}
    />
  );
}

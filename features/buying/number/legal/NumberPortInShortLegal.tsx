import type { OptionalData } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AnimatedCollapsibleView } from "@quarvel/ui/library/collapsible";
import { LineDivider } from "@quarvel/ui/library/layout";
import { CommonShortLegalCard, LEGAL_PATH_KEY } from "@quarvel/ui/library/legal";
import { textStyles } from "@quarvel/ui/library/text";
import { customEasing, Spacing, useColors } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { NUMBER_PORT_IN_LONG_LEGAL_ACTION_SHEET } from "../names";
import { Legal } from "./Legal";

export interface NumberPortInLegal {
  shortLegalText?: string;
  longLegalCTAText?: string;
  /** Says which long text it is. */
  longLegalPath?: string;
  analytics?: OptionalData;
}

interface ShortLegalProps {
  testID?: string;
  isSelected: boolean;
  legal: NumberPortInLegal;
}

/** The small print of an offer, for as long as its option is chosen. */
export function NumberPortInShortLegal({
  testID,
  isSelected,
  legal,
  LegalCard = CommonShortLegalCard,
}: ShortLegalProps & { LegalCard?: typeof CommonShortLegalCard }) {
  const { OUTLINE } = useColors();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(isSelected), [isSelected]);
  return (
    <AnimatedCollapsibleView
      testID={testID}
      show={isShown}
      animationDuration={250}
      easing={customEasing.supportiveInOutApp}
      resetAnimationValue
    >
      <LineDivider
        width="100%"
        color={OUTLINE}
        marginTop={Spacing.L}
        customStyle={{ marginBottom: Spacing.M }}
      />
      <LegalCard
        legalText={legal.shortLegalText ?? ""}
        seeMoreDetailsLabel={legal.longLegalCTAText}
        longLegalQueryParams={{ [LEGAL_PATH_KEY]: legal.longLegalPath }}
        actionSheetId={NUMBER_PORT_IN_LONG_LEGAL_ACTION_SHEET}
        analytics={legal.analytics ?? {}}
        linkCustomStyle={textStyles.legalRegular}
      />
    </AnimatedCollapsibleView>
  );
}

/** The same on the newer cards, in the look that the flags ask for. */
export function NumberPortInShortLegalFS(props: ShortLegalProps) {
  const isByodFlagship = useFeatureFlagEnabled("SVC_ENABLE_BYOD_FS_FLOW");
  const isAgnosticFlagship = useFeatureFlagEnabled("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU");
  return (
    <NumberPortInShortLegal
      {...props}
      LegalCard={isByodFlagship || isAgnosticFlagship ? Legal : CommonShortLegalCard}
    />
  );
}

import { HubText } from "@quarvel/features/wireless/hub-parts";
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { useRef, useState } from "react";
import { type ScrollView, View } from "react-native";
import { sendPlanFeatureLinkClick } from "./analytics";
import { PlanSheet, type SheetControl } from "./PlanSheet";
import {
  cleanContent,
  hasDescription,
  type PlanDetailsData,
  type PlanFeatureRecord,
  type PlanFeaturesDictionary,
} from "./plan";
import { usePlanFeatures } from "./state";
import { getPlanDetailsTitleTestID } from "./testIds";

interface PlanDetailsModalProps extends PlanDetailsData, SheetControl {
  planFeaturesDictionary?: PlanFeaturesDictionary;
}

export function PlanDetailsModal({
  header,
  subHeader,
  featureKeys = [],
  planFeaturesDictionary,
  ...sheet
}: PlanDetailsModalProps) {
  const styles = useStyles();
  const scrollView = useRef<ScrollView>(null);
  const dictionary = usePlanFeatures(planFeaturesDictionary);
  const showEnd = () => scrollView.current?.scrollToEnd({ animated: true });

  return (
    <PlanSheet {...sheet} title={header} titleTestID={getPlanDetailsTitleTestID()} scrollViewRef={scrollView}>
      <HubText text={subHeader} colorKey="MEDIUM_EMPHASIS" />
      <View testID="planFeaturesList" style={styles.list}>
        {featureKeys.map((key, index) => {
          const feature = dictionary?.[key];
          const onDisclosed = index === featureKeys.length - 1 ? showEnd : undefined;
          return feature && <PlanFeature key={key} feature={feature} onDisclosed={onDisclosed} />;
        })}
      </View>
    </PlanSheet>
  );
}

/** `onDisclosed` is told once the description has its height. */
function PlanFeature({ feature, onDisclosed }: { feature: PlanFeatureRecord; onDisclosed?: () => void }) {
  const styles = useStyles();
  const blue = useColors("BLUE");
  const [isOpen, setIsOpen] = useState(false);
  const title = (
    <HubText text={cleanContent(feature.title)} styleName="bodyMedium" customStyle={styles.title} />
  );

  function toggle() {
    setIsOpen(!isOpen);
    sendPlanFeatureLinkClick(feature);
  }

  if (!hasDescription(feature)) return <View style={styles.row}>{title}</View>;
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.row}>
        {title}
        <AnimatedChevron iconOnly isOpen={!isOpen} />
      </Touchable>
      {isOpen && (
        <View onLayout={onDisclosed} style={styles.description}>
          <HtmlRenderContent
            htmlText={cleanContent(`<div>${feature.description}</div>`)}
            customTagsStyles={{ p: { marginTop: 0, marginBottom: Spacing.XS }, span: { color: blue } }}
          />
        </View>
      )}
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: { marginTop: Spacing.M },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingVertical: Spacing.S,
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  title: { flex: 1 },
  description: { paddingBottom: Spacing.M },
}));

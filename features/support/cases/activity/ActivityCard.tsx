/*
 * Draws one activity of a case as a card, and selects the activities that can be drawn. TEST_IDS
 * serves both parts: its keys are the templates the app knows, and its values mark the cards for
 * tests. An agent's request for information can also carry an upload button. Comments and file
 * names sit inside HiddenFromReplay, while the author's label and the date stay outside it.
 */
import { ActivityTemplate } from "@quarvel/features/support/case-names";
import { isImageFormat } from "@quarvel/features/support/case-service";
import type { CaseActivity, CasePageLabels, SupportCase } from "@quarvel/features/support/state";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { memo } from "react";
import { View } from "react-native";
import { caseActivitiesTestId as ids } from "../testIds";

/**
 * A template added here also gets through activitiesOf, and is drawn as an agent's card unless the
 * card is told otherwise. The keys are typed as plain strings so that a lookup accepts whatever
 * template the answer brings.
 */
const TEST_IDS = new Map<string, string>([
  [ActivityTemplate.INFO_NEEDED, ids.infoNeedTemplate],
  [ActivityTemplate.AGENT_RESPONSE, `${ids.responseTemplate}-AGENT`],
  [ActivityTemplate.CUSTOMER_RESPONSE, `${ids.responseTemplate}-CUSTOMER`],
]);

/** Newest first. One of a kind that the app does not know is left out. */
export const activitiesOf = ({ caseDetails }: Pick<SupportCase, "caseDetails">): CaseActivity[] =>
  (caseDetails?.caseInfoDetails?.activities ?? []).filter(({ template }) => TEST_IDS.has(template));

/**
 * The task id that onUpload receives is the activity's own id. Without onUpload no card shows the
 * button, whatever its template.
 */
interface ActivityCardProps {
  data: CaseActivity;
  pageLabels: CasePageLabels;
  /** Gives an agent's request its upload link. */
  onUpload?: (taskId: string) => void;
  /**
   * Keeps the button in view but disabled; to leave it out, omit onUpload.
   */
  isUploadDisabled?: boolean;
}

/**
 * memo skips a render while the props are the same by reference, so a parent that passes a new
 * onUpload function each time loses the benefit.
 */
export const ActivityCard = memo(({ data, pageLabels, onUpload, isUploadDisabled }: ActivityCardProps) => {
  const styles = useStyles();
  // Anything but a customer response takes the agent's label, colours and side, a request for
  // information included.
  const isCustomer = data.template === ActivityTemplate.CUSTOMER_RESPONSE;
  return (
    <View
      testID={TEST_IDS.get(data.template)}
      style={[styles.card, isCustomer ? styles.customer : styles.agent]}
    >
      <View accessible style={styles.header}>
        <Words
          styleName="bodySmMedium"
          text={isCustomer ? pageLabels.customerLabel : pageLabels.agentLabel}
        />
        <Words styleName="bodyXsRegular" color="textBodySubtle" text={data.lastModifiedDateString} />
      </View>
      <HiddenFromReplay style={styles.letter}>
        <Words styleName="bodyBaseRegular" color="textBody" text={data.comments} />
        {data.files?.map((file) => (
          <UploadedFileIcon key={file.id} {...file} />
        ))}
      </HiddenFromReplay>
      {onUpload && data.template === ActivityTemplate.INFO_NEEDED && (
        <Button
          variant="secondary"
          size="small"
          label={pageLabels.uploadFileLabel}
          disabled={isUploadDisabled}
          onPress={() => onUpload(data.id)}
          style={styles.upload}
        />
      )}
    </View>
  );
});

function UploadedFileIcon({ fileName, fileType }: { fileName: string; fileType?: string }) {
  const styles = useStyles();
  // Letter case doesn't matter: "jpg" counts as an image and gets the camera icon, while "pdf" or
  // a missing type gets the document icon.
  const isImage = isImageFormat(fileType);
  const Icon = isImage ? MyQuarvelIcons.Camera : MyQuarvelIcons.Document;
  return (
    <View style={styles.chip}>
      <Icon testID={isImage ? ids.imageIcon : ids.documentIcon} size={IconSize._SM} colorKey="iconNeutral" />
      <Text
        testID={ids.fileName}
        styleName="bodyXsRegular"
        text={fileName}
        numberOfLines={1}
        allowFontScaling={false}
        customStyle={styles.fileName}
      />
    </View>
  );
}

/**
 * Opposite margins set the two voices apart: the customer's cards are indented from the left and
 * the agent's from the right. A file chip is at most 105 wide and its name a fixed 75, which
 * leaves 30 for icon, gap and padding. That is tight, so the name stays on one line and doesn't
 * grow with the phone's font size.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.xs, padding: Space.md, borderRadius: BorderRadius._16 },
  agent: {
    marginRight: Space.lg,
    backgroundColor: colors.uiContainersNested,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
  },
  customer: { marginLeft: Space.lg, backgroundColor: colors.uiBadgesSecondaryBgNeutral },
  header: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.xs,
  },
  letter: { gap: Space.xs },
  upload: { alignSelf: "flex-start", maxWidth: "100%", marginTop: Space._2Xs },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: Space._2Xs,
    maxWidth: 105,
    padding: Space._2Xs,
    borderRadius: BorderRadius._8,
    backgroundColor: colors.uiContainersNested,
  },
  fileName: { width: 75, color: colors.textHeading },
}));

import { createIdsMap } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Fact, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { BDRStatus, type BdrAction, type BdrDetails } from "./visit";

const BDRTestCaseIds = createIdsMap(["contentParent", "bdrInfo"], "BDRModal");

const ACTION_ICONS = { phone: "Phone", calendar: "CalendarCheck", info: "InformationCircle" } as const;

const canAct = ({ action, calendarEvent, link }: BdrAction, { contactNumber }: BdrDetails) =>
  !!{ phone: contactNumber, calendar: calendarEvent, info: link?.url }[action];

interface BdrContentProps {
  details: BdrDetails;
  onCall: () => void;
  onAction: (entry: BdrAction) => void;
}

export function BdrContent({ details, onCall, onAction }: BdrContentProps) {
  const { status, reminderDescription, phoneNumber, contactNumber, supportContentHeader } = details;
  const { header: actionsHeader, content = [] } = details.additionalContent ?? {};
  const actions = content.filter((entry) => canAct(entry, details));
  const subtle = { styleName: "bodyBaseRegular", color: "textBodySubtle" } as const;

  return (
    <View testID={BDRTestCaseIds.contentParent} style={styles.page}>
      <View style={styles.block}>
        <Words isTitle styleName="headingXlBold" text={details.header} />
        <Words {...subtle} text={details.description1} />
        <Words {...subtle} text={details.description2} />
      </View>
      {status === BDRStatus.today && !!reminderDescription && (
        <InlineMessage
          preset="informative"
          showBackplate
          header={details.reminderLabel}
          message={reminderDescription}
        />
      )}
      <View style={styles.block}>
        {!!phoneNumber && (
          <>
            <Hairline />
            <View accessible style={styles.lines}>
              <Words styleName="bodyBaseMedium" text={details.phoneNumberLabel} />
              <Words {...subtle} text={phoneNumber} />
            </View>
            <Hairline />
          </>
        )}
        {details.serviceDetails?.map((row) => (
          <Fact key={row.label} {...row} />
        ))}
      </View>
      {!!contactNumber && !!supportContentHeader && (
        <View style={styles.callUs}>
          <View style={[styles.lines, styles.rest]}>
            <Words isTitle styleName="headingXsMedium" text={supportContentHeader} />
            <Words
              styleName="bodySmRegular"
              color="textBodySubtle"
              text={details.supportContentDescription}
            />
          </View>
          <Button
            type="icon"
            variant="secondary"
            icon={MyQuarvelIcons.Phone}
            accessibilityLabel={supportContentHeader}
            testID="phoneIcon"
            onPress={onCall}
          />
        </View>
      )}
      {actions.length > 0 && (
        <View style={styles.block}>
          <Words isTitle styleName="headingSmBold" text={actionsHeader} />
          <Rows>
            {actions.map((entry) => (
              <Row
                key={`bdr-${entry.id}`}
                testID={BDRTestCaseIds.bdrInfo}
                icon={<MyQuarvelIconByName name={ACTION_ICONS[entry.action]} size={IconSize._MD} />}
                title={entry.label}
                onPress={() => onAction(entry)}
              />
            ))}
          </Rows>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.lg },
  block: { gap: Space.sm },
  lines: { gap: Space._3Xs },
  callUs: { flexDirection: "row", alignItems: "center", gap: Space.md },
  rest: { flex: 1 },
});

/*
 * Lays out samples of four of the analytics buttons on one sheet. None has an onPress or analytics
 * parameters, so pressing them neither acts nor reports.
 */
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { ButtonType, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ActionButtonWithIcon } from "./ActionButtonWithIcon";
import { Button } from "./Button";
import { ButtonWithIcon } from "./ButtonWithIcon";
import { ButtonWithIconRight } from "./ButtonWithIconRight";

export default function AnalyticsButtonsSheet() {
  const { BACKGROUND, BLUE, WHITE } = useColors();
  // Has the size and colour of ActionButtonWithIcon's own chevron, so the row that leaves
  // rightIcon out should match its neighbours.
  const chevron = <MyQuarvelIconByName name="ChevronRight" size={16} color={BLUE} />;
  // Looping over ButtonType brings in new types by themselves. The three grouped rows show a
  // list's start, middle and end: hairlines under the first two, none under the last, whose
  // spinner replaces its chevron. In the plain link, flexGrow 0 lets the chevron follow the text
  // directly.
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: BACKGROUND }}>
      {Object.values(ButtonType).map((type) => (
        <Button key={type} buttonType={type} text={type} disabled={type === "DISABLED"} />
      ))}
      <ButtonWithIcon
        buttonType="BIG_BLUE"
        text="Chat with us"
        icon={<MyQuarvelIconByName name="Message3" color={WHITE} />}
        customStyle={{ padding: Spacing.S }}
      />
      <ButtonWithIcon accessibilityLabel="Share" icon={<MyQuarvelIconByName name="Share" color={BLUE} />} />
      <ButtonWithIconRight text="Find a store" icon={chevron} />
      <View>
        <ActionButtonWithIcon
          isFirst
          isLast={false}
          text="Payment history"
          leftIcon={<MyQuarvelIconByName name="Bill" />}
          rightIcon={chevron}
        />
        <ActionButtonWithIcon isLast={false} text="Set up automatic payments" />
        <ActionButtonWithIcon isLast text="Download the bill" rightIcon={chevron} showSpinner />
      </View>
      <ActionButtonWithIcon
        text="A plain link"
        rightIcon={chevron}
        customStyles={{
          btnContainer: { padding: 0, backgroundColor: "transparent" },
          textCustom: { color: BLUE, flexGrow: 0 },
        }}
      />
    </View>
  );
}

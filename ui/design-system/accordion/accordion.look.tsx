/*
 * Lays out sample accordions on one page, to be looked at. It shows a lone section that is open
 * from the start, a list with one of its two sections open, and a custom header that places an
 * icon, a title and the chevron itself.
 */
import { BulletItem } from "@quarvel/ui/design-system/bullet-item";
import { Graphic } from "@quarvel/ui/design-system/graphic";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Accordion } from "./Accordion";
import { ListAccordion } from "./ListAccordion";

/**
 * One element serves as the content of both list sections; React allows the same element in
 * several places.
 */
const answer = (
  <>
    <BulletItem text="Choose your plan and confirm the change." />
    <BulletItem text="The new price starts with your next bill; the days until then are charged by the day." />
  </>
);

export default function AccordionSheet() {
  // Asked for one colour name, the hook's result is used directly as a colour, not as a list.
  const background = useColors("uiContainersFullWidth");
  // The title in the custom header takes the free width, as the default header's words do, and so
  // pushes the chevron to the end.
  return (
    <View style={{ padding: Space.md, gap: Space.lg, backgroundColor: background }}>
      <Accordion expanded headerText="Opening hours" headerSubText="Open until 8 PM" showBottomDivider>
        <Text styleName="bodySmRegular" text="Monday to Saturday, 10 AM to 8 PM" />
      </Accordion>
      <ListAccordion
        initialOpenedIds={["change"]}
        showTopDivider
        items={[
          { id: "change", headerText: "How do I change my plan?", children: answer },
          { id: "cancel", headerText: "Can I cancel an add-on before the month is over?", children: answer },
        ]}
      />
      <Accordion
        variation="custom"
        headerComponent={({ ChevronIcon }) => (
          <>
            <Graphic variation="icon" iconName="Wifi" colorKey="iconNeutral" />
            <Text
              styleName="headingXsMedium"
              text="Home internet"
              customStyle={{ flex: 1, marginLeft: Space.sm }}
            />
            {ChevronIcon}
          </>
        )}
      />
    </View>
  );
}

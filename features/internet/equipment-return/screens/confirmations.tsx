/*
 * Shows that a return or a cancellation went through. Two thin screens read the route parameters,
 * pick the confirmation and the equipment for their case and hand them to one shared page, which
 * draws the pictures, the next step, the place to open in the map and the help. Its button leaves
 * through leaveConfirmation with the same return information.
 */
import { HelpOptions } from "@quarvel/features/internet/page";
import { openMap } from "@quarvel/features/map-app";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useFontScale } from "@quarvel/platform/appearance";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { leaveConfirmation } from "../headers";
import { extractPageLoad } from "../reports";
import {
  type Confirmation,
  type EquipmentItem,
  getHeight,
  groupEquipmentsByIcon,
  type ReturnEquipmentInfo,
} from "../returnEquipment";

export function ReturnConfirmationModal({ route }: ScreenProps<"internetReturnConfirmation">) {
  const { returnEquipmentInfo: info, selectedList } = route.params ?? {};
  return <ConfirmationPage info={info} confirmation={info?.confirmation} items={selectedList} />;
}

/** Without the service, all extenders go back. */
export function CancelServiceConfirmation({ route }: ScreenProps<"internetReturnCancelServiceConfirmation">) {
  const info = route.params?.returnEquipmentInfo;
  // The information was read before the cancellation, so its equipment still holds the extenders
  // that now go back.
  return <ConfirmationPage info={info} confirmation={info?.cancelEWCSConfirmation} items={info?.equipment} />;
}

interface ConfirmationPageProps {
  info?: ReturnEquipmentInfo;
  confirmation?: Confirmation;
  items?: EquipmentItem[];
}

/**
 * The defaults stand in for undefined: without a confirmation the page still renders, with no next
 * step, and without items it draws no pictures.
 */
function ConfirmationPage({ info, confirmation = {}, items = [] }: ConfirmationPageProps) {
  const { title, description, upNext, location, help, doneLabel, analytics } = confirmation;
  // The picture size follows the customer's font scale, and one number serves as width and height
  // to keep the pictures square.
  const size = getHeight(useFontScale());
  usePageLoad(extractPageLoad(analytics?.pageLoad));

  // Equipment is drawn once per icon with serial.length on its badge, so a group of three serials
  // shows 3. Pictures and badges are hidden from screen readers. The location sits inside the
  // upNext section, so one that comes without upNext isn't drawn.
  return (
    <Page footer={<Button label={doneLabel} onPress={() => leaveConfirmation(info)} />}>
      <Notice pictogram="CheckCircle" title={title} description={description}>
        <View style={styles.equipment}>
          {groupEquipmentsByIcon(items).map(({ icon, imageUrl, serial }) => (
            <View key={icon} aria-hidden>
              <ImageOrSvg sourceUrl={imageUrl} width={size} height={size} />
              <View style={styles.count}>
                <Badge variation="status" type="badgePrimaryActive" text={String(serial.length)} />
              </View>
            </View>
          ))}
        </View>
      </Notice>
      {upNext && (
        <View style={styles.section}>
          <View style={styles.heading}>
            <MyQuarvelPictograms.Bell size={IconSize._LG} />
            <Words isTitle styleName="headingSmBold" text={upNext.heading} />
          </View>
          <Rows>
            <Row title={upNext.title} description={upNext.description} />
            {location && (
              <Row
                icon={<MyQuarvelIcons.Pinpoint size={IconSize._MD} colorKey="iconLink" />}
                title={location.name}
                description={location.address}
                onPress={() => openMap(location)}
              />
            )}
          </Rows>
        </View>
      )}
      <HelpOptions {...help} />
    </Page>
  );
}

/**
 * The badge is placed absolutely, so it overlaps its picture's lower right corner and takes no
 * room in the wrapping row.
 */
const styles = StyleSheet.create({
  equipment: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: Space.md },
  count: { position: "absolute", right: -Space._2Xs, bottom: 0 },
  section: { gap: Space.sm },
  heading: { flexDirection: "row", alignItems: "center", gap: Space.xs },
});

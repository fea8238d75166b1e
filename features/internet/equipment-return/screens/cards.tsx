/*
 * Small pieces that the pages of the equipment return share: a header with a picture, a row with
 * an information icon and a line of legal text. They keep no state and draw only what they are
 * given. Their test ids are made once, when the module loads.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { IconSize, Space, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { Row, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { PageHeader } from "../returnEquipment";

const EquipmentHeaderCardTestIds = createIdsMap(["image", "title", "description"], "EquipmentHeaderCard");
const CancelServiceCardTestIds = createIdsMap(["card"], "CancelServiceCard");
const SubnoteCardTestIds = createIdsMap(["subnoteText"], "SubnoteCard");

/**
 * Without data it still draws, with neither picture nor words, so pages can pass a header that may
 * be missing.
 */
export function EquipmentHeaderCard({
  data = {},
  width = 240,
  height = 150,
}: {
  data?: PageHeader;
  width?: number;
  height?: number;
}) {
  const ids = EquipmentHeaderCardTestIds;
  // A picture that exists for the other mode only is not used in its place: the header then has
  // none. When shown, it is hidden from screen readers, which get the title and description alone.
  const imageUrl = useIsDarkMode() ? data.imageUrlDarkMode : data.imageUrlLightMode;
  return (
    <View style={styles.header}>
      {!!imageUrl && (
        <View aria-hidden>
          <ImageOrSvg
            testId={ids.image}
            sourceUrl={imageUrl}
            width={width}
            height={height}
            resizeMode="contain"
          />
        </View>
      )}
      <Words isTitle isCentered testID={ids.title} styleName="headingXlBold" text={data.title} />
      <Words
        isCentered
        testID={ids.description}
        styleName="bodySmRegular"
        color="textBody"
        text={data.description}
      />
    </View>
  );
}

/**
 * The data is spread last, so a field in it with the name of a prop above would win; its type
 * allows only a title and a description.
 */
export const ReturnCancelServiceCard = ({ data }: { data: { title?: string; description?: string } }) => (
  <Row
    testID={CancelServiceCardTestIds.card}
    icon={<MyQuarvelIcons.InformationCircleFilled size={IconSize._MD} colorKey="iconLink" />}
    {...data}
  />
);

export const SubnoteCard = ({ subnote }: { subnote?: string }) => (
  <Words testID={SubnoteCardTestIds.subnoteText} styleName="legalRegular" color="textLegal" text={subnote} />
);

const styles = StyleSheet.create({ header: { alignItems: "center", gap: Space.xs } });

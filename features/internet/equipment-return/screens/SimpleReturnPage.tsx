/*
 * Shows how to return the equipment, step by step, with a button that goes on to the review. The
 * words come from the params and nothing is loaded here; without them the page has neither steps
 * nor a label for its button.
 */
import { ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { extractPageLoad } from "../reports";
import { EquipmentHeaderCard } from "./cards";

/**
 * In the order of the steps, as the index of a step picks its picture.
 */
const NUMBERS = [MyQuarvelPictograms.One, MyQuarvelPictograms.Two, MyQuarvelPictograms.Three];

export function SimpleReturnPage({ route: { params } }: ScreenProps<"internetSimpleReturnEquipment">) {
  const { header, instructions, continueLabel, analytics } =
    params?.returnEquipmentInfo?.createReturn?.simpleReturn ?? {};
  usePageLoad(extractPageLoad(analytics?.pageLoad));

  // Hands the params on unchanged, so the review gets the same account and data.
  const toReview = () => rootNavigation.navigate(ReturnEquipmentScreens.REVIEW, params);
  return (
    <Page footer={<Button label={continueLabel} onPress={toReview} />}>
      <EquipmentHeaderCard data={header} />
      <Rows>
        {instructions?.map((step, index) => {
          // Undefined from the fourth step on (index 3), and such a row is drawn without a
          // picture.
          const Pictogram = NUMBERS[index];
          return <Row key={step.title} {...step} icon={Pictogram && <Pictogram size={IconSize._XL} />} />;
        })}
      </Rows>
    </Page>
  );
}

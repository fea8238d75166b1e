import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { BaseTextInput } from "@quarvel/ui/library/inputs/form";
import { applyMask } from "@quarvel/ui/library/inputs/mask";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import type { Control } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { createAddNewNumberButtonLinkClickAnalyticIDs } from "../analyticsIds";
import type { ContactForm } from "../contactDetails";
import { useContactLabels } from "../texts";
import { FieldName, getFieldValidationProps } from "./fieldRules";

interface SelectPrimaryNumberProps {
  phoneNumbers: string[];
  pickedNumber?: string;
  onPick: (phoneNumber: string) => void;
  /** None of them is right. */
  onTypeNumber: () => void;
}

interface PrimaryPhoneManageSectionProps extends SelectPrimaryNumberProps {
  control: Control<ContactForm>;
  isNumberTyped: boolean;
}

/** One of the numbers on record, or another one. */
export function PrimaryPhoneManageSection({
  control,
  isNumberTyped,
  ...numbers
}: PrimaryPhoneManageSectionProps) {
  const label = useContactLabels();
  if (!isNumberTyped) return <SelectPrimaryNumber {...numbers} />;
  return (
    <BaseTextInput
      control={control}
      name={FieldName.PHONE_NUMBER}
      fieldTitle={label("phoneInputTitle")}
      inputTestID="phoneNumberInputTestId"
      inputMode="numeric"
      autoComplete="tel"
      {...getFieldValidationProps(FieldName.PHONE_NUMBER, label)}
    />
  );
}

function SelectPrimaryNumber({ phoneNumbers, pickedNumber, onPick, onTypeNumber }: SelectPrimaryNumberProps) {
  const label = useContactLabels();
  const { linkClick } = useWbbAnalytics();
  const title = label("selectPrimaryPhoneNumber");
  const typeNumber = useUnlessHeld(() => {
    linkClick(createAddNewNumberButtonLinkClickAnalyticIDs());
    onTypeNumber();
  });
  return (
    <View style={styles.list}>
      <Words styleName="headingXsMedium" text={title} />
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.list}>
        {phoneNumbers.map((phoneNumber) => (
          <ChoiceCard
            key={phoneNumber}
            testID="phoneNumberListItemTestId"
            accessibilityLabel={phoneNumber}
            isChosen={phoneNumber === pickedNumber}
            onPress={() => onPick(phoneNumber)}
          >
            <Words
              styleName="bodyBaseMedium"
              text={applyMask("custom", phoneNumber, { mask: "(999) 999-9999" })}
            />
            {phoneNumber === pickedNumber && (
              <Words
                styleName="bodySmRegular"
                color="textBodySubtle"
                text={label("useAsPrimaryContactNumber")}
              />
            )}
          </ChoiceCard>
        ))}
      </View>
      <Button variant="frameless" label={label("enterNewPhoneLink")} onPress={typeNumber} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.sm } });

import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { mapAutoComplete, TextField } from "@quarvel/ui/design-system/text-field";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { AddressSearchNote } from "./AddressSearchNote";
import type { AddressType, ServiceAddress } from "./address";
import { text } from "./texts";
import { useAddressForm } from "./useAddressForm";

interface AddressFormProps {
  buttonLabel?: string;
  /** What the address is for; a service address by default. */
  addressType?: AddressType;
  /** What was chosen is being looked at: the form waits. */
  isBusy?: boolean;
  onChosen: (address: ServiceAddress) => void;
}

export function AddressForm(props: AddressFormProps) {
  const { buttonLabel = text("shopAddress.check"), addressType, isBusy, onChosen } = props;
  const form = useAddressForm(onChosen, addressType);
  return (
    <HiddenFromReplay>
      <View style={styles.form}>
        <HeldWhileSent isSending={isBusy}>
          <View>
            <TextField
              label={text("shopAddress.street")}
              value={form.address.addressLine1}
              onChangeText={form.setStreet}
              suggestions={form.suggestions}
              onSuggestionPress={form.pick}
              isError={form.lacksStreet}
              supplementaryText={form.lacksStreet ? text("shopAddress.enterStreet") : undefined}
              autoComplete={mapAutoComplete("addressLine1")}
              autoCapitalize="words"
              autoCorrect={false}
              maxLength={100}
            />
            <AddressSearchNote search={form.search} />
          </View>
          <TextField
            label={text("shopAddress.unit")}
            value={form.address.addressLine2}
            onChangeText={form.setUnit}
            autoComplete={mapAutoComplete("addressLine2")}
            maxLength={30}
          />
          <TextField
            label={text("shopAddress.zip")}
            value={form.address.zip}
            onChangeText={form.setZip}
            onSubmitEditing={form.submit}
            isError={form.lacksZip}
            supplementaryText={form.lacksZip ? text("shopAddress.enterZip") : undefined}
            inputMode="numeric"
            autoComplete="postal-code"
          />
        </HeldWhileSent>
        <Button label={buttonLabel} showSpinner={isBusy} onPress={form.submit} style={styles.button} />
      </View>
    </HiddenFromReplay>
  );
}

const styles = StyleSheet.create({ form: { gap: Space.sm }, button: { marginTop: Space.sm } });

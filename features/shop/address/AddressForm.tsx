import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import type { ServiceAddress } from "./address";
import { text } from "./texts";
import { useAddressForm } from "./useAddressForm";

interface AddressFormProps {
  buttonLabel?: string;
  onChosen: (address: ServiceAddress) => void;
}

export function AddressForm({ buttonLabel = text("shopAddress.check"), onChosen }: AddressFormProps) {
  const form = useAddressForm(onChosen);
  return (
    <HiddenFromReplay>
      <View style={styles.form}>
        <TextField
          label={text("shopAddress.street")}
          value={form.address.addressLine1}
          onChangeText={form.setStreet}
          suggestions={form.suggestions}
          onSuggestionPress={form.pick}
          isError={form.lacksStreet}
          supplementaryText={form.lacksStreet ? text("shopAddress.enterStreet") : undefined}
          autoCapitalize="words"
          autoCorrect={false}
          maxLength={100}
        />
        <TextField
          label={text("shopAddress.unit")}
          value={form.address.addressLine2}
          onChangeText={form.setUnit}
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
          maxLength={5}
        />
        <Button label={buttonLabel} onPress={form.submit} style={styles.button} />
      </View>
    </HiddenFromReplay>
  );
}

const styles = StyleSheet.create({ form: { gap: Space.sm }, button: { marginTop: Space.sm } });

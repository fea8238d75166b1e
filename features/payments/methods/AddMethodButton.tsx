/*
 * Draws the secondary button for adding a payment method, with a spinner while isLoading is set.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { text } from "./texts";

export const AddMethodButton = ({ onPress, isLoading }: { onPress: () => void; isLoading?: boolean }) => (
  <Button label={text("methodChoice.add")} onPress={onPress} showSpinner={isLoading} variant="secondary" />
);

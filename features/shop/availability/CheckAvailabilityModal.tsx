import { labelsOver } from "@quarvel/core/i18n";
import { AddressForm, type ServiceAddress } from "@quarvel/features/shop/address";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { ScrollView, View } from "react-native";
import { useGetCheckAvailabilityPageDataQuery } from "./state";
import { text } from "./texts";

/** Goes into the record that a page's cards share. */
export type AvailabilityResult = { serviceAddress: ServiceAddress };

interface CheckAvailabilityModalProps {
  isVisible: boolean;
  onCancelPress: () => void;
  onSuccess: (result: AvailabilityResult) => void;
}

export function CheckAvailabilityModal({ isVisible, onCancelPress, onSuccess }: CheckAvailabilityModalProps) {
  const { data: page, error, isFetching, refetch } = useGetCheckAvailabilityPageDataQuery();
  const styles = useStyles();
  const word = labelsOver(text, "shopAvailability", page);
  return (
    <Modal
      variation="fullScreen"
      visible={isVisible}
      showCloseIcon
      accessibilityLabel={word("title")}
      onClose={onCancelPress}
    >
      {page ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <Text
            styleName="headingXlBold"
            text={word("title")}
            accessibilityRole="header"
            customStyle={styles.title}
          />
          <Text styleName="bodyBaseRegular" text={word("subtitle")} customStyle={styles.subtitle} />
          <AddressForm
            buttonLabel={word("buttonLabel")}
            onChosen={(serviceAddress) => onSuccess({ serviceAddress })}
          />
          <Text styleName="legalRegular" text={page.legal} customStyle={styles.legal} />
        </ScrollView>
      ) : isFetching ? (
        <CheckAvailabilitySkeleton />
      ) : (
        <PageError error={error} onRetry={refetch} />
      )}
    </Modal>
  );
}

function CheckAvailabilitySkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.placeholder}>
      <ShimmerEffect>
        <View style={styles.line} />
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { paddingVertical: Space.md },
  title: { color: colors.textHeading },
  subtitle: { marginTop: Space.xs, marginBottom: Space.lg, color: colors.textBody },
  legal: { marginTop: Space.md, color: colors.textLegal },
  placeholder: { paddingTop: 100 },
  line: { height: 60, borderRadius: BorderRadius._8, backgroundColor: colors.grays300 },
}));

/*
 * Placeholders for lists of devices, all built by stacking the same picture-and-name row. The
 * lists differ in their heading and in the number of rows. NetworkHardwareSkeleton takes the
 * heading text itself rather than props, so it is to be called as a function, not written as a
 * tag.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Block, FullWidthCard, row } from "./shapes";

/** One device: its picture and its name. */
export const ImageWithDetailRowSkeleton = ({
  customContainerStyle,
}: {
  /**
   * Applied after the row's own padding and corner radius, so it can override both.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
}) => (
  <FullWidthCard style={[{ padding: Spacing.M, borderRadius: BorderRadius.L }, customContainerStyle]}>
    <ShimmerEffect>
      <View style={row}>
        <Block
          height={Spacing["6XL"]}
          width={Spacing["6XL"]}
          colorKey="GRAY_300"
          radius="S"
          style={{ marginRight: Spacing.M }}
        />
        <Block
          height={Spacing.L}
          width="65%"
          colorKey="GRAY_300"
          radius="S"
          style={{ alignSelf: "center" }}
        />
      </View>
    </ShimmerEffect>
  </FullWidthCard>
);

const spaced = { marginBottom: Spacing.M };

/**
 * The margin is on the first row alone, so no extra space trails the last one.
 */
const TwoDevices = () => (
  <>
    <ImageWithDetailRowSkeleton customContainerStyle={spaced} />
    <ImageWithDetailRowSkeleton />
  </>
);

/** Its heading is known before the devices are. */
export const NetworkHardwareSkeleton = (heading?: string) => (
  <View style={{ padding: Spacing.M }}>
    {!!heading && (
      <TextWithStyle styleName="headingBold" text={heading} customStyle={{ marginBottom: Spacing.XL }} />
    )}
    <TwoDevices />
  </View>
);

/**
 * The heading is a shimmering block here, as no text is passed in. All three rows carry the bottom
 * margin, the last one included.
 */
export const ConnectedDevicesSkeleton = () => (
  <View style={{ padding: Spacing.M, marginTop: Spacing.S }}>
    <ShimmerEffect>
      <Block height={28} width="65%" colorKey="GRAY_300" radius="S" style={{ marginBottom: Spacing.XL }} />
    </ShimmerEffect>
    <ImageWithDetailRowSkeleton customContainerStyle={spaced} />
    <ImageWithDetailRowSkeleton customContainerStyle={spaced} />
    <ImageWithDetailRowSkeleton customContainerStyle={spaced} />
  </View>
);

export const DevicesCellularSkeleton = () => (
  <View style={{ padding: Spacing.M }}>
    <TwoDevices />
  </View>
);

import {
  setSelectedDeviceIconSource,
  wirelessPlanConfigurationDispatch,
} from "@quarvel/features/buying/choice";
import { isWeb } from "@quarvel/platform/device";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { useColors } from "@quarvel/ui/theme";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useMemo, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { text } from "../texts";
import { DeviceImagePlaceholder } from "./DeviceImagePlaceholder";
import { DeviceImagesCarouselItem } from "./DeviceImagesCarouselItem";
import { DeviceImagesScrollIndicator } from "./DeviceImagesScrollIndicator";
import { deviceImagesTestIds } from "./testIds";

interface DeviceImagesCarouselListProps {
  images: string[];
  /** Told of each picture that is wholly in view. */
  onIndexChange: (index: number) => void;
  customStyle?: StyleProp<ViewStyle>;
}

export function DeviceImagesCarouselList({
  images,
  onIndexChange,
  customStyle,
}: DeviceImagesCarouselListProps) {
  const itemData = useMemo(() => images.map((image) => ({ image, customStyle })), [images, customStyle]);
  return (
    <Carousel
      testID={deviceImagesTestIds.list}
      item={DeviceImagesCarouselItem}
      itemData={itemData}
      onSingleItemVisible={onIndexChange}
    />
  );
}

interface DeviceImagesCarouselWrapperProps {
  images?: string[];
  customStyle?: StyleProp<ViewStyle>;
}

/** A variant's pictures. The steps that follow show the first one beside the phone's name. */
export function DeviceImagesCarouselWrapper({ images = [], customStyle }: DeviceImagesCarouselWrapperProps) {
  const backgroundColor = useColors("FLOATING_CARD");
  const first = images[0] ?? "";
  // Also after a step back from another phone.
  useFocusEffect(
    useCallback(() => void wirelessPlanConfigurationDispatch(setSelectedDeviceIconSource(first)), [first]),
  );
  if (!first) return <DeviceImagePlaceholder />;
  return (
    <View
      // Phones read it as one thing; in browsers the pictures can be turned by key.
      accessible={!isWeb}
      role="group"
      aria-label={text("buyingPieces.deviceImages")}
      style={customStyle ?? { backgroundColor }}
    >
      {/* Another variant begins with its first picture. */}
      <Gallery key={images.join(" ")} images={images} />
    </View>
  );
}

function Gallery({ images }: { images: string[] }) {
  const [galleryImageIndex, setGalleryImageIndex] = useState(0);
  return (
    <>
      <DeviceImagesCarouselList images={images} onIndexChange={setGalleryImageIndex} />
      <DeviceImagesScrollIndicator images={images} galleryImageIndex={galleryImageIndex} />
    </>
  );
}

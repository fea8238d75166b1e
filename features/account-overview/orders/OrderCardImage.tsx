import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useState } from "react";

const SIZE = 48;

/** The ordered product, or a parcel where its picture is missing. */
export function OrderCardImage({ imageUrl }: { imageUrl?: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  const isParcelWanted = useFeatureFlagEnabled("SVC_DISPLAY_ORDER_CARD_DEFAULT_IMAGE");
  if (hasFailed || !imageUrl || isParcelWanted) return <MyQuarvelPictograms.Box size={SIZE} />;
  return (
    <RemoteImage
      uri={imageUrl}
      resizeMode="contain"
      style={{ width: SIZE, height: SIZE }}
      testID={getGeneratedTestID("cardImage")}
      onLoadError={() => setHasFailed(true)}
    />
  );
}

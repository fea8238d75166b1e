/*
 * Chooses what stands for a file by its type: a document gets the page icon even when it has an
 * address, while an image is drawn from `uri` and falls back to the photo icon without one.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Image } from "react-native";
import { DocumentType } from "./documentTypes";
import { documentIcon, imageIcon } from "./icons";

interface ThumbnailImageProps {
  type: DocumentType;
  uri?: string;
}

const SIDE = Spacing["3XL"];

/** A small picture of a chosen file. */
export function ThumbnailImage({ type, uri }: ThumbnailImageProps) {
  const { DISABLED, MEDIUM_EMPHASIS } = useColors();
  if (type === DocumentType.DOCUMENT) return documentIcon(DISABLED, { width: 35, height: 42 });
  if (!uri) return imageIcon(MEDIUM_EMPHASIS, { width: SIDE, height: SIDE, marginTop: Spacing["2XS"] });
  return <Image source={{ uri }} resizeMode="cover" style={{ width: SIDE, height: SIDE }} />;
}

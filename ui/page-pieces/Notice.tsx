import { useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName, type PictogramName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Words } from "./Words";

/** Of what stands in a notice's middle. */
export const NOTICE_PICTURE_SIZE = 96;

interface NoticeProps {
  pictogram?: PictogramName;
  /** In the pictogram's place. */
  picture?: ReactNode;
  title?: string;
  description?: string;
  /** In the middle of the room that is left, where it is all that a page has to say: screen readers say it at once. */
  isCentred?: boolean;
  testID?: string;
  titleTestID?: string;
  descriptionTestID?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** Says that something is done, or that there is nothing. */
export function Notice({ pictogram, picture, title, description, isCentred, ...rest }: NoticeProps) {
  const { testID, titleTestID, descriptionTestID, children } = rest;
  useReadAloud(isCentred ? [title, description].filter(Boolean).join(". ") : undefined);
  return (
    <View
      {...(isCentred && spokenWhenShown)}
      testID={testID}
      style={[styles.notice, isCentred && styles.centred]}
    >
      {picture ?? <MyQuarvelPictogramByName name={pictogram} size={NOTICE_PICTURE_SIZE} />}
      <Words isTitle isCentered styleName="headingLgBold" text={title} testID={titleTestID} />
      <Words
        isCentered
        styleName="bodyBaseRegular"
        color="textBodySubtle"
        text={description}
        testID={descriptionTestID}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: Space.sm, paddingTop: Space.md },
  centred: { flexGrow: 1, justifyContent: "center", padding: Space.lg },
});

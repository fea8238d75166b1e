import { createIdsMap } from "@quarvel/core/utils/pure";

export const ElementTypeMap = {
  Container: "Container",
  TextBlock: "TextBlock",
  ActionSet: "ActionSet",
  Image: "Image",
  InputText: "Input.Text",
  Icon: "Icon",
} as const;

export const elementTypes: string[] = Object.values(ElementTypeMap);

/** An action set's style. Any other one draws buttons, and is their button type. */
export const ActionStyleTypeMap = { dateList: "dateList", link: "linkPreview" } as const;

export const ButtonTypeMap = {
  fullWidth: "dispatchExpanded",
  expanded: "expanded",
  textLink: "textLink",
} as const;

export type ActionSubmitType = "formData" | "normal";

/** For the authors of cards. */
export const daasErrorMessage = {
  noImage: "No image found",
  noIcon: "No icon found",
  error: "ERROR!!",
  containerTypeError:
    'Top level Element type should be either "Container" OR "ActionSet". No other type accepted.',
  typeMisMatchError: "Element Type is not matching with any valid element type.",
};

export const daasCardIds = createIdsMap(
  ["loader", "textField", "inputField", "imageField", "action", "actionCard", "error"],
  "DaasCard",
);

import { IconButton, type IconButtonProps } from "./IconButton";
import { TextButton, type TextButtonProps } from "./TextButton";

export type ButtonProps = ({ type: "icon" } & IconButtonProps) | ({ type?: "text" } & TextButtonProps);

/** A pill with a label, or a circle with an icon. */
export function Button(props: ButtonProps) {
  if (props.type === "icon") {
    const { type, ...rest } = props;
    return <IconButton {...rest} />;
  }
  const { type, ...rest } = props;
  return <TextButton {...rest} />;
}

import {
  ALLOWED_SPECIAL_CHARS,
  hasOnlyNameCharacters,
  refusedCharactersText,
} from "@quarvel/features/home-network/controls";
import { MAX_DEVICE_NAME_LENGTH } from "@quarvel/features/home-network/names";

const MESSAGES = {
  required: "Name is required.",
  duplicate: "Name already exists.",
  length: "Must be 1-32 characters.",
  invalidCharacters: `Only letters, numbers, spaces, and ${ALLOWED_SPECIAL_CHARS} are allowed.`,
};

interface NameCheck {
  text?: string;
  /** The names in use, in lower case. */
  duplicateNameSet?: Set<string>;
  /** What is being renamed may keep its name. */
  existingName?: string;
  messages?: Partial<typeof MESSAGES>;
  isRequired?: boolean;
}

/** For the names of groups and of downtimes. */
export function validateDeviceGroupName(check: NameCheck): { valid: boolean; message?: string } {
  const problem = nameProblem(check);
  if (!problem) return { valid: true };
  const message = check.messages?.[problem] || MESSAGES[problem];
  return { valid: false, message: message.replace("[[X]]", () => refusedCharactersText(check.text ?? "")) };
}

function nameProblem({ text = "", duplicateNameSet, existingName, isRequired = true }: NameCheck) {
  const name = text.trim();
  if (!name) return isRequired ? "required" : undefined;
  if (name.length > MAX_DEVICE_NAME_LENGTH) return "length";
  if (!hasOnlyNameCharacters(name)) return "invalidCharacters";
  const lower = name.toLowerCase();
  return duplicateNameSet?.has(lower) && lower !== existingName?.toLowerCase() ? "duplicate" : undefined;
}

export { MASK, maskSecrets, type SecretKind, secretKindOf } from "./secrets";

export { callKobrix, decryptKobrix, generateNonce } from "./kobrixRequests";
export { kobrixService } from "./kobrixService";

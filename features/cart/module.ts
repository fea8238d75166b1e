import { cartModule } from "./cartModule";

export default cartModule;

import { Linking } from "react-native";

/** Opens a page or a new e-mail outside the application. */
export function openLink(address: string) {
  Linking.openURL(address).catch((error) => console.warn(`${address} could not be opened.`, error));
}

/** The time and the battery stand in the tab bar itself. */
export default function SystemStatus() {
  return null;
}

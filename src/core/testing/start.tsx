import { act, create } from "react-test-renderer";

const Root = ({ useStartUp }: { useStartUp: () => void }) => {
  useStartUp();
  return null;
};

/** Runs start-up hooks as the root layout does, right after its first draw. */
export const start = (useStartUp: () => void) =>
  act(async () => {
    create(<Root useStartUp={useStartUp} />);
  });

import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { Publisher } from "./Publisher";
import { SquaredPaper } from "./SquaredPaper";

/** So far the paper goes on where the sheet is pulled past its ends. */
const beyond = 30;

export function ClansOfCaledoniaSheet() {
  const { game } = useSheet();
  const squaresInRows = 3 * (game.items?.length ?? 0);
  return (
    <Template
      childrenPlayersLineBehind={<SquaredPaper squares={3} />}
      childrenScoresLinesBehind={<SquaredPaper above={beyond} squares={squaresInRows} />}
      childrenLastLineBehind={<SquaredPaper squares={beyond} />}
      childrenExtraBottom={<Publisher />}
    />
  );
}

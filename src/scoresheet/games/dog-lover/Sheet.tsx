import { Template } from "../../frame/Template";
import { BandTitle } from "../../pieces/BandTitle";
import { drawing } from "../../pieces/drawing";
import { titlePath } from "./paths";

const title = drawing(titlePath, 71, 20, 0.75);

export const DogLoverSheet = () => <Template childrenExtraTop={<BandTitle title={title} />} />;

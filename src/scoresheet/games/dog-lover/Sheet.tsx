import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { titlePath } from "./paths";

const title = drawing(titlePath, 71, 20, 0.75);

export const DogLoverSheet = () => <Template childrenExtraTop={<BandTitle title={title} />} />;

export const totalPath = "M0 0h22v6h-22z m0 12h22v6h-22z";

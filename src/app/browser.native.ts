/** Phones carry no gallery. */
export const openGallery = () => false;

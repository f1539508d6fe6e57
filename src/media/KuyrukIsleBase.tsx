/** Works off the upload queue. */
export const KuyrukIsleBase = () => null;

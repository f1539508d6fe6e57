/** Will hold the advertiser menu. */
export const DrawerReklamlar = (_props: { closeDrawer: () => void; mini?: boolean }) => null;

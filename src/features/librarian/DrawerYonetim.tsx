/** Will hold the administration menu. */
export const DrawerYonetim = (_props: { closeDrawer: () => void; mini?: boolean }) => null;

/** Will hold the librarian menu. */
export const DrawerKutuphanecilik = (_props: { closeDrawer: () => void; mini?: boolean }) => null;

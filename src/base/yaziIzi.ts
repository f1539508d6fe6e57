/** Short enough to keep beside a long text, and different for nearly all words. White space is the service's own. */
export function yaziIzi(yazi: string) {
  const harfler = yazi.replace(/\s/g, '');
  let iz = 0;
  for (let i = 0; i < harfler.length; i++) iz = (Math.imul(iz, 31) + harfler.charCodeAt(i)) | 0;
  return `${harfler.length}.${iz}`;
}

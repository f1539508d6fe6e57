/*
 * Shows the markup editor empty and prefilled. The first one's output is printed below as plain
 * text, tags included; the second reports nothing back.
 */
import { useState } from 'react';
import { InputRich } from '../forms/rich/InputRich';
import { Yazi } from '../ui/Yazi';

/**
 * The space after the closing em tag keeps the two words apart when the halves are joined.
 */
const bolum =
  '<h2>Birinci Bölüm</h2><p>Deniz o sabah <strong>dümdüz</strong> duruyordu. <em>Kimse</em> ' +
  'kıpırdamıyordu.</p><ul><li>Bir</li><li>İki</li></ul>';

export const baslik = 'Text with markup';

export default function ZenginYazi() {
  const [html, setHtml] = useState('');
  return (
    <>
      <InputRich placeholder="Bölümünüzü yazın" onChange={setHtml} />
      <Yazi fontSize={13}>{html}</Yazi>
      <InputRich initialValue={bolum} />
    </>
  );
}

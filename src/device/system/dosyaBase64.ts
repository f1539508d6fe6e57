import { File } from 'expo-file-system';

/** What a file on the phone holds, as text. */
export const dosyaBase64 = (adres: string): Promise<string> => new File(adres).base64();

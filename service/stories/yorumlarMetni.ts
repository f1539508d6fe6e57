import type { Dil } from '../books/ornekKitaplar';

/** What readers say under a chapter. */
export const hikayeYorumlari: Record<Dil, string[]> = {
  tr: [
    'Son satırı okuyunca ışığı açtım, itiraf ediyorum.',
    'Kırmızı kalem ayrıntısına bayıldım. Öğretmenim de aynen böyle yapardı.',
    'Bir sonraki bölüm ne zaman? Kahvemi koydum, bekliyorum.',
    'Diyaloglar o kadar doğal ki sesleri duyar gibi oldum.',
    'Bu hikayeyi vapurda okudum. Yapmayın, yapın.',
    'Üçüncü paragraftaki pencere sahnesi için bile okunur.',
    'Ben katili buldum sanmıştım, meğer katil yokmuş.',
    'Kısa ama insanın aklında kalıyor. Elinize sağlık.',
    'Anneme okudum, “eee sonra?” dedi. Lütfen devam edin.',
    'Burada bir yerde küçük bir yazım hatası var: “öbürü” iki kez geçiyor. Gerisi kusursuz.',
  ],
  en: [
    'I read this on the landing. Of course I did.',
    '“Best not to mention it while I’m up there” is my new favourite line.',
    'Please tell me there is more.',
    'The baker deserves a story of his own.',
    'My daughter made me read it twice, once with voices.',
  ],
  az: [
    'Qırmızı papaq yerində gözlərim doldu.',
    'Davamını səbirsizliklə gözləyirəm.',
    'Nənəmin evi yadıma düşdü. Çox sağ olun.',
    'Dili necə də təmizdir.',
  ],
};

export const hikayeYanitlari: Record<Dil, string[]> = {
  tr: [
    'Ben de aynı yerde durdum!',
    'Katılıyorum, özellikle sonu.',
    'Yeni bölüm çarşambaya, söz.',
    'Sağ olun, düzelttim.',
    'İki kere okuyun, ikincisi başka.',
    'Ben de vapurdaydım, herkes bana baktı.',
  ],
  en: [
    'Same here.',
    'Working on it, thank you!',
    'Read it again, it changes.',
    'With voices is best.',
  ],
  az: ['Mən də!', 'Təşəkkür edirəm, tezliklə.', 'Razıyam.'],
};

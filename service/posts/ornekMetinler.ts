/** Lines from the sample books, in the words of their authors: title, page, text. */
export const alintilar: [kitap: string, sayfa: number, soz: string][] = [
  [
    'Kürk Mantolu Madonna',
    11,
    'Şimdiye kadar tesadüf ettiğim insanlardan bir tanesi benim üzerimde belki en büyük tesiri yapmıştır.',
  ],
  [
    'Kürk Mantolu Madonna',
    32,
    'Dünyanın en basit, en zavallı, hatta en ahmak adamı bile, insanı hayretten hayrete düşürecek ne müthiş ve karışık bir ruha maliktir!',
  ],
  [
    'İçimizdeki Şeytan',
    238,
    'İçimizde şeytan yok… İçimizde aciz var… Tembellik var… İradesizlik, bilgisizlik ve bunların hepsinden daha korkunç bir şey: Hakikatleri görmekten kaçmak itiyadı var…',
  ],
  [
    'Kuyucaklı Yusuf',
    7,
    '1903 senesi sonbaharında ve yağmurlu bir gecede, Aydın’ın Nazilli kazasına yakın Kuyucak köyünü eşkıyalar bastılar ve bir karı kocayı öldürdüler.',
  ],
  [
    'Kaşağı',
    5,
    'Ahırın avlusunda oynarken aşağıda, gümüş söğütler altında görünmeyen derenin hazin şırıltısını işitirdik.',
  ],
  [
    'Pride and Prejudice',
    3,
    'It is a truth universally acknowledged, that a single man in possession of a good fortune, must be in want of a wife.',
  ],
  ['Pride and Prejudice', 24, 'I could easily forgive his pride, if he had not mortified mine.'],
  ['Pride and Prejudice', 221, 'Till this moment I never knew myself.'],
  [
    'Emma',
    1,
    'Emma Woodhouse, handsome, clever, and rich, with a comfortable home and happy disposition, seemed to unite some of the best blessings of existence.',
  ],
  ['Emma', 430, 'If I loved you less, I might be able to talk about it more.'],
  ['Persuasion', 237, 'You pierce my soul. I am half agony, half hope.'],
  [
    'Sense and Sensibility',
    103,
    'Know your own happiness. You want nothing but patience—or give it a more fascinating name, call it hope.',
  ],
  [
    'Jane Eyre',
    293,
    'I am no bird; and no net ensnares me: I am a free human being with an independent will.',
  ],
  ['Jane Eyre', 517, 'Reader, I married him.'],
  [
    'Jane Eyre',
    365,
    'I care for myself. The more solitary, the more friendless, the more unsustained I am, the more I will respect myself.',
  ],
  ['Wuthering Heights', 92, 'Whatever our souls are made of, his and mine are the same.'],
  [
    'Great Expectations',
    266,
    'I loved her against reason, against promise, against peace, against hope, against happiness, against all discouragement that could be.',
  ],
  [
    'Great Expectations',
    160,
    'Heaven knows we need never be ashamed of our tears, for they are rain upon the blinding dust of earth, overlying our hard hearts.',
  ],
  [
    'A Tale of Two Cities',
    1,
    'It was the best of times, it was the worst of times, it was the age of wisdom, it was the age of foolishness.',
  ],
  [
    'A Tale of Two Cities',
    14,
    'A wonderful fact to reflect upon, that every human creature is constituted to be that profound secret and mystery to every other.',
  ],
  [
    'A Tale of Two Cities',
    445,
    'It is a far, far better thing that I do, than I have ever done; it is a far, far better rest that I go to than I have ever known.',
  ],
  [
    'David Copperfield',
    1,
    'Whether I shall turn out to be the hero of my own life, or whether that station will be held by anybody else, these pages must show.',
  ],
  [
    'Bleak House',
    1,
    'Fog everywhere. Fog up the river, where it flows among green aits and meadows; fog down the river, where it rolls defiled among the tiers of shipping…',
  ],
  [
    'Frankenstein; or, The Modern Prometheus',
    172,
    'Beware; for I am fearless, and therefore powerful.',
  ],
  [
    'Frankenstein; or, The Modern Prometheus',
    201,
    'Nothing is so painful to the human mind as a great and sudden change.',
  ],
  ['Dracula', 25, 'Listen to them—the children of the night. What music they make!'],
  [
    'Moby-Dick; or, The Whale',
    1,
    'Call me Ishmael. Some years ago—never mind how long precisely—having little or no money in my purse, and nothing particular to interest me on shore, I thought I would sail about a little and see the watery part of the world.',
  ],
  ['Moby-Dick; or, The Whale', 59, 'It is not down in any map; true places never are.'],
  [
    'Moby-Dick; or, The Whale',
    186,
    'I know not all that may be coming, but be it what it will, I’ll go to it laughing.',
  ],
  [
    'The Picture of Dorian Gray',
    48,
    'Nowadays people know the price of everything and the value of nothing.',
  ],
  [
    'The Picture of Dorian Gray',
    2,
    'There is only one thing in the world worse than being talked about, and that is not being talked about.',
  ],
  [
    'The Picture of Dorian Gray',
    218,
    'The books that the world calls immoral are books that show the world its own shame.',
  ],
  ['Adventures of Huckleberry Finn', 290, 'Human beings can be awful cruel to one another.'],
  ['Adventures of Huckleberry Finn', 155, 'We said there warn’t no home like a raft, after all.'],
  [
    'The Adventures of Tom Sawyer',
    19,
    'Work consists of whatever a body is obliged to do, and that Play consists of whatever a body is not obliged to do.',
  ],
  [
    'The Time Machine',
    38,
    'Strength is the outcome of need; security sets a premium on feebleness.',
  ],
  [
    'The War of the Worlds',
    1,
    'No one would have believed in the last years of the nineteenth century that this world was being watched keenly and closely by intelligences greater than man’s and yet as mortal as his own.',
  ],
  [
    'Middlemarch',
    795,
    'What do we live for, if it is not to make life less difficult to each other?',
  ],
  ['Middlemarch', 838, 'The growing good of the world is partly dependent on unhistoric acts.'],
  [
    'Little Women',
    1,
    '“Christmas won’t be Christmas without any presents,” grumbled Jo, lying on the rug.',
  ],
  ['Little Women', 437, 'I’m not afraid of storms, for I’m learning how to sail my ship.'],
  [
    'Hophopnamə',
    41,
    'Millət necə tarac olur olsun, nə işim var?!\nDüşmənlərə möhtac olur olsun, nə işim var?!',
  ],
  ['Hophopnamə', 67, 'Oxutmuram, əl çəkin!'],
  ['Şikayətnamə', 9, 'Salam verdim, rüşvət deyildir deyə almadılar.'],
  [
    'Pride and Prejudice',
    58,
    'I declare after all there is no enjoyment like reading! How much sooner one tires of any thing than of a book!',
  ],
  [
    'Pride and Prejudice',
    145,
    'There are few people whom I really love, and still fewer of whom I think well.',
  ],
  [
    'Sense and Sensibility',
    61,
    'It is not time or opportunity that is to determine intimacy;—it is disposition alone.',
  ],
  [
    'Emma',
    212,
    'Silly things do cease to be silly if they are done by sensible people in an impudent way.',
  ],
  [
    'Persuasion',
    69,
    'I hate to hear you talking so, like a fine gentleman, and as if women were all fine ladies, instead of rational creatures.',
  ],
  ['Great Expectations', 13, 'Ask no questions, and you’ll be told no lies.'],
  [
    'David Copperfield',
    175,
    'Annual income twenty pounds, annual expenditure nineteen nineteen and six, result happiness.',
  ],
  [
    'Jane Eyre',
    125,
    'It is in vain to say human beings ought to be satisfied with tranquillity: they must have action; and they will make it if they cannot find it.',
  ],
  [
    'Dracula',
    54,
    'I am longing to be with you, and by the sea, where we can talk together freely and build our castles in the air.',
  ],
  ['The Picture of Dorian Gray', 196, 'To define is to limit.'],
  [
    'Wuthering Heights',
    79,
    'I’ve dreamt in my life dreams that have stayed with me ever after, and changed my ideas.',
  ],
  ['The Time Machine', 7, 'We are always getting away from the present moment.'],
  ['Little Women', 240, 'Love is a great beautifier.'],
  [
    'Middlemarch',
    64,
    'It is a narrow mind which cannot look at a subject from various points of view.',
  ],
  [
    'The Life and Strange Surprizing Adventures of Robinson Crusoe, of York, Mariner: Who lived Eight and Twenty Years, all alone in an un-inhabited Island on the Coast of America',
    159,
    'Thus fear of danger is ten thousand times more terrifying than danger itself, when apparent to the eyes.',
  ],
];

/** What readers thought of the sample books: title, points out of 10, text. */
export const incelemeler: [kitap: string, puan: number, yazi: string][] = [
  [
    'Kürk Mantolu Madonna',
    10,
    'Raif Efendi’yi her gün işe giderken gördüğüm sessiz insanlardan biri sandım. Son sayfayı kapattığımda metrodaki herkese başka türlü bakıyordum.',
  ],
  [
    'Kuyucaklı Yusuf',
    9,
    'Kasabayı öyle bir anlatıyor ki tozunu yutuyorsunuz. Yusuf az konuşuyor ama sustuğu yerler kitabın en gürültülü yerleri.',
  ],
  [
    'İçimizdeki Şeytan',
    8,
    'Ömer’e sinirlenirken kendimi yakaladım: “Sonra hallederim” dediğim her şey aklıma geldi. Macide ise edebiyatımızın en dik duran kadınlarından.',
  ],
  [
    'Aşk-ı Memnu',
    9,
    'Dizisini bilenler de okusun. Romanda asıl olay konuşulanlar değil, kimin hangi odadan hangi odaya baktığı.',
  ],
  [
    'Mai ve Siyah',
    8,
    'İlk bölümdeki baran-ı elmas gecesiyle son bölümdeki karanlığı yan yana koyun; arada kalan bütün bir gençlik.',
  ],
  [
    'Araba Sevdası',
    8,
    'Bihruz Bey’in yarım Fransızcası hâlâ çok komik. Yeni telefonunu masaya ekranı yukarı bakacak şekilde koyan herkese armağan edilebilir.',
  ],
  [
    'Eylül',
    7,
    'Neredeyse hiçbir şey olmuyor ve yine de insan nefesini tutuyor. Ağustos sonunda, açık pencerenin yanında okuyun.',
  ],
  ['Şıpsevdi', 9, 'Konaktaki yemek sahnesinde kahkaha attım, kütüphanedeydim. Pişman değilim.'],
  [
    'Kuyruklu Yıldız Altında Bir İzdivaç',
    9,
    'Yüz yıl önceki dedikodu ağı bugünkünden hiç geri kalmıyormuş. Mahalleli kadınların konuşmaları tiyatro gibi.',
  ],
  ['Kaşağı', 10, 'On sayfa. Otuz yıldır aklımdan çıkmıyor.'],
  [
    'Efruz Bey',
    7,
    'Bazı bölümleri dönemini bilmeyince zor ama Efruz Bey’i hepimiz tanıyoruz; dün de toplantıdaydı.',
  ],
  [
    'Sergüzeşt',
    7,
    'Dilber’in çocukluğunu anlatan ilk bölümler çok güçlü. Dili ağır bulanlar sadeleştirilmiş baskıyla başlayabilir.',
  ],
  [
    'Karabibik',
    8,
    'Kısacık ama köyü süslemeden anlatan ilk metinlerden. Konuşma diline alışınca su gibi akıyor.',
  ],
  [
    'Seyahatname',
    9,
    'Baştan sona okumuyorum, her akşam bir şehir açıyorum. Abarttığı yerler en sevdiğim yerler.',
  ],
  [
    'Kitab-ı Dede Korkut',
    10,
    'Sesli okuyunca anlaşılıyor asıl güzelliği. Kızım Tepegöz bölümünü üç kere dinledi.',
  ],
  [
    'Pride and Prejudice',
    10,
    'Fourth time through and I only now noticed how often Elizabeth is simply wrong. The joke was on me all along.',
  ],
  [
    'Emma',
    8,
    'I wanted to shake her for three hundred pages and then the picnic on Box Hill broke my heart.',
  ],
  ['Persuasion', 10, 'The letter. That is the review.'],
  [
    'Jane Eyre',
    9,
    'Read it at fifteen for the romance and at forty for the spine. Jane packs her own bag and walks out the door with twenty shillings.',
  ],
  [
    'Villette',
    8,
    'Lonelier and stranger than Jane Eyre, and the narrator keeps secrets from you. Give it until the fever chapter.',
  ],
  [
    'Wuthering Heights',
    7,
    'Nobody in this book deserves to be happy and I could not put it down. The weather is the best character.',
  ],
  [
    'Great Expectations',
    9,
    'Joe Gargery visiting London in his good hat is the most painful comedy I know.',
  ],
  [
    'Bleak House',
    9,
    'It took me all winter, which felt right. Keep a list of names on your bookmark; they all come back.',
  ],
  [
    'Frankenstein; or, The Modern Prometheus',
    9,
    'The creature reads Plutarch and learns to be kind, and then he meets people. Not at all the film in your head.',
  ],
  [
    'Dracula',
    7,
    'The first four chapters are perfect. After that everybody spends a lot of time looking up train times, and honestly I enjoyed that too.',
  ],
  [
    'Moby-Dick; or, The Whale',
    8,
    'Yes, there is a chapter about rope. It is one of the good ones.',
  ],
  [
    'The Picture of Dorian Gray',
    8,
    'Lord Henry is wrong about nearly everything in the most quotable way possible.',
  ],
  [
    'The Time Machine',
    8,
    'A hundred pages, one evening, and an ending on a dark beach that I dreamt about.',
  ],
  [
    'Middlemarch',
    10,
    'I have never been so moved by a book in which the main event is people slowly understanding each other.',
  ],
  [
    'Little Women',
    8,
    'Came for Jo, stayed for Marmee admitting that she is angry nearly every day of her life.',
  ],
  [
    'Ölülər',
    9,
    'İskəndər hamıdan sərxoşdur, amma ayıq danışan təkcə odur. Yüz il keçib, güzgü hələ də təmizdir.',
  ],
  [
    'Poçt qutusu',
    10,
    'Novruzəliyə gülmək asandır. Sonra fikirləşirsən ki, ona bunu heç kim başa salmayıb.',
  ],
  [
    'Danabaş kəndinin əhvalatları',
    9,
    'Bir eşşəyin itməsindən bütöv bir dünyanın haqsızlığını çıxarmaq üçün Mirzə Cəlil olmaq lazımdır.',
  ],
  [
    'Aldanmış kəvakib',
    8,
    'Yusif Sərracın qısa hökmdarlığı ədəbiyyatımızın ən gözəl xəyallarından biridir.',
  ],
  [
    'Leyli və Məcnun',
    10,
    'Hər dəfə başqa qəhrəmanın tərəfini tuturam. Bu dəfə Leylinin susqunluğu məni ağlatdı.',
  ],
  ['Yeddi gözəl', 9, 'Yeddi rəng, yeddi nağıl. Axşamlar bir-bir oxuyun, tələsməyin.'],
  [
    'Arşın mal alan',
    9,
    'Oxuyarkən musiqisi öz-özünə səslənir. Süleymanın məsləhəti hələ də işə yarayır.',
  ],
  ['Hophopnamə', 9, 'Gülürsən, sonra nəyə güldüyünü anlayıb susursan.'],
  ['Beowulf', 8, 'Read it aloud in bad weather. The dragon at the end is sadder than I expected.'],
];

/** What readers write about their day with books: language, topic number or 0, text. */
export const iletiler: [dil: 'tr' | 'en' | 'az', konu: number, yazi: string][] = [
  [
    'tr',
    1,
    'Uçakta okunacak, üç saatte bitecek, indiğimde beni üzmeyecek bir kitap önerir misiniz?',
  ],
  [
    'tr',
    10,
    'Telefonu mutfakta bırakıp yatağa kitapla girme deneyinin 12. günü. Gece yarısı uyanıp bir bölüm daha okuduğum da oldu, deney başarılı sayılır.',
  ],
  [
    'tr',
    0,
    'Sahaftan aldığım kitabın içinden 1974 tarihli bir vapur bileti çıktı. Ayraç olarak görevine devam ediyor.',
  ],
  [
    'tr',
    3,
    'Klasikleri “okumuş olmak” için değil, merak ettiğim için okumaya başlayınca her şey değişti. Sıradaki: {Mai ve Siyah}.',
  ],
  [
    'tr',
    2,
    'Şiir kitabı baştan sona mı okunur, rastgele bir sayfadan mı? Ben rastgele açanlardanım.',
  ],
  [
    'tr',
    11,
    'Aynı romanın iki çevirisini yan yana okuyorum. Birinde kahraman “iç çekiyor”, ötekinde “ofluyor”. İki ayrı insan oldular.',
  ],
  [
    'tr',
    12,
    'Uyarlamayı izlemeden önce mutlaka kitabı okuyanlar burada mı? Yoksa kuralı bir tek ben mi bu kadar ciddiye alıyorum?',
  ],
  [
    'tr',
    10,
    'Bu yıl hedefim sayı değil: Her kitaptan sonra bir sayfa not yazmak. Şimdilik 9 kitap, 9 sayfa.',
  ],
  ['tr', 0, 'Kedim tam okuduğum sayfanın üstüne yatıyor. Hangi satırda kaldığımı ona soruyorum.'],
  [
    'tr',
    1,
    '@zeynep_okur’un önerisiyle {Eylül}’e başladım. Yağmur da başladı, zamanlama kusursuz.',
  ],
  [
    'tr',
    4,
    'Bilim kurguya nereden başlasam diyenlere hep aynı cevabı veriyorum: {The Time Machine}. İnce, hızlı ve hâlâ taze.',
  ],
  [
    'tr',
    3,
    'Ortaokulda zorla okutulan kitapları yeniden okuyorum. Kitaplar aynı, ben çok değişmişim.',
  ],
  [
    'tr',
    0,
    'Otobüste yanımdaki teyze omzumun üstünden okuyordu. Sayfayı çevirmeden önce ona baktım, başıyla onayladı.',
  ],
  ['tr', 10, 'Günde yirmi sayfa kulağa az geliyor. Yılda yedi bin sayfa ediyor. **Az değil.**'],
  [
    'tr',
    2,
    'Bugün ezberimden bir şiir okudum, yarısında takıldım, masadaki herkes öteki yarısını tamamladı.',
  ],
  [
    'tr',
    0,
    'Ev taşımanın en ağır kısmı kitap kolileri, en uzun kısmı da kolileri açarken oturup okumak.',
  ],
  [
    'tr',
    1,
    'On yaşındaki yeğenime ilk “kalın” kitabını alacağım. Macera sever, üzülmeyi sevmez. Fikri olan?',
  ],
  [
    'tr',
    12,
    'Filmde üç dakikada geçen sahne kitapta kırk sayfa. Kırk sayfanın tek satırını vermem.',
  ],
  [
    'tr',
    0,
    'Kütüphaneye geç götürdüğüm kitap için ceza beklerken görevli “Beğendin mi bari?” dedi. Beğendim.',
  ],
  [
    'tr',
    11,
    'Dipnotları atlayanlarla önce dipnotları okuyanlar aynı evde yaşayabilir mi? Bizde üç yıl oldu, idare ediyoruz.',
  ],
  [
    'tr',
    3,
    '{Araba Sevdası}’nı okurken not aldığım Fransızca kelimelerle küçük bir sözlük çıktı. Bihruz Bey görse gurur duyardı.',
  ],
  ['tr', 0, 'Yarım bıraktığım kitaplar rafı ayrı. Orası mezarlık değil, bekleme salonu.'],
  ['tr', 10, 'Sabah kahvesiyle on sayfa, öğle arasında on sayfa. Akşama kalan ne varsa ikramiye.'],
  [
    'en',
    5,
    'Our book club voted for {Middlemarch}. Nine people said yes. Let us see how many come back in six weeks.',
  ],
  [
    'en',
    0,
    'I bought a second copy of a book I already own because the first one has my exam notes in it and I disagree with every one of them.',
  ],
  [
    'en',
    6,
    'A short story should end one sentence before you are ready. I will be taking no questions.',
  ],
  [
    'en',
    7,
    'Learnt a sonnet by heart on my walk to work. Missed my turning, but I do have the sonnet.',
  ],
  [
    'en',
    5,
    'Question for the club: is it cheating to listen to the audiobook while following along on paper? Asking for @oliver.',
  ],
  [
    'en',
    0,
    'Found: a pressed fern between pages 112 and 113 of a library copy of {Wuthering Heights}. Somebody understood the assignment.',
  ],
  [
    'en',
    6,
    'I read one short story before bed. It was a ghost story. I then read three more to get over it.',
  ],
  [
    'en',
    0,
    'My grandmother wrote the date she finished on the last page of every book. I am reading them in her order.',
  ],
  [
    'en',
    5,
    'Half of us loved {Emma}, half of us wanted to leave the room. Best meeting in a year.',
  ],
  [
    'en',
    0,
    'Rain all weekend, phone in a drawer, {Bleak House} on my knees. Ask me anything about Chancery.',
  ],
  ['en', 7, 'Poems about autumn are better in July, when you miss it.'],
  [
    'en',
    0,
    'Unpopular opinion: maps at the front of a book should also come with the ferry times.',
  ],
  ['en', 6, 'What is the best opening line you have read this month? Mine had a goat in it.'],
  [
    'en',
    5,
    'We meet on Thursday at seven. Bring the book, a biscuit and at least one *unreasonable* opinion.',
  ],
  [
    'en',
    0,
    'Taught my son to read this year. Tonight he told me to be quiet because he was “at a good bit”. I have never been prouder.',
  ],
  [
    'en',
    0,
    'Reading the last hundred pages slowly on purpose. I know what I am doing. I am not ready.',
  ],
  [
    'en',
    7,
    'Tried to explain to a friend why a line of verse made me cry. Read it aloud instead. Now there are two of us.',
  ],
  ['az', 8, 'Müasir nəsrdən nə oxuyursunuz? Siyahım boşalıb, tövsiyələrinizi gözləyirəm.'],
  [
    'az',
    9,
    '{Yeddi gözəl} üzrə kiçik bir oxu qrupu yığırıq: yeddi həftə, yeddi nağıl. Qoşulan var?',
  ],
  ['az', 0, 'Bakıda külək, evdə çay, əlimdə {Marallarım}. Bazar günü üçün başqa planım yoxdur.'],
  ['az', 0, 'Nənəm {Arşın mal alan}ı əzbərdən bilir. Kitabı açıram, o məndən qabaq deyir.'],
  ['az', 8, 'Kitab mağazasında “sadəcə baxıram” deyib üç kitabla çıxmaq yalan sayılırmı?'],
  [
    'az',
    9,
    'Klassik şeiri izahlı nəşrdən oxuyuram. Bir beyt, bir səhifə izah, beş dəqiqə heyranlıq.',
  ],
  ['az', 0, 'Metroda kitab oxuyan üç nəfər saydım. Dördüncüsü mən idim.'],
  [
    'az',
    0,
    'Oğlum soruşdu ki, {Poçt qutusu} niyə həm gülməlidir, həm kədərli. Cavab tapana kimi bir də oxuduq.',
  ],
  ['az', 8, 'Oxuduğum kitabı bitirməyə qıymıram. Son on səhifə üç gündür gözləyir.'],
  ['az', 9, 'Füzulinin dilini anlamaq üçün lüğət açdım, lüğətdən də roman kimi zövq aldım.'],
  ['az', 0, '@nigar ilə kitab dəyişdik. O mənimkini bir gecəyə bitirib, mən hələ ön sözdəyəm.'],
  [
    'tr',
    3,
    'Uzun zamandır yazmak istiyordum: Neden eski romanları okuyorum?\n\nÇünkü acele etmiyorlar. Bir odaya girildiğinde önce perdeyi, sonra sobayı, en son insanı görüyorsunuz. İlk başta sabırsızlanıyordum; yeni kitapların hızına alışmışım. Sonra fark ettim ki o perde boşuna anlatılmıyor. Perde solmuş, çünkü ev sahibinin yenileyecek parası yok; parası yok, çünkü oğlunu okutmuş; oğlu eve mektup yazmıyor. Bütün bir hayat, bir perdenin renginde duruyor.\n\nBir de dil meselesi var. Bilmediğim her kelime için sözlüğe bakmayı bıraktım. Cümlenin gidişinden anladığım kadarı bana yetiyor, yetmediğinde aynı cümleyi bir daha okuyorum. İkinci okuyuşta kelime artık yabancı değil, tanıştığımız biri oluyor.\n\nSon olarak, eski romanlarda insanlar birbirlerini bekliyor. Mektup bekliyorlar, vapur bekliyorlar, baharı bekliyorlar. Ben de onlarla birlikte beklemeyi yeniden öğrendim. Bu akşam otobüs on beş dakika gecikti ve hiç telefonuma bakmadım. Sanırım işe yarıyor.',
  ],
];

/**
 * Explains in Turkish the two ways to view followed accounts, as a list or as channels, in four
 * plain strings.
 */
export default {
  liste_baslik: 'Liste',
  liste_bilgi: 'Listeleri seçerseniz takip ettiklerinizin gönderilerini bir arada görürsünüz.',
  kanal_baslik: 'Kanal',
  kanal_bilgi:
    'Kanal özelliği ile takip ettiğiniz okur ve diğer içeriklerin yeni paylaşımları ayrı ayrı gruplandırılır. Bu sayede hiçbir gönderiyi kaçırmazsınız.',
};

/*
 * Holds the sample stories in English as plain data, written as chapter titles with their texts.
 * hikayeMetinleri places them between the Turkish and the Azerbaijani ones. hikayeler then makes a
 * story of each entry, and bolumler turns its texts into HTML paragraphs and gives the chapters
 * their ids and dates. A story added or removed here therefore shifts the starting ids of the
 * Azerbaijani stories, and those of the chapters that come after it.
 */
import type { HikayeMetni } from './hikayelerMetni';

/**
 * The line breaks inside the texts count: a blank line separates paragraphs, which is why the
 * greeting and the signature of a letter stand on their own. Single asterisks mark italics, the
 * same mark that htmldenYazi writes for <em>; they pass unchanged through the HTML, and the
 * writer's preview drops them. Optional fields have defaults: the story without a sahne gets no
 * cover and the 'desen' scene, and only the one with bitti counts as finished. None has a draft
 * chapter or a taslak mark, so readers can find them all from the start.
 */
export const ingilizceHikayeler: HikayeMetni[] = [
  {
    yazan: 'emily',
    baslik: 'The Lamplighter of Fern Street',
    aciklama:
      'Every evening at dusk an old man lights a lamp that was taken down forty years ago. Ida, aged nine, decides to find out who it is for.',
    kategoriId: 5,
    sahne: 'gece',
    bitti: true,
    bolumler: [
      [
        'The Lamp That Was Not There',
        `There were eleven lamps on Fern Street, and the old man lit twelve.

Ida had counted them from the landing window on the night her tonsils kept her home, and then again on the next night, when they no longer hurt but she had seen no reason to say so. Eleven lamps stood along the kerb, all electric, all of them on already. The man took no notice of them. He came round the corner by the baker’s with a ladder on his shoulder and a long brass pole, set the ladder against nothing at all in front of number nineteen, climbed six rungs, and reached up.

And there was light.

It was a small light, and yellower than the others. It lay on the wet pavement like a coin. The old man looked at it for a while, as you might look at a kettle, and then he climbed down, shouldered his ladder, and went home.

“There’s nobody at nineteen,” said her mother, when she asked. “There hasn’t been since I was your age.”

“Then who is it for?”

Her mother was sewing on a button. She bit the thread. “Who is what for?”

That was how Ida learned that some things are only visible from the landing.

On the third night she put her coat on over her nightdress, took her brother’s boots, because hers squeaked, and was sitting on the step of number nineteen when the ladder came round the corner.

“You’re in my way,” said the old man, not unkindly.

“You’re climbing on nothing,” said Ida.

He considered this. He looked at the ladder, and at the place where the top of it rested. “So I am,” he said. “Best not to mention it while I’m up there.”`,
      ],
      [
        'What the Baker Knew',
        `The baker had known him for thirty years and could tell her only three things: that his name was Mr Quill, that he took a plain loaf on Mondays, and that he had never once been seen to buy matches.

“He was the last of them,” said the baker. “When the council put the new lamps in, they gave him a clock and told him to go home. He said he would, once he’d finished the street.”

“And did he finish?”

The baker wiped the counter, which was clean. “There was a boy at nineteen,” he said, “who was afraid of the dark.”`,
      ],
      [
        'Twelve',
        `Mr Quill did not come on the first night of the snow, nor on the second. On the third, Ida found the ladder leaning in her own front garden, with the brass pole tied to it and a label, such as they put on parcels. *Mind the fourth rung,* it said.

It is a curious thing to climb on nothing. The trick is to think about the person you are climbing for.

Across the road, behind the dusty window of number nineteen, a small hand wiped a circle in the glass.`,
      ],
    ],
  },
  {
    yazan: 'thomas',
    baslik: 'Nine Letters from the Orchard',
    aciklama: 'Two brothers who no longer speak go on sharing one apple tree, and one letterbox.',
    kategoriId: 3,
    sahne: 'cicek',
    bolumler: [
      [
        'The First Letter',
        `Dear Walter,

The tree has come down on your side of the wall. I make no comment. I merely observe that the apples are, under the agreement of 1974, mine.

Your brother,

Edwin`,
      ],
      [
        'The Second Letter',
        `Dear Edwin,

The apples may be yours. The tree, as of last night, is in my kitchen. You are welcome to come and pick them. Mind the glass.

Walter

P.S. I have put the kettle on. This is not an invitation. It is merely an observation.`,
      ],
    ],
  },
  {
    yazan: 'grace',
    baslik: 'The Night Bus Library',
    aciklama:
      'The N12 has a shelf where the luggage rack should be. You may borrow a book for as long as the journey lasts.',
    kategoriId: 2,
    bolumler: [
      [
        'Single to the End',
        `The driver stamped my ticket and then, from somewhere under the wheel, produced a second stamp. “Fiction or non-fiction?” she asked.

“I’m only going four stops.”

“Short stories, then,” she said, and closed the doors.`,
      ],
    ],
  },
];

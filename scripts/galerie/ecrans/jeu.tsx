/*
 * Shows the widgets tied to the game: reign and faction pickers, dragon thumbnails, the texts of
 * an article, a trio, a tier block and a list of questions. The dragons and their tiers come from
 * the app's data, while the texts are samples. The chosen reign is handed to both faction pickers.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DRAGONS } from '@/data/dragons';
import { MESURES } from '@/data/mesures';
import { Etiquette, Faq, Lien, Para, Reponse, SousTitre, Titre } from '@/game/article';
import { BlocTier, CaseDragon } from '@/game/BlocTier';
import { FactionChoix, RegneChoix } from '@/game/choix';
import { DragonThumb } from '@/game/DragonThumb';
import { Murmure } from '@/game/Murmure';
import { Trio } from '@/game/Trio';
import { Puce } from '@/ui/texte/Puce';
import { Page } from '../Page';

/**
 * Ids only: the tier block filters DRAGONS by them, so it keeps the order of DRAGONS, not that of
 * the measures, and an id without a dragon shows nothing. The 96 % under each is a fixed sample,
 * not its measured note.
 */
const TIER_S = MESURES.filter((mesure) => mesure.tier === 'S').map((mesure) => mesure.id);
const QA = [
  { q: 'Une faction donne-t-elle un bonus ?', a: 'Pas par elle-même : il vient de sa capitale de départ.' },
  { q: 'Peut-on changer de faction ?', a: 'Au début de chaque règne.' },
];

/**
 * The row of thumbnails takes the seventh to the eleventh dragon, from slice(6, 11), and makes
 * them round unless they are Epic.
 */
export default function Jeu() {
  // The compact picker is held at null: a press there changes the first picker and both faction
  // pickers, but not itself. The link further down sets the reign back to 3.
  const [regne, setRegne] = useState(3);
  // Both faction pickers read and write it, so a choice in one shows in the other.
  const [faction, setFaction] = useState('vale');
  // Copied below under the id 'inconnu', to show a thumbnail whose id is not the dragon's own. It
  // is undefined when the list is empty, hence the test before it is drawn.
  const [premier] = DRAGONS;
  return (
    <Page title="Jeu" eyebrow="Dragons, règnes, longs textes">
      <RegneChoix value={regne} onChange={setRegne} />
      <FactionChoix regne={regne} value={faction} onChange={setFaction} />
      <RegneChoix value={null} onChange={setRegne} compact />
      <FactionChoix regne={regne} value={faction} onChange={setFaction} compact />
      <View style={{ flexDirection: 'row', gap: 8, flexWrap: 'wrap' }}>
        {DRAGONS.slice(6, 11).map((d) => (
          <DragonThumb key={d.id} d={d} taille={56} rond={d.rarity !== 'Epic'} />
        ))}
        {premier && <DragonThumb d={{ ...premier, id: 'inconnu' }} taille={132} rond={false} label />}
      </View>
      <Titre sous="Un sous-titre qui dit ce que la suite apporte.">Un titre de page</Titre>
      <Reponse>La réponse courte, que le joueur peut lire seule.</Reponse>
      <Para>Un paragraphe qui explique le reste sans hâte, et qui tient sur plusieurs lignes.</Para>
      <SousTitre>Un sous-titre</SousTitre>
      <Puce>Ce qui compte, dit en une ligne ou deux, sans que le point ne quitte la première.</Puce>
      <Puce pale encre>
        Ce qui compte moins.
      </Puce>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Etiquette label="Champion" couleur="#B8862F" />
        <Etiquette label="Rare" couleur="#3A7FC8" plein />
      </View>
      <Lien label="Ouvrir la carte →" onPress={() => setRegne(3)} />
      <Murmure source="codes" titre="Et avec tes dragons ?" corps="Le composeur calcule tes formations." />
      <Trio ids={['malachite', 'kalspire', 'vermithor']} fort="kalspire" />
      <BlocTier tier="S">
        {DRAGONS.filter((d) => TIER_S.includes(d.id)).map((d) => (
          <CaseDragon key={d.id} d={d} colonnes={4} note="96 %" />
        ))}
      </BlocTier>
      <Faq titre="Questions fréquentes" qa={QA} />
    </Page>
  );
}

import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { Lien } from '@/game/article';
import { useT } from '@/i18n/intl';
import type { BlocComposeur } from '../parts/EcranComposeur';
import { permuter } from './lignes';
import { ChoixTri, Comparaison, Duos, MeilleurePlace, MeilleureTroupe, type Tri } from './parts/Conseils';
import { forme } from './parts/forme';
import { Partenaire } from './parts/Partenaire';
import { Perime } from './parts/Perime';
import { EGAL, parFrappe } from './protocole';
import type { Assistant } from './useAssistant';

const PREMIERS = 8;

/** The advice on a lineup of one or two dragons. */
export function useBlocsConseils(assistant: Assistant): BlocComposeur[] {
  const { t } = useT();
  const {
    aide,
    armee,
    cleArmee,
    suivis: [suivi],
  } = assistant;
  const [tri, setTri] = useState<Tri>('note');
  const [vue, setVue] = useState({ cleArmee, tous: false, compares: [] as string[] });
  if (vue.cleArmee !== cleArmee) setVue({ cleArmee, tous: false, compares: [] });
  if (!aide || !suivi) return [];

  const blocs: BlocComposeur[] = [];
  const ajouter = (cle: string, el: ReactElement, colle?: boolean) =>
    blocs.push({ cle, colle, el: <Perime oui={assistant.calcul === 'aide'}>{el}</Perime> });

  if (aide.troupes.length > 1) ajouter('a-troupes', <MeilleureTroupe assistant={assistant} aide={aide} />);

  const meilleure = [...aide.placement].sort(parFrappe)[0];
  const actuelle = aide.placement.find((place) => armee[place.case] === suivi);
  const gain = meilleure && actuelle?.frappe ? meilleure.frappe / actuelle.frappe - 1 : 0;
  if (meilleure && actuelle && gain > EGAL)
    ajouter(
      'a-place',
      <MeilleurePlace
        nom={assistant.nom(suivi)}
        vers={meilleure.case}
        gain={gain}
        onDeplacer={() => assistant.majL((ligne) => permuter(ligne, actuelle.case, meilleure.case))}
      />,
    );

  if (aide.duos.length > 0) ajouter('a-duos', <Duos assistant={assistant} aide={aide} />);

  const partenaires = [...aide.partenaires].sort(tri === 'note' ? parFrappe : (a, b) => b.gain - a.gain);
  const record = Math.max(0.0001, ...partenaires.map((partenaire) => partenaire.gain));
  if (partenaires.length > 0)
    ajouter('a-partenaires', <ChoixTri noms={assistant.nomsSuivis} tri={tri} onTrier={setTri} />);
  for (const partenaire of vue.tous ? partenaires : partenaires.slice(0, PREMIERS)) {
    const { id } = partenaire;
    const compare = vue.compares.includes(id);
    const compares = compare ? vue.compares.filter((autre) => autre !== id) : [...vue.compares, id].slice(-2);
    ajouter(
      `a-p-${id}`,
      <View style={forme.suite}>
        <Partenaire
          {...{ assistant, partenaire, record, compare }}
          onComparer={() => setVue({ ...vue, compares })}
        />
      </View>,
      true,
    );
  }
  if (partenaires.length > PREMIERS) {
    const label = vue.tous ? t('as.moins') : t('as.tous', { n: partenaires.length });
    blocs.push({
      cle: 'a-tous',
      colle: true,
      el: <Lien label={label} onPress={() => setVue({ ...vue, tous: !vue.tous })} />,
    });
  }

  const deux = vue.compares.flatMap((id) => partenaires.find((partenaire) => partenaire.id === id) ?? []);
  if (deux.length === 2)
    blocs.push({ cle: 'a-comparer', el: <Comparaison assistant={assistant} deux={deux} /> });
  return blocs;
}

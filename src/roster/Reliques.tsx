import { useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PorteCompte } from '@/account/widgets/PorteCompte';
import { SectionValidate } from '@/account/widgets/SectionValidate';
import { ValiderBarre } from '@/account/widgets/ValiderBarre';
import { useAuth } from '@/core/auth';
import { useParametres } from '@/core/parametres';
import { type ArbreRelique, HTREES } from '@/data/reliques';
import { useT } from '@/i18n/intl';
import { EcranNonLu, Txt } from '@/ui';
import { EcranListe } from '@/ui/page/EcranListe';
import { Onglets } from '@/ui/saisie/OngletsColores';
import { BandeauCompte } from './parts/BandeauCompte';
import { CarteArbre, CarteMaison } from './parts/CartesReliques';
import { GrappeReliques } from './parts/GrappeReliques';
import { colonnesReliques, defaultHeir, ecrireReliques, lireReliques } from './reliques';
import { useEdition } from './useEdition';
import { useOnglet } from './useOnglet';

const VIDE = defaultHeir();

/** The player's heirlooms: the house level, then the ranks of each cluster. */
export function Reliques() {
  const { t, tc } = useT();
  const { ready, user, nonLu } = useAuth();
  const connecte = user !== null;
  const { width } = useWindowDimensions();
  const { tab } = useParametres();
  const [arbre, setArbre] = useOnglet(
    HTREES.find(({ id }) => id === tab),
    HTREES[0] as ArbreRelique,
  );
  const [porte, setPorte] = useState(false);
  const [record, modifier] = useEdition(lireReliques, ecrireReliques);
  const montre = connecte ? record : VIDE;
  // before the account has been read, nobody is a guest
  const ouvrirPorte = useCallback(() => setPorte(ready), [ready]);
  const gate = connecte ? undefined : ouvrirPorte;

  const setHouse = useCallback(
    (n: number) => modifier((avant) => ({ ...avant, houseLevel: Math.max(0, n) })),
    [modifier],
  );
  const setNode = useCallback(
    (cle: string, n: number) =>
      modifier((avant) => ({ ...avant, nodes: { ...avant.nodes, [cle]: Math.max(0, n) } })),
    [modifier],
  );

  if (nonLu) return <EcranNonLu title={t('reliques.title')} eyebrow={t('reliques.eyebrow')} />;

  const section = arbre.id === 'realm' ? 'reliques_chateau' : 'reliques_dragon';
  // the realm comes first, as in the game
  const onglets = [...HTREES].reverse().map((a) => ({
    value: a,
    accent: a.accent,
    label: tc(`heirloom.tree.${a.id}.label`, a.label),
  }));
  return (
    <>
      <EcranListe
        title={t('reliques.title')}
        eyebrow={t('reliques.eyebrow')}
        sous={t('reliques.intro')}
        droite={<ValiderBarre section={section} />}
        gap={14}
        lot={3}
        entete={
          <>
            <SectionValidate section={section} />
            <BandeauCompte texte={t('reliques.gateBanner')} ouvrirPorte={ouvrirPorte} />
            <CarteMaison niveau={montre.houseLevel} changer={setHouse} porte={gate} />
            <Onglets options={onglets} value={arbre} onChange={setArbre} taille={14} />
            <CarteArbre arbre={arbre} nodes={montre.nodes} />
          </>
        }
        data={[...arbre.clusters.entries()]}
        keyExtractor={([place]) => `${arbre.id}.${place}`}
        extraData={montre}
        renderItem={({ item: [place, grappe] }) => (
          <GrappeReliques
            arbre={arbre}
            place={place}
            grappe={grappe}
            nodes={montre.nodes}
            ouverte={!connecte || record.houseLevel >= grappe.gate}
            colonnes={colonnesReliques(width)}
            setNode={setNode}
            porte={gate}
          />
        )}
        fin={
          <Txt v="caption" c="faint">
            {t('reliques.footnote')}
          </Txt>
        }
      />
      <PorteCompte
        ouvert={porte}
        onClose={() => setPorte(false)}
        titre={t('reliques.modal.title')}
        corps={t('reliques.modal.body')}
      />
    </>
  );
}

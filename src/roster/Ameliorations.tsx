import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PorteCompte } from '@/account/widgets/PorteCompte';
import { SectionValidate } from '@/account/widgets/SectionValidate';
import { ValiderBarre } from '@/account/widgets/ValiderBarre';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useRegne } from '@/core/serveur';
import { type BrancheRecherche, TREES } from '@/data/recherche';
import { useT } from '@/i18n/intl';
import { EcranNonLu, Screen, Txt } from '@/ui';
import { Onglets } from '@/ui/saisie/OngletsColores';
import { BandeauCompte } from './parts/BandeauCompte';
import { PalierAmeliorations } from './parts/PalierAmeliorations';
import { ecrireRecherche, lireRecherche, paliersDuRegne } from './recherche';
import { useEdition } from './useEdition';
import { useOnglet } from './useOnglet';

const BRANCHES = [
  { value: 'infra', accent: '#4E7A52' },
  { value: 'tactiques', accent: '#B23A2E' },
  { value: 'soins', accent: '#B0832F' },
] as const;

/** The player's research, copied from the game tier by tier. */
export function Ameliorations() {
  const { t, rich } = useT();
  const { ready, user, nonLu } = useAuth();
  const connecte = user !== null;
  const regne = useRegne();
  const { width } = useWindowDimensions();
  const { b } = useParametres();
  const [branche, setBranche] = useOnglet<BrancheRecherche>(
    BRANCHES.find(({ value }) => value === b)?.value,
    'tactiques',
  );
  const [porte, setPorte] = useState(false);
  const [niveaux, modifier] = useEdition(lireRecherche, ecrireRecherche);
  const changer = useCallback(
    (id: string, niveau: number) => modifier((avant) => ({ ...avant, [id]: niveau })),
    [modifier],
  );
  // before the account has been read, nobody is a guest
  const ouvrirPorte = useCallback(() => setPorte(ready), [ready]);

  const section = `amelio_${branche}` as const;
  const accent = BRANCHES.find(({ value }) => value === branche)?.accent ?? BRANCHES[1].accent;
  const paliers = useMemo(() => paliersDuRegne(TREES[branche], regne), [branche, regne]);

  if (nonLu) return <EcranNonLu title={t('ameliorations.title')} eyebrow={t('ameliorations.eyebrow')} />;
  return (
    <Screen
      title={t('ameliorations.title')}
      eyebrow={t('ameliorations.eyebrow')}
      droite={<ValiderBarre section={section} />}
    >
      <Txt c="dim">
        {rich('ameliorations.introRich', {
          b: (texte) => <Txt v="bodyB">{texte}</Txt>,
          a: (texte) => (
            <Txt v="bodyB" c="gold" accessibilityRole="link" onPress={() => ouvrir('/reliques')}>
              {texte}
            </Txt>
          ),
        })}
      </Txt>
      <BandeauCompte texte={t('ameliorations.gateBanner')} ouvrirPorte={ouvrirPorte} />
      <SectionValidate section={section} />
      <Onglets
        options={BRANCHES.map((option) => ({ ...option, label: t(`ameliorations.branch.${option.value}`) }))}
        value={branche}
        onChange={setBranche}
      />
      {paliers.map((palier, i) => (
        <PalierAmeliorations
          key={`${branche}${palier.n}`}
          palier={palier}
          accent={accent}
          branche={branche}
          niveaux={connecte ? niveaux : null}
          changer={changer}
          porte={connecte ? undefined : ouvrirPorte}
          dernier={i === paliers.length - 1}
          largeur={width}
        />
      ))}
      <Txt v="caption" c="faint">
        {t('ameliorations.footnote')}
      </Txt>
      <PorteCompte
        ouvert={porte}
        onClose={() => setPorte(false)}
        titre={t('ameliorations.modal.title')}
        corps={t('ameliorations.modal.body')}
      />
    </Screen>
  );
}

import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { nombre } from '@/core/lecture';
import { useChargementDuCompte } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { R } from '@/ui/theme';
import { dirige } from '../alliance';
import { Boite } from '../parts/Boite';
import { Bouton } from '../parts/Bouton';
import { Choix } from '../parts/Choix';
import { Lien } from '../parts/Lien';
import { Resultat } from '../parts/Resultat';
import { charger } from '../requetes';
import { useAction } from '../useAction';
import type { Gestion } from '../useGestion';
import { ficheRetenue, fichesOffertes, lireLiaison } from './liaison';
import { CarteNonLue } from './parts/CarteNonLue';
import { EnteteCarte, Pli } from './parts/Pli';

/** Which chat user is which member. It may list hundreds, so typing in the tab's fields doesn't draw it again. */
export const DiscordLiaison = memo(function DiscordLiaison({ gestion }: { gestion: Gestion }) {
  const { t, rich } = useT();
  const { alliance, membres, role } = gestion.rep;
  const { id, tag } = alliance;
  const peutEcrire = dirige(role);
  const lecture = useChargementDuCompte(`liaison ${id}`, () => charger(id, '?liaison=1', lireLiaison));
  const { valeur: etat, echec, recharger } = lecture;
  // When the sheets have been read again, so are the pairs
  const suivre = useEffectEvent((_fiches: typeof membres) => etat && recharger());
  useEffect(() => void suivre(membres), [membres]);
  const [ouvert, setOuvert] = useState(false);
  const [pairesOuvertes, setPairesOuvertes] = useState(false);
  const [apercu, setApercu] = useState(false);
  const [choix, setChoix] = useState(new Map<string, string>());
  const { occupe, issue, agir } = useAction(gestion, { sujet: t('lia.titre'), relire: recharger });

  const relier = (qui: { surs: true } | { user: string; pseudo: string }) =>
    agir({ action: 'relierDiscord', ...qui }, ({ relies }) =>
      t('lia.relie', { n: 'surs' in qui ? nombre(relies) : 1 }),
    );

  async function demander() {
    await agir({ action: 'demanderPseudos' }, ({ envoyes, fermes }) =>
      t('lia.demande', { n: nombre(envoyes), fermes: nombre(fermes) }),
    );
    setApercu(false);
  }

  const entete = { ouvert, onChange: setOuvert, signe: <Txt size={20}>💬</Txt>, titre: t('lia.titre') };
  if (!etat && echec) return <CarteNonLue titre={`💬 ${entete.titre}`} de={lecture} />;
  // It holds its place from the start, or the members would move down when it arrives
  if (!etat)
    return (
      <Card pad={14}>
        <EnteteCarte {...entete} resume="…" />
      </Card>
    );
  if (!etat.ok)
    return etat.raison === 'acces' ? (
      <Card plat pad={12}>
        <Txt v="small" c="dim">
          💬 {t('lia.acces')}
        </Txt>
      </Card>
    ) : null;
  const { aRelier, manquants, relies } = etat;
  const n = aRelier.length;
  const surs = aRelier.filter(({ sur }) => sur).length;
  return (
    <Card pad={14} style={styles.carte}>
      <EnteteCarte
        {...entete}
        resume={t('lia.resume', { relies: relies.length, aRelier: n, manquants: manquants.length })}
      />
      {ouvert && (
        <>
          <Etiquette>{t('lia.aRelier', { n })}</Etiquette>
          {peutEcrire && surs > 0 && (
            <Bouton
              ton="vert"
              label={`✓ ${t('lia.relierSurs', { n: surs })}`}
              disabled={occupe}
              onPress={() => relier({ surs: true })}
            />
          )}
          {aRelier.map((entree) => {
            const { user, nom, sur } = entree;
            const pseudo = ficheRetenue(entree, manquants, choix.get(user));
            const options = fichesOffertes(entree, manquants).map((v) => ({ v, label: v }));
            const fiche = <Txt v="smallB">{entree.pseudo}</Txt>;
            return (
              <Boite key={user}>
                <Rang>
                  <Txt v="bodyB" numberOfLines={1}>
                    {nom}
                  </Txt>
                  {!!entree.pseudo && !(choix.get(user) && pseudo) && (
                    <Txt v="small" c="dim">
                      {sur ? <>= {fiche}</> : rich('lia.cEst', { b: () => fiche }, { pseudo: entree.pseudo })}
                    </Txt>
                  )}
                </Rang>
                {peutEcrire && (
                  <Rang>
                    <Choix
                      titre={t('lia.choisirFiche')}
                      valeur={pseudo}
                      options={[{ v: '', label: t('lia.choisirFiche') }, ...options]}
                      onChange={(v) => setChoix(new Map(choix).set(user, v))}
                      style={styles.fiche}
                    />
                    <Bouton
                      prudent
                      label={`✓ ${t('lia.relier')}`}
                      disabled={!pseudo || occupe}
                      onPress={() => relier({ user, pseudo })}
                      style={styles.relier}
                    />
                  </Rang>
                )}
              </Boite>
            );
          })}
          {n === 0 && (
            <Txt v="small" c="faint">
              {t('lia.tousRelies')}
            </Txt>
          )}
          {peutEcrire && n > 0 && !apercu && (
            <Bouton ton="discord" label={`📨 ${t('lia.demander', { n })}`} onPress={() => setApercu(true)} />
          )}
          {peutEcrire && n > 0 && apercu && (
            <Boite ton="or">
              <Txt v="smallB">{t('lia.apercu')}</Txt>
              <Boite ton="discord">
                <Txt v="small">{`${t('bot.demande.texte', { tag })}\n[🪪 ${t('bot.guide.pseudoBouton')}]`}</Txt>
              </Boite>
              <Rang style={styles.carte}>
                <Bouton ton="discord" label={t('lia.envoyer', { n })} occupe={occupe} onPress={demander} />
                <Lien label={t('plans.annuler')} onPress={() => setApercu(false)} />
              </Rang>
            </Boite>
          )}
          <Resultat de={issue} />
          <Etiquette>{t('lia.manquants', { n: manquants.length })}</Etiquette>
          <Txt v="caption" c="dim">
            {t('lia.manquantsAide')}
          </Txt>
          <Rang>
            {manquants.map((pseudo) => (
              <Txt key={pseudo} v="label" style={[styles.pastille, styles.chaude]}>
                {pseudo}
              </Txt>
            ))}
          </Rang>
          <Pli
            ouvert={pairesOuvertes}
            onChange={setPairesOuvertes}
            titre={t('lia.relies', { n: relies.length })}
          />
          {pairesOuvertes && (
            <Rang>
              {relies.map(({ user, pseudo, nom }) => (
                <Txt key={user} v="label" style={[styles.pastille, styles.verte]}>
                  {pseudo} <Txt v="caption">↔ {nom}</Txt>
                </Txt>
              ))}
            </Rang>
          )}
        </>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  carte: { gap: 10 },
  fiche: { flex: 1 },
  relier: { minHeight: 44 },
  pastille: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: R.pill },
  chaude: { backgroundColor: 'rgba(212,73,31,.12)' },
  verte: { backgroundColor: 'rgba(46,158,91,.14)' },
});

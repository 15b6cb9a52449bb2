import { router } from 'expo-router';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { AppState } from 'react-native';
import { surFermeture } from '@/platform/fermeture';
import { track } from './api';
import { accueillir } from './brouillons';
import { hasSupabase } from './config';
import { dansLeDelai } from './delai';
import { nuageDe } from './nuage';
import {
  aUneBase,
  lireCedees,
  modifie,
  NOTE,
  oublierCedees,
  ranger,
  SYNC_KEYS,
  saisieInedite,
  type Textes,
} from './registre';
import { SESSION_REFUSEE } from './sessions';
import { ecouter, ecrireTexte, lireJson, refusDe } from './store';
import { supabase } from './supabase';
import { type Synchro, synchro } from './synchro';

type Utilisateur = {
  id: string;
  email?: string;
  /** When the account was made, as an ISO instant. */
  created_at: string;
};
type Profil = { id: string; pseudo: string };

export type Compte = {
  /** The stored session is handled: `user` can be relied on. */
  ready: boolean;
  /** The first merge with the cloud copy has been tried. */
  synced: boolean;
  /** And it has succeeded. */
  fusionne: boolean;
  /** It has failed on a device that never read the account: the store is not the player's record yet. */
  nonLu: boolean;
  user: Utilisateur | null;
  profile: Profil | null;
  /** The device holds texts that the cloud lacks. */
  dirty: boolean;
  saving: boolean;
  flash: boolean;
  pulled: boolean;
  /** The last save failed, and its changes are still unsaved. */
  echec: boolean;
  /** The store has just refused one of the player's records: it is full. */
  refus: boolean;
  /** The session has ended, and not by the player's own sign-out. */
  finie: boolean;
  /** Whose that was, until somebody signs in; "" after the player's own sign-out. */
  sortant: string;
  /** And what they had not saved is set aside on this device for their next one. */
  reste: boolean;
  /** The keys of the records in which unsaved changes gave way to another version, with commas, or "". */
  cedees: string;
  /** The player knows of them. */
  oublierCedees(): void;
  saveNow(): Promise<void>;
  /** Also tries the first merge again. False for an empty cloud copy too: `siEchec` tells a failure from that. */
  pullFromCloud(siEchec?: () => void): Promise<boolean>;
  /** When the cloud copy last answered this device, in ms; 0 while it hasn't since the start. */
  derniereLecture(): number;
  openAuth(mode?: string): void;
  signOut(): Promise<void>;
};

function lireNote(): Utilisateur | null {
  const note = lireJson<Utilisateur | null>(NOTE, null);
  return note && typeof note.id === 'string' ? note : null;
}

/** Whose records the device's store holds: after a change of account it knows sooner than `user`. */
export const proprietaire = () => lireNote()?.id;

async function lireProfil(id: string): Promise<Profil | null> {
  const { data } = await dansLeDelai((signal) =>
    supabase.from('profiles').select('id,pseudo').eq('id', id).abortSignal(signal).maybeSingle(),
  );
  return data;
}

function dragonsPossedes(textes: Textes): number {
  try {
    const fosse: Record<string, { owned?: unknown } | null> = JSON.parse(textes.df_player_v1 ?? '{}');
    return Object.values(fosse).filter((dragon) => dragon?.owned === true).length;
  } catch {
    return 0;
  }
}

/** How far the first merge has come. */
type Fusion = 'attendue' | 'nonLu' | 'tentee' | 'reussie';

const fusionDe = (session: Synchro): Fusion => {
  if (session.fusionne()) return 'reussie';
  return aUneBase() ? 'tentee' : 'nonLu';
};

/** A flag that falls back after a while; raised again, it starts anew. */
function useEclair(ms: number) {
  const [allume, setAllume] = useState(0);
  useEffect(() => {
    if (!allume) return;
    const horloge = setTimeout(() => setAllume(0), ms);
    return () => clearTimeout(horloge);
  }, [allume, ms]);
  return [allume > 0, useRef(() => setAllume((n) => n + 1)).current] as const;
}

function ouvrirConnexion(mode?: string) {
  router.push({ pathname: '/connexion', params: typeof mode === 'string' ? { mode } : {} });
}

const SANS_FIN = { finie: false, reste: false, sortant: '' };

const Contexte = createContext<Compte | null>(null);

export function AuthProvider({ children }: { children: ReactNode }) {
  const [user, setUser] = useState(() => (hasSupabase && aUneBase() ? lireNote() : null));
  const [ready, setReady] = useState(() => !hasSupabase || user !== null);
  const [profile, setProfile] = useState<Profil | null>(null);
  const [fusion, setFusion] = useState<Fusion>('attendue');
  const [dirty, setDirty] = useState(false);
  const [saving, setSaving] = useState(false);
  const [flash, allumerFlash] = useEclair(2200);
  const [pulled, allumerPulled] = useEclair(5000);
  const [echec, setEchec] = useState(false);
  const [refus, allumerRefus] = useEclair(5000);
  const [cedees, setCedees] = useState('');
  const [fin, setFin] = useState(SANS_FIN);
  const courante = useRef<Synchro | null>(null);
  const pret = useRef(ready);
  const [demande, setDemande] = useState<{ mode?: string } | null>(null);
  /** The player is signing out: a session that turns out to be over is no reason to leave their words in sight. */
  const part = useRef(false);

  useEffect(() => {
    pret.current = ready;
    if (!ready || !demande) return;
    setDemande(null);
    if (!user) ouvrirConnexion(demande.mode);
  }, [ready, user, demande]);

  if (echec && !dirty) setEchec(false);

  useEffect(() => {
    const ecoutes = SYNC_KEYS.map((cle) => ecouter(refusDe(cle), allumerRefus));
    return () => {
      for (const cesser of ecoutes) cesser();
    };
  }, [allumerRefus]);

  /** Publishes what any operation, or any edit, can have changed. */
  const relever = useCallback(() => {
    const session = courante.current;
    if (!session) return;
    setDirty(modifie());
    setCedees(lireCedees(session.id));
    const fusion = fusionDe(session);
    setFusion((avant) => (avant === 'attendue' && fusion !== 'reussie' ? avant : fusion));
  }, []);

  useEffect(() => {
    if (!hasSupabase) return;

    // Windows of a browser share the store, and each hears late what another one did: whose records the store
    // holds is what the note says, not what this window last knew.

    function commencer({ id, email, created_at }: Utilisateur): Synchro {
      const note = lireNote();
      const ouverte = courante.current;
      if (ouverte?.id === id && note?.id !== id) return ouverte;
      // what a guest typed in goes along into the account
      if (note && note.id !== id) ranger(note.id);
      ecrireTexte(NOTE, JSON.stringify({ id, email, created_at }));
      if (ouverte?.id === id) return ouverte;
      ouverte?.terminer();
      setFin(SANS_FIN);
      setFusion('attendue');
      setProfile(null);
      // the store no longer holds the records of whoever was signed in before
      setUser((u) => (u?.id === id ? u : null));
      courante.current = synchro(id, nuageDe(id));
      setCedees(lireCedees(id));
      return courante.current;
    }

    async function fusionner(session: Synchro) {
      await session.fusionner().catch(() => {});
      if (courante.current !== session) return;
      relever();
      setFusion(fusionDe(session));
    }

    async function entrer({ id, email, created_at }: Utilisateur) {
      const connue = lireNote()?.id === id && aUneBase();
      const entre = { id, email, created_at };
      const session = commencer(entre);
      const publier = () => setUser((u) => (JSON.stringify(u) === JSON.stringify(entre) ? u : entre));
      // without a base, what is typed before the first merge could lose against the cloud's texts
      if (connue) publier();
      const profil = lireProfil(id).then((lu) => {
        if (lu && courante.current === session) setProfile(lu);
      });
      await Promise.allSettled([profil, fusionner(session)]);
      if (courante.current !== session) return;
      publier();
      setReady(true);
    }

    function sortir(finie: boolean) {
      const ouverte = courante.current;
      const note = lireNote();
      ouverte?.terminer();
      courante.current = null;
      if (!ouverte || note?.id === ouverte.id) {
        // the client can tell of one end more than once
        if (note) setFin({ finie, reste: finie && saisieInedite(), sortant: finie ? note.id : '' });
        ranger(note?.id);
        ecrireTexte(NOTE, null);
      }
      setUser(null);
      setProfile(null);
      setFusion('attendue');
      setDirty(false);
      setReady(true);
    }

    // Without a refusal it is the player who signs out, here or in another window
    let refusee = false;
    const oublier = ecouter(SESSION_REFUSEE, () => {
      refusee = !part.current;
    });
    let cesser = () => {};
    // the first screen is drawn before the client is made
    const attente = setTimeout(() => {
      const note = lireNote();
      if (note && aUneBase()) void fusionner(commencer(note));

      dansLeDelai(() => supabase.auth.getSession())
        .then(({ data, error }) => {
          if (data.session) return entrer(data.session.user);
          // with an error the session is still stored: it comes back with the network
          if (error) setReady(true);
          else sortir(true);
        })
        .catch(() => setReady(true));

      const { data } = supabase.auth.onAuthStateChange((evenement, session) => {
        // the client waits for this function, which must not wait for the client
        if (session) void entrer(session.user);
        else if (evenement === 'SIGNED_OUT') sortir(refusee);
        refusee = false;
      });
      cesser = () => data.subscription.unsubscribe();
    });
    return () => {
      clearTimeout(attente);
      oublier();
      cesser();
    };
  }, [relever]);

  const actions = useMemo(
    () => ({
      openAuth(mode?: string) {
        // whoever asks before the account has been read may be signed in
        if (!pret.current) return setDemande({ mode });
        setFin(({ sortant }) => ({ ...SANS_FIN, sortant }));
        ouvrirConnexion(mode);
      },
      async saveNow() {
        const session = courante.current;
        if (!session) return;
        setSaving(true);
        const issue = await session.enregistrer().catch(() => null);
        setSaving(false);
        if (courante.current !== session) return;
        relever();
        setEchec(!issue);
        if (!issue) return;
        // a change that gave way to another device's was not saved
        if (issue.cede) allumerPulled();
        else allumerFlash();
        track('roster_sauvegarde', { dragons: dragonsPossedes(issue.textes) });
      },
      async pullFromCloud(siEchec?: () => void) {
        const ecrit = (await courante.current?.tirer().catch(() => void siEchec?.())) ?? false;
        relever();
        return ecrit;
      },
      derniereLecture: () => courante.current?.repondu() ?? 0,
      oublierCedees() {
        if (courante.current) oublierCedees(courante.current.id);
        setCedees('');
      },
      async signOut() {
        const session = courante.current;
        part.current = true;
        // what can't be saved now is set aside when the session ends
        if (session && modifie()) await dansLeDelai(session.enregistrer).catch(() => {});
        await dansLeDelai(() => supabase.auth.signOut({ scope: 'local' })).catch(() => {});
        part.current = false;
      },
    }),
    [allumerFlash, allumerPulled, relever],
  );

  const id = user?.id;
  // Before a form that is open shows itself empty
  useLayoutEffect(() => {
    if (id) accueillir(id);
  }, [id]);

  const { saveNow } = actions;
  useEffect(() => {
    if (!id || !hasSupabase) return;
    const verifier = async () => {
      if (AppState.currentState === 'background' || AppState.currentState === 'inactive') return;
      const pris = await courante.current?.verifier().catch(() => false);
      relever();
      if (pris) allumerPulled();
    };
    void verifier();
    const modifications = setInterval(relever, 1200);
    const nuage = setInterval(verifier, 30_000);
    const suivi = AppState.addEventListener('change', (etat) => {
      if (etat === 'active') {
        courante.current?.revenir();
        void verifier();
      } else if (modifie()) void saveNow();
    });
    const cesser = surFermeture(() => {
      const retenue = saisieInedite();
      // done by the time that the player has decided to stay
      if (retenue) void saveNow();
      return retenue;
    });
    return () => {
      cesser();
      clearInterval(modifications);
      clearInterval(nuage);
      suivi.remove();
    };
  }, [id, saveNow, allumerPulled, relever]);

  const compte = useMemo(() => {
    const [synced, fusionne, nonLu] = [fusion !== 'attendue', fusion === 'reussie', fusion === 'nonLu'];
    const sauvegarde = { dirty, saving, flash, pulled, echec, refus, cedees };
    return { ready, synced, fusionne, nonLu, user, profile, ...sauvegarde, ...fin, ...actions };
  }, [ready, fusion, user, profile, dirty, saving, flash, pulled, echec, refus, cedees, fin, actions]);
  return <Contexte.Provider value={compte}>{children}</Contexte.Provider>;
}

export function useAuth(): Compte {
  const compte = useContext(Contexte);
  if (!compte) throw new Error('useAuth hors AuthProvider');
  return compte;
}

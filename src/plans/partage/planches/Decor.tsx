import { Circle, Path, Rect } from 'react-native-svg';
import { OR } from '../../carte/symboles';

const ANNEAUX = 40;
const MODULE = 2 ** 31 - 1;

/** The colour of the glow, from its heart at 0 to its rim at 1. */
function lueur(part: number) {
  const [de, vers, avance] =
    part < 0.55
      ? [[42, 33, 24], [23, 18, 13], part / 0.55]
      : [[23, 18, 13], [11, 9, 7], (part - 0.55) / 0.45];
  return `rgb(${de.map((canal, i) => Math.round(canal + avance * ((vers[i] ?? 0) - canal)))})`;
}

/** Grains in four layers, the same for every board of this size. */
function poussiere(W: number, H: number) {
  let etat = 7;
  const tirer = () => {
    etat = (etat * 16_807) % MODULE;
    return etat / MODULE;
  };
  const couches = ['', '', '', ''];
  for (let grain = 0; grain < 1600; grain++) {
    const couche = Math.floor(4 * tirer());
    couches[couche] += `M${(tirer() * W).toFixed(1)} ${(tirer() * H).toFixed(1)}h1.2v1.2h-1.2z`;
  }
  return couches;
}

/** The dark hall behind the order of battle, in its double frame. */
export function Decor({ W, H }: { W: number; H: number }) {
  return (
    <>
      <Rect width={W} height={H} fill={lueur(1)} />
      {/* Rings in place of a radial gradient, whose focus Android ignores */}
      {Array.from({ length: ANNEAUX }, (_, i) => 1 - i / ANNEAUX).map((part) => (
        <Circle key={part} cx={W / 2} cy={260 + 340 * part} r={W * part} fill={lueur(part)} />
      ))}
      {poussiere(W, H).map((d, couche) => (
        <Path key={d.slice(0, 20)} d={d} fill="#FFDCA0" fillOpacity={0.005 + 0.01 * couche} />
      ))}
      <Rect
        x={18}
        y={18}
        width={W - 36}
        height={H - 36}
        fill="none"
        stroke={OR}
        strokeOpacity={0.55}
        strokeWidth={2}
      />
      <Rect x={26} y={26} width={W - 52} height={H - 52} fill="none" stroke={OR} strokeOpacity={0.22} />
    </>
  );
}

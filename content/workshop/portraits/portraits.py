"""Portraits of everybody in looks.txt.

A line there holds a player's number and what makes him different from the plain one below; skin, hair and eye colour and
uniform ("kit") count through the lists of palette.py. His face looks "turn" degrees aside (-16 to 16) and his
head leans by "tilt" (-6 to 6). Names of poses are those of hitters; pitchers show their grip, stand set or lift the glove.
"""
import pathlib

from .beard import Beard
from .body import BUILDS, Body
from .face import HEADS, Face
from .hair import Hair
from .hats import Hats
from .palette import FAIR, HAIR, KIT, SKIN, light, mix
from .pen import H, W, Globe, Pen

KINDS = {
    "head": "classic square long round wedge lantern pear diamond",
    "eyes": "steady round narrow sleepy laughing sharp wide deep",
    "brows": "straight arched bushy thin slanting short joined swept",
    "nose": "straight broad snub eagle long boxer pointed bulb",
    "mouth": "smirk grin laugh gritted firm content gum toothpick gap tongue",
    "mood": "calm friendly fierce cocky dreamy",
    "beard": "none stubble moustache handlebar goatee full long strap chops pointed great horseshoe",
    "hair": "short shaved bald curls afro long locks mullet tied flattop quiff spikes parted braids mohawk shaggy",
    "hat": "none cap helmet turned mask band flat scarf",
    "eyeblack": "none bars points stripes painted",
    "glasses": "none shades round sports square",
    "mark": "none brow freckles plaster ring scar spot",
    "build": "slim muscular heavy compact",
    "jersey": "plain pinstripes sleeves hoop sleeveless",
    "arms": "sleeves bare",
    "role": "hitter pitcher",
    "hand": "right left",
    "pose": "upright ready pointing shoulders",
}
PLAIN = {kind: names.split()[0] for kind, names in KINDS.items()} | {"hat": "cap", "build": "muscular"}
GROUNDS = "#2F86F0 #F0A010 #8A3FE0 #2FA85A #E8536A #16A5A0".split()
COUNTED = {"skin": 3, "haircolor": 1, "eyecolor": 0, "kit": 0, "wood": 0, "leather": 0, "turn": 14, "tilt": 0}


class Portrait(Face, Beard, Hair, Hats, Body):
    """One player from head to chest, light from the upper left."""

    def __init__(self, look):
        self.q = q = PLAIN | COUNTED | look
        self.left = q["hand"] == "left"
        self.pen = Pen("p")
        self.skin, self.skin2 = SKIN[q["skin"]]
        self.hair, self.hair2 = HAIR[q["haircolor"]]
        self.strands = light(self.hair, 0.2) if q["haircolor"] < 2 else self.hair2
        self.cap, self.brim, self.badge, self.cloth, self.trim, self.under = KIT[q["kit"]]
        self.side = 1 if q["turn"] >= 0 else -1  # the side the face looks to
        self.g = Globe(q["turn"])
        self.hd = HEADS[q["head"]]
        self.neck, self.sw, self.sy, self.hs, self.hy = BUILDS[q["build"]]
        self.ex = self.hd[1] * self.hd[7]  # distance of the eyes from the middle
        self.my = 31 + (self.hd[6] - 31) * 0.44  # height of the mouth
        self.lip = mix(self.skin2, "#A03038", 0.25)

    def p(self, d):
        return self.pen.map(d, self.g)

    def head(self):
        pn, o, q = self.pen, [], self.q
        self.face = face = self.face_path()
        s, hatless = -self.side, q["hat"] in self.HATLESS
        o.append(self.hair_behind())
        back = pn.map(f"M{s*50},-80 C{s*86},-60 {s*86},-4 {s*70},26 C{s*62},42 {s*48},48 {s*30},50Z", lambda a, b: (a, b))
        faded = q["hair"] in ("shaved", "mohawk") or hatless and q["hair"] in self.FADED
        o.append(
            pn.cel(
                back,
                *(
                    (self.skin, self.skin2)
                    if q["hair"] == "bald"
                    else (mix(self.hair, self.skin2, 0.45), self.hair2)
                    if faded
                    else (self.hair, self.hair2)
                ),
            )
        )
        if abs(q["turn"]) < 12:
            o.append(self.ear(self.side))
        c, j, jy, cy, h = *self.hd[1:4], self.hd[6], self.hd[9]
        if hatless:
            d, _ = self.hair_top()
            over = (
                pn.fill(self.p(d), self.skin2, extra=' transform="translate(5 11)"')
                if d and q["hair"] not in ("shaved", "mohawk")
                else ""
            )
            if q["hat"] == "band":
                over += pn.fill(self.p("M-96,-60 L96,-60 L96,-24 C56,-36 -56,-36 -96,-24Z"), self.skin2)
        else:
            over = pn.fill(
                self.p("M-96,-14 C-70,2 -40,-8 -14,-6 L0,-2 L14,-6 C40,-8 70,2 96,-14 L96,-130 L-96,-130Z"), self.skin2
            )
        side = pn.fill(
            self.p(
                f"M{c+30},-70 L{c-13},-70 C{c-10},-30 {c-8},-8 {c-12},14 C{c-16},30 {c-18-h*.5},36"
                f" {c-20-h},{jy-22} C{c-20-h*.6},{jy-8} {j-18},{jy+4} {j-26},{cy-8} L{j-40},{cy+20} L{c+30},{cy+20}Z"
            ),
            self.skin2,
        )
        if q["skin"] in FAIR and (q["mood"] == "friendly" or q["head"] == "round"):
            side += "".join(
                '<ellipse cx="%.1f" cy="%.1f" rx="14" ry="8" fill="#F0543C" opacity=".18"/>' % self.g(k * c * 0.56, 31)
                for k in (-1, 1)
            )
        o.append(pn.cel(face, self.skin, self.skin2, -13, -5, 6, side + over))
        o.append(self.hair_side() + pn.line(face, 6))
        o += [
            self.eyeblack(),
            self.marks() if q["mark"] not in ("plaster", "ring") else "",
            self.eyes(),
            self.brows(),
            self.beard(),
            self.mouth(),
            self.moustache(),
            self.nose(),
            self.marks() if q["mark"] == "plaster" else "",
        ]
        ear = self.ear(s) + (self.marks() if q["mark"] == "ring" else "")
        covered = q["hair"] in ("curls", "afro", "long", "locks", "shaggy")  # hair over the ears
        if not hatless:
            o.append(ear + self.hair_puffs())
        elif covered:
            o.append(ear)
        if q["hat"] == "band" and q["hair"] in ("curls", "afro"):
            o.append(self.band())  # under the curls
        if hatless:
            o += [self.bare(), "" if covered else ear]
        o += [self.glasses(), "" if q["hat"] == "band" and q["hair"] in ("curls", "afro") else self.hat()]
        return "".join(o)

    def svg(self):
        """From head to chest, with what he holds."""
        between, front = self.hold()
        return drawing(self.body() + between + self.placed_head() + front, f"0 0 {W} {H}")

    def avatar(self, ground):
        """Only his head, on a square of one colour."""
        glow = f'<stop offset="0" stop-color="{light(ground, 0.45)}"/><stop offset="1" stop-color="{ground}"/>'
        square = f'<radialGradient id="glow">{glow}</radialGradient><path d="M20 16H340V336H20Z" fill="url(#glow)"/>'
        return drawing(square + self.body() + self.placed_head(), "20 16 320 320")

    def placed_head(self):
        place = f'translate({180-self.g.sin*14:.1f} {self.hy}) rotate({self.q["tilt"]}) scale({self.hs})'
        return f'<g transform="{place}">{self.head()}</g>'


def drawing(inner, box):
    ends = 'stroke-linecap="round" stroke-linejoin="round"'
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{box}"><g {ends}>{inner}</g></svg>\n'


def read(line):
    """A line of the list: the number and the look."""
    number, *parts = line.split()
    look = dict(part.split("=") for part in parts)
    for kind, name in look.items():
        if kind not in COUNTED and name not in KINDS[kind].split():
            raise ValueError(f"looks.txt: {number} has an unknown {kind}, {name}")
    return number, {kind: int(name) if kind in COUNTED else name for kind, name in look.items()}


def looks():
    """The lines of the list that describe somebody."""
    lines = (pathlib.Path(__file__).parent / "looks.txt").read_text().splitlines()
    return [line for line in lines if line and line[0] != "#"]


def draw():
    for line in looks():
        number, look = read(line)
        if number.startswith("avatar_"):
            picture = Portrait(look).avatar(GROUNDS[int(number[-3:]) % len(GROUNDS)])
            yield f"bundles/bottexture/Profile_Portrait_{number[-3:]}", picture
        else:
            yield f"built-in/PlayerPortrait/Player_{number}", Portrait(look).svg()

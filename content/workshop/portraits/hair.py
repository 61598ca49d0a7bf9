"""Hair on, behind and beside a head."""
from . import haircuts
from .haircuts import tufts
from .palette import INK, light, mix

PUFFS = {  # curls on the far right of a hat, and how far they bulge
    "afro": ("-14,-36 14,-40 34,-28 42,-4 36,20 16,34 -6,28 -16,4", 9),
    "curls": ("-14,-30 12,-34 24,-20 26,0 20,20 6,32 -8,24 -14,0", 9),
    "shaggy": ("-16,-32 10,-34 30,-8 14,2 28,26 6,24 6,44 -12,20", 3),
}


class Hair:
    """Sixteen styles; a hat covers the top of each."""

    HATLESS = ("none", "band")

    FADED = ("short", "shaved", "flattop", "quiff", "spikes", "parted", "mohawk")  # cut short at the sides

    def strand(self, x, y0, y1, sway, w=13):
        d = f"M{x:.0f} {y0}C{x+sway*.2:.0f} {y0+(y1-y0)*.4:.0f} {x+sway:.0f} {y0+(y1-y0)*.6:.0f} {x+sway:.0f} {y1}"
        return (
            self.pen.line(d, w + 10)
            + self.pen.line(d, w, self.hair)
            + self.pen.line(d.replace("M", "M", 1), 3, self.hair2, ' stroke-dasharray="2 11"')
        )

    def hair_behind(self):
        """Hair that falls past the neck: between the body and the face."""
        k = self.q["hair"]
        if k == "long":
            return self.falling(
                lambda q: (
                    f"M{q*40} -60 C{q*98} -60 {q*96} 40 {q*98} 84 C{q*100} 120 {q*92} 140 {q*80} 152 C{q*78} 140 {q*72} 134"
                    f" {q*68} 128 C{q*62} 140 {q*54} 144 {q*44} 146 C{q*52} 110 {q*46} 60 {q*40} 20Z"
                ),
                -12,
            )
        if k == "mullet":
            return self.falling(
                lambda q: (
                    f"M{q*50} -40 C{q*84} -30 {q*78} 50 {q*96} 104 C{q*84} 104 {q*80} 98 {q*74} 92 C{q*76} 108"
                    f" {q*74} 118 {q*70} 126 C{q*58} 112 {q*40} 90 {q*36} 40Z"
                ),
                -9,
            )
        if k == "tied" and self.q["hat"] not in self.HATLESS:
            return self.falling(
                lambda q: (
                    f"M{q*60} -20 C{q*110} -30 {q*118} 30 {q*108} 70 C{q*106} 100 {q*96} 120 {q*84} 132"
                    f" C{q*88} 100 {q*70} 60 {q*56} 30Z"
                ),
                -9,
                [-self.side],
            )
        if k == "locks":
            ends = [(-92, 118, -6), (92, 112, 8), (-76, 142, -6), (78, 138, 6), (-60, 128, 0), (62, 124, 0)]
            return "".join(self.strand(x * 0.92, -30, y, sway) for x, y, sway in ends)
        return self.braid(-1) + self.braid(1) if k == "braids" else ""

    def falling(self, path, light, sides=(-1, 1)):
        return "".join(self.pen.cel(path(q), self.hair, self.hair2, light, -4) for q in sides)

    def braid(self, q):
        o = ""
        for i in range(5):
            x, y = q * (74 + i * 2), 34 + i * 25
            o += f'<ellipse cx="{x}" cy="{y}" rx="{15-i}" ry="16" fill="{self.hair}" stroke="{INK}" stroke-width="5"/>'
            o += self.pen.line(f"M{x-6} {y-6}L{x+7} {y+6}", 3, self.hair2)
        ring = f'<rect x="{q*84-9}" y="150" width="18" height="9" rx="4" fill="{self.badge}"'
        return f'{o}{ring} stroke="{INK}" stroke-width="4"/>'

    def hair_side(self):
        """The temples, inside the face outline."""
        c, k = self.hd[1], self.q["hair"]
        if k == "bald":
            return ""
        faded = k in ("shaved", "mohawk") or (self.q["hat"] in self.HATLESS and k in self.FADED)
        col = mix(self.hair, self.skin2, 0.45) if faded else self.hair
        end = {"shaved": 8, "flattop": 8, "quiff": 26, "parted": 22}.get(k, 18)
        d = "".join(
            self.pen.fill(
                self.p(
                    f"M{q*96},-70 L{q*(c-19)},-70 L{q*(c-18)},-26 C{q*(c-18)},-10 {q*(c-9)},-4"
                    f" {q*(c-9)},{end} L{q*96},{end+4}Z"
                ),
                col,
                0 if faded else 4,
            )
            for q in (-1, 1)
        )
        return self.pen.inside(self.face, d)

    def hair_puffs(self):
        """What sticks out below a hat."""
        k, pn, o = self.q["hair"], self.pen, ""
        if self.q["hat"] in self.HATLESS or k not in ("curls", "afro", "shaggy"):
            return o
        outline = tufts(*PUFFS[k])
        for q in (-1, 1):
            near = q != self.side
            x, _ = self.g(q * 78, 0)
            f = lambda a, b, c=0: (x + q * a * (1 if near else 0.7) - (0 if near else q * 4), b)
            o += pn.cel(pn.map(outline, f), self.hair, self.hair2, -7, -6)
        return o

    def hair_top(self):
        """Hair of a bare head: (shape, lines on it)."""
        k = self.q["hair"]
        if k == "bald":
            return "", ""
        shape, lines = haircuts.CUTS[k](haircuts.Skull(self.hd[1], 16 if self.q["hat"] == "band" else 0))
        if k == "quiff" and self.side < 0:  # it rolls to the side he looks to
            return haircuts.mirrored(shape), haircuts.mirrored(lines)
        return shape, lines

    def bare(self):
        """Everything on top of a head without a hat, and its shadow on the forehead."""
        pn, k = self.pen, self.q["hair"]
        d, lines = self.hair_top()
        o = ""
        if k == "bald":
            return pn.fill(self.p("M-48,-70 C-46,-90 -30,-100 -14,-102 C-24,-92 -34,-82 -36,-68Z"), light(self.skin, 0.45))
        if k == "tied":
            o += pn.cel(
                self.p("M-30,-112 C-44,-150 -22,-166 0,-166 C22,-166 44,-150 30,-112Z"), self.hair, self.hair2, -8, -5
            ) + pn.line(self.p("M-26,-118 C-10,-124 10,-124 26,-118"), 8, self.trim)
        if k == "locks":
            for x, y, r in [(-52, -112, 20), (50, -112, 20), (-20, -130, 22), (20, -130, 22)]:
                a, b = self.g(x, y)
                o += f'<circle cx="{a:.1f}" cy="{b}" r="{r}" fill="{self.hair}" stroke="{INK}" stroke-width="6"/>'
        m = self.p(d)
        h = (
            (mix(self.hair, self.skin2, 0.45), mix(self.hair2, self.skin2, 0.35))
            if k in ("shaved", "mohawk")
            else (self.hair, self.hair2)
        )
        o += pn.cel(m, *h, -13, -7, 6, pn.line(self.p(lines), 4.5, self.strands) if lines else "")
        if k == "mohawk":
            crest = (
                "M-16,-56 C-26,-90 -30,-130 -20,-152 C-8,-164 10,-164 22,-152 C30,-130 26,-90 16,-56 C6,-62 -6,-62 -16,-56Z"
            )
            o += pn.cel(self.p(crest), self.hair, self.hair2, -8, -4)
        return o

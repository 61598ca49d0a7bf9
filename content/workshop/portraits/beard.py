"""Beards and moustaches."""
from .face import NOSES
from .palette import mix


class Beard:
    """What grows below the nose. The moustaches of whole beards are drawn after the mouth."""

    def beard(self):
        kind = self.q["beard"]
        if kind == "stubble":
            return self.stubble()
        if kind in ("goatee", "pointed"):
            return self.goatee(kind)
        if kind == "strap":
            return self.chin_strap()
        if kind == "chops":
            return self.chops()
        if kind in ("full", "long", "great"):
            return self.whole_beard(kind)
        return ""

    def grown(self, path, *shift):
        return self.pen.cel(self.p(path), self.hair, self.hair2, *shift)

    def both_sides(self, points):
        """The lower outline of the face from ear to ear, given its right half from the ear to the chin."""
        return self.curve(points[1:]) + " " + self.curve(mirrored(points)[1:])

    def stubble(self):
        c, y = self.hd[1], self.my
        path = self.p(
            f"M{c},18 {self.both_sides(self.jaw(0)[3:])} C{-c+10},34 {-40},{y-18} {-24},{y-20}"
            f" C-10,{y-14} 10,{y-14} 24,{y-20} C40,{y-18} {c-10},34 {c},18Z"
        )
        return self.pen.inside(self.face, self.pen.fill(path, mix(self.skin2, self.hair2, 0.28), extra=' opacity=".55"'))

    def goatee(self, kind):
        y, chin = self.my, self.hd[6]
        w, end = (30, chin + 12) if kind == "goatee" else (26, chin + 46)
        path = (
            f"M{-w-6},{y-4} C{-w-8},{y+24} {-w+4},{end-8} 0,{end} C{w-4},{end-8} {w+8},{y+24} {w+6},{y-4}"
            f" C{w-4},{y-18} 12,{y-20} 0,{y-17} C-12,{y-20} {-w+4},{y-18} {-w-6},{y-4}Z"
        )
        return self.grown(path, -8, -5, 5) + self.lips_gap()

    def chin_strap(self):
        c = self.hd[1]
        inner = [(x * 0.84, 18 + (y - 18) * 0.87) for x, y in self.jaw(0)[3:]]
        back = (inner + mirrored(inner)[1:])[::-1]
        path = (
            f"M{c+3},-6 L{c+3},18 {self.both_sides(self.jaw(3)[3:])} L{-c-3},-6 L{-c+12},-6"
            f" L{back[0][0]},{back[0][1]} {self.curve(back[1:])} L{c-12},-6Z"
        )
        return self.grown(path, -8, -5, 5)

    def chops(self):
        c, j, jy, y = *self.hd[1:4], self.my
        return "".join(
            self.grown(
                f"M{q*(c+3)},-14 L{q*(c+5)},20 C{q*(c+6)},{jy-10} {q*(j+8)},{jy+4} {q*(j-10)},{jy+12}"
                f" C{q*34},{jy+14} {q*30},{y-2} {q*36},{y-14} C{q*50},{y-16} {q*56},10 {q*(c-14)},-14Z",
                -8,
                -5,
                5,
            )
            for q in (-1, 1)
        )

    def whole_beard(self, kind):
        c, y = self.hd[1], self.my
        outline = self.beard_outline(kind)
        path = (
            f"M{outline[0][0]},{outline[0][1]} {self.both_sides(outline)} L{-c+9},4 C{-c+12},38 -54,{y-8} -36,{y-14}"
            f" C-20,{y-22} -8,{y-20} 0,{y-16} C8,{y-20} 20,{y-22} 36,{y-14} C54,{y-8} {c-12},38 {c-9},4Z"
        )
        lines = (
            f"M-46,{y+8} C-46,{y+22} -40,{y+32} -32,{y+38} M48,{y+6} C48,{y+20} 42,{y+30} 36,{y+36}"
            f" M-14,{y+24} C-12,{y+32} -8,{y+36} -4,{y+38}"
        )
        if kind != "full":
            e = outline[-1][1]
            lines += f" M-22,{e-34} C-20,{e-24} -16,{e-18} -10,{e-14} M22,{e-38} C20,{e-26} 16,{e-20} 10,{e-16}"
        return self.grown(path, -12, -7, 6, self.pen.line(self.p(lines), 4, self.strands)) + self.lips_gap()

    def beard_outline(self, kind):
        """Its right half, from the ear to the lowest point."""
        c, j, jy, _, n, cy = self.hd[1:7]
        g = 15 if kind == "great" else 8
        end = {
            "full": f"{j+g-2},{jy+20} {n+24},{cy+g} {n},{cy+g+1} {n*.6},{cy+g+5} 8,{cy+g+1} 0,{cy+g+4}",
            "long": f"{j+6},{jy+34} {j-10},{cy+26} 26,{cy+40} 24,{cy+50} 14,{cy+52} 12,{cy+48} 10,{cy+60} 4,{cy+64} 0,{cy+62}",
            "great": (
                f"{j+18},{jy+26} {j+12},{cy+14} {j-8},{cy+20} {j-12},{cy+34} 26,{cy+34} 20,{cy+30}"
                f" 16,{cy+42} 6,{cy+44} 0,{cy+38}"
            ),
        }[kind]
        start = [(c, 2), (c + 2, 28), (j + g, jy - 24), (j + g, jy)]
        return start + [tuple(map(float, point.split(","))) for point in end.split()]

    def lips_gap(self):
        """The lower lip between beard and moustache, unless the mouth is open."""
        if self.q["mouth"] in ("grin", "laugh", "gritted", "gum", "gap"):
            return ""
        y, near = self.my, -self.side
        path = f"M-24,{y-3} C-10,{y-8} 12,{y-9} 28,{y-8} C28,{y+6} 14,{y+13} 0,{y+13} C-14,{y+13} -24,{y+7} -24,{y-3}Z"
        return self.pen.fill(self.pen.map(path, lambda a, b: self.g(a * near, b)), self.lip)

    def moustache(self):
        y, top, chin = self.my - 3, NOSES[self.q["nose"]][1] + 1, self.hd[6]
        brush = lambda q: f"C{q*14},{top},6 {q*34},{y-14},4 {q*40},{y+8} C{q*26},{y+10},2 {q*12},{y+3},6 0,{y+1},8"
        handlebar = lambda q: (
            f"C{q*14},{top},6 {q*26},{y-8},4 {q*38},{y+2} C{q*46},{y+6} {q*52},{y-2} {q*48},{y-9}"
            f" C{q*60},{y-6} {q*58},{y+14} {q*42},{y+13} C{q*26},{y+13} {q*12},{y+2},4 0,{y+1},8"
        )
        horseshoe = lambda q: (
            f"C{q*16},{top},6 {q*40},{y-14},4 {q*43},{y+10} L{q*42},{chin-12} L{q*27},{chin-8}"
            f" C{q*28},{y+18} {q*28},{y+2} 0,{y+1},8"
        )
        shapes = dict.fromkeys(("moustache", "chops", "full", "long", "great"), brush)
        shapes |= {"handlebar": handlebar, "horseshoe": horseshoe}
        if self.q["beard"] not in shapes:
            return ""
        half = shapes[self.q["beard"]]
        left, right = (self.p(f"M0,{top+2},8 {half(q)}Z") for q in (-1, 1))
        pn, h, h2 = self.pen, self.hair, self.hair2
        parting = pn.line(self.p(f"M0,{top+6},8 L0,{y-2},8"), 3, h2)
        return pn.fill(right + left, h, 9) + pn.fill(left, h) + pn.fill(right, mix(h, h2, 0.6)) + parting


def mirrored(points):
    return [(-x, y) for x, y in points[::-1]]

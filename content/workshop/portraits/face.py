"""Heads and what is in them."""
import math

from .palette import EYE, INK, light, mix

# Half widths and heights: temple, cheek, jaw, jaw height, corner, chin, chin height; eye distance, eye size, hollow cheek.
HEADS = {
    "classic": (74, 75, 63, 68, 0.45, 26, 106, 0.42, 1.00, 20),
    "square": (75, 77, 75, 75, 0.22, 42, 109, 0.40, 0.95, 16),
    "long": (64, 66, 55, 80, 0.45, 22, 123, 0.44, 0.98, 28),
    "round": (77, 84, 74, 60, 0.72, 32, 96, 0.44, 1.16, 5),
    "wedge": (75, 76, 53, 64, 0.50, 12, 108, 0.43, 1.10, 26),
    "lantern": (67, 69, 66, 84, 0.28, 44, 121, 0.41, 0.90, 22),
    "pear": (68, 80, 86, 70, 0.55, 46, 105, 0.35, 0.85, 4),
    "diamond": (65, 81, 56, 72, 0.45, 18, 107, 0.40, 1.02, 30),
}


EYES = {  # half width, lid, lower lid, outer corner up, iris
    "steady": (17, 13, 8, 2, 9.5),
    "round": (16, 18, 13, 1, 10.5),
    "narrow": (19, 9, 6, 4, 8.5),
    "sleepy": (18, 14, 9, -3, 9.5),
    "laughing": (18, 0, 0, 0, 0),
    "sharp": (19, 10, 8, 7, 9),
    "wide": (18, 19, 12, 0, 7.5),
    "deep": (16, 11, 7, -1, 9),
}


NOSES = {  # half width, length, stands out, tip drop, bridge half width
    "straight": (15, 38, 18, 4, 6),
    "broad": (26, 38, 14, 5, 10),
    "snub": (12, 29, 20, -1, 4),
    "eagle": (15, 43, 30, 9, 8),
    "long": (13, 50, 20, 6, 6),
    "boxer": (21, 40, 12, 3, 13),
    "pointed": (10, 38, 30, 3, 4),
    "bulb": (24, 43, 26, 8, 7),
}
BROWS = {  # thickness inside and outside, arch, half width, raised
    "straight": (11, 5, 4, 24, 0),
    "arched": (9, 3, 11, 25, 4),
    "bushy": (19, 10, 5, 27, 2),
    "thin": (6, 3, 6, 23, 2),
    "slanting": (13, 3, 1, 29, 0),
    "short": (15, 13, 1, 17, 2),
    "joined": (11, 7, 5, 25, 0),
    "swept": (15, 4, 9, 28, 3),
}
MOODS = {  # heights of the brows, inside and outside
    "calm": (-20, -21),
    "friendly": (-24, -20),
    "fierce": (-13, -26),
    "cocky": (-17, -22),
    "dreamy": (-28, -16),
}


class Face:
    """The bare face, from ear to ear."""

    def jaw(self, grow=0):
        """Control points of the right half of the face outline, from the temple to the chin."""
        t, c, j, jy, k, n, cy = self.hd[:7]
        t, c, j, n, cy = t + grow, c + grow, j + grow, n + grow * 0.5, cy + grow
        l = (1 - k) * 7 + k * 26
        ux, uy = c - n, cy - 18
        m = math.hypot(ux, uy)
        ux, uy = ux / m * l, uy / m * l
        return [
            (t, -60),
            (t, -34),
            (c, -10),
            (c, 18),
            (c, 18 + (jy - 18) * 0.4),
            (j + ux, jy - uy),
            (j, jy),
            (j - ux, jy + uy),
            (n + (j - n) * 0.35, cy),
            (n, cy),
            (n * 0.5, cy + 4),
            (n * 0.2, cy + 4),
            (0, cy + 4),
        ]

    @staticmethod
    def curve(pts):
        return " ".join("C" + " ".join("%.1f,%.1f" % q for q in pts[i : i + 3]) for i in range(0, len(pts), 3))

    def face_path(self):
        a = self.jaw()
        b = [(-x, y) for x, y in a[::-1]]
        t = a[0][0]
        return self.p(f"M{t},-60 {self.curve(a[1:])} {self.curve(b[1:])} C{-t},-120 {t},-120 {t},-60Z")

    def ear(self, s):
        near = s != self.side
        x, _ = self.g(s * self.hd[1], 8)
        w = 1.15 if near else 0.8
        x += s * (3 if near else -4)
        e = lambda px, py: (x + s * px * w, py)
        rim = "M-9,-16 C-6,-30 18,-26 17,-4 C16,12 8,16 6,26 C3,35 -6,34 -9,28"
        inner = self.pen.map("M-1,-8 C7,-14 11,-4 6,4 C3,8 5,12 0,16", e)
        return (
            self.pen.cel(self.pen.map(rim + "Z", e), self.skin, self.skin2, -6, -4, 0)
            + self.pen.line(self.pen.map(rim, e), 6)
            + self.pen.line(inner, 4)
        )

    def eyes(self):
        pn, o, k = self.pen, [], self.q["eyes"]
        z = self.hd[8]
        w, up, low, tilt, r = (v * z for v in EYES[k])
        if self.q["mood"] == "fierce":
            up *= 0.85
        for q in (-1, 1):
            X = lambda v: q * (self.ex + v)
            if r == 0:
                o.append(pn.line(self.p(f"M{X(-w)},6 C{X(-8)},-10 {X(8)},-10 {X(w)},4"), 6.5))
                continue
            upper = f"C{X(-w+5)},{-up} {X(w-8)},{-up-tilt-2} {X(w)},{-tilt}"
            eye = self.p(f"M{X(-w)},3 {upper} C{X(w-6)},{low} {X(-w+9)},{low+3} {X(-w)},3Z")
            cx = self.g(X(-1), 0)[0] - self.side * 2.5
            cy = -1.5 - up * 0.08 + (3 if k == "sleepy" else 0)
            iris = (
                f'<circle cx="{cx:.1f}" cy="{cy:.1f}" r="{r:.1f}" fill="{EYE[self.q["eyecolor"]]}"/><circle cx="{cx:.1f}"'
                f' cy="{cy:.1f}" r="{r*.52:.1f}" fill="{INK}"/><circle cx="{cx-r*.35:.1f}" cy="{cy-r*.42:.1f}"'
                f' r="{r*.3:.1f}" fill="#fff"/>'
            )
            lid = pn.line(self.p(f"M{X(-w)},3 {upper}"), 12, "#C9D2E6")
            if k == "deep":
                o.append(
                    pn.fill(
                        self.p(
                            f"M{X(-w-5)},5 C{X(-w)},{-up-12} {X(w)},{-up-12} {X(w+6)},0"
                            f" C{X(w)},{low+9} {X(-w+4)},{low+10} {X(-w-5)},5Z"
                        ),
                        self.skin2,
                    )
                )
            o.append(pn.fill(eye, "#fff") + pn.inside(eye, lid + iris))
            if k == "sleepy":
                half = self.p(f"M{X(-w)},2 {upper} C{X(w-8)},-3 {X(-w+6)},-4 {X(-w)},2Z")
                o.append(pn.fill(half, mix(self.skin, self.skin2, 0.5), 4))
                o.append(pn.line(self.p(f"M{X(-w)},2 C{X(-w+6)},-4 {X(w-8)},-3 {X(w+1)},{-tilt}"), 6))
            else:
                o.append(pn.line(self.p(f"M{X(-w-1)},4 C{X(-w+5)},{-up-1} {X(w-8)},{-up-tilt-3} {X(w+2)},{-tilt-1}"), 6))
            if k in ("sleepy", "deep"):
                o.append(
                    pn.line(
                        self.p(f"M{X(-w+4)},{low+9} C{X(-4)},{low+13} {X(8)},{low+11} {X(w-1)},{low+5}"),
                        3.5,
                        mix(self.skin2, INK, 0.25),
                    )
                )
        return "".join(o)

    def brows(self):
        pn, o = self.pen, []
        kind, mood = self.q["brows"], self.q["mood"]
        thick, thin, arch, long, up = BROWS[kind]
        inner, outer = MOODS[mood]
        ex = self.ex
        for q in (-1, 1):
            dy = (-10 if mood == "cocky" and q == self.side else 0) - up
            X = lambda v: q * (ex + v)
            a, b = inner + dy, outer + dy
            m = (a + b) / 2 - arch - 2
            d = (
                f"M{X(-long*.86)},{a-thick*.4} C{X(-6)},{m-thick*.5} {X(10)},{m-thin*.5} {X(long)},{b+2} "
                f"C{X(12)},{m+thin*.9} {X(-4)},{m+thick*.7} {X(-long*.8)},{a+thick*.6}Z"
            )
            o.append(pn.fill(self.p(d), self.hair2, 3, self.hair2))
            if kind == "joined":
                o.append(pn.line(self.p(f"M0,{a+2},6 L{X(-16)},{a+1}"), 8, self.hair2))
            if self.q["mark"] == "brow" and q == -self.side:  # a scar through the brow
                o.append(pn.line(self.p(f"M{X(6)},{b-16} L{X(12)},{b+12}"), 5, self.skin))
        return "".join(o)

    def nose(self):
        pn = self.pen
        w, y, out, drop, br = NOSES[self.q["nose"]]
        u, s = out, self.side
        hump = 6 if self.q["nose"] in ("eagle", "boxer") else 0
        left = f"C{-w-4},{y-6},{u*.4} {-w-3},{y+2},{u*.4} {-w*.5},{y},{u*.7} "
        low = f"C{-w*.3},{y+drop+3},{u} {w*.3},{y+drop+3},{u} {w*.5},{y},{u*.7} "
        right = f"C{w+3},{y+2},{u*.4} {w+4},{y-6},{u*.4} {w*.8},{y-12},{u*.55}"
        whole = self.p(
            f"M{-br},-8,{u*.2} C{-br},6,{u*.35+hump} {-br-1},{y*.5},{u*.7+hump} {-w*.8},{y-12},{u*.55} {left}{low}{right}"
            f" C{br+1},{y*.5},{u*.7+hump} {br},6,{u*.35+hump} {br},-8,{u*.2}Z"
        )
        shade = self.p(
            f"M{br*.3},-8,{u*.3} C{br*.3},8,{u*.6+hump} {br*.5},{y*.5},{u+hump} {w*.35},{y-10},{u}"
            f" C{w*.3},{y-2},{u} {w*.1},{y+2},{u} {-w},{y+1},{u} L{-w},{y+20} L{w+30},{y+20} L{w+30},-8Z"
        )
        o = pn.fill(whole, self.skin) + pn.inside(whole, pn.fill(shade, self.skin2))
        # the outline: wings and tip, and the bridge on the side away from us
        base = f"M{-w*.8},{y-12},{u*.55} {left}{low}{right}"
        o += pn.line(self.p(base), 5)
        far = (
            f"M{s*br},{4},{u*.35+hump} C{s*(br+1)},{y*.4},{u*.6+hump} {s*(br+2)},{y*.55},{u*.7+hump} {s*w*.8},{y-12},{u*.55}"
        )
        o += pn.line(self.p(far), 4.5)
        tip, ty = self.g(-w * 0.22, y - 8, u)
        o += f'<ellipse cx="{tip:.1f}" cy="{ty:.1f}" rx="{w*.2+1:.1f}" ry="3.4" fill="{light(self.skin, .45)}"/>'
        return o

    def mouth(self):
        pn, y, k, s = self.pen, self.my, self.q["mouth"], -self.side  # s: the near cheek
        P = lambda d: pn.map(d, lambda a, b, c=0: self.g(a * s, b + y, c))
        low = lambda w=13, dy=19: pn.line(P(f"M{-w},{dy} C{-w*.4},{dy+4} {w*.4},{dy+4} {w},{dy-1}"), 5, self.skin2)
        if k == "smirk":
            return pn.line(P("M-20,2 C-6,5 10,4 26,-6"), 5.5) + pn.line(P("M24,-11 C28,-9 30,-6 29,-2"), 4.5) + low(11, 14)
        if k == "grin":
            d = P("M-28,-4 C-12,1 14,1 33,-9 C31,15 -16,19 -28,-4Z")
            return pn.fill(d, "#fff", 5.5) + low()
        if k == "laugh":
            d = P("M-31,-8 C-12,-3 14,-3 35,-12 C36,25 -22,29 -31,-8Z")
            i = pn.fill(P("M-36,-14 L38,-14 L34,2 C14,7 -12,7 -29,3Z"), "#fff") + pn.fill(
                P("M-18,22 C-8,6 16,6 24,20 L10,30 L-10,30Z"), "#E8616B"
            )
            return pn.fill(d, "#6B1626") + pn.inside(d, i) + pn.line(d, 5.5) + low(10, 27)
        if k == "gritted":
            d = P("M-27,-3 C-18,-9 18,-10 29,-7 C34,4 32,12 26,13 C12,16 -12,16 -24,12 C-31,8 -31,1 -27,-3Z")
            i = pn.line(P("M-30,3 L34,1 M-13,-12 L-12,18 M1,-12 L1,18 M15,-12 L15,18"), 3, "#9AA6BF")
            return pn.fill(d, "#fff") + pn.inside(d, i) + pn.line(d, 5.5) + low(12, 21)
        if k == "firm":
            return pn.line(P("M-23,2 C-8,-2 8,-2 24,1"), 5.5) + low(12, 13)
        if k == "content":
            d = P("M-27,0 C-14,-8 -5,-8 1,-5 C7,-8 16,-9 30,-4 C20,13 -14,15 -27,0Z")
            return (
                pn.fill(d, self.lip)
                + pn.line(P("M-27,0 C-8,5 10,5 30,-4 M32,-9 C35,-7 36,-4 35,-1"), 5)
                + pn.line(P("M-10,11 C-4,13 6,13 12,10"), 4, self.skin2)
            )
        if k == "gum":
            x, yy = self.g(2 * s, y + 4, 20)
            return (
                pn.line(P("M-16,2 C-8,-2 8,-2 18,1"), 5)
                + f'<circle cx="{x:.1f}" cy="{yy:.1f}" r="23" fill="#E75C98"/><circle cx="{x-3:.1f}" cy="{yy-3:.1f}" r="19"'
                f' fill="#FF92BF"/><circle cx="{x:.1f}" cy="{yy:.1f}" r="23" fill="none" stroke="{INK}"'
                f' stroke-width="5.5"/><path d="M{x-13:.1f} {yy-4:.1f}a13 13 0 0 1 9 -9" fill="none" stroke="#fff"'
                ' stroke-width="5" stroke-linecap="round"/>'
            )
        if k == "toothpick":
            return (
                pn.line(P("M-20,3 C-6,5 10,3 25,-5"), 5.5)
                + low(11, 14)
                + pn.line(P("M14,1,4 L46,14,20"), 7)
                + pn.line(P("M14,1,4 L46,14,20"), 3, "#F3D9A0")
            )
        if k == "gap":
            d = P("M-27,-5 C-12,0 14,0 32,-9 C30,19 -16,21 -27,-5Z")
            return (
                pn.fill(d, "#fff")
                + pn.inside(d, pn.fill(P("M-1,-6 L6,-6 L5,20 L0,20Z"), "#6B1626"))
                + pn.line(d, 5.5)
                + low()
            )
        # the tongue in a corner
        t = P("M10,1 C12,14 26,14 27,-5Z")
        return pn.fill(t, "#F0737D", 4.5) + pn.line(P("M-22,2 C-6,6 12,4 30,-7"), 5.5) + low(8, 16)

    def marks(self):
        """Small things that make a face his own."""
        pn, k, s = self.pen, self.q["mark"], -self.side
        if k == "freckles":
            return "".join(
                '<circle cx="%.1f" cy="%.1f" r="2.6" fill="%s"/>' % (*self.g(x, y, 4), mix(self.skin2, "#8A4A20", 0.35))
                for x, y in [
                    (-50, 24),
                    (-42, 32),
                    (-34, 25),
                    (-27, 33),
                    (-52, 36),
                    (50, 24),
                    (42, 32),
                    (34, 25),
                    (27, 33),
                    (52, 36),
                ]
            )
        if k == "plaster":
            d = self.p("M-19,8,12 C-10,4,24 10,4,24 19,8,12 L19,20,12 C10,17,26 -10,17,26 -19,20,12Z")
            return pn.fill(d, "#F7E7CF", 4.5) + pn.line(self.p("M-5,9,24 L-5,16,24 M5,9,24 L5,16,24"), 3, "#D2B58C")
        if k == "ring":
            x, _ = self.g(s * self.hd[1], 8)
            return (
                f'<circle cx="{x+s*6:.1f}" cy="38" r="7" fill="none" stroke="{INK}" stroke-width="8"/><circle'
                f' cx="{x+s*6:.1f}" cy="38" r="7" fill="none" stroke="#FFC83A" stroke-width="4"/>'
            )
        if k == "scar":
            c = mix(self.skin, "#FFFFFF", 0.35)
            return pn.line(self.p(f"M{s*58},16 L{s*40},46 M{s*58},30 L{s*46},24 M{s*52},40 L{s*40},34"), 4, c)
        if k == "spot":
            x, y = self.g(s * 40, self.my - 14)
            return f'<circle cx="{x:.1f}" cy="{y:.1f}" r="3.6" fill="{INK}"/>'
        return ""

    def eyeblack(self):
        pn, k, o = self.pen, self.q["eyeblack"], []
        ex = self.ex
        for q in (-1, 1):
            X = lambda v: q * (ex + v)
            if k == "bars":
                o.append(
                    pn.fill(
                        self.p(
                            f"M{X(-15)},17 C{X(-4)},21 {X(8)},20 {X(19)},14 L{X(20)},23 C{X(8)},30 {X(-6)},31 {X(-15)},27Z"
                        ),
                        "#1B1D2B",
                    )
                )
            if k == "points":
                o.append(
                    pn.fill(
                        self.p(f"M{X(-16)},17 C{X(-4)},21 {X(8)},20 {X(20)},13 L{X(12)},28 L{X(4)},50 L{X(-4)},30Z"),
                        "#1B1D2B",
                    )
                )
            if k == "stripes":
                o.append(pn.line(self.p(f"M{X(-12)},19 L{X(20)},15 M{X(-11)},29 L{X(20)},25"), 5.5, "#1B1D2B"))
            if k == "painted":
                o.append(
                    pn.line(self.p(f"M{X(-13)},20 L{X(22)},16"), 8, "#fff")
                    + pn.line(self.p(f"M{X(-12)},29 L{X(22)},25"), 7, self.trim if self.trim != "#FFFFFF" else self.cloth)
                )
        return "".join(o)

    def glasses(self):
        pn, k = self.pen, self.q["glasses"]
        c, ex = self.hd[1], self.ex
        if k == "none":
            return ""
        if k == "shades":
            d = self.p(
                f"M{-c-2},-14,4 C{-c*.5},-22,10 {c*.5},-22,10 {c+2},-14,4 C{c+2},14,4 {c*.66},24,8 {c*.4},23,10"
                f" C{c*.16},22,12 10,12,14 0,10,14 C-10,12,14 {-c*.16},22,12 {-c*.4},23,10 C{-c*.66},24,8 {-c-2},14,4"
                f" {-c-2},-14,4Z"
            )
            tint = self.brim if self.brim != "#FFFFFF" else self.cap
            shine = pn.fill(
                self.p(
                    f"M{-c*.72},-26,8 L{-c*.42},-26,8 L{-c*.74},30,8 L{-c*1.04},30,8Z M{c*.3},-26,8 L{c*.42},-26,8"
                    f" L{c*.1},30,8 L{-c*.02},30,8Z"
                ),
                "#fff",
                extra=' opacity=".45"',
            )
            return pn.cel(d, mix("#2A3350", tint, 0.35), "#171C33", -4, -12, 6, shine)
        o = ""
        for q in (-1, 1):
            x, _ = self.g(q * ex, 1, 8)
            w = 1 - 0.25 * abs(self.g.sin) * (2 if q == self.side else 0.3)  # the far lens is narrower
            if k == "round":
                lens = f'<ellipse cx="{x:.1f}" cy="2" rx="{22*w:.1f}" ry="22"'
            else:
                lens = f'<rect x="{x-23*w:.1f}" y="-15" width="{46*w:.1f}" height="34" rx="{11 if k == "sports" else 7}"'
            o += lens + f' fill="#fff" fill-opacity=".22" stroke="{INK}" stroke-width="{5 if k == "round" else 10}"/>'
            if k == "sports":
                o += lens + f' fill="none" stroke="{self.trim if self.trim != "#FFFFFF" else self.cloth}" stroke-width="4"/>'
            if k == "square":
                o += lens + ' fill="none" stroke="#3A3F5C" stroke-width="4"/>'
            o += pn.line("M%.1f -4L%.1f 8" % (x - 6 * w, x - 14 * w), 4, "#fff", ' opacity=".8"')
        a, b = self.g(-9, 0, 12)[0], self.g(9, 0, 12)[0]
        e, f = self.g(-self.side * (ex + 22), 0, 6)[0], self.g(-self.side * c, 0)[0]
        return (
            o
            + pn.line(f"M{a:.1f} 0Q{(a+b)/2:.1f} -6 {b:.1f} 0", 5)
            + pn.line(f"M{e:.1f} -3L{f:.1f} -5", 5 if k == "round" else 8)
        )

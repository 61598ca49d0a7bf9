"""Shoulders, uniform and what the hands hold."""
from .palette import dark, light, mix
from .pen import W, place

BUILDS = {  # neck, shoulder half width, shoulder height, head size, head height
    "slim": (37, 132, 358, 1.10, 186),
    "muscular": (54, 170, 344, 1.12, 184),
    "heavy": (62, 178, 348, 1.19, 190),
    "compact": (47, 148, 366, 1.20, 200),
}


class Body:
    """Everything below the head. Bats and balls are drawn for right-handers and mirrored for others."""

    def body(self):
        """Neck, undershirt and jersey."""
        pn, n, top = self.pen, self.neck, self.sy - 34
        neck = f"M{180-n} {top-70}L{180-n} {top+8}Q180 {top+70} {180+n} {top+8}L{180+n} {top-70}Z"
        light_side = f"M{180-n} {top+40}L{180-n} {top-20}L{180-n*.2:.0f} {top+60}Z"
        o = pn.fill(neck, self.skin2, 6) + pn.inside(neck, pn.fill(light_side, self.skin)) + pn.line(neck, 6)
        dip = 180 + self.g.sin * 10.4
        under = f"M{180-n-8} {top-4}Q{dip:.1f} {top+44} {180+n+8} {top-4}L{180+n} {top+110}L{180-n} {top+110}Z"
        return o + pn.cel(under, self.under, dark(self.under, 0.3), -8, -2) + self.jersey(top)

    def jersey(self, top):
        pn, n, sw, sy, style = self.pen, self.neck, self.sw, self.sy, self.q["jersey"]
        x, y = 180 + self.g.sin * 26, top + 62  # the point of the neckline
        neckline = (
            f"{180-n-10} {top-8}C{180-n*.7:.0f} {top+26} {x-24:.0f} {y-16} {x:.0f} {y}"
            f"C{x+24:.0f} {y-16} {180+n*.7:.0f} {top+26} {180+n+10} {top-8}"
        )
        shirt = (
            f"M{180-sw-12} 480C{180-sw-12} 420 {180-sw+2} {sy+22} {180-sw*.74:.0f} {sy}"
            f"C{180-sw*.5:.0f} {sy-12} {180-n-20} {top+14} {neckline}"
            f"C{180+n+20} {top+14} {180+sw*.5:.0f} {sy-12} {180+sw*.74:.0f} {sy}"
            f"C{180+sw-2} {sy+22} {180+sw+12} 420 {180+sw+12} 480Z"
        )
        seams = [
            f"M{180+s*sw*.66:.0f} {sy-20}C{180+s*sw*.60:.0f} {sy+40} {180+s*sw*.66:.0f} 420 {180+s*sw*.74:.0f} 480"
            for s in (-1, 1)
        ]
        i = f'<ellipse cx="{x+10-self.g.sin*13:.0f}" cy="{top+6}" rx="{n+40}" ry="40" fill="{dark(self.cloth, 0.2)}"/>'
        if style == "pinstripes":
            i += pn.line("".join(f"M{x} 290L{x} 470" for x in range(12, 360, 24)), 3, self.trim, ' opacity=".55"')
        if style in ("sleeves", "sleeveless"):
            colour = self.trim if style == "sleeves" else self.under
            for seam, edge, shade in zip(seams, (-80, 440), (0, 0.25)):
                i += pn.fill(f"{seam}L{edge} 480L{edge} {sy-20}Z", dark(colour, shade))
        if style == "hoop":
            i += pn.line(f"M0 {sy+62}L360 {sy+62}", 26, self.trim)
        i += pn.line("".join(seams), 4, dark(self.cloth, 0.45)) + pn.line("M" + neckline, 24, self.trim)
        i += pn.line(f"M{x:.0f} {y}L{x:.0f} 480", 10, self.trim)
        i += "".join(f'<circle cx="{x:.0f}" cy="{y+20+k*34}" r="4.5" fill="#fff"/>' for k in range(3))
        return pn.cel(shirt, self.cloth, dark(self.cloth, 0.2), -18, -6, 6, i)

    BATS = [
        ("#E8B56B", "#B97C35", "#8A4F1D"),
        ("#33303F", "#1B1925", "#E7C65A"),
        ("#B4502B", "#7F2F18", "#F1D9A2"),
        ("#F0D9AE", "#C79F62", "#2A2633"),
        ("#7A3E22", "#522512", "#F5B52E"),
    ]

    LEATHER = [
        ("#C0712F", "#8A4A1B"),
        ("#8C3F22", "#5E2513"),
        ("#4A4560", "#2A2739"),
        ("#E0A24A", "#AC7026"),
        ("#A8322E", "#741C20"),
        ("#2F5AA8", "#1D3A75"),
    ]

    def flip(self, x, y, _=0):
        return (W - x if self.left else x), y

    def bat(self, x, y, angle, size=1.0):
        pn, f = self.pen, place(x, y, angle, size, self.left)
        c, c2, ring = self.BATS[self.q["wood"]]
        d = pn.map(
            (
                "M-12,58 C-13,50 -8,46 -7,40 L-7,-60 C-8,-110 -21,-150 -22,-205 L-22,-268 C-22,-292 22,-292 22,-268 L22,-205"
                " C21,-150 8,-110 7,-60 L7,40 C8,46 13,50 12,58 C10,66 -10,66 -12,58Z"
            ),
            f,
        )
        i = pn.line(pn.map("M-30,-196 L30,-196", f), 7, ring) + pn.line(pn.map("M-30,-184 L30,-184", f), 3, ring)
        i += pn.fill(pn.map("M-14,-240 L0,-252 L14,-240 L0,-228Z", f), ring)
        hx = 9 if self.left else -9
        i += pn.line(pn.map(f"M{hx},-264 L{hx},-212", f), 6, light(c, 0.6))
        return pn.cel(d, c, c2, -9, -3, 6, i)

    def fist(self, x, y, angle, size=1.0, glove=None):
        """A hand closed round a handle that runs upwards: four fingers, one above the other."""
        pn, f = self.pen, place(x, y, angle, size, self.left)
        c = glove or self.skin
        c2 = dark(c, 0.3) if glove else self.skin2
        d = pn.map(
            (
                "M-28,-14 C-28,-28 -18,-34 -4,-34 L14,-34 C28,-34 32,-22 25,-17 C35,-15 36,-2 28,0 C36,3 35,15 26,17 C32,22"
                " 26,33 14,33 L-8,34 C-24,34 -30,24 -29,10Z"
            ),
            f,
        )
        k = pn.line(pn.map("M25,-17 C14,-19 4,-19 -8,-17 M28,0 C16,-2 4,-2 -9,0 M26,17 C16,15 6,15 -7,17", f), 4.5)
        return pn.cel(d, c, c2, -9, -5, 6) + k

    def arm(self, d, sleeve=None):
        c = sleeve or self.skin
        c2 = dark(c, 0.28) if sleeve else self.skin2
        return self.pen.cel(self.pen.map(d, self.flip), c, c2, -12, -3, 6)

    def ball(self, x, y, r, turn=0):
        pn, f = self.pen, place(x, y, turn, r / 30, self.left)
        x, y = self.flip(x, y)
        seams = pn.line(pn.map("M-17,-27 C-3,-12 -3,12 -17,27 M17,-27 C3,-12 3,12 17,27", f), 3.5, "#D8334A")
        st = pn.line(
            pn.map(
                (
                    "M-14,-17 L-4,-19 M-10,-7 L0,-8 M-10,6 L0,7 M-14,17 L-4,19 M14,-17 L4,-19 M10,-7 L0,-8 M10,6 L0,7 M14,17"
                    " L4,19"
                ),
                f,
            ),
            2.5,
            "#D8334A",
        )
        c = f"M{x-r:.1f} {y}A{r} {r} 0 1 1 {x+r:.1f} {y}A{r} {r} 0 1 1 {x-r:.1f} {y}Z"
        return pn.cel(c, "#FFFFFF", "#C3CCE2", -7, -6, 6, seams + st)

    def glove(self, x, y, angle, size=1.0, ball=False):
        """A fielder's glove, its pocket towards us."""
        pn, f = self.pen, place(x, y, angle, size, self.left)
        c, c2 = self.LEATHER[self.q["leather"]]
        lace = "#F3DDB0"
        d = pn.map(
            (
                "M-34,62 C-58,54 -74,28 -74,0 C-76,-30 -62,-48 -48,-46 C-42,-60 -30,-68 -18,-66 C-12,-84 8,-86 16,-74"
                " C26,-84 44,-78 48,-64 C60,-68 74,-56 72,-38 C78,-12 70,24 56,50 C48,70 -14,74 -34,62Z"
            ),
            f,
        )
        pocket = pn.map("M-42,10 C-44,-18 -22,-34 4,-34 C34,-34 48,-12 42,14 C36,42 -34,44 -42,10Z", f)
        i = pn.fill(pocket, c2) + pn.line(
            pn.map("M16,-74 C14,-56 14,-44 16,-32 M48,-64 C42,-50 38,-40 34,-26 M70,-34 C60,-28 52,-20 44,-8", f), 5
        )
        web = pn.map(
            "M-48,-46 C-42,-60 -30,-68 -18,-66 C-16,-50 -14,-42 -12,-32 C-24,-26 -32,-20 -38,-10 C-46,-20 -50,-34 -48,-46Z",
            f,
        )
        o = pn.cel(d, c, c2, -10, -7, 6, i)
        o += pn.fill(web, mix(c, c2, 0.5), 5) + pn.line(pn.map("M-42,-28 L-18,-52 M-38,-48 L-16,-36", f), 5, lace)
        o += pn.line(pn.map("M-26,52 C-4,60 24,60 44,48", f), 5, lace, ' stroke-dasharray="9 9"')
        if ball:
            bx, by = place(x, y, angle, size)(0, 4)
            o += self.ball(bx, by, 27 * size, angle + 30)
        return o

    def grip(self, x, y, angle=0, size=1.0):
        """The throwing hand shows the ball, two fingers over the seams."""
        pn, f = self.pen, place(x, y, angle, size, self.left)
        hand = pn.map(
            "M-30,4 C-40,-18 -30,-40 -8,-44 C16,-48 34,-30 34,-6 C36,22 30,44 24,66 L-18,66 C-20,44 -24,24 -30,4Z", f
        )
        o = pn.cel(hand, self.skin, self.skin2, -9, -4)
        bx, by = place(x, y, angle, size)(-2, -6)
        o += self.ball(bx, by, 30 * size, angle + 90)
        for p in (
            "M-15,-48 C-5,-50 -3,-42 -4,-28 C-4,-12 -5,-4 -12,-4 C-19,-4 -20,-14 -20,-28 C-21,-40 -20,-48 -15,-48Z",
            "M8,-50 C18,-50 20,-40 18,-28 C17,-12 14,-4 8,-5 C2,-6 2,-16 2,-28 C1,-42 2,-50 8,-50Z",
            "M-34,8 C-28,0 -18,10 -8,18 C0,24 -4,34 -14,32 C-26,30 -38,18 -34,8Z",
        ):
            o += pn.cel(pn.map(p, f), self.skin, self.skin2, -4, -4, 5)
        return o

    def cuff(self, x, y, angle, w=34, c="#FFFFFF"):
        f = place(x, y, angle, 1, self.left)
        return self.pen.cel(self.pen.map(f"M{-w},-9 Q0,-4 {w},-9 L{w+1},9 Q0,14 {-w-1},9Z", f), c, dark(c, 0.25), -10, 0, 5)

    def hold(self):
        """What he holds: (between body and head, in front of everything)."""
        q = self.q
        glove = next(c for c in (self.trim, self.brim, self.under) if c != "#FFFFFF")
        sleeve = None if q["arms"] == "bare" else self.under
        k = 1.08 if q["build"] in ("muscular", "heavy") else 0.98
        if q["role"] == "hitter":
            if q["pose"] == "upright":
                return (
                    self.bat(50, 346, -5, 1.08)
                    + self.arm("M8,480 C6,436 18,404 28,376 L80,380 C92,408 100,440 100,480Z", sleeve)
                    + self.cuff(53, 390, 3, 29)
                    + self.fist(53, 352, -5, k, glove),
                    "",
                )
            if q["pose"] == "ready":  # both hands on the bat, ready
                m = self.bat(66, 330, -10, 1.08) + self.arm(
                    "M92,352 C140,380 200,410 262,470 L262,500 L130,500 C112,456 88,420 66,402Z", sleeve
                )
                return m + self.fist(72, 374, -10, k, glove) + self.fist(61, 315, -10, k, glove), ""
            if q["pose"] == "pointing":  # points the bat at us
                return "", self.point(glove, sleeve, k)
            b = self.bat(290, 308, -84, 1.14)  # bat across the shoulders
            m = self.arm("M-34,480 C-30,420 -2,380 20,340 L72,344 C70,390 72,430 70,480Z", sleeve) + self.arm(
                "M394,480 C390,420 362,376 340,326 L288,330 C290,384 288,430 290,480Z", sleeve
            )
            return (
                b
                + m
                + self.cuff(44, 358, 8, 30)
                + self.cuff(315, 344, -8, 30)
                + self.fist(44, 320, 6, k, glove)
                + self.fist(316, 306, -6, k, glove),
                "",
            )
        if q["pose"] == "upright":  # shows his grip, glove low
            m = self.grip(58, 326, -4, 1.12) + self.arm(
                "M2,480 C4,440 14,410 26,384 Q58,396 88,384 C98,412 104,440 104,480Z", sleeve
            )
            return m, self.glove(292, 384, 14, 1.04)
        if q["pose"] == "ready":  # set: both hands in the glove before his chest
            m = self.arm("M-10,480 C20,436 70,424 118,384 L150,430 C120,464 90,490 70,510Z", sleeve) + self.arm(
                "M370,480 C340,436 296,424 246,384 L214,430 C240,464 270,490 290,510Z", sleeve
            )
            return m, self.glove(182, 390, -6, 1.14, True)
        return "", self.arm("M376,480 C376,430 352,392 330,366 L274,372 C268,404 260,436 260,480Z", sleeve) + self.cuff(
            304, 392, 6, 33
        ) + self.glove(300, 312, 8, 1.04, True)

    def point(self, glove, sleeve, k):
        """The bat, seen almost end on."""
        pn, f = self.pen, self.flip
        c, c2, ring = self.BATS[self.q["wood"]]
        m = self.arm("M372,480 C366,440 330,410 292,388 L262,424 C276,450 280,480 280,500Z", sleeve)
        shaft = pn.map("M92,300 L262,390 L250,412 L62,392Z", f)
        o = m + pn.cel(shaft, c, c2, 4, -16) + self.fist(268, 402, -66, k, glove)
        x, y = f(78, 346)
        end = f"M{x-48} {y}A48 48 0 1 1 {x+48} {y}A48 48 0 1 1 {x-48} {y}Z"
        i = (
            f'<circle cx="{x}" cy="{y}" r="27" fill="none" stroke="{c2}" stroke-width="6"/><circle cx="{x}" cy="{y}" r="10"'
            f' fill="{ring}"/>'
        )
        return o + pn.cel(end, light(c, 0.18), c2, -9, -8, 6, i)

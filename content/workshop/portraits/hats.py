"""What players wear on their heads."""
from .palette import INK, PANEL, dark, light


class Hats:
    """Caps, helmets, masks and scarves."""

    def cap_(self):
        pn, k = self.pen, self.q["hat"]
        dome = self.p("M-84,-26 C-94,-92 -52,-130 0,-130 C52,-130 94,-92 84,-26 C50,-44 -50,-44 -84,-26Z")
        seam = pn.line(self.p("M0,-128 C-40,-112 -52,-80 -48,-40 M0,-128 C40,-112 52,-80 48,-40"), 4, dark(self.cap, 0.35))
        shine = pn.fill(self.p("M-66,-66 C-64,-96 -44,-112 -26,-117 C-42,-102 -52,-86 -54,-64Z"), light(self.cap, 0.35))
        panel = PANEL.get(self.q["kit"])
        front = (
            pn.fill(self.p("M0,-128 C-40,-112 -52,-80 -48,-30 L48,-30 C52,-80 40,-112 0,-128Z"), panel)
            + pn.fill(self.p("M0,-128 C40,-112 52,-80 48,-30 L30,-30 C34,-80 24,-112 0,-128Z"), dark(panel, 0.18))
            if panel
            else ""
        )
        o = pn.cel(dome, self.cap, dark(self.cap, 0.35), -15, -6, 6, front + seam + shine)
        o += f'<ellipse cx="0" cy="-131" rx="9" ry="5" fill="{self.brim}" stroke="{INK}" stroke-width="5"/>'
        o += self.emblem(0, -88, 1)
        if k == "flat":
            brim = self.p(
                "M-80,-26,0 C-74,-60,14 -40,-64,24 0,-64,26 C40,-64,24 74,-60,14 80,-26,0 C76,-24,30 44,-36,66 0,-37,74"
                " C-44,-36,66 -76,-24,30 -80,-26,0Z"
            )
        else:
            brim = self.p(
                "M-78,-20,0 C-74,-64,10 -36,-67,20 0,-67,20 C36,-67,20 74,-64,10 78,-20,0 C66,-28,34 40,-35,62 0,-35,68"
                " C-40,-35,62 -66,-28,34 -78,-20,0Z"
            )
        bshine = pn.line(self.p("M-52,-44,26 C-36,-54,34 -18,-57,36 -4,-57,36"), 5, light(self.brim, 0.45))
        return o + pn.cel(brim, self.brim, dark(self.brim, 0.3), -5, -7, 6, bshine)

    def emblem(self, x, y, s):
        """The badge on the cap: simple invented signs."""
        signs = [
            "M0,-18 L5,-6 L18,-5 L8,3 L11,16 L0,9 L-11,16 L-8,3 L-18,-5 L-5,-6Z",
            "M4,-20 L-13,3 L-2,3 L-6,20 L13,-5 L2,-5Z",
            "M-18,12 L-18,-10 L-8,0 L0,-14 L8,0 L18,-10 L18,12Z",
            "M0,-18 L16,0 L0,18 L-16,0Z",
            "M-17,-12 C-4,-18 4,-18 17,-12 C17,6 10,14 0,19 C-10,14 -17,6 -17,-12Z",
            "M-18,4 C-8,-16 6,-18 18,-12 C8,-10 8,-4 14,-2 C4,0 4,8 -2,12 C-8,14 -14,12 -18,4Z",
        ]
        d = signs[self.q["kit"] % len(signs)]
        return self.pen.fill(self.pen.map(d, lambda a, b: self.g(x + a * s * 1.1, y + b * s * 1.1, 4)), self.badge, 4.5)

    def helmet(self):
        pn = self.pen
        c, c2 = self.cap, dark(self.cap, 0.4)
        shell = self.p(
            "M-90,34 C-98,-20 -100,-134 0,-136 C100,-134 98,-20 90,34 C88,46 72,46 68,34 C66,14 62,-10 54,-24 C30,-38"
            " -30,-38 -54,-24 C-62,-10 -66,14 -68,34 C-72,46 -88,46 -90,34Z"
        )
        shine = pn.fill(self.p("M-76,-50 C-74,-92 -46,-116 -20,-122 C-44,-104 -58,-82 -60,-50Z"), light(c, 0.6)) + pn.fill(
            self.p("M-74,-38 L-60,-38 L-60,-26 L-74,-26Z"), light(c, 0.6)
        )
        o = pn.cel(shell, c, c2, -15, -7, 6, shine)
        s = -self.side
        x, _ = self.g(s * 80, 16)
        o += f'<ellipse cx="{x:.1f}" cy="18" rx="6" ry="8" fill="{INK}"/>'
        o += self.emblem(0, -88, 1)
        brim = self.p(
            "M-74,-18,0 C-70,-54,10 -36,-58,18 0,-58,18 C36,-58,18 70,-54,10 74,-18,0 C62,-26,26 38,-33,44 0,-33,48"
            " C-38,-33,44 -62,-26,26 -74,-18,0Z"
        )
        return o + pn.cel(
            brim, self.cap, c2, -5, -7, 6, pn.line(self.p("M-48,-42,20 C-34,-50,28 -18,-52,30 -4,-52,30"), 5, light(c, 0.5))
        )

    def backwards(self):
        pn = self.pen
        dome = self.p(
            "M-84,-24 C-94,-92 -52,-130 0,-130 C52,-130 94,-92 84,-24 C70,-34 50,-40 32,-43 C30,-70 -30,-70 -32,-43 C-50,-40"
            " -70,-34 -84,-24Z"
        )
        seam = pn.line(self.p("M0,-128 C-44,-112 -58,-80 -54,-40 M0,-128 C44,-112 58,-80 54,-40"), 4, dark(self.cap, 0.35))
        shine = pn.fill(self.p("M-68,-66 C-66,-96 -46,-112 -28,-117 C-44,-102 -54,-86 -56,-64Z"), light(self.cap, 0.35))
        strap = self.p("M-36,-49 C-14,-54 14,-54 36,-49 L36,-36 C14,-41 -14,-41 -36,-36Z")
        return (
            pn.cel(dome, self.cap, dark(self.cap, 0.35), -15, -6, 6, seam + shine)
            + pn.fill(strap, self.brim, 5)
            + f'<ellipse cx="0" cy="-131" rx="9" ry="5" fill="{self.brim}" stroke="{INK}" stroke-width="5"/>'
        )

    def catcher(self):
        """Helmet turned round, the mask pushed up on top of it."""
        pn, c = self.pen, self.cap
        shell = self.p(
            "M-88,2 C-98,-92 -52,-128 0,-128 C52,-128 98,-92 88,2 C86,10 74,10 72,0 C70,-14 62,-26 50,-30 C24,-38 -24,-38"
            " -50,-30 C-62,-26 -70,-14 -72,0 C-74,10 -86,10 -88,2Z"
        )
        o = pn.cel(
            shell,
            c,
            dark(c, 0.4),
            -15,
            -6,
            6,
            pn.fill(self.p("M-78,-30 C-78,-50 -74,-64 -70,-72 L-58,-66 C-62,-56 -64,-46 -64,-32Z"), light(c, 0.5)),
        )
        strap = self.p("M-80,-40,6 L-62,-66,16 M80,-40,6 L62,-66,16")
        o += pn.line(strap, 18) + pn.line(strap, 8, "#E8EDF8")
        cage = self.p(
            "M-70,-64,16 C-84,-100,22 -62,-142,22 -26,-152,22 L26,-152,22 C62,-142,22 84,-100,22 70,-64,16 C56,-46,32"
            " 26,-40,36 0,-40,36 C-26,-40,36 -56,-46,32 -70,-64,16Z"
        )
        hole = self.p(
            "M-52,-72,20 C-62,-98,24 -46,-126,24 -22,-134,24 L22,-134,24 C46,-126,24 62,-98,24 52,-72,20 C40,-60,34"
            " 20,-57,36 0,-57,36 C-20,-57,36 -40,-60,34 -52,-72,20Z"
        )
        bars = self.p(
            "M-66,-112,24 C-30,-106,38 30,-106,38 66,-112,24 M-66,-84,24 C-30,-78,38 30,-78,38 66,-84,24 M-20,-140,24"
            " C-24,-112,38 -24,-84,38 -18,-50,36 M20,-140,24 C24,-112,38 24,-84,38 18,-50,36"
        )
        rim = self.brim if self.brim not in ("#FFFFFF", c) else "#4A5170"
        o += pn.cel(
            cage,
            rim,
            dark(rim, 0.4),
            -8,
            -8,
            6,
            pn.line(self.p("M-58,-104,22 C-54,-124,22 -42,-138,22 -24,-143,22"), 5, light(rim, 0.5)),
        )
        return (
            o
            + pn.fill(hole, "#181C30")
            + pn.inside(hole, pn.line(bars, 13) + pn.line(bars, 7, "#E8EDF8"))
            + pn.line(hole, 5)
        )

    def band(self):
        pn, e = self.pen, self.hd[1] + 4
        d = self.p(
            f"M{-e},-56 C-50,-70 50,-70 {e},-56 C{e+3},-48 {e+3},-40 {e+1},-32 C50,-46 -50,-46 {-e-1},-32 C{-e-3},-40"
            f" {-e-3},-48 {-e},-56Z"
        )
        return pn.cel(
            d,
            self.under,
            dark(self.under, 0.3),
            -12,
            0,
            5,
            pn.line(
                self.p(f"M{-e-4},-44 C-50,-58 50,-58 {e+4},-44"), 5, self.badge if self.badge != self.under else "#FFFFFF"
            ),
        )

    def scarf(self):
        """A knotted headscarf."""
        pn, s = self.pen, -self.side
        x, _ = self.g(s * 80, -30)
        k = lambda a, b, c=0: (x + s * a, -34 + b)
        o = pn.cel(
            pn.map("M0,0 C20,-4 40,8 52,34 C36,30 22,30 14,22 C22,36 24,50 18,64 C6,48 -6,26 -4,6Z", k),
            self.cap,
            dark(self.cap, 0.35),
            -5,
            -5,
            5,
        )
        dome = self.p("M-84,-28 C-92,-92 -52,-124 0,-124 C52,-124 92,-92 84,-28 C56,-52 -56,-52 -84,-28Z")
        dots = "".join(
            '<circle cx="%.1f" cy="%.1f" r="5" fill="%s"/>' % (*self.g(a, b), self.badge)
            for a, b in [
                (-62, -58),
                (-34, -64),
                (0, -66),
                (34, -64),
                (62, -58),
                (-50, -84),
                (-17, -90),
                (17, -90),
                (50, -84),
                (-30, -110),
                (4, -113),
                (34, -108),
            ]
        )
        return o + pn.cel(dome, self.cap, dark(self.cap, 0.35), -15, -6, 6, dots)

    def hat(self):
        hats = {
            "cap": self.cap_,
            "helmet": self.helmet,
            "turned": self.backwards,
            "mask": self.catcher,
            "band": self.band,
            "flat": self.cap_,
            "scarf": self.scarf,
        }
        return hats[self.q["hat"]]() if self.q["hat"] in hats else ""

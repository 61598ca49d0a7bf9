"""Paths in two tones with an outline, bent round a head or put where a hand holds them."""
import math
import re

from .palette import INK

W, H = 360, 440


class Pen:
    """Paths are written as 'M x,y C x,y ...' in the part's own space and pass through a mapping."""

    def __init__(self, prefix):
        self.prefix, self.n, self.known = prefix, 0, {}

    def id(self):
        self.n += 1
        return f"{self.prefix}{self.n}"

    @staticmethod
    def map(d, f):
        out = []
        for t in re.findall(r"[MLCQZ]|-?[\d.]+(?:e-?\d+)?(?:,-?[\d.]+(?:e-?\d+)?)+", d):
            out.append(t if t in "MLCQZ" else "%.1f %.1f " % f(*map(float, t.split(","))))
        return re.sub(r" ([MLCQZ])", r"\1", "".join(out).replace(".0 ", " ")).strip()

    def shape(self, d, x=0, y=0):
        """The path, or a reference when it has been defined by cel()."""
        if d not in self.known:
            return f'path d="{d}"'
        return f'use href="#{self.known[d]}"' + (f' x="{x}"' if x else "") + (f' y="{y}"' if y else "")

    def fill(self, d, c, sw=0, stroke=INK, extra=""):
        s = f' stroke="{stroke}" stroke-width="{sw}"' if sw else ""
        return f'<{self.shape(d)} fill="{c}"{s}{extra}/>'

    def line(self, d, sw=5, c=INK, extra=""):
        return f'<{self.shape(d)} fill="none" stroke="{c}" stroke-width="{sw}"{extra}/>'

    def inside(self, d, inner):
        i = self.id()
        return f'<clipPath id="{i}"><{self.shape(d)}/></clipPath><g clip-path="url(#{i})">{inner}</g>'

    def cel(self, d, base, shade, dx=-12, dy=-6, sw=6, inner=""):
        """Shade colour below, the same shape in the base colour shifted towards the light above, outline on top."""
        clip = self.id()
        o = f'<clipPath id="{clip}"><{self.shape(d)}/></clipPath>'
        if d not in self.known:  # drawn once, referred to afterwards
            self.known[d] = self.id()
            o = o.replace("<path ", f'<path id="{self.known[d]}" ')
        o += self.fill(d, shade) + f'<g clip-path="url(#{clip})"><{self.shape(d, dx, dy)} fill="{base}"/>{inner}</g>'
        return o + (self.line(d, sw) if sw else "")


class Globe:
    """The head as a shallow globe that can turn: a third number is how far a point stands out of the face."""

    def __init__(self, yaw):
        self.sin = math.sin(math.radians(yaw))

    def __call__(self, x, y, out=0):
        k = 1 - (x / 92) ** 2 - ((y / 140) ** 2 if y < 0 else 0)
        z = 80 * math.sqrt(max(0, k)) * (1 - 0.12 * (max(y, 0) / 110) ** 2)
        return x + (z + out) * self.sin, y


def place(x, y, angle=0, scale=1, flip=False):
    """A part's own space (origin at its grip) put on the canvas; flip mirrors the canvas for left-handers."""
    c, s = math.cos(math.radians(angle)) * scale, math.sin(math.radians(angle)) * scale

    def f(px, py, _=0):
        a, b = x + px * c - py * s, y + px * s + py * c
        return (W - a if flip else a), b

    return f

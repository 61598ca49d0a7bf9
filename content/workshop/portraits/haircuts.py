"""Haircuts as the front shows them: the outline of the hair and the lines on it."""
import math
import re
from dataclasses import dataclass


@dataclass
class Skull:
    """What hair grows on."""

    cheek: int  # half its width
    band: int  # room for a headband

    @property
    def outer(self):
        return self.cheek + 5

    @property
    def inner(self):
        return self.cheek - 15

    def cap(self, top, fringe):
        """Hair down to the ears."""
        c, e, w = self.cheek, self.outer, self.inner
        return (
            f"M{-e},14 {top} L{c-5},16 C{c-8},-2 {w},-8 {w},-24 C{w},-36 {w-4},-44 {w-10},-48 {fringe}"
            f" C{-w+4},-44 {-w},-36 {-w},-24 C{-w},-8 {-c+8},-2 {-c+5},16Z"
        )

    def crop(self, top, fringe):
        """Hair that ends above the temples."""
        c, w = self.cheek, self.inner
        return (
            f"M{-c-3},-22 {top} {c+3},-22 C{c-4},-18 {w+6},-20 {w+1},-26 C{w},-38 {w-4},-46 {w-10},-50 {fringe}"
            f" C{-w+4},-46 {-w},-38 {-w-1},-26 C{-w-6},-20 {-c+4},-18 {-c-3},-22Z"
        )

    def tight(self, fringe):
        """Hair that lies close to the head."""
        e = self.outer
        return self.cap(f"C{-e-5},-50 {-e-2},-122 0,-124 C{e+2},-122 {e+5},-50 {e},14", fringe)


def tufts(points, bulge):
    """A closed outline whose every side bulges out: curls and shaggy ends."""
    points = [tuple(map(float, point.split(","))) for point in points.split()]
    sides = list(zip(points, points[1:] + points[:1]))
    outwards = bulge if sum(x0 * y1 - x1 * y0 for (x0, y0), (x1, y1) in sides) > 0 else -bulge
    path = "M%.1f,%.1f " % points[0]
    for (x0, y0), (x1, y1) in sides:
        length = math.hypot(x1 - x0, y1 - y0)
        x, y = (y1 - y0) / length * outwards, (x0 - x1) / length * outwards
        path += f"C{x0+x:.1f},{y0+y:.1f} {x1+x:.1f},{y1+y:.1f} {x1:.1f},{y1:.1f} "
    return path + "Z"


def mirrored(path):
    return re.sub(r"(-?[\d.]+),", lambda x: f"{-float(x[1]):g},", path)


def short(s):
    e, w = s.outer, s.inner
    return (
        s.crop(
            f"C{-e-6},-60 {-e+4},-122 -14,-130 C{e-24},-136 {e+6},-86",
            f"C{w-24},-60 14,-76 -6,-68 C-24,-60 {-w+24},-62 {-w+10},-50",
        ),
        "M-44,-92 C-34,-106 -20,-112 -8,-114 M-22,-86 C-8,-98 14,-102 30,-98 M14,-82 C28,-88 42,-86 52,-78",
    )


def shaved(s):
    e, w = s.outer, s.inner
    top = f"C{-e-1},-50 {-e+2},-116 0,-118 C{e-2},-116 {e+1},-50 {e},14"
    return s.cap(top, f"C{w-30},-66 {-w+30},-66 {-w+10},-48"), ""


def curls(s):
    e, w, up = s.outer, s.inner, s.band
    return (
        tufts(
            f"{-e},12 {-e-8},-14 {-e-10},-42 {-e+2},-70 {-e+18},-96 -34,-118 -6,-126 24,-122 50,-108 {e-8},-84 {e+6},-56"
            f" {e+8},-26 {e},12 {w},6 {w-2},-28 {w-18},{-46-up} {w-40},{-52-up} -4,{-54-up} {-w+36},{-52-up}"
            f" {-w+14},{-44-up} {-w+2},-26 {-w},6",
            9,
        ),
        "M-46,-84 C-38,-92 -30,-88 -30,-78 M-6,-100 C4,-106 12,-100 10,-90 M34,-84 C42,-90 50,-84 48,-74"
        " M-66,-46 C-60,-54 -52,-50 -52,-42 M-16,-74 C-10,-80 -2,-76 -2,-68",
    )


def afro(s):
    e, w, up = s.outer, s.inner, s.band
    return (
        tufts(
            f"{-e},14 {-e-22},0 {-e-34},-26 {-e-34},-58 {-e-20},-92 {-e+8},-122 -30,-142 4,-148 38,-140 {e-6},-120"
            f" {e+22},-90 {e+34},-56 {e+32},-24 {e+20},2 {e},14 {w},4 {w-4},-34 {w-24},{-52-up} 0,{-58-up}"
            f" {-w+24},{-52-up} {-w+4},-34 {-w},4",
            8,
        ),
        "M-60,-100 C-54,-108 -46,-106 -44,-98 M-14,-116 C-6,-122 2,-118 2,-110 M36,-104 C44,-110 52,-104 50,-96"
        " M-86,-56 C-80,-62 -72,-58 -72,-50 M74,-66 C80,-72 88,-66 86,-58 M-32,-84 C-26,-90 -18,-86 -18,-78"
        " M10,-84 C16,-90 24,-86 24,-78",
    )


def long(s):
    w = s.inner
    return (
        s.tight(f"C{w-10},-70 20,-84 0,-96 C-20,-84 {-w+10},-70 {-w+10},-48"),
        "M0,-120 L0,-98 M-22,-108 C-40,-96 -54,-80 -62,-50 M22,-108 C40,-96 54,-80 62,-50",
    )


def combed(s):
    w = s.inner
    fringe = f"C{w-26},-66 {-w+26},-66 {-w+10},-48"
    return s.tight(fringe), "M-46,-96 C-24,-108 24,-108 46,-96 M-52,-76 C-24,-88 24,-88 52,-76"


def rows(s):
    return (
        combed(s)[0],
        "M-8,-120 C-12,-100 -12,-80 -10,-64 M14,-119 C18,-100 18,-80 16,-64 M-34,-114 C-42,-96 -42,-76 -38,-60"
        " M38,-113 C46,-94 46,-76 42,-60 M-58,-96 C-66,-80 -66,-60 -62,-44 M60,-95 C68,-80 68,-60 64,-44",
    )


def flattop(s):
    c, w = s.cheek, s.inner
    top = f"C{-c-5},-70 {-c-9},-118 {-c+2},-148 C{-c+30},-156 {c-30},-156 {c-2},-148 C{c+9},-118 {c+5},-70"
    return (
        s.crop(top, f"C{w-20},-62 {-w+20},-62 {-w+10},-50"),
        f"M{-c+14},-132 C-30,-138 10,-138 30,-134 M{-c+16},-116 C-40,-120 -20,-120 -8,-119",
    )


def quiff(s):
    c, e, w = s.cheek, s.outer, s.inner
    return (
        f"M{-c-3},-22 C{-e-4},-60 {-e},-96 -56,-112 C-40,-146 10,-160 48,-150 C84,-144 98,-116 84,-98 C80,-90 {c+6},-84"
        f" {c+4},-70 L{c+3},-22 C{c-4},-18 {w+6},-20 {w+1},-26 C{w},-38 {w-2},-50 {w-10},-58 C40,-76 10,-84 -10,-72"
        f" C-30,-62 {-w+16},-66 {-w+10},-50 C{-w+4},-46 {-w},-38 {-w-1},-26 C{-w-6},-20 {-c+4},-18 {-c-3},-22Z",
        "M-50,-104 C-30,-124 10,-132 44,-122 C58,-118 66,-110 60,-102 M-50,-84 C-30,-104 10,-112 38,-100"
        " M-20,-138 C4,-146 30,-144 50,-136",
    )


def spikes(s):
    c, e, w = s.cheek, s.outer, s.inner
    return (
        f"M{-c-3},-22 C{-e-2},-40 {-e-2},-60 {-e-10},-80 L{-e+12},-88 L-68,-124 L-38,-116 L-24,-152 L2,-124 L34,-152"
        f" L42,-116 L74,-124 L{e-10},-86 L{e+12},-74 C{e+2},-50 {c+4},-40 {c+3},-22 C{c-4},-18 {w+6},-20 {w+1},-26"
        f" C{w},-38 {w-4},-46 {w-10},-48 L{w-22},-64 L{w-36},-48 L8,-68 L-6,-50 L-24,-66 L{-w+24},-48 L{-w+10},-50"
        f" C{-w+4},-46 {-w},-38 {-w-1},-26 C{-w-6},-20 {-c+4},-18 {-c-3},-22Z",
        "M-40,-94 L-30,-108 M-8,-96 L0,-110 M26,-94 L36,-108",
    )


def parted(s):
    e, w = s.outer, s.inner
    top = f"C{-e-6},-50 {-e-2},-114 -32,-128 C20,-148 {e+8},-100"
    return (
        s.crop(top, f"C{w-2},-76 {w-40},-66 -34,-94 C-40,-74 {-w+14},-64 {-w+10},-50"),
        "M-34,-96 C-36,-108 -34,-118 -28,-126 M-14,-96 C10,-86 34,-82 58,-68 M-8,-114 C16,-108 40,-100 60,-88",
    )


def shaggy(s):
    e, w = s.outer, s.inner
    return (
        f"M{-e},22 L{-e-16},16 C{-e-10},-10 {-e-14},-40 {-e-4},-74 C{-e+10},-120 -20,-134 10,-132 C60,-130 {e+12},-90"
        f" {e+8},-40 C{e+8},-10 {e+18},8 {e+14},22 L{w+2},20 C{w},-4 {w-2},-14 {w-4},-28 L{w-22},-40 L{w-26},-26"
        f" C{w-44},-36 14,-44 2,-58 L-6,-34 C-24,-40 -34,-48 -38,-60 L{-w+14},-26 C{-w+4},-10 {-w+2},0 {-w},16Z",
        "M-30,-96 C-40,-84 -42,-72 -40,-62 M6,-104 C0,-88 0,-72 4,-60 M40,-92 C46,-76 50,-62 50,-50",
    )


CUTS = {
    "short": short,
    "shaved": shaved,
    "curls": curls,
    "afro": afro,
    "long": long,
    "locks": rows,
    "mullet": combed,
    "tied": combed,
    "flattop": flattop,
    "quiff": quiff,
    "spikes": spikes,
    "parted": parted,
    "braids": rows,
    "mohawk": shaved,
    "shaggy": shaggy,
}

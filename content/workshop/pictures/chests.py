"""Chests for special occasions: the usual ones in other colours and with something on them."""
import colorsys
import pathlib
import re

from ..portraits.palette import INK
from .bats import sparkle

USUAL = pathlib.Path(__file__).parents[2] / "bundles" / "atlas" / "RandomBag"
LOOPS = (
    "M0 0C-14 -24 -44 -30 -46 -10C-47 8 -22 10 0 0C22 10 47 8 46 -10C44 -30 14 -24 0 0Z",
    "M-4 2L-26 30L-12 28L-6 40L4 8L14 40L18 27L32 28L4 0Z",
)
STAR = "M0 -34L10.6 -12.7L34 -9.3L17 7.3L21 30.7L0 19.6L-21 30.7L-17 7.3L-34 -9.3L-10.6 -12.7Z"
PETAL = "M0 0C-16 -10 -14 -30 0 -32C14 -30 16 -10 0 0Z"


def turned(picture, degrees):
    """The same picture with all its colours further round the colour circle; what is nearly grey stays."""

    def turn(colour):
        red, green, blue = (int(colour[0][i : i + 2], 16) / 255 for i in (1, 3, 5))
        hue, light, strength = colorsys.rgb_to_hls(red, green, blue)
        if strength < 0.25 or colour[0] == INK:
            return colour[0]
        return "#" + "".join(f"{round(c*255):02X}" for c in colorsys.hls_to_rgb((hue + degrees / 360) % 1, light, strength))

    return re.sub("#[0-9A-F]{6}", turn, picture)


def bow(x, y, colour, shade):
    loops, ends = (f'<path d="{path}" fill=' for path in LOOPS)
    outline = f'stroke="{INK}" stroke-width="6" stroke-linejoin="round"/>'
    knot = f'<circle r="9" fill="{colour}" {outline}'
    return f'<g transform="translate({x} {y})">{ends}"{shade}" {outline}{loops}"{colour}" {outline}{knot}</g>'


def star(x, y):
    path = f'<path d="{STAR}" transform="translate({x} {y})" fill='
    return f'{path}"{INK}" stroke="{INK}" stroke-width="13" stroke-linejoin="round"/>{path}"#FFD21E"/>'


def flower(x, y):
    petal = f'<path d="{PETAL}" fill="#FFFFFF" stroke="{INK}" stroke-width="5" transform="rotate('
    petals = "".join(f'{petal}{turn})"/>' for turn in range(0, 360, 60))
    return f'<g transform="translate({x} {y})">{petals}<circle r="10" fill="#FFD21E" stroke="{INK}" stroke-width="5"/></g>'


def draw():
    shine = sparkle(196, 66, 14, "#FFFFFF") + sparkle(18, 76, 10, "#FFF6D8")
    for name, usual, degrees, extra in (
        ("022", "013", 50, flower(92, 146) + bow(108, 66, "#FF8ABF", "#D8437F")),
        ("5001", "003", 0, bow(108, 68, "#FFD21E", "#E89A10") + shine),
        ("5002", "004", 0, bow(108, 68, "#E8434F", "#A3182C") + shine),
        ("9001", "011", 0, star(174, 186) + shine),
        ("9002", "012", 0, star(174, 186) + shine),
        ("9003", "013", 0, star(174, 186) + shine),
    ):
        picture = turned((USUAL / f"Bag_{usual}.svg").read_text(), degrees)
        yield f"RandomBag/Bag_{name}", picture.replace("</svg>", extra + "\n</svg>")
    yield "RandomBag/open/chest_pink_open", turned((USUAL / "open/chest_amethyst_open.svg").read_text(), 50)

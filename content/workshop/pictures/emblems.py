"""Emblems of clans and leagues, and the badges on caps: a shape and a symbol."""
import pathlib
import re
import textwrap

from ..portraits.palette import INK, dark, light
from .outlines import area, contours, simple

PARTS = pathlib.Path(__file__).parent / "parts" / "emblem"
SHAPES = "shield circle diamond hexagon banner star crest octagon plate heater arch rosette".split()
SYMBOLS = (  # Ui_ClanEmblemPopup has room for 24
    "ball bats crown star bolt flame bear wolf shark hawk owl bull paw anchor mountain pine clover horseshoe moon skull"
    " tornado glove cap bases"
).split()
TEAMS = [*SYMBOLS[:24], "comet", "plate"]  # clubs keep theirs by its place: what is new goes to the end
LOGOS = "#D8334A #F07A1C #FFC62E #2FB24C #22B8D8 #2F86F0 #8A3FE0 #E0559C".split()
LEAGUES = [  # metal, field, shape and symbol of the clans' leagues, from the lowest
    ("#C98545", "#7E5A3A", "circle", "ball"),
    ("#C98545", "#3DA05A", "plate", "bats"),
    ("#C3CCE2", "#2F7A3A", "arch", "pine"),
    ("#C3CCE2", "#B4552C", "banner", "horseshoe"),
    ("#E3EAF7", "#1668C4", "hexagon", "bolt"),
    ("#E3EAF7", "#0E8FA8", "crest", "anchor"),
    ("#FFC62E", "#2F86F0", "shield", "mountain"),
    ("#FFC62E", "#7426C4", "rosette", "hawk"),
    ("#FFE36E", "#D8334A", "star", "crown"),
]
WEEKLY = [  # the same for the players' weekly leagues
    ("Beginer", "#C98545", "#59617F", "circle", "cap"),
    ("RooikeAAA", "#C98545", "#2FB24C", "shield", "ball"),
    ("MinorAAA", "#C3CCE2", "#2F86F0", "shield", "glove"),
    ("MAJORAAA", "#FFC62E", "#D8334A", "shield", "bats"),
    ("A", "#FFE36E", "#7426C4", "shield", "crown"),
]


def path(part):
    return re.search(' d="([^"]*)"', next(PARTS.rglob(f"{part}.svg")).read_text())[1]


def svg(inner, box="0 0 128 128"):
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{box}">\n{inner}\n</svg>\n'


def symbol(name, colour, outline=INK, width=7):
    drawing = path(f"symbol_{name}")
    return (
        f'<g transform="translate(30 28) scale(.71)"><path d="{drawing}" fill="{outline}" stroke="{outline}"'
        f' stroke-width="{width}" stroke-linejoin="round"/><path d="{drawing}" fill="{colour}"/></g>'
    )


def field(shape, colour):
    shade = f'<path d="{path(shape + "_shade")}" fill="#000000" opacity=".18"/>'
    return f'<path d="{path(shape + "_field")}" fill="{colour}"/>{shade}'


def frame(shape, colour):
    """The rim: open in the middle, for it lies on top of a field in the clan's colour."""
    rim = f'<path d="{path(shape + "_back")}{path(shape + "_field")}" fill="{INK}" fill-rule="evenodd"/>'
    return f'{rim}<path d="{path(shape + "_frame")}" fill="{colour}" fill-rule="evenodd"/>'


def emblem(metal, colour, shape, sign):
    return svg(field(shape, colour) + frame(shape, metal) + symbol(sign, light(metal, 0.6), dark(colour, 0.55)))


def league_line(metal):
    """The ornament below a league's name."""
    thin = "M20 17H232V23H20ZM288 17H500V23H288Z"
    gem = "M260 2L282 20L260 38L238 20ZM232 12L241 20L232 28L223 20ZM288 12L297 20L288 28L279 20Z"
    return svg(
        f'<path d="{thin}{gem}" fill="{metal}" stroke="{INK}" stroke-width="7" stroke-linejoin="round"/>'
        f'<path d="{thin}{gem}" fill="{metal}"/><path d="M260 8L274 20H246Z" fill="{light(metal, 0.6)}"/>',
        "0 0 520 40",
    )


def logo(name, colour, mirrored):
    sign = symbol(name, "#FFFFFF", colour, 22)
    turn = ' transform="translate(128 0) scale(-1 1)"' if mirrored else ""
    return svg(f"<g{turn}>{sign}</g>", "20 18 88 88")


def badge(number, name):
    """The symbol as the figures on the field wear it on their caps: from -16 to 16 around its middle, to the right and up."""
    outlines = [outline for outline in contours(path(f"symbol_{name}")) if abs(area(outline)) > 12]
    solid = max(map(area, outlines), key=abs)
    lines = [f"emblem {number}  # {name}"]
    for outline in outlines:
        kind = "shape" if area(outline) * solid > 0 else "hole"
        places = " ".join(f" {(x - 48) / 2.5:.1f}_{(48 - y) / 2.5:.1f}" for x, y in simple(outline, 0.9))
        wrapped = textwrap.wrap(f"{kind}{places}", 120, initial_indent="    ", subsequent_indent=" " * 10)
        lines += [line.replace("_", " ") for line in wrapped]
    return "\n".join(lines) + "\n"


def draw():
    for i, sign in enumerate(SYMBOLS):
        shape = SHAPES[i % len(SHAPES)]
        yield f"Emblem/Emblem_{i+1:03}", svg(field(shape, "#FFFFFF"))
        yield f"Emblem/Emblem_{i+1:03}_L", svg(frame(shape, "#FFFFFF" if i < 12 else "#FFC62E") + symbol(sign, "#FFFFFF"))
    for i, league in enumerate(LEAGUES, 1):
        yield f"Clan/ClanLeague_{i:03}", emblem(*league)
        yield f"Clan/lines/ClanLeagueLine_{i:03}", league_line(league[0])
    for name, *league in WEEKLY:
        yield f"Lobby/badges/Ui_Emblem_League_{name}", emblem(*league)
    yield "built-in/figures/emblems.txt", "".join(badge(i, sign) for i, sign in enumerate(TEAMS, 1))
    for i, sign in enumerate(TEAMS):
        club = emblem("#E3EAF7", LOGOS[i % len(LOGOS)], SHAPES[i % len(SHAPES)], sign)
        yield f"built-in/MainGame/texture/logo/teambig{i+1}", club
        for side in ("left", "right"):
            yield f"bundles/main_logo/{side}{i+1}", logo(sign, LOGOS[i % len(LOGOS)], side == "right")

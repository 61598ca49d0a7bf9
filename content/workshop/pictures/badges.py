"""Round badges for skills, bats' and balls' abilities."""
import pathlib

from ..portraits.palette import INK

COLOURS = {
    "w": "#FFFFFF",
    "s": "#C9D5EC",
    "k": "#2B3150",
    "r": "#E8434F",
    "o": "#FF8A2A",
    "g": "#FFC83A",
    "n": "#4FC85A",
    "l": "#C9F27B",
    "b": "#3A9BF4",
    "v": "#B968FF",
    "h": "#C98545",
}
FACES = {  # rim, and the field from above to below
    "hitter": ("#6B2E00", "#FFE08A", "#FFB02E", "#E87400"),
    "pitcher": ("#4A0B12", "#FF9C86", "#F2483C", "#B3202A"),
    "fielder": ("#0B4A22", "#8BE86B", "#3DBE4B", "#1E9440"),
    "runner": ("#0C2F66", "#7CCBFF", "#3A9BF4", "#1668C4"),
    "legend": ("#3A0E66", "#E0A6FF", "#A64BF0", "#7426C4"),
    "bat": ("#0B4A52", "#7FEBDD", "#22B8A8", "#0E7F7C"),
    "park": ("#0E2A3F", "#8FC7E8", "#3F86B8", "#1F5480"),
    "ball": ("#1D2A5E", "#A9BEF7", "#5D7FE0", "#3553B0"),
}

OVERHEAD = {  # what a kind of skill shows over a player's head: the face, and the sign
    "STAT_INCREASE": ("hitter", "rise"),
    "BATTING": ("hitter", "swing"),
    "FIELDING": ("fielder", "catch"),
    "DEFENSE": ("fielder", "guard"),
    "THROWING": ("pitcher", "throw"),
    "RUNNING": ("runner", "dash"),
    "DEBUFF": ("park", "sink"),
    "LEGEND_STAT_INCREASE": ("legend", "rise"),
    "LEGEND_BATTING": ("legend", "swing"),
    "LEGEND_FIELDING": ("legend", "catch"),
    "LEGEND_THROWING": ("legend", "throw"),
    "LEGEND_RUNNING": ("legend", "dash"),
    "LEGEND_GLOBAL": ("legend", "team"),
}


class Glyphs:
    """The signs of glyphs.txt."""

    def __init__(self):
        self.parts = {}
        for line in (pathlib.Path(__file__).parent / "glyphs.txt").read_text().splitlines():
            if " " not in line and line:
                parts = self.parts[line] = []
            elif line and line[0] != "#":
                parts.append(line.split(" ", 1))

    def draw(self, name):
        """All outlines lie below all colours, so that the parts of a sign grow together."""
        outlines, colours, marks = ("".join(layer) for layer in zip(*map(self.part, *zip(*self.parts[name]))))
        return outlines + colours + marks

    def part(self, kind, rest):
        if kind == "use":
            name, x, y, size, turn = rest.split()
            place = f"translate({x} {y}) rotate({turn}) scale({size}) translate(-52 -52)"
            return "", f'<g transform="{place}">{self.draw(name)}</g>', ""
        colour, rest = rest.split(" ", 1)
        colour = COLOURS[colour]
        if kind in ("fill", "dots"):
            shape = f'<path d="{rest}" fill="{colour}"/>'
            return (
                ("", "", shape)
                if kind == "dots"
                else (f'<path d="{rest}" fill="{INK}" stroke="{INK}" stroke-width="10"/>', shape, "")
            )
        width, path = rest.split(" ", 1)
        line = f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{width}"/>'
        if kind == "mark":
            return "", "", line
        return f'<path d="{path}" fill="none" stroke="{INK}" stroke-width="{float(width) + 10:g}"/>', line, ""


def badge(face, sign):
    rim, top, middle, bottom = FACES[face]
    star = '<circle cx="52" cy="51" r="44.5" fill="none" stroke="#FFD95A" stroke-width="4"/>' if face == "legend" else ""
    return (
        '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 104 104">\n'
        f'<defs><linearGradient id="f" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{top}"/>'
        f'<stop offset="0.5" stop-color="{middle}"/><stop offset="1" stop-color="{bottom}"/></linearGradient></defs>\n'
        f'<circle cx="52" cy="54" r="48" fill="{rim}"/><circle cx="52" cy="52" r="48" fill="{rim}"/>'
        f'<circle cx="52" cy="51" r="42" fill="url(#f)"/>{star}'
        '<path d="M18 42A36 36 0 0 1 70 20" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".5"/>\n'
        '<g transform="translate(10.4 9.4) scale(.8)" stroke-linecap="round" stroke-linejoin="round">'
        f"{sign}</g>\n</svg>\n"
    )


def draw():
    glyphs = Glyphs()
    for name, (face, sign) in OVERHEAD.items():
        yield f"built-in/MainGame/skillicon/{name}", badge(face, glyphs.draw(sign))
    for name in glyphs.parts:
        if name.isdigit():
            kind = "legend" if name > "10500" else ("hitter", "pitcher", "fielder", "runner")[int(name[2]) - 1]
            yield f"Skill/{kind}s/Skill_{name}", badge(kind, glyphs.draw(name))
        elif "_" in name:
            yield f"Matching/Icon_ParkFactor_{name}", badge("park", glyphs.draw(name))
        elif name[-1].isdigit():
            kind, number = name[:-1], name[-1]
            yield f"Skill/items/{kind.title()}Ability_00{number}", badge(kind, glyphs.draw(name))

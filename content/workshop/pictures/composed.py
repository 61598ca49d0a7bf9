"""Pictures put together from others, after composed.txt."""
import pathlib
import re

HERE = pathlib.Path(__file__).parent
CONTENT = HERE.parents[1]
FOLDERS = [
    HERE / "parts",
    *(CONTENT / folder for folder in ("bundles/atlas", "bundles", "built-in", "built-in/kit")),
]


def read(name, made):
    """As in the game, "Lobby/gift" lies in the folder Lobby or in any below it."""
    if name in made:
        return made[name]
    wanted = pathlib.PurePath(name)
    for folder in FOLDERS:
        for path in (folder / wanted.parent).rglob(f"{wanted.name}.svg"):
            return path.read_text()
    raise FileNotFoundError(f"there is no picture {name}")


def embed(picture, number, x, y, width, turn):
    """Another picture, its middle at a place. Its names get a number, or two parts could share one."""
    left, top, wide, high = map(float, re.search('viewBox="([^"]*)"', picture)[1].replace(",", " ").split())
    inner = picture[picture.index(">", picture.index("<svg")) + 1 : picture.rindex("</svg>")]
    inner = re.sub(r'(\bid="|url\(#|href="#)', rf"\g<1>p{number}", inner)
    middle = f"translate({-left - wide / 2:g} {-top - high / 2:g})"
    place = f"translate({x} {y}) rotate({turn}) scale({float(width) / wide:.4g}) {middle}"
    return f'<g transform="{place}">{inner.strip()}</g>\n'


def draw():
    made = {}
    for block in (HERE / "composed.txt").read_text().split("\n\n"):
        lines = [line.split() for line in block.splitlines() if line and line[0] != "#"]
        if lines:
            (name, width, height), *parts = lines
            inner = "".join(embed(read(part[0], made), number, *part[1:]) for number, part in enumerate(parts))
            made[name] = f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {width} {height}">\n{inner}</svg>\n'
    return ((name, picture) for name, picture in made.items() if "/" in name)

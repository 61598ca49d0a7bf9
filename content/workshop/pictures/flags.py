"""Flags after flags.txt, small and simple."""
import math
import pathlib

COLOURS = {
    "w": "#FFFFFF", "k": "#1B1D2B", "r": "#D52B3C", "m": "#8A1F33", "o": "#F58A2A", "y": "#FFCE2E",
    "g": "#1E8F4E", "l": "#5BB4E8", "b": "#1F5BC0", "n": "#16285C", "h": "#8A5029",
}  # fmt: skip
W, H = 48, 32


def box(colour, x, y, width, height):
    return f'<path d="M{x} {y}h{width}v{height}h-{width}Z" fill="{COLOURS[colour]}"/>'


def star(x, y, radius):
    points = [(radius * (1 if i % 2 == 0 else 0.42), math.pi * (i / 5 - 0.5)) for i in range(10)]
    return "M" + "L".join(f"{x + r * math.cos(a):.1f} {y + r * math.sin(a):.1f}" for r, a in points) + "Z"


def part(kind, *words):
    if kind in "hv":
        size = (H if kind == "h" else W) / len(words)
        stripes = [(0, f"{i*size:.4g}", W, f"{size+.2:.4g}") for i in range(len(words))]
        if kind == "v":
            stripes = [(y, x, height, H) for x, y, _, height in stripes]
        return "".join(box(colour, *stripe) for colour, stripe in zip(words, stripes))
    colour, *numbers = words
    if kind == "path":
        path = " ".join(numbers)
        drawn = "" if path.endswith("Z") else f' stroke="{COLOURS[colour]}" stroke-width="{5 if colour in "wy" else 2}"'
        return f'<path d="{path}" fill="{COLOURS[colour] if not drawn else "none"}"{drawn}/>'
    numbers = [float(number) for number in numbers]
    if kind == "star":
        return f'<path d="{star(*numbers)}" fill="{COLOURS[colour]}"/>'
    if kind == "disc":
        return '<circle cx="{:g}" cy="{:g}" r="{:g}" fill="{}"/>'.format(*numbers, COLOURS[colour])
    if kind == "wedge":
        return f'<path d="M0 0L{numbers[0]:g} 16L0 32Z" fill="{COLOURS[colour]}"/>'
    if kind == "cross":
        width, x = numbers
        return box(colour, f"{x-width/2:g}", 0, f"{width:g}", H) + box(colour, 0, f"{16-width/2:g}", W, f"{width:g}")
    if kind in ("band", "bar"):
        start, size = (f"{number:g}" for number in numbers)
        return box(colour, 0, start, W, size) if kind == "band" else box(colour, start, 0, size, H)
    return box(colour, *(f"{number:g}" for number in numbers))


def picture(flag, width, height, room=0):
    """With a dark edge, so that white ends on paper too, and so much room above and below it."""
    edge = f'<rect width="{W}" height="{H}" rx="4" fill="none" stroke="#141A2E" stroke-width="4"/>'
    return (
        f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 {-room} {width} {height+2*room}"><clipPath id="c">'
        f'<rect width="{W}" height="{H}" rx="4"/></clipPath>'
        f'<g transform="scale({width/W:g} {height/H:.5g})" clip-path="url(#c)">{flag}{edge}</g></svg>\n'
    )


def draw():
    for line in (pathlib.Path(__file__).parents[1] / "flags.txt").read_text().splitlines():
        if line and line[0] != "#":
            code, _, parts = line.split(" | ")
            flag = "".join(part(*words.split()) for words in parts.split("; "))
            # The game shows those from the host on a square.
            yield f"host/flags/{code.upper()}", picture(flag, 2 * W, 2 * H, room=W - H)
            if code == "pn":
                yield "Popup/Ui_Flag_Default", picture(flag, 132, 87)

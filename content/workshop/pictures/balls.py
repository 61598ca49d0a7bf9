"""Balls, each after its name: its picture, and what is wrapped around the ball that spins in a match."""
import math

from ..portraits.palette import INK, dark, mix
from .bats import sparkle

SPHERE = "M20 70A50 50 0 1 1 120 70A50 50 0 1 1 20 70Z"
CRATERS = (
    "M40 48A9 7 0 1 1 58 48A9 7 0 1 1 40 48ZM80 88A11 9 0 1 1 102 88A11 9 0 1 1 80 88Z"
    "M48 92A6 5 0 1 1 60 92A6 5 0 1 1 48 92Z"
)
FIRE = (
    "M136 4C118 18 104 10 96 24C84 14 74 26 62 24C30 34 14 62 22 92C34 126 84 132 108 106C122 92 114 80 118 70"
    "C130 62 124 52 128 44C126 34 138 22 136 4Z"
)
SEAMS = "M38 22C62 46 62 94 38 118M102 22C78 46 78 94 102 118"
STITCHES = "M42 40L56 34M50 56L64 54M50 84L64 86M42 100L56 106M98 40L84 34M90 56L76 54M90 84L76 86M98 100L84 106"
PANELS = "M0 0H52C66 40 66 100 52 140H0ZM140 0H88C74 40 74 100 88 140H140Z"
BURST = (
    "M70 3L85.5 17.2L106.2 13.6L111.6 34L130.9 42.2L124.4 62.2L136.3 79.5L120 92.8L120.6 113.9L99.7 116.3L88.9 134.3L70 125"
    "L51.1 134.3L40.3 116.3L19.4 113.9L20 92.8L3.7 79.5L15.6 62.2L9.1 42.2L28.4 34L33.8 13.6L54.5 17.2Z"
)
BRICKS = "M10 46H130M10 70H130M10 94H130M46 22V46M94 22V46M28 46V70M70 46V70M112 46V70M46 70V94M94 70V94M70 94V120"
RINGS = "M45 70A25 25 0 1 1 95 70A25 25 0 1 1 45 70ZM57 70A13 13 0 1 1 83 70A13 13 0 1 1 57 70Z"
FEATHERS = "M44 84C30 86 20 80 16 70C10 68 5 60 5 50C3 42 3 30 6 20C15 34 34 36 52 44Z"
WINGS = f'<path d="{FEATHERS}"/><path d="{FEATHERS}" transform="translate(140 0) scale(-1 1)"/>'
STARS = [(106, 30, 13, "#FFFFFF"), (26, 108, 10, "#FFF6D8"), (24, 28, 9, "#FFF6D8")]
BELOW_WINGS = [(116, 106, 13, "#FFFFFF"), (26, 108, 10, "#FFF6D8")]  # on a wing they would be white on white
STAR = "M70 55L74.2 65.2L85.2 66.1L76.8 73.2L79.4 83.9L70 78.2L60.6 83.9L63.2 73.2L54.8 66.1L65.8 65.2Z"


def lines(path, colour, width):
    return f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{width}"/>'


def area(path, colour):
    return f'<path d="{path}" fill="{colour}"/>'


def stitch(t, across, along):
    """A place beside the seam, on a sheet 512 wide and 256 high that is wrapped around the ball."""

    def seam(t):
        return 0.72 * math.cos(t) + 0.28 * math.cos(3 * t), 0.898 * math.sin(2 * t), 0.72 * math.sin(t) - 0.28 * math.sin(3 * t)

    x, y, z = seam(t)
    way = [b - a for a, b in zip((x, y, z), seam(t + 0.001))]
    length = math.hypot(*way)
    dx, dy, dz = (part / length for part in way)
    x, y, z = (
        x + across * (y * dz - z * dy) + along * dx,
        y + across * (z * dx - x * dz) + along * dy,
        z + across * (x * dy - y * dx) + along * dz,
    )
    return (math.atan2(x, -z) / math.tau + 0.5) * 512, math.acos(y / math.hypot(x, y, z)) / math.pi * 256


def stroke(places):
    """A line that runs on over the edge where the sheet's ends meet."""
    path, last = "", None
    for x, y in places:
        x += 0 if last is None else round((last - x) / 512) * 512
        path += f"{'M' if last is None else 'L'}{x:.1f} {y:.1f}"
        last = x
    return path


def wrap(cover, seam):
    """The sheet is drawn three times side by side, so that whatever leaves it at one end comes in at the other."""
    thread = stroke(stitch(i * math.tau / 128, 0, 0) for i in range(129))
    threads = "".join(
        stroke([stitch(i * math.tau / 48, 0, 0), stitch(i * math.tau / 48, side, 0.07)])
        for i in range(48)
        for side in (0.13, -0.13)
    )
    return (
        '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 256">\n'
        f'<path d="M0 0H512V256H0Z" fill="{cover}"/>'
        f'<g id="s" fill="none" stroke="{seam}" stroke-width="5" stroke-linecap="round">'
        f'<path d="{thread}" stroke-width="4" opacity=".45"/><path d="{threads}"/></g>'
        '<use href="#s" x="-512"/><use href="#s" x="512"/>\n</svg>\n'
    )


def ball(cover, seam, inside="", behind="", front="", stars=(), small=""):
    """A ball with its seams on the inner drawing, between what lies behind and before it; and its cover by itself."""
    shine = lines("M32 56C36 44 44 36 54 32", "#FFFFFF", 6)
    if cover == "#FFFFFF" and not inside:
        shine = ""  # white on white, it would only break the seam
    picture = (
        '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 140 140">\n<g stroke-linecap="round" stroke-linejoin="round">'
        f'{behind}<g{small}><clipPath id="c"><path id="b" d="{SPHERE}"/></clipPath>'
        f'<use href="#b" fill="{mix(dark(cover, 0.25), cover, 0.2)}"/>'
        f'<g clip-path="url(#c)"><use href="#b" x="-10" y="-9" fill="{cover}"/>{inside}'
        f"{lines(SEAMS, seam, 5)}{lines(STITCHES, seam, 4)}"
        f'<path d="M122 30C124 84 90 118 34 122L140 140V20Z" fill="{INK}" opacity=".14"/></g>'
        f'<use href="#b" fill="none" stroke="{INK}" stroke-width="6"/>{shine}'
        f'</g>{front}{"".join(sparkle(*star) for star in stars)}</g>\n</svg>\n'
    )
    return picture, wrap(cover, seam)


def burst(colour):
    return f'<path d="{BURST}" fill="{colour}" stroke="{INK}" stroke-width="5"/>'


def star(colour):
    return f'<path d="{STAR}" fill="{colour}" stroke="{INK}" stroke-width="4.5"/>'


def draw():
    sunday, white = "#3A9BF4", "#FFFFFF"
    target = area("M36 70A34 34 0 1 1 104 70A34 34 0 1 1 36 70Z", "#FFFFFF") + lines(RINGS, "#D8334A", 8)
    magnet = lines("M48 92V64A22 22 0 0 1 92 64V92", INK, 28) + lines("M48 92V64A22 22 0 0 1 92 64V92", "#E8434F", 18)
    magnet += lines("M48 88V92M92 88V92", "#DCE6F8", 18)
    swirl = "M70 70C78 60 92 70 84 82C72 98 44 88 46 64C48 36 88 30 102 56C114 84 88 112 60 108"
    wings = f'<g fill="#FFFFFF" stroke="{INK}" stroke-width="5">{WINGS}</g>'
    halo = f'<ellipse cx="70" cy="14" rx="28" ry="8" fill="none" stroke="{INK}" stroke-width="11"/>'
    halo += '<ellipse cx="70" cy="14" rx="28" ry="8" fill="none" stroke="#FFD21E" stroke-width="5"/>'
    small = ' transform="translate(11 19) scale(.84)"'  # leaves room for what sticks out
    balls = [
        ball(white, "#D8334A", area(PANELS, sunday)),
        ball("#C9583A", "#F6E2C0", lines(BRICKS, "#8E3320", 4)),
        ball("#C98545", "#FFF0D0", target),
        ball("#A8DB8C", "#2F7A3A"),
        ball(white, "#FFB02E", area(PANELS, "#7C5BE0"), stars=STARS[:1]),
        ball("#59617F", "#AEBBDD", lines("M60 10V130M70 10V130M80 10V130", "#6E7797", 3), stars=STARS[:1]),
        ball("#FFD95A", "#B98A12", magnet, stars=STARS[:1]),
        ball("#BFD0FA", "#5B3AC0", behind=wings, stars=BELOW_WINGS[:1], small=small),
        ball("#FFD95A", "#C24A00", behind=burst("#3A9BF4"), front=star("#FFFFFF"), stars=STARS),
        ball(
            "#7A4A3A",
            "#FFB02E",
            area(CRATERS, "#4F2B22"),
            f'<path d="{FIRE}" fill="#FF7A1A" stroke="{INK}" stroke-width="5"/>',
            small=small,
        ),
        ball("#231A48", "#FF8AE0", lines(swirl, "#8A3FE0", 9) + lines(swirl, "#E0A6FF", 3), burst("#5B2BA6"), stars=STARS),
        ball(white, "#FFB02E", behind=wings, front=halo, stars=BELOW_WINGS, small=small),
    ]
    yield "built-in/MainGame/texture/balls/ball", wrap("#F7F9FF", "#D8332B")
    for number, (picture, cover) in enumerate(balls, 1):
        yield f"Ball/Ball_{number:03}", picture
        yield f"built-in/MainGame/texture/balls/Ball_{number:03}", cover

"""Bats: nine kinds of stuff, with a band for each ability."""
from dataclasses import dataclass, field

from ..portraits.palette import INK, dark, mix

BODY = (
    "M16.2 164.7C20.2 158.7 26.2 160.7 30.7 157.2L69.4 117.6C88.5 96.5 94 71.9 116.6 48.3L137.7 27.2C154.7 10.1 189.9 45.3"
    " 172.8 62.3L151.7 83.4C128.1 106 103.5 111.5 82.4 130.6L42.8 169.3C39.3 173.8 41.3 179.8 35.3 183.8"
    "C28.2 188.8 11.2 171.8 16.2 164.7Z"
)
CRYSTAL = (
    "M16.2 164.7L30.7 157.2L67.4 119.6L84 85.9L111.1 48.8L143.2 26.7L174.3 25.7L173.3 56.8L151.2 88.9L114.1 116L80.4 132.6"
    "L42.8 169.3L35.3 183.8L20.7 179.3Z"
)
FLAME = (
    "M177.1 22.9C185.1 36.3 195.8 61.2 173.5 81.7C182.4 85.3 178 93.3 166.4 99.5C153 109.3 141.4 110.2 132.5 117.4"
    "C132.5 110.2 133.4 107.6 136.1 103.1C124.5 114.7 109.4 117.4 93.3 128.1L71.9 106.7C82.6 90.6 85.3 75.5 96.9 63.9"
    "C92.4 66.6 89.8 67.5 82.6 67.5C89.8 58.6 90.7 47 100.5 33.6C106.7 22 114.7 17.6 118.3 26.5"
    "C138.8 4.2 163.7 14.9 177.1 22.9Z"
)
INNER_FLAME = (
    "M172.6 27.4C179.7 39.9 185.1 63 162.8 81.7C164.6 90.6 148.6 97.8 143.2 96C131.6 104 116.5 106.7 100.5 117.4L82.6 99.5"
    "C93.3 83.5 96 68.4 104 56.8C102.2 51.4 109.4 35.4 118.3 37.2C137 14.9 160.1 20.3 172.6 27.4Z"
)
STAR = "M154.2 45.8L150.3 56.5L157.3 65.5L145.9 65.1L139.5 74.6L136.4 63.6L125.4 60.5L134.9 54.1L134.5 42.7L143.5 49.7Z"


@dataclass
class Stuff:
    """What a bat is made of. A colour left out is that of its first ability."""

    light: str
    shade: str
    grip: str
    knob: str
    inside: list[tuple[str, str]] = field(default_factory=list)  # colour and path
    outline: str = BODY
    sparkles: int = 0
    star: str = ""
    glow: str = ""
    burns: bool = False


def grain(colour):
    return [
        (colour, "M102 57.8C109.1 70.9 129.1 90.9 142.2 98L140 101C126 94 106 74 99 60Z"),
        (colour, "M165.3 42.8C148.2 55.8 142.2 69.9 130.1 77.9L128 75C140 67 146 52 163 40Z"),
    ]


CAP = "M132.1 7.6L192.4 67.9L216.5 43.8L156.2 -16.5Z"
LOWER_HALF = "M188.4 25.7L196.4 33.7L80.9 149.2L72.9 141.2Z"
STUFFS = {
    "ash": Stuff("#E9BD78", "#BD8440", "#F3E3C3", "#E9BD78", grain("#D19C55")),
    "maple": Stuff("#B4552C", "#7E3319", "#2E2A3A", "#F1D9A2"),
    "painted": Stuff("#F7F9FF", "#B8C4DE", "#FFFFFF", "", [("", CAP)]),
    "carbon": Stuff("#454A66", "#262A42", "", "", [("", CAP)]),
    "lacquer": Stuff("", "", "#2B3150", "#FFD95A", [("#FFFFFF", CAP)]),
    "steel": Stuff("#DCE6F8", "#8FA0C4", "", "", [("#B4C2DE", LOWER_HALF)], sparkles=1),
    "gold": Stuff("#FFC62E", "#D98200", "#B3202A", "#B3202A", [("#F0A010", LOWER_HALF)], sparkles=2, star="#FFF6C8"),
    "crystal": Stuff(
        "#B968FF",
        "#6A22C0",
        "#FFC62E",
        "#FFC62E",
        [
            ("#E9C4FF", "M176.3 23.7L143.2 26.7L111.1 48.8L138.2 53.8Z"),
            ("#D49BFF", "M176.3 23.7L173.3 56.8L146.2 61.8L138.2 53.8Z"),
            ("#CB86FF", "M138.2 53.8L146.2 61.8L112.1 100L75.9 124.1L100 87.9Z"),
            ("#A64BF0", "M111.1 48.8L138.2 53.8L100 87.9L84 85.9Z"),
            ("#8130D8", "M173.3 56.8L151.2 88.9L114.1 116L112.1 100L146.2 61.8Z"),
        ],
        CRYSTAL,
        sparkles=3,
        glow="#E9B8FF",
    ),
    "comet": Stuff("#FFFFFF", "#FFC98A", "#D8334A", "#FFB81F", sparkles=3, star="#FF5A3C", glow="#FFF0A0", burns=True),
}
ABILITIES = "#FF7A1A #D8334A #2F86F0 #2FB24C #22B8D8 #FFD21E #0E9C8C #8A1F5E #8A3FE0".split()
LOOKS = "ash maple painted", "carbon steel lacquer", "gold crystal comet"  # the kinds of each of the three rows of nine
SPARKLES = [(180.3, 49.8, 14, "#FFFFFF"), (96, 50, 10, "#FFF6D8"), (132, 122, 10, "#FFF6D8")]


def sparkle(x, y, r, colour):
    a = r * 0.16
    return (
        f'<path d="M{x} {y-r}Q{x+a:.1f} {y-a:.1f} {x+r} {y}Q{x+a:.1f} {y+a:.1f} {x} {y+r}'
        f'Q{x-a:.1f} {y+a:.1f} {x-r} {y}Q{x-a:.1f} {y-a:.1f} {x} {y-r}Z" fill="{colour}"/>'
    )


def band(place, colour, ground):
    """A ring round the barrel, so many steps from its middle towards the grip."""
    x, y = 112 - place * 9.5, 43.8 + place * 9.5
    line = f'<path d="M{x-4} {y-4}L{x+50} {y+50}" fill="none" stroke='
    return f'{line}"{mix(dark(colour), ground, 0.25)}" stroke-width="12.5"/>{line}"{colour}" stroke-width="8"/>'


def held(number, stuff, ability):
    """The same bat in the hands of a figure: wood, tape and a ring."""
    own = ABILITIES[ability]
    return f"bat {number} {stuff.light or own} {stuff.grip or own} {own}\n"


def bat(stuff, abilities):
    own = ABILITIES[abilities[0]]
    light, shade, grip, knob = stuff.light or own, stuff.shade or dark(own, 0.35), stuff.grip or own, stuff.knob or own
    inside = "".join(f'<path d="{path}" fill="{colour or own}"/>' for colour, path in stuff.inside)
    inside += "".join(band(i, ABILITIES[ability], shade) for i, ability in enumerate(abilities))
    wrap = "M52.8 127.1L76.9 143.2M45.8 134.1L69.9 150.2M38.8 141.2L62.9 157.2M31.7 148.2L55.8 164.2M24.7 155.2L48.8 171.3"
    inside += (
        f'<path d="M55.8 120.1L79.9 144.2L45.8 178.3L21.7 154.2Z" fill="{grip}"/>'
        f'<path d="{wrap}" fill="none" stroke="{dark(grip, 0.4)}" stroke-width="3"/>'
        f'<path d="M18.7 151.2L48.8 181.3L30.7 199.4L0.6 169.3Z" fill="{knob}"/>'
        f'<path d="M18.7 151.2L48.8 181.3" fill="none" stroke="{INK}" stroke-width="4"/>'
        f'<path d="M143.7 35.2L122.6 56.3" fill="none" stroke="#FFFFFF" stroke-width="8" opacity=".65"/>'
    )
    body = (
        f'<clipPath id="c"><path id="b" d="{stuff.outline}"/></clipPath><use href="#b" fill="{shade}"/>'
        f'<g clip-path="url(#c)"><use href="#b" x="-1" y="-11" fill="{light}"/>{inside}</g>'
        f'<use href="#b" fill="none" stroke="{INK}" stroke-width="6"/>'
    )
    if stuff.star:
        body += f'<path d="{STAR}" fill="{stuff.star}" stroke="{INK}" stroke-width="4.5"/>'
    if stuff.burns:
        fire = f'<path d="{FLAME}" fill="#FF7A1A" stroke="{INK}" stroke-width="6"/><path d="{INNER_FLAME}" fill="#FFD24A"/>'
        body = f'{fire}<g transform="translate(10.8 11.7) scale(.888)">{body}</g>'
    glow = ""
    if stuff.glow:
        glow = (
            '<defs><radialGradient id="g"><stop offset="0" stop-color="#FFFFFF" stop-opacity=".85"/>'
            f'<stop offset=".5" stop-color="{stuff.glow}" stop-opacity=".5"/>'
            f'<stop offset="1" stop-color="{stuff.glow}" stop-opacity="0"/></radialGradient></defs>'
            '<circle cx="132" cy="68" r="66" fill="url(#g)"/>'
        )
    stars = "".join(sparkle(*place) for place in SPARKLES[: stuff.sparkles])
    return (
        '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">\n'
        f'{glow}<g stroke-linecap="round" stroke-linejoin="round">{body}{stars}</g>\n</svg>\n'
    )


def draw():
    in_hand = ""
    for number in range(27):
        row, first = divmod(number, 9)
        stuff = STUFFS[LOOKS[row].split()[first % 3]]
        yield f"Bat/Bat_{number+1:03}", bat(stuff, [(first + 3 * i) % 9 for i in range(row + 1)])
        in_hand += held(number + 1, stuff, first)
    yield "built-in/figures/bats.txt", in_hand

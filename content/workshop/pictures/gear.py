"""Helmets and chest protectors in the colours of the four rarities."""
from ..portraits.palette import INK
from .bats import sparkle

RARITIES = [  # base, shade, shine, deep, accent, mark, colour of the sparkles
    ("#A9B9D6", "#7287AD", "#E3EAF7", "#55648A", "#FFFFFF", "round", ""),
    ("#2F86F0", "#1A5AB4", "#9BD2FF", "#0F3F86", "#FFFFFF", "diamond", ""),
    ("#9A45EC", "#6420AC", "#E2B5FF", "#431382", "#FFD95A", "star", "#F6DEFF"),
    ("#FFB726", "#D97C00", "#FFEFA0", "#9C2A45", "#D8334A", "star", "#FFFFFF"),
]
MARKS = {
    "round": "M-9 0A9 9 0 1 1 9 0A9 9 0 1 1 -9 0Z",
    "diamond": "M0 -18L14.4 0L0 18L-14.4 0Z",
    "star": "M0 -19L5.9 -7.1L19 -5.2L9.5 4.1L11.8 17.2L0 11L-11.8 17.2L-9.5 4.1L-19 -5.2L-5.9 -7.1Z",
}
SHELL = (
    "M24 92C14 44 50 12 96 14C140 16 164 50 158 96C158 116 152 142 136 144C118 146 108 132 106 114C105 104 100 98 90 96"
    "C66 92 44 92 24 92Z"
)
BRIM = "M8 106C12 90 46 82 92 92C96 98 96 104 92 108C60 100 40 106 22 116C12 118 6 114 8 106Z"
VEST = (
    "M52 20C58 34 74 40 88 40C102 40 118 34 124 20L146 30C156 46 156 66 146 84C144 116 122 140 88 150C54 140 32 116 30 84"
    "C20 66 20 46 30 30Z"
)
PADS = "M26 62H150M30 84H146M38 106H138M54 128H122M88 40V150"


def cel(path, base, shade, inside=""):
    """A shape lit from the upper left, with an outline."""
    return (
        f'<clipPath id="c"><path id="b" d="{path}"/></clipPath><use href="#b" fill="{shade}"/>'
        f'<g clip-path="url(#c)"><use href="#b" x="-12" y="-6" fill="{base}"/>{inside}</g>'
        f'<use href="#b" fill="none" stroke="{INK}" stroke-width="6"/>'
    )


def mark(name, colour, x, y):
    return f'<path d="{MARKS[name]}" transform="translate({x} {y})" fill="{colour}" stroke="{INK}" stroke-width="4.5"/>'


def helmet(base, shade, shine, deep, accent, sign):
    light = f'<path d="M40 72C38 46 56 28 76 24C60 38 52 52 52 72Z" fill="{shine}"/>'
    stripe = f'<path d="M96 10C122 30 134 60 132 100" fill="none" stroke="{accent}" stroke-width="9"/>'
    ear = f'<ellipse cx="133" cy="120" rx="8" ry="9" fill="{INK}"/>'
    brim = f'<path d="{BRIM}" fill="{deep}" stroke="{INK}" stroke-width="6"/>'
    brim += f'<path d="M22 105C36 96 56 94 76 97" fill="none" stroke="{shine}" stroke-width="5" opacity=".6"/>'
    return (
        cel(SHELL, base, shade, light + stripe)
        + ear
        + brim
        + mark(sign, "#FFFFFF" if accent != "#FFD95A" else accent, 82, 62)
    )


def protector(base, shade, shine, deep, accent, sign):
    pads = f'<path d="{PADS}" fill="none" stroke="{deep}" stroke-width="5"/>'
    light = f'<path d="M36 40L46 34M36 70V78M42 92L44 98" fill="none" stroke="{shine}" stroke-width="8"/>'
    collar = f'<path d="M52 20C58 34 74 40 88 40C102 40 118 34 124 20" fill="none" stroke="{accent}" stroke-width="16"/>'
    return cel(VEST, base, shade, pads + light + collar) + mark(sign, "#FFFFFF" if accent != "#FFD95A" else accent, 88, 76)


def draw():
    for first, kind in ((2009, helmet), (2013, protector)):
        for number, (*colours, sign, stars) in enumerate(RARITIES, first):
            picture = kind(*colours, sign)
            if stars:
                picture += sparkle(18, 30, 13, stars) + sparkle(160, 144, 10, stars)
            yield f"Gear/Gear_{number}", (
                '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 176 160">\n'
                f'<g stroke-linecap="round" stroke-linejoin="round">{picture}</g>\n</svg>\n'
            )

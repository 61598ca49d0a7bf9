"""Pictures of the arena's tiers, and the bars and cards that show how good a number is."""
from ..portraits.palette import INK, dark, light
from .composed import embed, read
from .emblems import field, frame, svg

BANDS = {  # from the lowest: name, metal, field from above to below
    "D": ("#DE9355", "#B98A6A", "#6E4630"),
    "C": ("#D3DEF7", "#8FA8E0", "#2F4F9E"),
    "B": ("#FFC02E", "#FFD769", "#C25E08"),
    "A": ("#B964F6", "#E0A6FF", "#5B2BA6"),
}
LETTERS = {
    "A": "M34 76L52 28L70 76M41 60H63",
    "B": "M38 28V76H54A13 13 0 0 0 54 51H38M38 28H52A11.5 11.5 0 0 1 52 51",
    "C": "M70 38A22 24 0 1 0 70 66",
    "D": "M38 28V76H48A22 24 0 0 0 48 28H38",
}
DIGITS = {
    "1": "M-5 -6L1 -10V10",
    "2": "M-6 -5A6 6 0 1 1 5 -1L-6 10H7",
    "3": "M-6 -8A5.5 5 0 1 1 0 0A5.5 5.5 0 1 1 -6 8",
    "4": "M3 10V-10L-8 4H8",
}
PORTRAIT = (  # what a badge's frame leaves open
    "M12 36Q12 12 36 12L124 12Q148 12 148 36L148 82.5Q148 106.5 128.4 120.4L99.6 141Q80 154.9 60.4 141L31.6 120.4"
    "Q12 106.5 12 82.5Z"
)
LEAF = "M0 0C-10 -10 -12 -24 -2 -34C10 -26 12 -12 0 0Z"
BARS = "#8FA0C4 #2F86F0 #3DBE4B #FFB02E #F2483C".split()


def slope(top, bottom):
    stops = f'<stop offset="0" stop-color="{top}"/><stop offset="1" stop-color="{bottom}"/>'
    return f'<defs><linearGradient id="f" x1="0" y1="0" x2="0" y2="1">{stops}</linearGradient></defs>'


def line(path, colour, width, place=""):
    ends = 'stroke-linecap="round" stroke-linejoin="round"'
    return f'<path d="{path}"{place} fill="none" stroke="{colour}" stroke-width="{width}" {ends}/>'


def stroke(path, colour, width, place=""):
    return line(path, INK, width + 8, place) + line(path, colour, width, place)


def number(digit, metal, x, y):
    place = f' transform="translate({x} {y})"'
    return f'<circle cx="{x}" cy="{y}" r="21" fill="{INK}"/><circle cx="{x}" cy="{y}" r="16" fill="{metal}"/>' + line(
        DIGITS[digit], INK, 5, place
    )


def laurel(metal):
    """The left half of a wreath; the right one is the same, mirrored."""
    leaves = ""
    for x, y, turn in ((54, 128, -80), (36, 112, -56), (24, 90, -34), (18, 66, -14), (22, 42, 6), (34, 22, 28)):
        for side, colour in ((-24, metal), (34, dark(metal, 0.25))):
            place = f'transform="translate({x} {y}) rotate({turn + side}) scale(.72)"'
            leaves += f'<path d="{LEAF}" {place} fill="{colour}" stroke="{INK}" stroke-width="6" stroke-linejoin="round"/>'
    return svg(stroke("M66 134C30 122 10 84 32 22", metal, 3) + leaves, "-14 -8 92 150")


def draw():
    for band, (letter, (metal, top, bottom)) in enumerate(BANDS.items(), 1):
        rim = read(f"badge_frame_{band}", {})
        for digit in "1234" if letter == "D" else "123":
            place = embed(rim, 0, 80, 73, 168, 0)
            yield f"Tier/profiles/TierProfile_{letter}{digit}", svg(
                place + number(digit, light(metal, 0.3), 136, 18), "-4 -34 168 214"
            )
            sign = stroke(LETTERS[letter], "#FFFFFF", 8, ' transform="translate(12 10)"')
            badge = field("hexagon", bottom) + frame("hexagon", metal) + sign
            yield f"Tier/icons/TierIcon_{letter}{digit}", svg(badge + number(digit, light(metal, 0.3), 102, 100))
        yield f"Tier/bands/Tier_{letter}0", laurel(metal)
        rays = "".join(f'<path d="M80 76L{x} -60L{x+34} -60Z"/>' for x in range(-160, 320, 68))
        ground = (
            f'{slope(top, bottom)}<clipPath id="c"><path d="{PORTRAIT}"/></clipPath><path d="{PORTRAIT}" fill="url(#f)"/>'
        )
        ground += f'<g clip-path="url(#c)" fill="#FFFFFF" opacity=".14">{rays}</g>'
        yield f"Tier/bands/TierProfileBG_{band:02}", svg(ground, "-4 -34 168 214")
        plate = f'<rect width="148" height="103" rx="20" fill="{INK}"/>'
        plate += '<rect x="5" y="5" width="138" height="93" rx="15" fill="url(#f)"/>'
        yield f"Tier/bands/TierFLAG_{band:02}", svg(slope(light(metal, 0.4), metal) + plate, "0 0 148 103")
    for i, colour in enumerate(BARS, 1):
        bar = '<rect width="80" height="34" rx="17" fill="url(#f)"/>'
        bar += '<rect x="11" y="4" width="58" height="9" rx="4.5" fill="#FFFFFF" opacity=".5"/>'
        yield f"built-in/MainGame/texture/StatBar_{i:03}", svg(
            slope(light(colour, 0.3), dark(colour, 0.15)) + bar, "0 0 80 34"
        )

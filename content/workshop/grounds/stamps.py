"""Small drawings that stand on 0 0, as SVG: people, trees, houses, ships. y grows downwards here."""
import itertools
import random

from .geometry import circle
from .palette import GOLD, NAVY, NIGHT, ORANGE, PINK, RED, SKY, TEAL, WHITE, mix
from .wall import SIGNS

EDGE = 'stroke="#0F1A3A" stroke-width="9"'


def path(colour, outline, more=EDGE):
    return f'<path fill="{colour}"{" " + more if more else ""} d="{outline}"/>'


def disc(colour, x, y, radius, more=''):
    return f'<circle fill="{colour}"{" " + more if more else ""} cx="{x}" cy="{y}" r="{radius}"/>'


def box(colour, left, up, wide, high):
    return path(colour, f'M{left} {-up}v{-high}h{wide}v{high}z', '')


def rods(colour, wide, outline):
    """Lines with a dark edge."""
    return ''.join(path('none', outline, f'stroke="{paint}" stroke-width="{width}"')
                   for paint, width in (('#0F1A3A', wide + 11), (colour, wide)))


def windows(left, up, columns, rows, step, size, share=1):
    """Lit windows; with a share below 1 some stay dark."""
    rnd = random.Random(left * rows + columns)
    return path('#FFD56B', ''.join(f'M{left + c * step[0]} {-up - r * step[1]}v{-size[1]}h{size[0]}v{size[1]}z'
                                   for r in range(rows) for c in range(columns) if rnd.random() < share), '')


def person(shirt, skin, hair, back=False, arms=False):
    """Down to the seat."""
    body = path(shirt, 'M-20 6v-22q0-14 14-14h12q14 0 14 14v22z', '')
    if arms:
        raised = f'stroke="{skin}" stroke-width="8" stroke-linecap="round"'
        body = path('none', 'M-15-22l-5-30M15-22l5-30', raised) + body
    if back:
        return body + disc(hair, 0, -39, 13)
    return body + disc(skin, 0, -39, 12.5) + path(hair, 'M-13-39a13 13 0 0 1 26 0q-13-9-26 0z', '')


def spectator(number, back):
    """In quiet colours, so that the players stand out."""
    shirts = '#E9EDF7', '#5B83DE', '#D9584E', '#F2B83A', '#3E62B8', '#7FB7E8', '#57A765'
    skins, hair = ('#EAB68F', '#94603F', '#F1C8A4', '#C98E63'), ('#3A2A22', '#B63A36', '#5A3B25', '#27324F', '#8A6136')
    colours = (mix(choice[number % len(choice)], NIGHT, .46 if back else .36) for choice in (shirts, skins, hair))
    return person(*colours, back, arms=number % 5 == 3)


def tree(leaf, light):
    crown = ((-44, -70, 44), (42, -66, 46), (0, -104, 54))
    return (box('#3A2E3C', -8, 0, 16, 40) + ''.join(disc('#0F1A3A', x, y, r + 7) for x, y, r in crown)
            + ''.join(disc(leaf, x, y, r) for x, y, r in crown)
            + disc(light, -14, -118, 28) + disc(light, -54, -80, 18))


def house(paint, roof, wide, high):
    half = wide // 2
    return (path(paint, f'M{-half} 0V{-high}H{half}V0z')
            + path(roof, f'M{-half - 20} {6 - high}L{34 - half} {-high - 70}H{half - 34}L{half + 20} {6 - high}z')
            + box(roof, half - 70, high + 50, 24, 50)
            + windows(26 - half, 34, (wide - 40) // 46, (high - 30) // 52, (46, 52), (22, 28), .7))


def tower(paint, light, wide, high, spire=0):
    half = wide // 2
    return (path(paint, f'M{-half} 0V{-high}H-20L0 {-high - spire}L20 {-high}H{half}V0z')
            + path(light, f'M{5 - half} 0V{5 - high}h11V0z', '')
            + windows(24 - half, 20, (wide - 24) // 32, (high - 30) // 42, (32, 42), (16, 22), .45))


def neon(sign, light, frame):
    """A low block with a glowing sign on its roof."""
    shape = ''.join('M' + ' '.join(f'{x * 44:.0f} {-315 - y * 44:.0f}' for x, y in points) + 'z'
                    for points in SIGNS[sign])
    return (tower('#2B2F4E', '#454B78', 240, 230) + rods('#454B78', 6, 'M-70-230V-260M70-230V-260')
            + path('#2A1B4E', 'M-110-258H110V-372H-110z', f'stroke="{frame}" stroke-width="9"')
            + path(light, shape, ''))


def clock_tower():
    return (path('#3B4A7C', 'M-90 0V-170H90V0z') + path('#2F3D6B', 'M-40 0V-290H40V0z')
            + path('#6A4258', 'M-54-286L0-390L54-286z')
            + disc('#FFE9A8', 0, -238, 24) + path('none', 'M0-238V-254M0-238H11', 'stroke="#2F3D6B" stroke-width="5"')
            + windows(-76, 40, 4, 2, (44, 60), (22, 34)))


def mill():
    bays = range(-276, 276, 92)
    return (path('#7A4238', 'M-280 0V-200H280V0z') + path('#4A3444', ''.join(f'M{x}-196v-84l92 84z' for x in bays))
            + path('#FFD56B', ''.join(f'M{x + 8}-204v-54l14 13v41z' for x in bays), '')
            + box('#5E3230', -280, 92, 560, 8)
            + windows(-258, 112, 10, 1, (54, 0), (30, 48), .8) + windows(-258, 26, 10, 1, (54, 0), (30, 48), .7))


def chimney():
    smoke = ((10, -560, 26, .55), (36, -604, 34, .45), (76, -650, 42, .35), (128, -690, 48, .25))
    return (''.join(disc('#4A5A86', x, y, r, f'fill-opacity="{o}"') for x, y, r, o in smoke)
            + path('#8A4A3C', 'M-26 0L-18-520H18L26 0z')
            + path('#E6D6B4', 'M-20-440H20L21-400H-21zM-19-500H19V-476H-19z', ''))


def water_tower():
    return (rods('#5A6C9C', 9, 'M-70 0L-48-230M70 0L48-230M-60-100L54-180M60-100L-54-180')
            + path('#C9D3E8', 'M-84-226H84V-350H-84z') + path('#8FA0C4', 'M40-226H84V-350H40z', '')
            + path(RED, 'M-98-346L0-420L98-346z') + box(RED, -84, 272, 168, 28))


def palm():
    fronds = ((-118, -150), (-96, -222), (-34, -262), (44, -262), (108, -216), (124, -146))
    return (path('#8A6240', 'M-12 0Q-6-110 6-196H22Q12-104 16 0z')
            + ''.join(path('#2F8F63',
                           f'M12-196Q{x // 2 + 12} {y - 38} {x + 12} {y + 20}Q{x // 2 + 14} {y + 20} 12-196z')
                      for x, y in fronds)
            + disc('#A9773F', 14, -188, 11))


def parasol(colour):
    return (box('#D8DEEC', -3, 0, 6, 70) + path(colour, 'M-62-62Q-50-128 0-130Q50-128 62-62z')
            + path(WHITE, 'M-22-62Q-20-112 0-130Q20-112 22-62z', ''))


def lighthouse():
    return (path('#FFE9A8', 'M0-400L-760-520V-330z', 'fill-opacity=".12"') + path(WHITE, 'M-46 0L-30-360H30L46 0z')
            + path('#D9473C', 'M-43-70L-40-140H40L43-70zM-37-210L-34-280H34L37-210z', '')
            + path('#FFE9A8', 'M-26-362V-424H26V-362z') + path('#D9473C', 'M-40-420L0-474L40-420z')
            + box(NAVY, -44, 356, 88, 12))


def ship():
    paints = '#D9652F', '#1F7F86', '#E0A63A', '#3E62B8', '#B3403A'
    cargo = ''.join(box(paints[(3 * i + 2 * j) % 5], -230 + i * 58, 30 + j * 32, 54, 29)
                    for i in range(8) for j in range(2 + i * i % 3))
    return (cargo + path(WHITE, 'M240-30V-190H320V-30z') + box(NAVY, 252, 150, 56, 16)
            + box('#D9652F', 262, 190, 30, 44)
            + path('#2A3F73', 'M-330-60L-270 30H300L340-44H-250z') + path(RED, 'M-286 8L-270 30H300L310 8z'))


def crane():
    return (rods(ORANGE, 13, 'M-70 0L-44-330M70 0L44-330M-62-110H62M-52-220H52M-150-330H330M0-330V-440')
            + rods(ORANGE, 5, 'M0-440L-150-334M0-440L310-334M250-330V-200')
            + box(NAVY, -40, 340, 80, 40) + box('#1F7F86', 214, 160, 72, 40))


def bridge():
    """A long one: its ends lie behind the stands."""
    lamps = [(x, round(-620 + 265 * (1 - (x / 620) ** 2))) for x in range(-600, 601, 60)]
    piers = ''.join(path('#5A6C90', f'M{x - 26} 20V-130H{x + 26}V20z') for x in (-2300, -1850, -1400, 1400, 1850, 2300))
    towers = ''.join(path(RED, f'M{x - 34} 0V-640H{x - 10}V-560H{x + 10}V-640H{x + 34}V0H{x + 10}V-400H{x - 10}V0z')
                     + path('#5A6C90', f'M{x - 60} 24V-16H{x + 60}V24z') for x in (-620, 620))
    return (rods('#6F83BE', 4, ''.join(f'M{x}-150V{y}' for x, y in lamps))
            + rods(RED, 12, 'M-1400-150Q-950-200-620-620Q0-90 620-620Q950-200 1400-150')
            + ''.join(disc('#FFE9A8', x, y, 8) for x, y in lamps) + piers
            + path(RED, 'M-2700-160H2700V-128H-2700z') + towers)


def ferris_wheel():
    seats = [(round(x), round(y) - 250) for x, y in circle((0, 0), 196, 12)]
    rims = ''.join(disc('none', 0, -250, radius, f'stroke="{colour}" stroke-width="{wide}"')
                   for radius, colour, wide in ((196, '#0F1A3A', 20), (196, PINK, 10), (120, SKY, 6)))
    return (rods('#9DB2E6', 11, 'M-110 0L0-250L110 0') + rims
            + path('none', ''.join(f'M0-250L{x} {y}' for x, y in seats), 'stroke="#6F83BE" stroke-width="5"')
            + ''.join(path(colour, f'M{x - 16} {y}h32v30h-32z')
                      for (x, y), colour in zip(seats, itertools.cycle((GOLD, '#FF9B7A', SKY))))
            + disc('#FFE9A8', 0, -250, 16))


STAMPS = {
    **{f'fan{i}': spectator(i, False) for i in range(14)},
    **{f'back{i}': spectator(i, True) for i in range(7)},
    'teammate': person('#4A5F9A', '#C98E63', '#1B2A5A'),
    'tree': tree('#1E5247', '#2C6A55'),
    'lime': tree('#27604A', '#38795A'),
    'pine': path('#1D4A47', 'M0-210L34-140H22L56-74H38L70-8H-70L-38-74H-56L-22-140H-34z')
    + path('#2B6257', 'M0-200L-26-142H-12L-46-78H-26L-58-14H-22L-2-80z', ''),
    'cottage': house('#3A4A80', '#6A4258', 230, 130),
    'house': house('#2E4276', '#4A3A6E', 190, 180),
    'terrace': house('#46507E', '#7A4A4A', 280, 120),
    'clock_tower': clock_tower(),
    'lamp': box('#2A3A66', -3, 0, 6, 84) + disc('#FFE9A8', 0, -90, 20, 'fill-opacity=".3"')
    + disc('#FFF3CC', 0, -90, 9),
    'mill': mill(),
    'chimney': chimney(),
    'water_tower': water_tower(),
    'office': tower('#2E3F74', '#44599A', 180, 420),
    'spire': tower('#263463', '#3A4C86', 140, 560, 130),
    'block': tower('#35457C', '#4C62A2', 220, 330),
    'neon_star': neon('star', TEAL, PINK),
    'neon_note': neon('note', '#FFD23F', TEAL),
    'neon_bolt': neon('bolt', PINK, '#FFD23F'),
    'boat': path('#E7ECF7', 'M-66-6H70L50 22H-48z') + path(WHITE, 'M4-14V-168L70-20z')
    + path(ORANGE, 'M-6-14V-140L-54-20z'),
    'glint': path('#5B93D6', 'M-46 0L0-5L46 0L0 5z', ''),
    'palm': palm(),
    'red_parasol': parasol('#E2603C'),
    'blue_parasol': parasol('#2F86F0'),
    'lighthouse': lighthouse(),
    'ship': ship(),
    'crane': crane(),
    'bridge': bridge(),
    'ferris_wheel': ferris_wheel(),
    'roof_lamp': disc('#FFE9A8', 0, 0, 62, 'fill-opacity=".16"') + disc('#FFF6D6', 0, 0, 24),
}

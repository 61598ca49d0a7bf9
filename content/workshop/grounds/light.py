"""The colours of the times of day. What lies around the field view is drawn by night, all else by day."""
import colorsys
import re

from .palette import mix

DAY = {
    '#16234A': '#8FCFFA', '#9DB2E6': '#8FCFFA',                             # the sky, and no stars in it
    '#1D2E48': '#6FA65C', '#1F3D3F': '#74B55A', '#27504A': '#5FA34C',       # land and meadows
    '#1A3442': '#7FB58C', '#1F2A48': '#93B3B8', '#1A2F5E': '#6FA3C4',       # hills
    '#2B3D5C': '#C9BFA6', '#2B3654': '#B5AEA6', '#2E3A5A': '#A3A9B8',       # streets
    '#3C4C6E': '#A9B1C2', '#5A6C90': '#D5DAE4', '#4A3A5A': '#D9C49A',       # quays
    '#1B4E90': '#2F9BDB', '#2A76A8': '#5FD0E0', '#5B93D6': '#CDEFFF', '#CDB684': '#F2DFA8',     # sea and sand
    '#FFD56B': '#BFE4F7', '#FFE9A8': '#F4F6FB',                             # no light is on
    '#3A4A80': '#F3E7C6', '#2E4276': '#F4F6FB', '#46507E': '#E6C9A0',       # walls
    '#6A4258': '#C8503F', '#4A3A6E': '#4F7FC0', '#7A4A4A': '#B5603F',       # roofs
    '#0F1A3A': '#27324F',
}
SUNSET = {'#16234A': '#F5A06A', '#9DB2E6': '#F5A06A', '#FFD56B': '#FFD56B', '#FFE9A8': '#FFE9A8'}

# What the evening makes of red, green and blue, as factor and addition. Floodlights keep the near things brighter.
LIGHTS = {
    ('sunset', 'far'): ((.87, 13), (.72, 3), (.64, 17)),
    ('sunset', 'near'): ((.92, 6), (.82, 2), (.8, 9)),
    ('sunset', 'ground'): ((1.01, 3), (.97, -6), (.86, 4)),
    ('night', 'far'): ((.42, -1), (.46, 3), (.6, 17)),
    ('night', 'near'): ((.71, -2), (.71, 1), (.8, 8)),
    ('night', 'ground'): ((.86, -8), (.89, -4), (.88, 6)),
}


def dimmed(colour, time, depth):
    if time == 'day':
        return colour
    parts = (int(colour[i:i + 2], 16) * factor + more for i, (factor, more) in zip((1, 3, 5), LIGHTS[time, depth]))
    return '#' + ''.join(f'{min(max(round(part), 0), 255):02X}' for part in parts)


def by_day(colour):
    if colour in DAY:
        return DAY[colour]
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    return '#' + ''.join(f'{round(255 * part):02X}' for part in colorsys.hls_to_rgb(hue, light ** .68, strength))


def at_sunset(colour):
    return SUNSET.get(colour) or mix(mix(by_day(colour), colour, .3), '#C8604F', .22)


def lit(svg, time):
    return recoloured(svg, {'day': by_day, 'sunset': at_sunset, 'night': str}[time])


def floodlit(svg, time, depth):
    return recoloured(svg, lambda colour: dimmed(colour, time, depth))


def recoloured(svg, change):
    return re.sub('(?<=")#[0-9A-F]{6}(?=")', lambda found: change(found[0]), svg)

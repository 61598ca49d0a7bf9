"""What lies around a stadium is drawn by night. This gives it the colours of the other times."""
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


def by_day(colour):
    if colour in DAY:
        return DAY[colour]
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    return '#' + ''.join(f'{round(255 * part):02X}' for part in colorsys.hls_to_rgb(hue, light ** .68, strength))


def at_sunset(colour):
    return SUNSET.get(colour) or mix(mix(by_day(colour), colour, .3), '#C8604F', .22)


def lit(svg, time):
    change = {'day': by_day, 'sunset': at_sunset, 'night': str}[time]
    return re.sub('(?<=")#[0-9A-F]{6}(?=")', lambda found: change(found[0]), svg)

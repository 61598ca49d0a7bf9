"""Colours of skins, hair and uniforms, and what light and shade make of them."""

INK = "#141A2E"


SKIN = [  # base, shade
    ("#FFD9C0", "#EBAA8D"),
    ("#FFC9A0", "#E39A70"),
    ("#F6C793", "#D79A62"),
    ("#E9B07C", "#C17F4E"),
    ("#D2935C", "#A8683A"),
    ("#B87645", "#8A5029"),
    ("#9A5F38", "#6E3F22"),
    ("#7C4A2E", "#54301F"),
    ("#62392A", "#40241D"),
    ("#F9B79A", "#D98469"),
]


FAIR = (0, 1, 2, 9)  # skins that blush
HAIR = [  # base, shade
    ("#2B2735", "#17141F"),
    ("#40271A", "#28170F"),
    ("#653C22", "#452814"),
    ("#8F5829", "#683B17"),
    ("#CC6A22", "#984612"),
    ("#E3A63E", "#B57B1E"),
    ("#F4D67E", "#D0A64C"),
    ("#9AA3B5", "#6C768C"),
    ("#E9ECF4", "#B4BBCD"),
    ("#7F2D20", "#56190F"),
]


EYE = ["#6B3B1B", "#3A2115", "#3C7FC9", "#4E9A4A", "#94732B", "#6F7F92"]


PANEL = {3: "#FFFFFF", 6: "#FFFFFF", 9: "#F5B52E"}  # caps with a front of another colour


KIT = [  # cap, brim, badge, jersey, trim, undershirt
    ("#1D3F94", "#D8334A", "#FFFFFF", "#F6F3EA", "#1D3F94", "#D8334A"),
    ("#B3202A", "#B3202A", "#FFE36E", "#F6F3EA", "#B3202A", "#1B2F6B"),
    ("#15284F", "#15284F", "#FF9A2E", "#E7EAF2", "#FF7A1A", "#15284F"),
    ("#0E7A5F", "#F5B52E", "#F5B52E", "#F5C33B", "#0E7A5F", "#0E7A5F"),
    ("#2A2633", "#2A2633", "#F5B52E", "#3A3547", "#F5B52E", "#F5B52E"),
    ("#6A35B8", "#3D1B7A", "#FFFFFF", "#F6F3EA", "#6A35B8", "#3D1B7A"),
    ("#1E8FD0", "#0F4F8A", "#FFE36E", "#BFE3F8", "#0F4F8A", "#F6F3EA"),
    ("#F07A1C", "#2A2633", "#FFFFFF", "#F07A1C", "#2A2633", "#2A2633"),
    ("#7A1F33", "#7A1F33", "#F1D9A2", "#F1E4C6", "#7A1F33", "#7A1F33"),
    ("#13806E", "#0B4A52", "#FFFFFF", "#F6F3EA", "#13806E", "#0B4A52"),
    ("#D8334A", "#FFFFFF", "#FFFFFF", "#D8334A", "#FFFFFF", "#1B2F6B"),
    ("#3E6B2E", "#E7C65A", "#E7C65A", "#F6F3EA", "#3E6B2E", "#3E6B2E"),
]


def mix(a, b, t):
    p = lambda c: [int(c[i : i + 2], 16) for i in (1, 3, 5)]
    return "#%02X%02X%02X" % tuple(round(x + (y - x) * t) for x, y in zip(p(a), p(b)))


def dark(c, t=0.3):
    return mix(c, "#10143A", t)


def light(c, t=0.3):
    return mix(c, "#FFFFFF", t)

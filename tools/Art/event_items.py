"""What event maps give: their gems, and the four restaurants' passes as keys."""

import sys

from clay.files import ART
from clay.ui import RAMP, Art, ellipse, poly, star

GOLD = ["#FFFBD8", "#FFE884", "#FFC933", "#F09E18", "#A9560F"]
JEWELS = {"ruby": "tomato", "topaz": "honey", "sapphire": "sea", "emerald": "leaf"}


def octagon(x, y, r, cut=0.42):
    c = r * cut
    return [(x - c, y - r), (x + c, y - r), (x + r, y - c), (x + r, y + c), (x + c, y + r), (x - c, y + r), (x - r, y + c), (x - r, y - c)]


def jewel(a, x, y, r, ramp, edge):
    """Cut in eight, seen from above."""
    outer, table = octagon(x, y, r), octagon(x, y, r * 0.56)
    colours = RAMP[ramp]
    shape = poly(outer, r * 0.12)
    a.clay(shape, ramp, edge, shade=0.5)
    a.open(a.clip(shape))
    for i in range(8):
        j = (i + 1) % 8
        facet = "M" + "L".join(f"{px:.1f} {py:.1f}" for px, py in (outer[i], outer[j], table[j], table[i])) + "Z"
        light = (0.5, 0.1, -0.3, -0.45, -0.5, -0.2, 0.25, 0.6)[i]
        a.path(facet, "#FFFFFF" if light > 0 else colours[4], abs(light))
    a.path(poly(table, r * 0.05), a.grad([(0, colours[0]), (0.45, colours[1]), (1, colours[2])], 0.1, 0, 0.8, 1), 0.92)
    a.path(
        f"M{x - r * 0.5:.1f} {y + r * 0.1:.1f}L{x + r * 0.08:.1f} {y - r * 0.5:.1f}L{x + r * 0.26:.1f} {y - r * 0.5:.1f}L{x - r * 0.5:.1f} {y + r * 0.3:.1f}Z",
        "#FFFFFF",
        0.75,
    )
    a.close()


def gem():
    a = Art(300, 300)
    jewel(a, 150, 148, 118, "rose", 12)
    a.path(star(236, 66, 34, 0.3, 4, 0.1, 0.3), "#FFFFFF")
    return a


def key(ramp):
    a = Art(300, 300)
    a.open(transform="translate(150 150) rotate(-45) translate(-150 -150)")
    a.clay(
        poly([(130, 130), (304, 130), (304, 214), (272, 214), (272, 192), (250, 192), (250, 214), (218, 214), (218, 172), (130, 172)], 13),
        GOLD,
        9,
        shade=0.4,
    )
    a.clay(ellipse(72, 150, 84), GOLD, 13, shade=0.4)
    a.close()
    a.open(transform="translate(-55 55)")
    jewel(a, 150, 150, 58, ramp, 7)
    a.close()
    return a


drawings = {"event-gem": gem} | {f"event-key-{name}": lambda ramp=ramp: key(ramp) for name, ramp in JEWELS.items()}
for name in sys.argv[1:] or drawings:
    drawings[name]().save(ART / f"meta/{name}.svg")

"""The spider that lets itself down into the kitchens of Pumpkin Night: one body, three faces, a leg."""

import sys

from clay.files import ART
from clay.ui import Art, ellipse

COAT = ["#D9C2FF", "#A884E8", "#7A55C4", "#553690", "#2E1A5C"]


def body():
    a = Art(240, 220)
    a.clay(ellipse(120, 128, 88, 80), COAT, 16)
    a.clay("M62 66C70 28 104 42 120 26C136 42 170 28 178 66C150 50 90 50 62 66Z", "rose", 8)
    a.gloss(86, 84, 26, 14, 0.55, -28)
    return a


def eyes(a, pupils, lids=0.0):
    for side in (-1, 1):
        x = 120 + side * 36
        a.clay(ellipse(x, 112, 29, 32), ["#FFFFFF", "#FFFFFF", "#FFFFFF", "#E6DCF8", "#A99BC9"], 5)
        a.path(ellipse(x + pupils[0], 114 + pupils[1], 15, 18), "#2E1A5C")
        a.path(ellipse(x + pupils[0] - 5, 106 + pupils[1], 5, 6), "#FFFFFF")
        if lids:
            a.open(a.clip(ellipse(x, 112, 30, 33)))
            a.path(f"M{x - 34} 74H{x + 34}V{112 - 20 + side * lids}L{x - 34} {112 - 20 - side * lids}Z", COAT[3])
            a.close()


def face(draw):
    a = Art(240, 220)
    draw(a)
    return a


def smile(a):
    eyes(a, (0, 2))
    a.stroke("M98 160Q120 178 142 160", COAT[4], 7)


def sulk(a):
    eyes(a, (0, 8), lids=6)
    a.stroke("M102 172Q120 160 138 172", COAT[4], 7)


def joy(a):
    eyes(a, (0, -4))
    a.path("M92 156Q120 150 148 156Q144 192 120 192Q96 192 92 156Z", "#8A1B4A")
    a.path("M104 180Q120 168 136 180Q130 191 120 191Q110 191 104 180Z", "#F2688F")
    for x in (104, 136):
        a.path(f"M{x - 6} 155H{x + 6}L{x} 168Z", "#FFFFFF")


def leg():
    """Its hip is at the lower right."""
    a = Art(110, 120)
    a.stroke("M98 104Q70 20 40 30Q18 40 14 98", COAT[4], 17, 0.9)
    a.stroke("M98 104Q70 20 40 30Q18 40 14 98", COAT[2], 12)
    a.stroke("M92 82Q68 22 40 32", COAT[1], 4, 0.8)
    return a


drawings = {"body": body, "smile": lambda: face(smile), "sulk": lambda: face(sulk), "joy": lambda: face(joy), "leg": leg}
for name in sys.argv[1:] or drawings:
    drawings[name]().save(ART / f"spider/{name}.svg")

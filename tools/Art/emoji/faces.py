"""Moods for round characters: eyes, mouths and what flies about them. The face is about 120 wide, round 0, 0."""

from clay.ui import RAMP, ellipse, poly, star
from meta.toy import INK, heart, rect

ROSE = "#FF5A78"


def blush(a, gap=40):
    for side in (-1, 1):
        a.path(ellipse(side * (gap + 24), 26, 18, 11), ROSE, 0.5, 4)


def eye(a, x, kind, side):
    if kind == "open":
        a.path(ellipse(x, 0, 17, 23), a.fade("#2A0E26", "#3A1230", "#7A3A5A"))
        a.path(ellipse(x - 5, -9, 7, 8.5), "#FFFFFF")
        a.path(ellipse(x + 6, 10, 3.4), "#FFFFFF", 0.85)
    elif kind == "joy":
        a.stroke(f"M{x - 17} 7Q{x} -22 {x + 17} 7", INK, 9)
    elif kind == "shut":
        a.stroke(f"M{x - 17} -4Q{x} 16 {x + 17} -4", INK, 8)
    elif kind == "squeeze":
        a.stroke(f"M{x + side * 16} -15L{x - side * 12} 0L{x + side * 16} 15", INK, 9)
    elif kind == "heart":
        a.solid(heart(x, 0, 25), "tomato", 6, 0.12)
        a.gloss(x - 9, -9, 6, 4)
    elif kind == "star":
        a.solid(star(x, 0, 27, 0.5), "lemon", 5, 0.14)
    elif kind == "wide":
        a.path(ellipse(x, 0, 22, 26), "#FFFFFF")
        a.stroke(ellipse(x, 0, 22, 26), INK, 4)
        a.path(ellipse(x, 2, 8), INK)
    elif kind == "shine":
        a.path(ellipse(x, 0, 21, 26), a.fade("#2A0E26", "#3A1230", "#8A4A6A"))
        a.path(ellipse(x - 6, -10, 9, 10), "#FFFFFF")
        a.path(ellipse(x + 7, 8, 6), "#FFFFFF", 0.9)
        a.path(ellipse(x, 19, 12, 6), "#8FE0F0", 0.7, 1)


def mouth(a, kind):
    if kind == "smile":
        return a.stroke("M-17 30Q0 48 17 30", INK, 7)
    if kind == "sad":
        return a.stroke("M-17 46Q0 28 17 46", INK, 7)
    if kind == "flat":
        return a.stroke("M-14 38H14", INK, 7)
    if kind == "wavy":
        return a.stroke("M-24 40Q-16 30 -8 40Q0 50 8 40Q16 30 24 40", INK, 7)
    if kind == "kiss":
        return a.stroke("M-5 24Q14 28 0 37Q14 42 -5 50", INK, 7)
    if kind == "o":
        a.path(ellipse(0, 42, 13, 17), "#7D1B3A")
        return a.path(ellipse(0, 51, 8, 6), "#FF7F9A")
    wide = 1.3 if kind == "laugh" else 1
    d = f"M{-24 * wide:.0f} 22Q0 28 {24 * wide:.0f} 22C{27 * wide:.0f} {62 * wide:.0f} {-27 * wide:.0f} {62 * wide:.0f} {-24 * wide:.0f} 22Z"
    if kind == "cry":
        d = "M-20 52C-22 22 22 22 20 52Q0 44 -20 52Z"
    a.path(d, "#7D1B3A")
    with a.inside(d):
        a.path(ellipse(0, 56 * wide, 16 * wide, 13), "#FF7F9A")
        if kind != "cry":
            a.path(rect(-40, 16, 80, 14), "#FFFFFF")
    if kind == "tongue":
        a.solid("M-2 42Q2 38 22 42C28 76 -4 80 -2 42Z", "pink", 5, 0.1)
        a.stroke("M11 48V62", "#EE7199", 3)


def brows(a, gap, kind):
    for side in (-1, 1):
        x = side * gap
        if kind == "cross":
            a.stroke(f"M{x + side * 18} -40L{x - side * 16} -26", INK, 9)
        if kind == "worry":
            a.stroke(f"M{x + side * 18} -30L{x - side * 10} -42", INK, 7)
        if kind == "up":
            a.stroke(f"M{x - 14} -40Q{x} -50 {x + 14} -40", INK, 6)


def drop(a, x, y, s, turn=0):
    with a.at(x, y, s, turn):
        a.solid("M0 -30C8 -12 20 0 20 12C20 34 -20 34 -20 12C-20 0 -8 -12 0 -30Z", "sea", 6, 0.12)
        a.gloss(-7, 10, 4, 7, 0.9, 10)


def tears(a, gap):
    for side in (-1, 1):
        x = side * gap
        a.path(
            f"M{x - 11} 12Q{x} 6 {x + 11} 12L{x + side * 16 + 12} 82Q{x + side * 14} 92 {x + side * 16 - 14} 82Z",
            a.fade("#D8F8FC", "#8FE0F0", "#35A9D8"),
            0.92,
        )


def shades(a, gap):
    for side in (-1, 1):
        d = poly([(side * 6, -20), (side * (gap + 32), -24), (side * (gap + 24), 16), (side * 16, 16)], 12)
        a.solid(d, "ink", 6, 0.2)
        a.path(poly([(side * gap - 14, -16), (side * gap + 2, -16), (side * gap - 10, 10), (side * gap - 22, 8)], 3), "#FFFFFF", 0.35)
    a.stroke("M-10 -16H10", RAMP["ink"][4], 8)


# eyes (left, right), mouth, brows, and whether the cheeks glow
MOODS = {
    "hello": ("open", "open", "grin", "up", True),
    "laugh": ("joy", "joy", "laugh", "", True),
    "love": ("heart", "heart", "grin", "", True),
    "wink": ("open", "joy", "tongue", "", True),
    "cool": (None, None, "smile", "", False),
    "cry": ("shut", "shut", "cry", "worry", True),
    "cross": ("open", "open", "flat", "cross", False),
    "sleep": ("shut", "shut", "o", "", True),
    "shock": ("wide", "wide", "o", "up", False),
    "stars": ("star", "star", "laugh", "", True),
    "please": ("shine", "shine", "wavy", "worry", True),
    "yum": ("joy", "joy", "tongue", "", True),
    "oops": ("squeeze", "squeeze", "wavy", "", True),
    "kiss": ("joy", "open", "kiss", "", True),
    "glad": ("open", "open", "smile", "", True),
    "joy": ("joy", "joy", "grin", "", True),
    "sad": ("open", "open", "sad", "worry", True),
    "calm": ("shut", "shut", "smile", "", True),
}


def face(a, x, y, s, mood, gap=40):
    left, right, lips, brow, glows = MOODS[mood]
    with a.at(x, y, s):
        if glows:
            blush(a, gap)
        if mood == "cry":
            tears(a, gap)
        if left:
            eye(a, -gap, left, -1)
            eye(a, gap, right, 1)
        else:
            shades(a, gap)
        if brow:
            brows(a, gap, brow)
        mouth(a, lips)

"""Frames of players' pictures, the grounds behind them, and the pencil beside the name."""

import math

from clay.files import ART
from clay.numbers import hundredths as n
from clay.ui import RAMP, Art, ellipse, poly, rrect, star

SIZE = 560
MID = SIZE / 2
INNER, OUTER = 160, 222  # the picture covers all within 165
BAND = 194
WHITE = ["#FFFFFF", "#FFFFFF", "#FBF6FF", "#DDD0EC", "#A38ABD"]
ICE = ["#FFFFFF", "#F2FDFF", "#B5ECFA", "#6CC0EC", "#2269A8"]
DOUGH = ["#FFF0CC", "#FBD28E", "#F0AE5E", "#D2823C", "#8F4A26"]
NIGHT = ["#B9A4FF", "#7358D8", "#4B34A8", "#332178", "#1E124A"]
GOLD = ["#FFFBD8", "#FFE884", "#FFC933", "#F09E18", "#A9560F"]


def polar(radius, degrees, x=MID, y=MID):
    return x + radius * math.cos(math.radians(degrees)), y + radius * math.sin(math.radians(degrees))


def wavy(radius, depth, waves):
    return poly([polar(radius + depth * math.sin(i * waves * math.tau / 120), i * 3) for i in range(120)], 3)


def arc(radius, start, end):
    (x1, y1), (x2, y2) = polar(radius, start), polar(radius, end)
    return f"M{n(x1)} {n(y1)}A{radius} {radius} 0 0 1 {n(x2)} {n(y2)}"


def disc(ramp, radius=OUTER):
    a = Art(SIZE, SIZE)
    a.clay(ellipse(MID, MID, radius), ramp, 14)
    return a


def shine(a):
    a.stroke(arc(BAND + 10, 205, 243), "#FFFFFF", 11, 0.6, 3)
    a.stroke(ellipse(MID, MID, INNER + 7), "#3A1C66", 9, 0.28, 3)


def leaf(a, x, y, degrees, ramp, length=40, width=19):
    points = [
        polar(length, degrees, x, y),
        polar(width, degrees + 90, x, y),
        polar(length, degrees + 180, x, y),
        polar(width, degrees - 90, x, y),
    ]
    a.clay(poly(points, [4, 26, 4, 26]), ramp, 5)


def blossom(a, x, y, radius, ramp):
    for petal in range(5):
        a.clay(ellipse(*polar(radius * 0.56, petal * 72 - 90, x, y), radius * 0.46), ramp, 4)
    a.clay(ellipse(x, y, radius * 0.3), 'honey', 3)


def lifebuoy():
    a = disc(WHITE, OUTER + 10)
    a.open(a.clip(ellipse(MID, MID, OUTER + 10)))
    for start in range(22, 360, 90):
        a.clay(poly([(MID, MID), polar(300, start), polar(300, start + 46)], 1), 'tomato', 6, shadow=0)
    a.close()
    a.clay(ellipse(MID, MID, OUTER + 10), WHITE, 14, shadow=0, fill="none")
    for angle in range(0, 360, 90):
        for turn in (-3, 0, 3):
            a.clay(
                poly(
                    [
                        polar(150, angle + turn - 1.9),
                        polar(244, angle + turn - 1.5),
                        polar(244, angle + turn + 1.5),
                        polar(150, angle + turn + 1.9),
                    ],
                    5,
                ),
                DOUGH,
                3,
            )
    shine(a)
    return a


def doughnut():
    a = disc(DOUGH, OUTER + 20)
    a.clay(wavy(OUTER - 2, 9, 11), 'rose', 9)
    colours = ["#FFFFFF", "#FFE066", "#6CD4F5", "#8FE36B"]
    for i in range(26):
        x, y = polar(BAND + (i * 7 % 5 - 2) * 6, i * 360 / 26)
        (x1, y1), (x2, y2) = polar(8, i * 67, x, y), polar(-8, i * 67, x, y)
        a.stroke(f"M{n(x1)} {n(y1)}L{n(x2)} {n(y2)}", colours[i % 4], 10)
    shine(a)
    return a


def lemon():
    a = disc(GOLD, OUTER + 8)
    a.path(ellipse(MID, MID, OUTER - 9), "#FFFBE6")
    for start in range(0, 360, 30):
        a.clay(
            poly(
                [polar(120, start + 4), polar(208, start + 2.5), polar(210, start + 15), polar(208, start + 27.5), polar(120, start + 26)],
                10,
            ),
            GOLD,
            4,
            shadow=0,
        )
    leaf(a, *polar(232, -42), 10, 'leaf', 66, 36)
    leaf(a, *polar(236, -66), -130, 'leaf', 50, 28)
    shine(a)
    return a


def garland():
    a = disc('leaf', OUTER - 14)
    for i in range(24):
        leaf(a, *polar(BAND + 8 + i % 2 * 18, i * 15), i * 15 + (60 if i % 2 else 115), 'leaf')
    for i in range(8):
        blossom(a, *polar(BAND + 20, i * 45 - 90), 38 if i % 2 else 50, WHITE if i % 2 else 'rose')
    return a


def frost():
    a = Art(SIZE, SIZE)
    for i in range(16):
        angle = i * 22.5
        a.clay(poly([polar(180, angle - 11), polar(244 if i % 2 else 278, angle), polar(180, angle + 11)], 8), ICE, 6)
    a.clay(ellipse(MID, MID, OUTER - 12), ICE, 12)
    shine(a)
    for angle in (-55, 140, 40):
        a.clay(star(*polar(BAND + 12, angle), 42, 0.4, 6), WHITE, 4)
    return a


def night():
    a = disc(NIGHT, OUTER + 6)
    a.stroke(ellipse(MID, MID, OUTER + 2), GOLD[2], 8)
    shine(a)
    for i in range(12):
        a.clay(star(*polar(BAND + (14 if i % 3 == 0 else 2), i * 30 - 90), 54 if i % 3 == 0 else 20), GOLD, 4)
    return a


def laurel():
    a = disc('steel', OUTER - 14)
    shine(a)
    for side in (-1, 1):
        for i in reversed(range(9)):
            angle = 90 + side * (16 + i * 16)
            leaf(a, *polar(BAND + 38, angle), angle + side * 52, GOLD)
            leaf(a, *polar(BAND + 4, angle + side * 5), angle + side * 102, GOLD, 36, 18)
    a.clay(star(MID, MID + 212, 58), 'tomato', 6)
    return a


def crown():
    a = Art(SIZE, SIZE)
    a.clay(wavy(OUTER + 4, 7, 20), GOLD, 12)
    shine(a)
    for i in range(1, 8):
        x, y = polar(BAND + 3, i * 45 - 90)
        a.clay(ellipse(x, y, 22), 'sea' if i % 2 else 'tomato', 5)
        a.gloss(x - 7, y - 8, 7, 5, 0.9)
    tips = [(176, 34), (280, 18), (384, 34)]
    a.clay(poly([(196, 122), tips[0], (236, 72), tips[1], (324, 72), tips[2], (364, 122)], 8), GOLD, 8, shadow=0.45)
    for x, y in tips:
        a.clay(ellipse(x, y, 15), WHITE, 4)
    a.clay(poly([(280, 62), (302, 86), (280, 110), (258, 86)], 5), 'tomato', 4)
    return a


def ground(ramp):
    a = Art(200, 200)
    a.path(rrect(0, 0, 200, 200, 1), a.radial([(0, RAMP[ramp][0]), (1, RAMP[ramp][1])], r=0.6))
    for start in range(0, 360, 30):
        a.path(poly([(100, 100), polar(150, start, 100, 100), polar(150, start + 15, 100, 100)], 1), "#FFFFFF", 0.22)
    return a


def pencil():
    a = Art(200, 200)
    a.open(transform="rotate(45 100 100)")
    a.clay(rrect(72, -2, 56, 50, 18), 'rose', 6)
    a.clay(poly([(72, 146), (128, 146), (100, 208)], 7), DOUGH, 5)
    a.clay(poly([(88, 184), (112, 184), (100, 210)], 4), NIGHT, 2, shadow=0)
    a.clay(rrect(71, 40, 58, 112, 8), 'honey', 8)
    a.clay(rrect(68, 30, 64, 20, 6), 'steel', 4)
    a.close()
    return a


pencil().save(ART / 'profile/pencil.svg')
for draw in (lifebuoy, doughnut, lemon, garland, frost, night, laurel, crown):
    draw().save(ART / f'profile/frame-{draw.__name__}.svg')
for name in ('honey', 'tomato', 'leaf', 'sea', 'plum', 'rose'):
    ground(name).save(ART / f'profile/ground-{name}.svg')

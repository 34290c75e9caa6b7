"""Season pass: a sundae coast at sunset, an octopus as its mascot, three cloths along a rope of life rings."""

import math
import random

from clay.numbers import hundredths as n
from clay.ui import RAMP, ellipse, poly, rrect
from toy import H, Toy, W, backdrop, heart, plate, ring, scallop, taper, wedge


def scoop(a, x, y, r, ramp):
    with a.at(x, y, r / 100):
        a.solid(
            "M-96 20C-116 -130 116 -130 96 20C124 40 100 76 70 62C58 88 22 86 14 68C0 90 -36 88 -42 66C-64 84 -86 72 -84 56C-116 60 -118 30 -96 20Z",
            ramp,
            18,
            0.2,
            a.round(ramp),
        )
        a.gloss(-38, -52, 25, 11)


def cherry(a, x, y, r):
    a.stroke(f"M{x} {y}Q{x} {y - r * 1.8} {x + r} {y - r * 2.2}", "#2A7F55", r * 0.2)
    a.ball(x, y, r, r, "tomato")


def cone(a, x, y, s, turn, *flavours):
    with a.at(x, y, s, turn):
        d = poly([(-66, -30), (66, -30), (0, 160)], [10, 10, 24])
        a.solid(d, "bun", 12)
        with a.inside(d):
            a.stroke("".join(f"M{q - 90} -40L{q + 90} 160M{q + 90} -40L{q - 90} 160" for q in range(-120, 121, 40)), "#B9642A", 4, 0.55)
        for i, ramp in enumerate(flavours):
            scoop(a, 0, -62 - i * 84, 76 - i * 7, ramp)
        cherry(a, 4, -56 - len(flavours) * 84, 22)


with backdrop("pass-back") as a:
    a.wash("#8C5AD0", "#F67FAE", "#FFB98A", "#FFEBB0", h=450)
    a.glow(1365, 430, 900, "#FFF8D0", 0.9, 420)
    a.rays(1365, 440, "#FFFFFF", 0.22, 22, 1300)
    a.specks(22, 0, 0, W, 220, 16)
    for x, y, w in ((760, 120, 330), (2010, 90, 280), (60, 90, 300), (2640, 270, 260)):
        a.put("ui/cloud-1", x, y, w, opacity=0.5)
    with a.at(opacity=0.92):
        for x, y, r, ramp in (
            (700, 400, 130, "mint"),
            (860, 425, 90, "cream"),
            (-10, 380, 150, "cream"),
            (1960, 385, 135, "pink"),
            (1830, 425, 80, "lemon"),
            (2690, 390, 150, "mint"),
            (2540, 420, 100, "cream"),
        ):
            scoop(a, x, y, r, ramp)
        cherry(a, 1960, 248, 26)
        cherry(a, 704, 268, 24)
    a.wash("#7FE6E0", "#2FBCCB", "#1D86B0", "#1A5A98", y=440, h=H - 440)
    a.glow(1365, 465, 700, "#FFF8D0", 0.8, 50)
    rnd = random.Random(3)
    for _ in range(46):
        x, y = rnd.random() * W, rnd.uniform(455, 560)
        a.stroke(f"M{n(x)} {n(y)}H{n(x + rnd.uniform(30, 110))}", "#FFFFFF", 6, 0.5)

with Toy("pass-mascot", 860, 720, 430, 660) as a:
    with a.at(0, -130):
        limbs = [
            [(80, 0), (190, 10), (280, -50), (312, -140), (280, -190)],
            [(60, 30), (160, 90), (270, 100), (345, 55), (350, 5)],
            [(30, 30), (60, 105), (120, 150), (185, 148)],
        ]
        a.spoon(-300, -215, 0.72, -14, "silver")
        cone(a, 300, -255, 0.82, 10, "mint", "cream")
        for limb in limbs:
            for flip in (False, True):
                with a.at(0, 0, 1, 0, flip):
                    a.solid(taper(limb, 120, 38), "rose", 15)
                    for (x1, y1), (x2, y2) in zip(limb[1:], limb[2:]):
                        t = math.atan2(y2 - y1, x2 - x1)
                        for u in (0.2, 0.7):
                            a.ball(x1 + (x2 - x1) * u - 15 * math.sin(t), y1 + (y2 - y1) * u + 15 * math.cos(t), 11, 11, "pink", 0.15)
        a.solid(
            "M0 -300C140 -300 196 -200 186 -100C178 -10 110 56 0 56C-110 56 -178 -10 -186 -100C-196 -200 -140 -300 0 -300Z",
            "rose",
            34,
            0.25,
            a.round("rose"),
        )
        for x, y, r in ((120, -200, 15), (148, -160, 10), (100, -168, 8)):
            a.path(ellipse(x, y, r), "#FFD3DE", 0.6)
        a.gloss(-110, -215, 44, 19, 0.8, -48)
        a.face(0, -105, 1.65)
        a.bow(0, 52, 0.52, "sea")
        a.toque(-22, -262, 0.6, turn=-9, band="sea")

for name, ramp, top, low in (
    ("golden", "gold", "#FFEFA8", "#FFC445"),
    ("silver", "silver", "#F4F6FF", "#B9C6F0"),
    ("free", "mint", "#DDFFF4", "#7FE0CE"),
):
    with plate(f"pass-lane-{name}", 400, 270, 70, True) as a:
        a.box(0, 0, 400, 270, 44, ramp, 9, 0.3, 8)
        a.path(rrect(12, 12, 376, 244, 34), a.fade(low, top, low))
        a.stroke("M44 26H356M44 243H356", "#FFFFFF", 4, 0.7)
    with Toy(f"pass-ticket-{name}", 400, 290) as a:
        d = "M-140 -108H140Q172 -108 172 -76V-32C132 -32 132 32 172 32V76Q172 108 140 108H-140Q-172 108 -172 76V32C-132 32 -132 -32 -172 -32V-76Q-172 -108 -140 -108Z"
        r = RAMP[{"golden": "wine", "silver": "navy", "free": "pine"}[name]]
        a.solid(d, ramp, 14, 0.45, lip=10)
        a.sunk(rrect(-122, -82, 244, 164, 24), r[3], r[2], r[4], 8)
        a.stroke(rrect(-110, -70, 220, 140, 16), r[0], 4, 0.8, dash="10 12")
        with a.inside(d):
            a.path(poly([(-90, -120), (-30, -120), (-130, 120), (-190, 120)], 1), "#FFFFFF", 0.2)
        if name == "golden":
            a.crown(0, 44, 0.72)
        elif name == "silver":
            a.star(0, 4, 66, "white")
        else:
            a.solid(heart(0, 2, 54), "white")
    with Toy(f"pass-dish-{name}", 290, 270) as a:
        a.solid(scallop(120, 16, 0.06), "white", 10, 0.3, lip=6)
        a.stroke(ellipse(0, 0, 100), RAMP[ramp][2], 7)
        a.sunk(ellipse(0, 0, 88), RAMP[ramp][0], "#FFFFFF", RAMP[ramp][3], 8)

for state, ramp in (("on", "tomato"), ("off", "silver")):
    with Toy(f"pass-ring-{state}", 170, 176) as a:
        d = ring(68, 38)
        a.path(ellipse(0, 0, 42), "#FFB52E" if state == "on" else "#5A6FA8")
        a.solid(d, "white", 8, 0.35)
        with a.inside("".join(wedge(90, t + 22, t + 68) for t in range(0, 360, 90))):
            a.solid(d, ramp, 8, 0)
    with Toy(f"pass-rope-{state}", 331, 60, tile="x") as a:
        r = RAMP["gold" if state == "on" else "ice"]
        for i in range(-1, 13):
            with a.at(-165.5 + i * 331 / 11, 0, 1, 32):
                a.path(rrect(-14, -25, 28, 50, 14), a.fade(r[0], r[2], r[4]))

with Toy("pass-box-base", 520, 364, 260, 290) as a:
    a.ground(0, 4, 220)
    a.solid(poly([(-205, -230), (205, -230), (180, 0), (-180, 0)], 36), "sea", 24, lip=6)
    a.stroke("M-190 -150H190M-182 -76H182", "#1C437F", 4, 0.35)
    for x in (-135, 135):
        a.box(x - 26, -232, 52, 238, 14, "gold", 8)
        [a.ball(x, y, 8, 8, "gold") for y in (-160, -100, -40)]
    a.box(-222, -250, 444, 50, 22, "gold", 9)
    a.solid(scallop(58, 8, 0.14, 0, -160), "gold", 9)
    a.ball(0, -160, 32, 32, "pink")
with Toy("pass-box-lid", 540, 380, 270, 340) as a:
    for t in (-72, 72, -48, 48, -24, 24, 0):
        with a.at(0, -10, 1 - abs(t) / 420, t):
            a.solid("M-20 0C-50 -90 -78 -180 -70 -240C-60 -322 60 -322 70 -240C78 -180 50 -90 20 0Z", "pink" if t % 48 else "rose", 16)
            a.gloss(-24, -250, 22, 9)
    a.box(-222, -38, 444, 44, 20, "gold", 9)
with Toy("pass-box", 540, 674, 270, 600) as a:
    a.pin("pass-box-base", 0, 0)
    a.pin("pass-box-lid", 0, -250)

with Toy("pass-stand", 460, 170, 230, 40) as a:
    a.solid("M-40 10H40C36 60 60 76 110 88Q110 108 0 108Q-110 108 -110 88C-60 76 -36 60 -40 10Z", "gold", 9, fill=a.barrel("gold"))
    a.solid(ellipse(0, 0, 205, 32), "gold", 8, lip=10)
    a.path(ellipse(0, -3, 178, 22), a.fade("#B02248", "#F2688F"))
with Toy("pass-dome", 400, 450, 200, 420) as a:
    d = "M-172 0V-190C-172 -410 172 -410 172 -190V0Q0 36 -172 0Z"
    a.path(d, a.radial([(0.55, "#FFFFFF", 0.04), (1, "#E8FBFF", 0.55)], 0.5, 0.6, 0.62))
    a.stroke(d, "#FFFFFF", 5, 0.85)
    a.stroke("M-142 -70V-190Q-138 -270 -80 -306", "#FFFFFF", 15, 0.7, 2)
    a.ball(0, -378, 28, 28, "gold")

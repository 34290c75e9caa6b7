"""Burger event: a diner counter, five layers that drop one on the other, a ketchup bottle as the bar."""

import random

from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, ellipse, poly, rrect
from toy import Toy, W, backdrop, rect, scallop

with backdrop("burger-back") as a:
    a.wash("#FF9A2C", "#FFC43C", "#FFD978", h=1150)
    a.rays(1270, 760, "#FFF8D0", 0.75, 16, 1700)
    a.glow(1270, 700, 800, "#FFFBE0", 0.8)
    a.path(rect(0, 900, W, 250), a.fade("#5ED8C4", "#2FAE9E"))
    a.path(rect(0, 900, W, 96), "#FFF8EA")
    a.path("".join(rect(c * 48, 900 + r * 48, 48, 48) for c in range(57) for r in (0, 1) if (c + r) % 2), "#E8443C")
    a.tube(f"M-20 896H{W + 20}M-20 1000H{W + 20}", "silver", 16)
    a.path(rect(0, 1130, W, 250), a.fade("#F6DDB8", "#FFF8EA"))
    a.path(rect(0, 1130, W, 40), a.grad([(0, SHADOW, 0.25), (1, SHADOW, 0)]))
    a.path(rect(0, 1380, W, 160), "#7D1B3A")
    for x in range(-40, W, 150):
        a.box(x, 1380, 148, 220, 30, "tomato", 18, 0)
    a.box(-40, 1350, W + 80, 56, 20, "silver", 9, 0.4)
    for i in range(19):
        a.solid(
            f"M{i * 150 - 40} -20H{i * 150 + 110}V30C{i * 150 + 110} 120 {i * 150 - 40} 120 {i * 150 - 40} 30Z",
            "tomato" if i % 2 else "cream",
            14,
            0.25,
        )
    a.vignette("#C2401A", 0.35)


def disc(a, w, h, ramp, top=None):
    """A round slice seen a little from above; its underside rests on the pivot."""
    a.solid(
        f"M{-w} {-h}C{-w - 26} {-h * 0.7} {-w - 26} {-h * 0.2} {-w + 20} -14C{-w * 0.6} 56 {w * 0.6} 56 {w - 20} -14C{w + 26} {-h * 0.2} {w + 26} {-h * 0.7} {w} {-h}C{w * 0.8} {-h - 84} {-w * 0.8} {-h - 84} {-w} {-h}Z",
        ramp,
        22,
        0.35,
    )
    if top:
        a.path(ellipse(0, -h - 4, w - 24, 50), a.fade(*top))


def layer(number, rise):
    return Toy(f"burger-{number}", 1060, 560, 530, 430, rise=rise)


with Toy("burger-plate", 1240, 300, 620, 120) as a:
    a.ground(0, 76, 540)
    a.solid(ellipse(0, 10, 580, 104), "white", 14, lip=12)
    a.stroke(ellipse(0, 8, 540, 88), "#35A9D8", 9)
    a.sunk(ellipse(0, 4, 470, 68), "#E6E0F2", "#FFFFFF", "#9C8FC0", 8)
with layer(1, 112) as a:
    disc(a, 390, 112, "bun", ("#FFF3D6", "#FBDDA4"))
    a.gloss(-260, -30, 60, 12, 0.5, 12)
with layer(2, 128) as a:
    disc(a, 410, 112, "cocoa", ("#9A6048", "#7A4634"))
    a.specks(70, -350, -56, 700, 60, 9, "#3A1A18", 2, True)
    a.specks(46, -350, -66, 700, 60, 6, "#C08A68", 3, True)
    a.solid(
        "M-420 -130C-300 -200 300 -200 420 -130C450 -100 440 -50 420 -40C396 -40 390 -76 350 -76C280 -70 220 -20 170 6C150 16 132 12 116 0C60 -40 10 -66 -60 -62C-120 -60 -130 -6 -166 -6C-200 -6 -200 -66 -260 -72C-330 -78 -380 -30 -420 -36C-446 -50 -446 -100 -420 -130Z",
        "lemon",
        12,
        0.35,
        a.fade("#FFE66A", "#FFB82E"),
    )
    a.gloss(140, -34, 40, 8, 0.7, -26)
with layer(3, 104) as a:
    for x, y in ((-200, 0), (200, 0), (0, 22)):
        with a.at(x, y - 6, 0.54, x / 70, sy=0.62):
            disc(a, 390, 92, "tomato", ("#FF9A80", "#F0523D"))
            a.gloss(-220, -10, 70, 14, 0.7, 10)
    for x in (-230, 220, 0):
        a.tube(ellipse(x, -84 + (14 if x == 0 else 0), 168, 30), "plum", 32)
        a.stroke(ellipse(x, -92 + (14 if x == 0 else 0), 162, 26), "#FBF4FF", 9, 0.9)
with layer(4, 62) as a:
    a.solid(ellipse(0, -70, 400, 62), "leaf", 16, 0.3)
    rnd = random.Random(2)
    for ramp, dy, xs in (("leaf", -16, (-370, 370, -225, 225, -76, 76)), ("lime", -58, (-300, 300, -150, 150, 0))):
        for x in xs:
            with a.at(x, dy + 36 - (x / 370) ** 2 * 56, 1, -x / 26 + rnd.uniform(-7, 7), sy=0.56):
                a.solid(scallop(104, 9, 0.17), ramp, 16, 0.3)
                a.stroke("M0 -70V56M0 -10L-46 36M0 -10L46 36M0 -50L-62 -14M0 -50L62 -14", RAMP[ramp][0], 7, 0.55, 1.5)
with layer(5, 330) as a:
    a.tube("M30 -300L42 -416", "wood", 11)
    a.solid("M44 -416Q90 -430 150 -396Q96 -384 40 -356Z", "tomato", 6)
    a.solid(
        "M-410 -56C-430 -250 -220 -340 0 -340C220 -340 430 -250 410 -56C400 0 220 26 0 26C-220 26 -400 0 -410 -56Z",
        "bun",
        40,
        0.35,
        a.round("bun"),
    )
    a.gloss(-230, -240, 84, 26, 0.65, -28)
    for i, (x, y) in enumerate(
        (
            (-320, -150),
            (-250, -120),
            (-130, -280),
            (-40, -300),
            (60, -286),
            (150, -284),
            (230, -244),
            (300, -190),
            (250, -150),
            (340, -116),
            (170, -216),
            (-80, -238),
            (20, -240),
            (-190, -186),
        )
    ):
        with a.at(x, y, 1, x / 7 + i * 47 % 60 - 30):
            a.ball(0, 0, 18, 10, "cream", 0.2)
    a.face(0, -128, 1.75, gap=52)

with Toy("burger-bottle", 300, 1340, 150, 1300, fill=[-32, -960, 64, 900]) as a:
    a.ground(0, 4, 130)
    a.solid(poly([(-10, -1270), (10, -1270), (32, -1130), (-32, -1130)], 9), "white", 7)
    a.solid(
        "M-62 -1080H62C70 -1040 108 -1030 108 -970V-50Q108 0 58 0H-58Q-108 0 -108 -50V-970C-108 -1030 -70 -1040 -62 -1080Z",
        "cream",
        18,
        0.3,
        a.barrel("cream"),
    )
    a.box(-76, -1146, 152, 74, 18, "tomato", 9, fill=a.barrel("tomato"))
    a.stroke("".join(f"M{x} -1128V-1090" for x in range(-50, 51, 20)), "#7D1B3A", 4, 0.4)
    a.sunk(rrect(-40, -968, 80, 916, 40, False), "#B98A5A", "#D9B07A", "#54291D", 8)

with Toy("burger-rack", 420, 1300, 210, 1250) as a:
    a.ground(0, 4, 190)
    with a.at(-170, -1210):
        a.board(340, 1200, "silver", "#2FAE9E", "#17707A", "#0C3E3E", 70, 20)
with Toy("burger-shake", 280, 620, 140, 590) as a:
    a.ground(0, 2, 100)
    a.tube("M20 -380L52 -530L108 -560", "sea", 18)
    a.solid("M-18 -70H18Q24 -30 76 -18Q76 4 0 4Q-76 4 -76 -18Q-24 -30 -18 -70Z", "ice", 7)
    d = "M-100 -340H100C90 -220 66 -60 0 -60C-66 -60 -90 -220 -100 -340Z"
    a.solid(d, "pink", 16, fill=a.barrel("pink"))
    a.stroke("M-50 -310L-28 -120M0 -310V-100M50 -310L28 -120", "#FFFFFF", 7, 0.5)
    for y, w in ((-356, 108), (-398, 80), (-436, 50)):
        a.ball(0, y, w, 36, "white", 0.14, 0)
    a.ball(-4, -482, 26, 26, "tomato")

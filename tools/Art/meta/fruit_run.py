"""Fruit run: eight runners in three poses on seven garden lanes."""

import random

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import ellipse, poly, rrect
from toy import Toy, W, polar, rect, scallop, taper

POSES = {
    "idle": (
        "M-30 -70L-34 -14",
        "M30 -70L34 -14",
        (-34, -12, 0),
        (38, -12, 0),
        "M-76 -140Q-108 -120 -106 -90",
        "M76 -140Q108 -120 106 -90",
        0,
    ),
    "run1": (
        "M-18 -74Q-44 -30 -88 -56",
        "M18 -74Q66 -70 74 -26",
        (-96, -54, 100),
        (82, -22, -24),
        "M-74 -146Q-122 -146 -120 -106",
        "M74 -136Q122 -124 126 -168",
        9,
    ),
    "run2": (
        "M-10 -74Q10 -40 -34 -40",
        "M14 -74Q22 -40 8 -12",
        (-42, -38, 70),
        (14, -12, 0),
        "M-74 -136Q-106 -100 -70 -92",
        "M74 -140Q112 -130 112 -104",
        5,
    ),
}


def apple(a):
    a.tube("M0 -70Q0 -100 12 -112", "cocoa", 12)
    a.leaf(6, -88, 66, 66)
    a.solid(
        "M0 -70C50 -106 104 -64 96 4C90 64 44 100 0 84C-44 100 -90 64 -96 4C-104 -64 -50 -106 0 -70Z", "tomato", 20, fill=a.round("tomato")
    )


def orange(a):
    a.ball(0, 0, 92, 88, "orange", shine=0)
    a.leaf(0, -80, 60, -60)
    a.leaf(0, -80, 48, 50)
    a.specks(14, -60, -66, 120, 36, 3.5, "#DB5A1A", round=True)


def pear(a):
    a.tube("M0 -108Q0 -130 12 -140", "cocoa", 11)
    a.leaf(0, -118, 56, -64)
    a.solid(
        "M0 -116C44 -116 44 -66 66 -36C124 40 70 90 0 90C-70 90 -124 40 -66 -36C-44 -66 -44 -116 0 -116Z", "lime", 20, fill=a.round("lime")
    )


def strawberry(a):
    a.solid("M0 -80C70 -90 106 -50 92 6C80 54 30 98 0 98C-30 98 -80 54 -92 6C-106 -50 -70 -90 0 -80Z", "rose", 20, fill=a.round("rose"))
    for x, y in ((-66, -30), (-64, 14), (-40, 52), (0, 76), (40, 58), (72, -36), (-34, -48), (36, -50)):
        a.path(ellipse(x, y, 3.5, 6), "#FFF3BF")
    for t in (-104, 104, -58, 58, 0):
        a.leaf(0, -76, 60 if t else 46, t)


def lemon(a):
    a.solid(
        "M0 -108C14 -108 18 -94 30 -88C108 -54 108 54 30 84C18 88 12 98 0 98C-12 98 -18 88 -30 84C-108 54 -108 -54 -30 -88C-18 -94 -14 -108 0 -108Z",
        "lemon",
        20,
        fill=a.round("lemon"),
    )
    a.leaf(0, -100, 56, -70)


def melon(a):
    d = ellipse(0, 0, 98, 90)
    a.tube("M0 -84C-4 -120 30 -120 22 -102", "pine", 9)
    a.solid(d, "leaf", 20, fill=a.round("leaf"))
    with a.inside(d):
        for q in (-1, -0.45, 0.45, 1):
            a.path(taper([(q * 14, -90), (q * 66, -48), (q * 80, 10), (q * 24, 92)], 8, 20), "#156250", 0.55)
        a.glow(10, 6, 74, "#C8F5A0", 0.9)


def pineapple(a):
    for t in (-56, 56, -28, 28, 0):
        a.leaf(0, -66, 96 - abs(t) * 0.4, t, "pine", 0.6)
    d = rrect(-82, -84, 164, 176, 76)
    a.solid(d, "honey", 20, fill=a.round("honey"))
    with a.inside(d):
        a.stroke("".join(f"M{q - 90} -90L{q + 90} 90M{q + 90} -90L{q - 90} 90" for q in range(-150, 151, 50)), "#C9702A", 4, 0.5)
        a.glow(10, 10, 74, "#FFD978", 1)


def plum(a):
    a.ball(0, 0, 90, 90, "plum", shine=0)
    a.stroke("M-6 -86Q-52 -56 -66 0", "#5A2F8C", 5, 0.5, 2)
    a.tube("M0 -84Q2 -104 -8 -116", "cocoa", 10)
    a.leaf(0, -92, 58, 62)


RUNNERS = {
    apple: "sea",
    orange: "plum",
    pear: "tomato",
    strawberry: "mint",
    lemon: "rose",
    melon: "honey",
    pineapple: "tomato",
    plum: "lime",
}
for body, shoes in RUNNERS.items():
    for pose, (leg1, leg2, foot1, foot2, arm1, arm2, lean) in POSES.items():
        with Toy(f"runner-{body.__name__}-{pose}", 330, 350, 165, 325) as a:
            a.ground(0, 6, 84, 0.3)
            for leg, (x, y, turn) in ((leg1, foot1), (leg2, foot2)):
                a.tube(leg, "cocoa", 15, 0)
                with a.at(x, y, 1, turn, pose == "idle" and x < 0):
                    a.solid("M-22 10C-26 -24 6 -26 14 -12C44 -12 48 4 44 10Z", shoes, 6, 0.15)
                    a.box(-25, 5, 72, 12, 6, "white", 3, 0)
            for arm in (arm1, arm2):
                a.tube(arm, "cocoa", 14, 0)
                a.ball(*map(float, arm.split()[-2:]), 18, 18, "white", 0.15, 0)
            with a.at(0, -150, 1, lean):
                body(a)
                a.gloss(-46, -42, 20, 9, 0.8, -44)
                a.face(
                    0 if pose == "idle" else 14,
                    0,
                    0.82,
                    "glad" if pose == "idle" else "joy" if body in (melon, plum, orange) else "keen",
                    gap=34,
                )

with Toy("run-top", W, 400, 0, 0, tile="x") as a:
    a.wash("#48B8F0", "#B4ECFA", "#F2FFE8", h=400)
    for x, y, w in ((260, 80, 300), (820, 130, 220), (1950, 70, 320), (2440, 150, 220)):
        a.put("ui/cloud-1", x, y, w)
    a.path(f"M0 260Q340 150 683 260T1366 260T2048 260T{W} 260V400H0Z", a.fade("#A8E58C", "#6CC868"))
    rnd = random.Random(4)
    for i in range(12):
        x, y, fruit = 114 + i * W / 12, 250 + rnd.uniform(-16, 16), ("tomato", "orange", "lemon")[i % 3]
        a.tube(f"M{n(x)} {n(y)}V380", "wood", 26)
        a.solid(scallop(92, 8, 0.13, x, y - 10), "leaf" if i % 2 else "pine", 18)
        for t in range(0, 360, 72):
            a.ball(*polar(rnd.uniform(36, 62), t + i * 20, x, y - 10), 14, 14, fruit)
    a.path(rect(0, 362, W, 40), "#58B858")
    a.path(rect(0, 346, W, 13), "#E8DFF0")
    for i in range(48):
        a.path(
            poly(
                [(i * W / 48 + 10, 396), (i * W / 48 + 10, 326), (i * W / 48 + 28, 306), (i * W / 48 + 46, 326), (i * W / 48 + 46, 396)], 6
            ),
            a.fade("#FFFFFF", "#FFFFFF", "#D9D0EA"),
        )
with Toy("run-bottom", W, 190, 0, 0, tile="x") as a:
    a.wash("#7CCC68", "#2A7F55", y=50, h=140)
    for i in range(-1, 17):
        a.solid(scallop(120, 9, 0.1, i * W / 16, 160 + i % 2 * 22), "pine" if i % 2 else "leaf", 20)
    for i in range(16):
        a.flower(60 + i * W / 16, 112 + i * 37 % 50, 30, ("white", "pink", "lemon", "white")[i % 4], 5)
for i, (top, low) in enumerate((("#F59A6C", "#EC8058"), ("#FBB583", "#F5A06E"), ("#8FE0F0", "#52BEE4")), 1):
    with Toy(f"run-lane-{i}", W, 146, 0, 0, tile="x") as a:
        a.wash(top, low, h=146)
        a.specks(130, 6, 14, W - 12, 120, 3.6, "#FFF0DC", i, True)
        a.path(rect(0, 0, W, 8), "#FFFFFF")
        a.path(rect(0, 8, W, 7), SHADOW, 0.12)
with Toy("run-finish", 130, 1022, 65, 0) as a:
    a.path(rect(-55, 0, 110, 1022), "#FFFFFF")
    a.path("".join(rect(-55 + c * 36.6, r * 36.5, 36.6, 36.5) for r in range(28) for c in range(3) if (r + c) % 2), "#43388F")
with Toy("run-flag", 260, 330, 40, 310) as a:
    d = "M0 -270C70 -300 120 -230 200 -262V-142C120 -110 70 -180 0 -150Z"
    a.solid(d, "white", 8)
    with a.inside(d):
        a.path(
            "".join(rect(c * 40, -290 + r * 40 + (0, -2, 10, 20, 18)[c], 40, 40) for r in range(5) for c in range(5) if (r + c) % 2),
            "#43388F",
        )
    a.tube("M0 0V-280", "gold", 16)
    a.ball(0, -286, 17, 17, "tomato")
with Toy("run-arrow", 220, 110) as a:
    for i in range(3):
        a.path(
            poly([(x + i * 60 - 96, y) for x, y in ((0, -42), (32, -42), (70, 0), (32, 42), (0, 42), (36, 0))], 7),
            "#FFFFFF",
            0.4 + i * 0.28,
        )
with Toy("run-dust", 300, 130, 290, 110) as a:
    for x, y, r in ((-210, -14, 14), (-160, -20, 22), (-108, -28, 32), (-56, -20, 25)):
        a.ball(x, y, r * 1.15, r, "white", 0.08, 0)
    a.stroke("M-250 -76H-110M-190 -98H-70", "#FFFFFF", 7, 0.8)
with Toy("run-mushrooms", W, 90, 0, 84, tile="x") as a:
    for i, x in enumerate((190, 236, 760, 1180, 1222, 1850, 2130, 2174, 2560)):
        with a.at(x, 0, (0.56, 0.38, 0.5)[i % 3]):
            a.box(-22, -62, 44, 62, 18, "cream", 7)
            a.solid("M-60 -52C-64 -140 64 -140 60 -52Q0 -34 -60 -52Z", "plum" if i % 2 else "ginger", 10)
            a.gloss(-20, -96, 18, 7)
with Toy("run-podium", 900, 400, 450, 370) as a:
    for x, h, ramp in ((-270, 220, "silver"), (270, 160, "copper"), (0, 320, "gold")):
        a.box(x - 140, -h, 280, h, 22, "wood", 14)
        a.stroke("".join(f"M{x - 130} {-y}H{x + 130}" for y in range(55, h - 40, 55)), "#7C4526", 4, 0.5)
        a.box(x - 152, -h - 14, 304, 48, 20, ramp, 9)
        a.star(x, -h / 2 + 16, 44, ramp)

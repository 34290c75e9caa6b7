"""The other seasons of the pass: each a sky, a shore and things of its own, and a pet that cooks there."""

import random

from clay.numbers import hundredths as n
from clay.ui import RAMP, poly, rrect
from season import cone
from toy import H, Toy, W, backdrop, drips, polar, rect, ring, taper, view_box

TOP = {
    "dog": -246,
    "cat": -236,
    "raccoon": -236,
    "penguin": -250,
    "parrot": -262,
    "turtle": -262,
    "bunny": -226,
    "ghost": -240,
    "clownfish": -176,
}


def mound(a, x, y, r, ramp, lip=0):
    a.solid(
        f"M{x - r * 1.5:.0f} {y + r:.0f}C{x - r * 1.4:.0f} {y - r * 0.5:.0f} {x - r * 0.6:.0f} {y - r:.0f} {x} {y - r:.0f}C{x + r * 0.6:.0f} {y - r:.0f} {x + r * 1.4:.0f} {y - r * 0.5:.0f} {x + r * 1.5:.0f} {y + r:.0f}Z",
        ramp,
        r * 0.16,
        0.18,
        a.round(ramp),
        lip,
    )
    a.gloss(x - r * 0.5, y - r * 0.58, r * 0.24, r * 0.09, 0.6)


def pine(a, x, y, s, snow=True):
    with a.at(x, y, s):
        a.box(-12, -24, 24, 40, 8, "cocoa", 4)
        for i, (w, top) in enumerate(((92, -100), (74, -160), (52, -214))):
            a.solid(poly([(-w, top + 84), (0, top - 30), (w, top + 84)], 16), "pine", 9, 0.2)
            if snow:
                a.path(
                    poly(
                        [
                            (-w * 0.5, top + 26),
                            (0, top - 28),
                            (w * 0.5, top + 26),
                            (w * 0.2, top + 14),
                            (0, top + 30),
                            (-w * 0.22, top + 14),
                        ],
                        9,
                    ),
                    "#FFFFFF",
                    0.92,
                )


def house(a, x, y, s, ramp, roof):
    with a.at(x, y, s):
        a.box(-80, -120, 160, 130, 14, ramp, 10)
        a.solid(poly([(-112, -104), (0, -212), (112, -104)], 16), roof, 12)
        a.path(drips(-104, 104, -150, -108, 7, 18, 3), "#FFFFFF", 0.92)
        a.box(-24, -70, 48, 80, 22, "cocoa", 5)
        a.ball(-50, -70, 13, 13, "lemon")
        a.ball(50, -70, 13, 13, "lemon")


def puff(a, x, y, r, ramp="white"):
    for dx, dy, q in ((-0.95, 0.2, 0.55), (0.95, 0.22, 0.5), (-0.4, -0.22, 0.7), (0.42, -0.12, 0.66), (0, 0.2, 0.8)):
        a.ball(x + dx * r, y + dy * r, q * r, q * r, ramp, 0.1, 0)


def doughnut(a, x, y, r, ramp):
    a.solid(ring(r, r * 0.36, x, y), "bun", r * 0.2)
    a.solid(ring(r * 0.9, r * 0.42, x, y - r * 0.05), ramp, r * 0.14, 0.1)
    for i in range(11):
        x1, y1 = polar(r * 0.66, i * 33, x, y - r * 0.05)
        a.stroke(f"M{n(x1)} {n(y1)}L{n(x1 + r * 0.09)} {n(y1 + r * 0.07 * (-1) ** i)}", ("#FFE27A", "#7FE6E0", "#FFFFFF")[i % 3], r * 0.06)


def palm(a, x, y, s, flip=False):
    with a.at(x, y, s, 0, flip):
        a.solid(taper([(0, 20), (14, -90), (48, -190)], 34, 20), "bun", 7)
        for t in (-112, -74, -30, 18, 60, 100):
            a.leaf(48, -190, 130, t, "leaf", 0.6, 0.12)
        a.ball(36, -176, 15, 15, "cocoa")
        a.ball(62, -172, 14, 14, "cocoa")


def egg(a, x, y, r, ramp, band):
    d = f"M{x} {y - r * 1.3}C{x + r * 0.8} {y - r * 1.2} {x + r * 1.05} {y + r} {x} {y + r}C{x - r * 1.05} {y + r} {x - r * 0.8} {y - r * 1.2} {x} {y - r * 1.3}Z"
    a.solid(d, ramp, r * 0.2, 0.2, a.round(ramp))
    with a.inside(d):
        for q in (-0.35, 0.3):
            a.stroke(
                "M" + "L".join(f"{n(x - r * 1.1 + i * r * 0.22)} {n(y + r * q + (r * 0.1 if i % 2 else -r * 0.1))}" for i in range(11)),
                RAMP[band][2],
                r * 0.13,
            )
    a.gloss(x - r * 0.34, y - r * 0.6, r * 0.2, r * 0.1)


def lantern(a, x, y, s, ramp="tomato"):
    with a.at(x, y, s):
        a.stroke("M0 -70V-130", "#3A1C46", 5)
        a.glow(0, 0, 130, "#FFD98A", 0.8)
        a.ball(0, 0, 54, 62, ramp, 0.2)
        for q in (-26, 0, 26):
            a.stroke(f"M{q} -56Q{q * 1.7} 0 {q} 56", RAMP[ramp][3], 3, 0.6)
        a.box(-26, -74, 52, 16, 6, "gold", 4)
        a.box(-26, 58, 52, 14, 6, "gold", 4)


def planet(a, x, y, r, ramp, band=None):
    a.ball(x, y, r, r, ramp)
    if band:
        with a.at(x, y, 1, -18):
            a.stroke(f"M{-r * 1.5} 0C{-r * 1.2} {r * 0.5} {r * 1.2} {r * 0.5} {r * 1.5} 0", RAMP[band][1], r * 0.17, 0.95)
            a.stroke(f"M{-r * 1.5} 0C{-r * 1.2} {r * 0.5} {r * 1.2} {r * 0.5} {r * 1.5} 0", RAMP[band][3], r * 0.05, 0.6)


def flowers(a, xs, y, ramps):
    for i, x in enumerate(xs):
        r = 46 + i * 7 % 22
        a.stroke(f"M{x} {y}V{y - r * 1.7}", "#2A7F55", 9)
        a.leaf(x, y - 8, r, 46)
        a.leaf(x, y - 16, r, -50)
        a.flower(x, y - r * 1.9, r, ramps[i % len(ramps)])


def snowflake_bay(a):
    for x, y, r in ((60, 430, 190), (820, 440, 120), (1900, 440, 150), (2560, 420, 220)):
        mound(a, x, y, r, "white")
    for x, y, s in (
        (40, 330, 0.9),
        (170, 400, 0.62),
        (780, 400, 0.8),
        (890, 426, 0.5),
        (1850, 400, 0.7),
        (1965, 420, 0.94),
        (2640, 320, 0.9),
    ):
        pine(a, x, y, s)
    a.specks(34, 0, 0, W, 430, 18)


def cloud_bakery(a):
    for x, y, r in ((90, 420, 160), (800, 430, 110), (1900, 430, 130), (2610, 410, 170), (1250, 452, 90)):
        puff(a, x, y, r)
    doughnut(a, 770, 250, 74, "pink")
    doughnut(a, 1930, 240, 92, "mint")
    cone(a, 120, 200, 0.7, -12, "pink", "cream")


def biscuit_village(a):
    for x, y, r, ramp in ((50, 430, 190, "bun"), (830, 440, 120, "ginger"), (1900, 440, 150, "bun"), (2600, 420, 200, "ginger")):
        mound(a, x, y, r, ramp)
    for x, y, s, wall, roof in (
        (90, 330, 0.95, "ginger", "rose"),
        (770, 396, 0.72, "bun", "cocoa"),
        (1860, 392, 0.8, "ginger", "mint"),
        (1995, 420, 0.6, "bun", "rose"),
        (2640, 320, 0.95, "ginger", "rose"),
    ):
        house(a, x, y, s, wall, roof)


def turtle_lagoon(a):
    for x, y, r in ((30, 440, 170), (830, 446, 100), (1910, 444, 130), (2620, 430, 180)):
        mound(a, x, y, r, "lemon")
    for x, y, s, f in ((60, 360, 1.15, False), (850, 400, 0.8, True), (1900, 380, 0.95, True), (2650, 350, 1.1, True)):
        palm(a, x, y, s, f)


def flower_market(a):
    for x, y, r in ((40, 430, 200), (840, 440, 120), (1900, 440, 150), (2600, 420, 210)):
        mound(a, x, y, r, "leaf")
    flowers(a, (20, 120, 700, 790, 890, 1830, 1930, 2020, 2560, 2680), 440, ("rose", "lemon", "pink", "plum", "orange"))


def easter_orchard(a):
    for x, y, r in ((40, 440, 190), (840, 446, 110), (1900, 446, 140), (2610, 430, 200)):
        mound(a, x, y, r, "lime")
    for x, y, r, ramp, band in (
        (70, 320, 84, "pink", "sea"),
        (740, 390, 62, "lemon", "rose"),
        (850, 400, 74, "sea", "lemon"),
        (1850, 390, 72, "mint", "rose"),
        (1965, 402, 62, "pink", "plum"),
        (2650, 320, 88, "lemon", "leaf"),
    ):
        egg(a, x, y, r, ramp, band)


def hot_spring_inn(a):
    for x, y, r in ((40, 440, 180), (840, 446, 110), (1900, 446, 130), (2610, 430, 190)):
        mound(a, x, y, r, "ink")
    house(a, 90, 330, 1, "wine", "ink")
    house(a, 2630, 330, 1, "wine", "ink")
    for x in (760, 880, 1850, 1980):
        lantern(a, x, 250 + x % 40, 0.8)
    for x in (700, 1300, 2060):
        a.stroke(f"M{x} 430C{x - 40} 370 {x + 50} 340 {x} 270", "#FFFFFF", 26, 0.3, 9)


def starlight_cruise(a):
    planet(a, 90, 180, 100, "orange", "lemon")
    planet(a, 800, 330, 74, "mint")
    planet(a, 1920, 250, 96, "pink", "ice")
    planet(a, 2620, 360, 130, "plum")
    a.specks(60, 0, 0, W, 440, 17)
    for x, y, r in ((640, 110, 26), (1010, 330, 20), (1760, 120, 28), (2080, 400, 20), (300, 60, 22)):
        a.twinkle(x, y, r, "#FFF3BF")


def midnight_snack(a):
    rnd = random.Random(8)
    for x in range(0, W, 124):
        if 560 < x < 2080 and not (700 < x < 900 or 1800 < x < 2000):
            continue
        h = rnd.uniform(150, 290)
        a.box(x, 450 - h, 112, h, 12, "ink", 8)
        for r in range(int(h / 54) - 1):
            for c in (20, 66):
                a.path(rrect(x + c, 450 - h + 26 + r * 52, 26, 30, 6), "#FFD98A" if rnd.random() < 0.6 else "#4A3F7A", 0.95)
    for x in (700, 860, 1850, 2010):
        lantern(a, x, 220 + x % 50, 0.8, "orange")
    a.specks(40, 0, 0, W, 240, 14)
    a.ball(1660, 120, 60, 60, "lemon", 0, 0)


def picnic_week(a):
    for x, y, r in ((40, 430, 200), (840, 440, 120), (1900, 440, 150), (2600, 420, 210)):
        mound(a, x, y, r, "leaf")
    for x, y, w in ((760, 120, 330), (2010, 90, 280), (60, 110, 300), (2600, 170, 260)):
        a.put("ui/cloud-1", x, y, w, opacity=0.9)
    flowers(a, (60, 720, 850, 1840, 1980, 2660), 440, ("lemon", "white", "rose"))


# Name: sky from above, the ground from the horizon down, what stands there, the cook with his coat, the colour of his band, his spoon
SEASONS = {
    104: (("#3767C8", "#78B0F0", "#CDEBFF", "#FFF4E4"), ("#F2FBFF", "#B5DCF5", "#6C9FD8", "#3A62A8"), snowflake_bay, "penguin", "", "sea"),
    105: (("#8A6BE0", "#EE9FDD", "#FFD0E6", "#FFF3D8"), ("#FFF0FA", "#E3C4F2", "#A98FE0", "#6A55B8"), cloud_bakery, "ghost", "", "pink"),
    106: (("#E87A44", "#FFB160", "#FFDD9A", "#FFF4D0"), ("#FFE3AE", "#E8A860", "#B06A38", "#6E3A26"), biscuit_village, "dog", "", "tomato"),
    107: (
        ("#188FBF", "#58CBD6", "#BDF3DE", "#FFF8D0"),
        ("#8CF5DF", "#2FC4C8", "#1584A8", "#12507F"),
        turtle_lagoon,
        "turtle",
        "",
        "orange",
    ),
    108: (("#3F9FE8", "#92DCF5", "#DDF8E6", "#FFF7C8"), ("#C9F08A", "#72C25A", "#2F8F55", "#1C5F50"), flower_market, "parrot", "", "lime"),
    109: (("#F58ABB", "#FFC0D6", "#FFE6D8", "#FFFBE0"), ("#DDF7A0", "#94D06A", "#4FA462", "#2A6F58"), easter_orchard, "bunny", "", "rose"),
    110: (("#4E3284", "#B4598C", "#FF9C78", "#FFE0A8"), ("#BDF3EA", "#62BFC4", "#2F7F98", "#2A4672"), hot_spring_inn, "cat", "", "wine"),
    111: (
        ("#171349", "#37298A", "#7A50BE", "#F09CCB"),
        ("#8F8CF0", "#5358C8", "#2F2F92", "#1A1858"),
        starlight_cruise,
        "clownfish",
        "",
        "plum",
    ),
    112: (
        ("#14122F", "#2C2866", "#6E3E90", "#EA8A5C"),
        ("#7A5AA8", "#493A80", "#2C2458", "#17133A"),
        midnight_snack,
        "raccoon",
        "",
        "orange",
    ),
    "mini": (
        ("#3FA9EE", "#9ADEF8", "#E2F9F0", "#FFFBDC"),
        ("#C4EE84", "#7CC85C", "#3F9A58", "#236850"),
        picnic_week,
        "cat",
        "#FFD07A #FB9F3A #D2661F #8E3A22>#F1EFFA #B9B6D2 #7E7AA0 #4B4770",
        "leaf",
    ),
}

for name, (sky, ground, things, pet, coat, band) in SEASONS.items():
    with backdrop(f"pass-back-{name}") as a:
        a.wash(*sky, h=450)
        a.glow(1365, 430, 900, "#FFF8D0", 0.6 if sky[0] < "#2" else 0.85, 420)
        a.rays(1365, 440, "#FFFFFF", 0.18, 22, 1300)
        things(a)
        a.wash(*ground, y=440, h=H - 440)
        a.glow(1365, 465, 700, "#FFFFFF", 0.6, 46)
    with Toy(f"pass-mascot-{name}", 860, 720, 430, 660) as a:
        vx, vy, vw, vh = view_box(f"pet/{pet}-happy")
        size = min(1.85, 434 / -TOP[pet]) if pet != "clownfish" else 2.2  # the hat must fit
        ground_y, middle = 24 - (vy + vh) * size, -(vx + vw / 2) * size
        a.spoon(-250, -170, 1, -16, "silver")
        a.put(f"pet/{pet}-happy", 0, 24, vw * size, foot=True, swap=list(zip(*(side.split() for side in coat.split(">")))) if coat else ())
        a.toque(middle, ground_y + TOP[pet] * size + 26, 0.52, turn=-7, band=band)

# Where the stages slide under the tickets.
with Toy("pass-shade", 90, 262, 0, 131) as a:
    a.path(rect(0, -131, 90, 262), a.grad([(0, "#3A1230", 0.42), (0.3, "#3A1230", 0.2), (1, "#3A1230", 0)], 0, 0, 1, 0))

"""The emojis of the guild chat; names limit it to these."""

import sys

from clay.files import ART, write
from clay.ui import RAMP, ellipse, poly, rrect
from emoji.faces import drop, face
from meta.toy import Toy, heart, polar, ring, scallop, smooth, taper, view_box

SIZE = 280
HOME = ART / "emoji"


class Sticker(Toy):
    def __init__(self, name):
        super().__init__(name, SIZE, SIZE)

    def __exit__(self, *error):
        self.close()
        if len(sys.argv) < 2 or self.name in sys.argv[1:]:
            write(HOME / f"{self.name}.svg", self.text())

    def hearts(self, *places):
        for x, y, s, rot in places:
            with self.at(x, y, 1, rot):
                self.solid(heart(0, 0, s), "tomato", s * 0.24)
                self.gloss(-s * 0.4, -s * 0.3, s * 0.2, s * 0.12)

    def zzz(self, x, y):
        for i, s in enumerate((1.3, 0.95, 0.65)):
            with self.at(x + i * 24, y - i * 26, s, -8):
                self.stroke("M-13 -14H13L-13 14H13", "#FFFFFF", 15)
                self.stroke("M-13 -14H13L-13 14H13", "#2269A8", 7)

    def sparks(self, *places):
        for x, y, r in places:
            self.twinkle(x, y, r + 5, "#FFFFFF")
            self.twinkle(x, y, r, "#FFC02E")

    def steam(self, x, y, s=1):
        for dx, k in ((-20, 1), (16, 0.8)):
            self.path(
                taper(
                    [
                        (x + dx * s, y),
                        (x + (dx - 10) * s, y - 22 * k * s),
                        (x + (dx + 9) * s, y - 46 * k * s),
                        (x + dx * s, y - 70 * k * s),
                    ],
                    16 * s,
                    3 * s,
                ),
                "#FFFFFF",
                0.95,
                1,
            )
            self.stroke(
                smooth(
                    [
                        (x + dx * s, y),
                        (x + (dx - 10) * s, y - 22 * k * s),
                        (x + (dx + 9) * s, y - 46 * k * s),
                        (x + dx * s, y - 66 * k * s),
                    ],
                    False,
                ),
                "#C3CCDB",
                3,
                0.8,
            )


def hand(a, x, y, s=1, turn=0, thumb=False, flip=False):
    with a.at(x, y, s, turn, flip):
        if thumb:
            a.solid("M-8 -18C-12 -58 18 -62 18 -34L16 -16Z", "bun", 6)
            a.box(-26, -20, 54, 46, 20, "bun", 7)
            for i in (0, 1):
                a.stroke(f"M6 {-4 + i * 14}H22", RAMP["bun"][4], 3.5, 0.6)
        else:
            for q in (-26, -6, 16):
                a.tube(f"M{q * 0.5:.0f} 0L{q} -38", "bun", 17, 0.1)
            a.tube("M-10 6L-38 -8", "bun", 16, 0.1)
            a.ball(0, 4, 26, 25, "bun", 0.2, 0)


def bun(a, mood, tilt=0, hat=True, ramp="bun", y=0):
    """A bun that cooks."""
    a.ground(0, 122, 74, 0.28)
    with a.at(0, y + 30, 0.84, tilt):
        d = "M-104 40C-108 -32 -62 -72 0 -72C62 -72 108 -32 104 40C100 92 54 108 0 108C-54 108 -100 92 -104 40Z"
        a.solid(d, ramp, 24, 0.3, a.round(ramp))
        with a.inside(d):
            a.path(ellipse(0, 122, 96, 40), RAMP[ramp][0], 0.45, 14)
        a.gloss(-66, -18, 20, 9, 0.8, -42)
        if hat:
            a.toque(0, -54, 0.34)
        else:
            for x, sy, r in ((-40, -50, 20), (-6, -60, -10), (34, -52, -26), (-20, -36, 60), (18, -38, 30)):
                with a.at(x, sy, 1, r):
                    a.path(ellipse(0, 0, 8, 4.5), "#FFF3D0")
                    a.path(ellipse(1, 1.5, 7, 3), "#E8B868", 0.6)
        face(a, 0, 22, 1, mood)


# 1: the bun, for everybody
with Sticker("101") as a:
    bun(a, "hello", -4)
    hand(a, 108, 14, 0.9, 18)
with Sticker("102") as a:
    bun(a, "laugh", 8)
    drop(a, -112, 8, 0.9, 50)
    drop(a, 112, 0, 0.9, -40)
with Sticker("103") as a:
    bun(a, "love")
    a.hearts((-112, -52, 20, -18), (114, -70, 26, 16), (98, -8, 13, 8))
with Sticker("104") as a:
    bun(a, "wink", -7)
    hand(a, 104, 66, 1, 8, True)
with Sticker("105") as a:
    bun(a, "cool", 5)
    a.sparks((104, -54, 22), (-112, -20, 14))
with Sticker("106") as a:
    bun(a, "cry", y=2)
with Sticker("107") as a:
    bun(a, "cross", ramp="tomato")
    a.steam(-104, -40, 0.8)
    a.steam(104, -40, 0.8)
with Sticker("108") as a:
    bun(a, "sleep", -8, False)
    a.zzz(62, -66)
with Sticker("109") as a:
    bun(a, "shock", hat=False, y=4)
    a.toque(8, -60, 0.2, turn=16)
    a.stroke("M-58 -50L-70 -64M64 -44L78 -58", "#FFB52E", 7)
with Sticker("110") as a:
    bun(a, "stars")
    a.sparks((-112, -50, 20), (114, -44, 26), (100, -96, 14))
with Sticker("111") as a:
    bun(a, "please")
    [hand(a, q * 22, 94, 0.62, q * -14, flip=q < 0) for q in (-1, 1)]
with Sticker("112") as a:
    bun(a, "yum", 4)
    a.fork(-118, 44, 0.42, -14, "silver")
    a.spoon(118, 44, 0.42, 14, "silver")
with Sticker("113") as a:
    bun(a, "oops", -10)
    drop(a, 96, -30, 1, 10)
with Sticker("114") as a:
    bun(a, "kiss", 6)
    a.hearts((74, 44, 20, 14), (112, 8, 13, 20))
with Sticker("115") as a:
    bun(a, "joy", hat=False)
    d = poly([(-44, -20), (44, -20), (8, -104)], [10, 10, 8])
    a.solid(d, "plum", 11)
    with a.inside(d):
        [a.stroke(f"M-70 {v}L70 {v - 34}", "#FFD45C", 9) for v in (-12, -38, -64)]
    a.ball(8, -100, 14, 14, "tomato")
    for x, v, c, r in (
        (-108, -70, "#F2688F", 20),
        (-84, -112, "#35A9D8", 60),
        (84, -104, "#4FB35A", -30),
        (112, -52, "#FFB52E", 50),
        (62, -128, "#F0523D", 10),
        (-120, -20, "#4FB35A", 0),
    ):
        with a.at(x, v, 1, r):
            a.box(
                -11, -5, 22, 10, 4, {"#F2688F": "rose", "#35A9D8": "sea", "#4FB35A": "leaf", "#FFB52E": "honey", "#F0523D": "tomato"}[c], 3
            )
with Sticker("116") as a:
    bun(a, "sad", -5, y=2)
    drop(a, -52, 62, 0.66)

# 2: what stands in every kitchen, for everybody
with Sticker("201") as a:
    a.star(0, 6, 128)
    a.gloss(-26, -74, 20, 9, 0.8, -64)
    face(a, 0, 10, 0.88, "joy", 34)
    a.sparks((108, -66, 18))
with Sticker("202") as a:
    a.solid(heart(0, 12, 114), "tomato", 24, 0.3)
    a.gloss(-62, -50, 26, 13, 0.85, -36)
    face(a, 0, -4, 0.95, "glad")
with Sticker("203") as a:
    a.ground(0, 112, 92, 0.3)
    a.tube("M86 14C134 6 132 74 76 70", "sea", 20)
    a.solid("M-90 -22H90C92 60 64 108 0 108C-64 108 -92 60 -90 -22Z", "sea", 20, fill=a.barrel("sea"))
    a.solid(ellipse(0, -24, 91, 24), "sea", 6, 0)
    a.sunk(ellipse(0, -23, 77, 17), "#4A2622", "#8A5238", "#2E1518", 5)
    face(a, -4, 36, 0.88, "calm")
    a.steam(0, -42)
with Sticker("204") as a:
    a.ground(0, 112, 96, 0.3)
    a.solid("M-58 26H58L42 106Q0 118 -42 106Z", "rose", 12, fill=a.barrel("rose"))
    for x in (-34, -12, 12, 34):
        a.stroke(f"M{x} 40L{x * 0.76:.0f} 108", "#B83A70", 4, 0.5)
    a.solid(
        "M-92 30C-112 -6 -76 -24 -70 -34C-66 -66 -34 -66 -26 -82C-14 -112 22 -108 26 -80C62 -74 60 -44 66 -32C104 -22 106 12 90 30C60 46 -60 46 -92 30Z",
        "pink",
        20,
    )
    a.ball(2, -104, 20, 20, "tomato")
    a.stroke("M6 -122Q12 -136 26 -136", "#2A7F55", 5)
    face(a, 0, -12, 0.82, "yum")
with Sticker("205") as a:
    a.solid(
        smooth([(-104, 10), (-92, -64), (-30, -92), (34, -78), (96, -62), (108, 14), (82, 76), (16, 100), (-60, 92)]), "white", 15, 0.32
    )
    a.ball(4, 2, 70, 66, "honey")
    face(a, 4, 2, 0.72, "hello")
with Sticker("206") as a:
    a.solid(
        "M-108 20C-108 -54 -56 -66 0 -60C56 -66 108 -54 108 20C106 82 60 110 0 110C-60 110 -106 82 -108 20Z",
        "tomato",
        26,
        0.32,
        a.round("tomato"),
    )
    for t in (-74, -38, 0, 38, 74):
        a.leaf(0, -52, 52, t, "leaf", 0.8)
    a.tube("M0 -56Q2 -80 16 -92", "leaf", 13)
    face(a, 0, 28, 1, "cross")
    a.gloss(-74, -20, 20, 10, 0.8, -40)
with Sticker("207") as a:
    a.solid(
        "M0 -112C20 -74 104 -50 104 24C104 82 58 110 0 110C-58 110 -104 82 -104 24C-104 -50 -20 -74 0 -112Z",
        "plum",
        24,
        0.3,
        a.round("plum"),
    )
    for q in (-1, 1):
        a.stroke(f"M0 -96C{q * 24} -52 {q * 70} -24 {q * 74} 30", "#EEDAFF", 4, 0.5)
    for t in (-24, 2, 26):
        a.leaf(0, -96, 46, t, "lime", 0.5)
    face(a, 0, 26, 0.95, "cry")
with Sticker("208") as a:
    a.ground(0, 112, 100, 0.3)
    a.solid("M-100 -14H100C104 60 76 108 0 108C-76 108 -104 60 -100 -14Z", "copper", 22, fill=a.round("copper"))
    for q in (-1, 1):
        a.tube(f"M{q * 98} 4C{q * 132} 0 {q * 132} 40 {q * 94} 40", "gold", 15)
    a.solid(ellipse(0, -16, 104, 24), "copper", 7, 0.2)
    a.sunk(ellipse(0, -16, 88, 15), "#FF9A2C", "#FFD45C", "#A84A30", 5)
    for x, r in ((-50, "leaf"), (-8, "tomato"), (42, "lemon")):
        a.ball(x, -22, 14, 12, r)
    face(a, 0, 40, 0.92, "joy")
    a.steam(0, -40, 1.1)
with Sticker("209") as a:
    a.solid("M-50 10H50L8 122Q0 132 -8 122Z", "ginger", 10, 0.28)
    with a.inside("M-50 10H50L8 122Q0 132 -8 122Z"):
        [a.stroke(f"M{x} 0L{x + 70} 130M{x + 60} 0L{x - 10} 130", "#96502A", 4, 0.6) for x in range(-110, 60, 26)]
    a.solid(
        "M-74 16C-96 -8 -84 -28 -74 -36C-84 -112 84 -112 74 -36C84 -28 96 -8 74 16C64 34 48 10 34 24C18 40 4 14 -10 28C-26 40 -34 14 -48 24C-60 30 -70 26 -74 16Z",
        "mint",
        20,
        0.2,
        a.round("mint"),
    )
    for x, v, c in ((-40, -70, "rose"), (4, -84, "lemon"), (42, -66, "tomato"), (-58, -46, "lemon")):
        a.ball(x, v, 7, 7, c, 0.1)
    face(a, 0, -28, 0.8, "cool")
with Sticker("210") as a:
    a.solid(ring(112, 36, 0, 6), "ginger", 20, 0.34, a.round("ginger"))
    d = scallop(100, 12, 0.12, 0, 0)
    a.solid(d, "rose", 14, 0.2)
    for i, c in enumerate(("lemon", "sea", "white", "lime", "sea", "white", "lemon", "lime", "sea", "lemon")):
        with a.at(*polar(82, i * 36 + 12), 1, i * 67):
            a.box(-10, -4.5, 20, 9, 4, c, 2, 0.1)
    face(a, 0, -4, 0.88, "kiss")
with Sticker("211") as a:
    a.solid(
        "M-24 -66C-70 -60 -88 8 -68 62C-52 110 6 134 60 108C86 94 74 78 52 78C-2 76 46 -20 40 -54C34 -76 0 -78 -24 -66Z", "tomato", 22, 0.32
    )
    a.gloss(-54, -10, 12, 30, 0.7, 12)
    a.tube("M6 -70Q6 -98 34 -110", "leaf", 17)
    a.solid("M-34 -56C-30 -86 46 -90 48 -50Q30 -62 8 -50Q-14 -46 -34 -56Z", "leaf", 7)
    face(a, -14, 10, 0.7, "oops", 32)
    a.solid("M104 66C128 40 112 12 98 -6C100 18 84 16 86 -8C62 14 62 46 80 66Z", "orange", 7)
    a.solid("M98 62C110 48 102 34 94 24C88 38 78 46 86 62Z", "lemon", 4, 0)
with Sticker("212") as a:
    a.ground(0, 116, 62, 0.3)
    a.toque(0, 108, 0.5)
    face(a, 0, 42, 0.66, "wink")
    a.sparks((-108, 60, 16), (104, 40, 20))

# 3: pets, for those who wear their picture
for i, pet in enumerate(("dog", "cat", "bunny", "penguin", "raccoon", "parrot", "turtle", "ghost")):
    vx, vy, vw, vh = view_box(f"pet/{pet}-happy")
    w = min(216, 236 * vw / vh)
    with Sticker(f"3{i * 2 + 1:02}") as a:
        a.ground(0, 122, w * 0.4, 0.26)
        a.put(f"pet/{pet}-happy", -8, 126, w, foot=True)
        a.hearts((104, -84, 22, 16), (82, -40, 12, 4))
    with Sticker(f"3{i * 2 + 2:02}") as a:
        vx, vy, vw, vh = view_box(f"pet/{pet}")
        w = min(180, 196 * vw / vh)
        a.ground(-20, 122, w * 0.4, 0.26)
        a.put(f"pet/{pet}", -20, 126, w, -3, foot=True)
        with a.at(26, -28, 0.82):
            a.solid(
                "M48 -128H112Q132 -128 132 -108V-86Q132 -66 112 -66H92L74 -46L76 -66H48Q30 -66 30 -86V-108Q30 -128 48 -128Z",
                "white",
                7,
                0.3,
            )
            a.stroke("M68 -110V-92M92 -110V-92" if i % 2 else "M81 -114V-94", "#F0523D", 10)
            a.path("".join(ellipse(x, -79, 6) for x in ((68, 92) if i % 2 else (81,))), "#F0523D")

# 4: fruit, likewise
for i, fruit in enumerate(("strawberry", "lemon", "apple", "pineapple", "melon", "plum")):
    name = f"runner-{fruit}"
    with Sticker(f"4{i * 2 + 1:02}") as a:
        a.ground(0, 122, 70, 0.26)
        a.put(f"{name}-idle", 0, 126, 220, foot=True)
        a.sparks((-108, -76, 18), (108, -90, 24))
    with Sticker(f"4{i * 2 + 2:02}") as a:
        for v, w in ((10, 60), (44, 84), (78, 56)):
            a.path(taper([(-130, v), (-130 + w * 0.5, v), (-130 + w, v)], 4, 10), "#8FE0F0", 0.9)
        a.put(f"{name}-run1", 20, 126, 220, 6, foot=True)

# What somebody sent whose game is newer
with Sticker("000") as a:
    a.solid(rrect(-104, -96, 208, 192, 54), "sea", 20, 0.32)
    a.gloss(-62, -66, 30, 11, 0.8, -10)
    face(a, 0, -12, 1, "glad")
    a.sparks((104, -92, 20))

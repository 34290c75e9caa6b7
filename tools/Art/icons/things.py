"""Icons, each in a square of SIZE."""

import math

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, Art, ellipse, poly, rrect, star
from ui.kit import EO, PORCELAIN, capsule, chef_hat, coin_face, ring_path, white

SIZE = 300
DRAWINGS = {}
WHITE = ["#FFFFFF", "#FFFFFF", "#FBF6FF", "#DDD0EC", "#A38ABD"]
ICE = ["#FFFFFF", "#F2FDFF", "#B5ECFA", "#6CC0EC", "#2269A8"]
FIRE = ["#FFE0A0", "#FF9D4A", "#F5602F", "#CE2F36", "#8A1B3A"]
SKIN = ["#FFF3E6", "#FFE0C4", "#FBC59E", "#EBA37E", "#B86A5A"]
GOLD = ["#FFFBD8", "#FFE884", "#FFC933", "#F09E18", "#A9560F"]
INK = "#3A1C66"


class Icon(Art):
    def __init__(self):
        super().__init__(SIZE, SIZE)

    def shadow(self, d, k, *more):
        """Short, so that it ends within the square."""
        super().shadow(d, min(k, 7), *more)


def icon(draw):
    DRAWINGS[draw.__name__.replace('_', '-')] = draw
    return draw


def polar(x, y, r, degrees):
    return x + r * math.cos(math.radians(degrees)), y + r * math.sin(math.radians(degrees))


def through(points):
    return "M" + "L".join(f"{n(x)} {n(y)}" for x, y in points)


def patterned(a, d, ramp, k, pattern, **more):
    """A volume whose pattern lies under its light."""
    a.shadow(d, 10, 0.28)
    a.path(d, RAMP[ramp][2] if isinstance(ramp, str) else ramp[2])
    a.open(a.clip(d))
    pattern()
    a.close()
    a.clay(d, ramp, k, shadow=0, fill="none", **more)


def recess(a, d, fill, shade, k=5):
    a.path(d, fill)
    a.open(a.clip(d))
    a.path(a.outside(d), shade, 0.55, k, f"translate({n(k * 0.5)} {n(k * 1.3)})", EO)
    a.close()


def twinkle(a, x, y, r):
    a.path(star(x, y, r, 0.3, 4, 0.1, 0.3), "#FFFFFF")


def dial(a, x, y, r, ramp, minute, hour=None):
    recess(a, ellipse(x, y, r), a.grad([(0, "#FFFFFF"), (1, "#FFEFD6")]), RAMP[ramp][4])
    if hour is None:
        (x1, y1), (x2, y2) = polar(x, y, r * 0.86, -90), polar(x, y, r * 0.86, minute)
        a.path(f"M{x} {y}L{n(x1)} {n(y1)}A{n(r * 0.86)} {n(r * 0.86)} 0 0 1 {n(x2)} {n(y2)}Z", RAMP["honey"][1])
    for mark in range(0, 360, 30):
        a.path(ellipse(*polar(x, y, r * 0.78, mark), 3.5 if mark % 90 else 6), RAMP[ramp][3], 0.5 if mark % 90 else 1)
    if hour is not None:
        a.clay(capsule(x, y, *polar(x, y, r * 0.44, hour), 15), "night", 3)
    a.clay(capsule(x, y, *polar(x, y, r * 0.64, minute), 13), "night" if hour else "tomato", 3)
    a.clay(ellipse(x, y, 12), "honey", 4)


# ---------------------------------------------------------------- boosters
@icon
def lollipop(a):
    x, y, r = 170, 112, 98
    a.clay(capsule(140, 170, 78, 270, 24), WHITE, 6)

    def whirl():
        for turn, colour in enumerate(("#FFF8EA", "#FFC23E", "#FFF8EA", None, "#FFF8EA", "#4FC3E8", "#FFF8EA", None)):
            edge = lambda start: [polar(x, y, r * 1.05 * t / 24, start + t * 8) for t in range(25)]
            begin, end = turn * 45 + (22 if turn % 2 == 0 else 0), turn * 45 + (45 if turn % 2 == 0 else 67)
            if colour:
                a.path(through(edge(begin) + [polar(x, y, r * 1.3, (begin + end) / 2 + 192)] + edge(end)[::-1]) + "Z", colour)

    patterned(a, ellipse(x, y, r), "rose", 15, whirl, light=0.55)
    a.gloss(x - 44, y - 58, 30, 11, 0.85, -38, 3)
    a.open(transform="rotate(30 114 214)")
    for side in -1, 1:
        a.clay(poly([(114, 214), (114 + side * 56, 186), (114 + side * 56, 242)], [4, 20, 20]), "sea", 7)
    a.clay(ellipse(114, 214, 15, 17), "sea", 6)
    a.close()


def sweet(a, x, y, s, turn, ramp):
    a.open(transform=f"translate({x} {y}) rotate({turn}) scale({s}) translate(-150 -150)")
    for side in -1, 1:
        at = lambda dx, dy: (150 + side * dx, 150 + dy)
        a.clay(poly([at(50, -8), at(112, -48), at(106, -16), at(118, 0), at(106, 16), at(112, 48), at(50, 8)], 12), ramp, 8)
        for dy in -15, 15:
            a.stroke(through([at(68, dy * 0.3), at(98, dy)]), RAMP[ramp][4], 4, 0.35)
    patterned(
        a,
        ellipse(150, 150, 66, 54),
        ramp,
        12,
        lambda: [a.stroke(f"M{p + 22} 88Q{p - 14} 140 {p - 8} 212", "#FFF8EA", 15) for p in (108, 148, 188)],
    )
    a.gloss(126, 118, 22, 8, 0.85, -20, 2.5)
    a.close()


@icon
def sweets(a):
    sweet(a, 106, 84, 0.82, -28, "sea")
    sweet(a, 198, 118, 0.8, 38, "leaf")
    sweet(a, 144, 204, 1.1, -12, "tomato")


@icon
def bell(a):
    a.clay(rrect(139, 62, 22, 50, 6), "steel", 5)
    a.clay(rrect(116, 44, 68, 28, 14), "tomato", 7)
    a.clay("M42 218C42 138 90 94 150 94C210 94 258 138 258 218Z", "honey", 18)
    a.gloss(100, 138, 34, 11, 0.8, -42, 3)
    a.clay(rrect(22, 208, 256, 44, 20), "sea", 10)
    for side in -1, 1:
        a.stroke(f"M{150 + side * 86} 86Q{150 + side * 110} 102 {150 + side * 120} 128", RAMP["honey"][2], 10)


@icon
def drink(a):
    a.stroke("M160 110L178 40L226 26", RAMP["tomato"][3], 20)
    a.stroke("M158 108L176 38L225 24", RAMP["tomato"][1], 11)
    cup = poly([(66, 100), (234, 100), (212, 278), (88, 278)], [6, 6, 30, 30])
    patterned(a, cup, "sea", 15, lambda: a.path("M50 150Q100 132 150 150T250 150V226Q200 244 150 226T50 226Z", "#FFF8EA"))
    a.clay(ellipse(150, 188, 32), "honey", 6)
    for turn in range(0, 180, 60):
        a.stroke(through([polar(150, 188, 23, turn), polar(150, 188, -23, turn)]), "#FFF3BF", 4)
    a.clay(rrect(54, 82, 192, 34, 16), WHITE, 8)
    a.gloss(94, 170, 6, 40, 0.5, -6)


@icon
def cup(a):
    """Tea for a break; its steam rises in the panel."""
    a.clay(ellipse(146, 252, 122, 26), WHITE, 8)
    a.clay(ring_path(232, 158, 48, 27), "rose", 8)
    a.clay("M36 104H248C248 176 222 248 172 250H112C62 248 36 176 36 104Z", "rose", 16)
    for x, y in (76, 176), (142, 196), (206, 176):
        a.path(star(x, y, 17, 0.5, 5), "#FFF8EA", 0.95)
    a.clay(ellipse(142, 104, 108, 34), WHITE, 7)
    a.path(ellipse(142, 106, 92, 25), a.grad([(0, "#B5652F"), (1, "#E7A458")]))
    a.path(ellipse(120, 102, 34, 7), "#FFDFA6", 0.7, 2)
    a.gloss(66, 150, 8, 26, 0.6, 12, 2.5)


@icon
def purse(a):
    a.clay("M118 96C104 76 84 52 96 36C108 24 124 44 136 38C146 22 166 22 174 38C186 44 200 26 212 38C222 54 200 78 186 96Z", "plum", 10)
    a.clay("M120 92C70 120 32 170 34 216C36 262 84 276 152 276C220 276 268 262 270 216C272 170 234 120 184 92Z", "plum", 20)
    a.gloss(88, 150, 30, 10, 0.55, -52)
    a.clay(rrect(106, 82, 92, 24, 12), "honey", 6)
    a.open(transform="translate(42 84)")
    coin_face(a, 110, 62, RAMP["honey"], chef_hat(110, 110, 54))
    a.close()


def flame_path(x, y, s):
    """(x, y): the middle of its foot."""
    p = lambda *v: " ".join(f"{n(x + dx * s)} {n(y + dy * s)}" for dx, dy in zip(v[::2], v[1::2]))
    return (
        f"M{p(0, 0)}C{p(-62, 0, -102, -40, -100, -96)}C{p(-99, -126, -86, -152, -68, -174)}C{p(-62, -180, -57, -178, -55, -171)}"
        f"C{p(-53, -162, -49, -155, -42, -151)}C{p(-42, -198, -18, -238, 18, -258)}C{p(27, -262, 32, -257, 31, -249)}"
        f"C{p(28, -198, 102, -172, 101, -96)}C{p(100, -40, 62, 0, 0, 0)}Z"
    )


@icon
def flame(a):
    a.clay(flame_path(150, 280, 1.03), FIRE, 17)
    a.clay(flame_path(150, 266, 0.62), "honey", 9, shadow=0, shade=0.15, direction=(0.5, 1, 0.5, -0.4))
    a.path(ellipse(150, 228, 26, 30), "#FFF8D8", 0.95, 5)
    a.gloss(80, 170, 24, 7, 0.55, -72)


@icon
def snowflake(a):
    arms = ""
    for turn in range(-90, 270, 60):
        fork = polar(150, 146, 72, turn)
        arms += through([(150, 146), polar(150, 146, 118, turn)]) + through(
            [polar(*fork, 38, turn - 52), fork, polar(*fork, 38, turn + 52)]
        )
    a.stroke(arms, SHADOW, 38, 0.3, 6, "translate(2 9)")
    a.stroke(arms, ICE[4], 38)
    a.stroke(arms, ICE[3], 28)
    a.stroke(arms, ICE[1], 17, transform="translate(-1.5 -2.5)")
    a.clay(poly([polar(150, 146, 36, turn) for turn in range(-90, 270, 60)], 8), ICE, 7)


def bolt(a, x, y, s):
    d = poly([(x + dx * s, y + dy * s) for dx, dy in ((34, -100), (-56, 16), (-6, 16), (-30, 100), (58, -22), (8, -22))], 7)
    a.shadow(d, 12, 0.35)
    a.stroke(d, "#FFFFFF", 15)
    a.clay(d, "honey", 8, shadow=0)


@icon
def turbo(a):
    for x, s in (72, 0.42), (192, 0.42), (132, 0.5):
        a.clay(flame_path(x, 282, s), FIRE, 8, shadow=0.15)
        a.path(flame_path(x, 276, s * 0.56), "#FFD978")
    a.clay(capsule(220, 146, 278, 112, 30), "wood", 7)
    a.clay("M20 140C22 190 62 216 132 216C202 216 242 190 244 140Z", "sea", 14)
    a.clay(ellipse(132, 140, 114, 50), "steel", 6, shadow=0)
    recess(a, ellipse(132, 140, 101, 40), RAMP["night"][2], RAMP["night"][4], 7)
    a.clay("M60 142C58 122 92 114 120 118C150 110 196 122 196 144C196 164 160 170 128 167C96 172 62 162 60 142Z", WHITE, 5)
    a.clay(ellipse(112, 138, 26, 18), "honey", 6)
    bolt(a, 190, 84, 0.72)


@icon
def extinguisher(a):
    hose = "M150 70C96 56 68 84 66 146"
    a.stroke(hose, RAMP["night"][3], 19)
    a.stroke(hose, RAMP["night"][1], 7, 0.9, 1.5, "translate(-2 -2)")
    a.clay(poly([(54, 134), (80, 134), (96, 214), (36, 214)], 10), "night", 8)
    a.clay(capsule(168, 46, 238, 24, 18), "honey", 5)
    a.clay(capsule(168, 62, 236, 66, 18), "steel", 5)
    a.clay(rrect(146, 34, 50, 66, 14), "steel", 8)
    body = "M106 150C106 108 134 86 171 86C208 86 236 108 236 150V252Q236 280 208 280H134Q106 280 106 252Z"
    patterned(a, body, "tomato", 18, lambda: a.path("M100 156Q171 170 242 156V236Q171 250 100 236Z", "#FFF8EA"))
    a.clay(flame_path(171, 234, 0.25), FIRE, 4, shadow=0)
    a.path(flame_path(171, 231, 0.13), "#FFD978")
    a.gloss(136, 120, 20, 8, 0.8, -48, 2.5)


@icon
def music_box(a):
    a.stroke("M96 116V100Q96 80 118 80H168Q190 80 190 100V116", RAMP["wood"][3], 16)
    for x in 56, 190:
        a.clay(rrect(x, 252, 40, 26, 10), "wood", 5)
    a.clay(rrect(20, 108, 246, 156, 44), "sea", 17)
    a.clay(ellipse(98, 186, 57), "honey", 7)
    recess(a, ellipse(98, 186, 45), "#FFF1DA", RAMP["honey"][4])
    for y, half in (162, 22), (178, 32), (194, 32), (210, 22):
        a.path(capsule(98 - half, y, 98 + half, y, 7), RAMP["wood"][2])
    recess(a, rrect(168, 136, 76, 44, 14), "#FFF8EA", RAMP["sea"][4], 3)
    a.path(capsule(214, 146, 214, 172, 6), RAMP["tomato"][2])
    for x in 185, 227:
        a.clay(ellipse(x, 214, 17), "tomato" if x > 200 else WHITE, 5)
    a.gloss(62, 124, 24, 6, 0.7, -14, 2)
    notes = ellipse(206, 86, 19, 16) + ellipse(262, 72, 19, 16) + "M213 86V26L281 10V72H269V34L225 45V86Z"
    a.stroke(notes, "#FFFFFF", 11)
    a.path(notes, a.grad([(0, RAMP["rose"][2]), (1, RAMP["rose"][3])]))


@icon
def alarm_clock(a):
    for side in -1, 1:
        a.clay(capsule(150 + side * 52, 236, 150 + side * 78, 270, 26), "honey", 6)
        a.open(transform=f"rotate({side * 34} 150 168)")
        a.clay(capsule(150, 20, 150, 70, 17), "steel", 4)
        a.clay("M100 70C100 40 122 24 150 24C178 24 200 40 200 70Q150 60 100 70Z", "honey", 10)
        a.close()
    a.clay(ellipse(150, 168, 104), "tomato", 15)
    dial(a, 150, 168, 78, "tomato", -30, -140)
    a.gloss(92, 102, 24, 6, 0.75, -42, 2)


@icon
def stopwatch(a):
    a.clay(capsule(208, 94, 232, 68, 30), "honey", 6)
    a.clay(rrect(136, 34, 28, 40, 4), "steel", 5)
    a.clay(rrect(114, 14, 72, 32, 14), "tomato", 7)
    a.clay(ellipse(150, 170, 110), "sea", 15)
    dial(a, 150, 170, 83, "sea", 20)
    a.gloss(88, 100, 24, 6, 0.75, -42, 2)


@icon
def clover(a):
    a.stroke("M150 140Q160 230 204 272", RAMP["leaf"][3], 20)
    a.stroke("M148 138Q158 228 202 270", RAMP["leaf"][1], 7, 0.8, 1.5)
    for turn in 35, 125, 215, 305:
        at = lambda x, y: "{:.1f} {:.1f}".format(*polar(150, 138, math.hypot(x, y), math.degrees(math.atan2(y, x)) + turn))
        a.clay(
            f"M{at(4, 0)}C{at(30, -26)} {at(62, -62)} {at(96, -58)}C{at(132, -54)} {at(136, -10)} {at(108, 0)}"
            f"C{at(136, 10)} {at(132, 54)} {at(96, 58)}C{at(62, 62)} {at(30, 26)} {at(4, 0)}Z",
            "leaf",
            12,
        )
        a.stroke(f"M{at(22, 0)}L{at(80, 0)}", RAMP["leaf"][0], 6, 0.6)
    a.gloss(84, 66, 18, 7, 0.7, -40, 2)
    twinkle(a, 248, 52, 26)


# ---------------------------------------------------------------- signs
@icon
def television(a):
    for x, y in (100, 30), (206, 24):
        a.stroke(f"M150 84L{x} {y}", RAMP["steel"][3], 10)
        a.clay(ellipse(x, y, 14), "honey", 5)
    for x in 62, 198:
        a.clay(rrect(x, 244, 40, 32, 12), "honey", 6)
    a.clay(rrect(22, 74, 256, 186, 48), "plum", 16)
    recess(a, rrect(46, 96, 208, 138, 32), a.grad([(0, "#D8F8FC"), (1, "#5CC4EC")]), INK)
    a.clay(poly([(120, 120), (200, 165), (120, 210)], 16), "tomato", 8)
    a.gloss(82, 118, 20, 7, 0.9, -24, 2)


@icon
def key(a):
    a.open(transform="translate(148 152) rotate(-45) translate(-150 -150)")
    bit = poly([(110, 124), (298, 124), (298, 218), (264, 218), (264, 196), (246, 196), (246, 218), (212, 218), (212, 176), (110, 176)], 13)
    a.clay(bit, GOLD, 9, shade=0.4)
    a.clay(ring_path(78, 150, 82, 28), GOLD, 12, shade=0.4)
    a.gloss(84, 88, 30, 9, 0.9, 4, 2)
    a.close()


@icon
def order_ground(a):
    recess(a, rrect(0, 0, SIZE, SIZE, 30), a.grad([(0, "#CFC6EC"), (1, "#E2DAF4")]), "#8A74BC", 4)


@icon
def rose(a):
    a.clay("M150 150Q168 220 146 288L130 286Q148 220 134 150Z", "leaf", 7)
    for q in (-1, 1):
        a.clay(
            f"M{146 + q * 4} {232 - q * 12}Q{146 + q * 26} {186 - q * 10} {146 + q * 82} {196 - q * 14}Q{146 + q * 60} {244 - q * 12} {146 + q * 4} {232 - q * 12}Z",
            "leaf",
            8,
        )
    a.clay("M146 196C60 196 50 118 72 62Q92 90 112 46Q130 78 148 28Q168 78 188 46Q206 90 226 62C246 118 236 196 146 196Z", "rose", 15)
    a.clay("M148 186C88 182 88 118 104 88Q126 112 148 74Q172 112 194 88C208 118 208 182 148 186Z", "tomato", 12)
    a.path(
        "M126 128C126 100 172 100 172 128C172 152 138 154 138 134C138 122 158 122 158 134",
        "none",
        0.55,
        0,
        "",
        ' stroke="#8A1B3A" stroke-width="8" stroke-linecap="round"',
    )
    a.gloss(94, 112, 10, 24, 0.7, 12)


@icon
def easter_egg(a):
    egg = "M150 22C214 22 252 118 252 178C252 244 208 282 150 282C92 282 48 244 48 178C48 118 86 22 150 22Z"

    def bands():
        for y, colour in ((84, "#FF9438"), (214, "#2FA7E0")):
            a.path(f"M30 {y}H270V{y + 40}H30Z", colour)
        a.path("M30 146" + "".join(f"L{30 + 20 * i + 10} {178 if i % 2 == 0 else 146}" for i in range(12)) + "H270V196H30Z", "#F2688F")
        for x in range(64, 260, 34):
            a.path(ellipse(x, 104, 8), "#FFFFFF")
            a.path(ellipse(x + 8, 234, 9), "#FFE27A")

    patterned(a, egg, GOLD, 26, bands)
    a.gloss(104, 96, 14, 34, 0.8, 24)


@icon
def padlock(a):
    shackle = "M96 150V96C96 22 204 22 204 96V150"
    a.stroke(shackle, RAMP["steel"][4], 40)
    a.stroke(shackle, RAMP["steel"][2], 30, transform="translate(-1 -2)")
    a.stroke(shackle, "#FFFFFF", 9, 0.9, 2, "translate(-5 -5)")
    a.clay(rrect(48, 122, 204, 156, 40), "honey", 16)
    recess(a, "M136 202A25 25 0 1 1 164 202L170 240Q150 248 130 240Z", RAMP["honey"][4], "#54291D", 4)
    a.gloss(90, 142, 24, 7, 0.8, -14, 2)


HEART = "M150 270C118 250 20 188 20 110C20 60 56 32 93 32C121 32 140 49 150 68C160 49 179 32 207 32C244 32 280 60 280 110C280 188 182 250 150 270Z"


@icon
def like(a):
    a.clay(HEART, "rose", 18)
    a.gloss(74, 80, 28, 14, 0.85, -38, 4)


@icon
def broken_heart(a):
    crack = "M150 20L150 68L126 114L172 150L134 196L150 232L150 290"
    for side in -1, 1:
        a.open(transform=f"translate({150 + side * 5} 264) rotate({side * 8}) scale(.88) translate(-150 -270)")
        a.open(a.clip(f"{crack}H{150 + side * 160}V20Z"))
        a.clay(HEART, "tomato", 18, shadow=0)
        a.open(a.clip(HEART))
        a.stroke(crack, RAMP["tomato"][4], 12, 0.7, 3)
        a.close()
        a.gloss(74, 80, 28, 14, 0.85, -38, 4)
        a.close()
        a.close()


@icon
def backpack(a):
    a.stroke("M120 62C120 14 180 14 180 62", RAMP["wood"][3], 18)
    for x in 26, 222:
        a.clay(rrect(x, 166, 52, 96, 22), "honey", 8)
    a.clay("M56 136C56 78 94 50 150 50C206 50 244 78 244 136V240Q244 278 206 278H94Q56 278 56 240Z", "sea", 18)
    a.clay(rrect(90, 192, 120, 70, 22), "honey", 8)
    a.path(capsule(108, 214, 192, 214, 6), RAMP["honey"][4], 0.6)
    a.clay("M54 126C54 76 94 46 150 46C206 46 246 76 246 126Q246 160 206 164H94Q54 160 54 126Z", "tomato", 13)
    for x in 106, 194:
        a.clay(rrect(x - 14, 132, 28, 46, 10), GOLD, 5)
    a.gloss(100, 78, 24, 8, 0.75, -28, 2.5)


@icon
def trophy(a):
    for x in 68, 232:
        a.clay(ring_path(x, 92, 48, 29), "honey", 6)
    a.clay(poly([(134, 160), (166, 160), (166, 206), (190, 232), (110, 232), (134, 206)], 10), "honey", 7)
    a.clay("M68 40H232C232 130 202 180 150 180C98 180 68 130 68 40Z", GOLD, 17)
    a.clay(rrect(58, 22, 184, 30, 15), GOLD, 7)
    a.clay(star(150, 108, 38), "tomato", 6)
    a.clay(rrect(82, 226, 136, 52, 16), "plum", 9)
    a.path(rrect(118, 243, 64, 17, 6), GOLD[1])
    a.gloss(96, 88, 26, 7, 0.8, 74, 2)


@icon
def scissors(a):
    for side in 1, -1:
        at = lambda dx, y: (150 + side * dx, y)
        a.clay(poly([at(-78, 14), at(-24, 76), at(42, 190), at(16, 204), at(-40, 130)], [8, 40, 6, 6, 40]), "steel", 7)
        a.clay(ring_path(*at(60, 226), 52, 26), "tomato", 9)
    a.clay(ellipse(150, 150, 15), GOLD, 5)


@icon
def van(a):
    cab = "M170 104H222Q240 104 250 122L276 168Q284 180 284 196V216Q284 232 268 232H170Z"
    a.clay(cab, "tomato", 11)
    recess(a, poly([(206, 120), (232, 120), (258, 168), (206, 168)], 8), "#B5ECFA", RAMP["sea"][4], 3)
    a.clay(rrect(16, 62, 176, 170, 28), PORCELAIN, 13)
    a.clay(ellipse(104, 134, 46), "sea", 7)
    a.path(chef_hat(104, 136, 50), "#FFFFFF")
    a.clay(ellipse(276, 194, 9, 12), GOLD, 3)
    for x in 76, 226:
        a.clay(ellipse(x, 234, 36), "night", 8)
        a.clay(ellipse(x, 234, 16), "steel", 4)


@icon
def menu(a):
    for y in 70, 146, 222:
        white(a, capsule(58, y, 242, y, 50), 10)


def cook(a):
    """Head and shoulders; the shoulders leave the square below."""
    a.clay("M38 320C38 252 84 232 150 232C216 232 262 252 262 320Z", WHITE, 14)
    for y in 276, 296:
        a.path(ellipse(176, y, 5) + ellipse(124, y, 5), RAMP["sea"][3])
    a.clay(poly([(104, 228), (196, 228), (150, 280)], 14), "tomato", 7)
    for side in -1, 1:
        a.clay(ellipse(150 + side * 74, 180, 15, 18), SKIN, 5)
    a.clay(rrect(76, 104, 148, 138, 60), SKIN, 13)
    for side in -1, 1:
        x = 150 + side * 31
        a.clay(
            f"M{150 + side * 76} 172Q{150 + side * 82} 130 {150 + side * 66} 116L{150 + side * 14} 120Q{150 + side * 34} 146 {150 + side * 62} 146Z",
            "wood",
            5,
            shadow=0.15,
        )
        a.path(ellipse(150 + side * 48, 200, 15, 10), "#F2688F", 0.5, 4)
        a.path(ellipse(x, 176, 10.5, 13.5), "#3A1B1D")
        a.path(ellipse(x - 3, 171, 4.2) + ellipse(x + 4, 182, 2), "#FFFFFF")
    a.clay(ellipse(150, 192, 9, 7), SKIN, 3, shadow=0.2)
    mouth = "M130 205Q150 211 170 205Q166 228 150 228Q134 228 130 205Z"
    a.path(mouth, "#7D1B3A")
    a.open(a.clip(mouth))
    a.path(ellipse(150, 228, 13, 9), "#F2688F")
    a.close()
    a.clay("M92 112C48 104 50 42 100 44C112 6 188 6 200 44C250 42 252 104 208 112Z", WHITE, 12)
    for x in 124, 176:
        a.stroke(f"M{x} 96Q{x + (x - 150) * 0.3} 78 {x + (x - 150) * 0.2} 64", WHITE[3], 5)
    a.clay("M86 102Q150 88 214 102Q220 118 214 134Q150 120 86 134Q80 118 86 102Z", WHITE, 6)


@icon
def avatar(a):
    a.path(f"M0 0H{SIZE}V{SIZE}H0Z", a.radial([(0, "#D8F8FC"), (1, "#5CC4EC")], 0.5, 0.45, 0.7))
    a.open(transform="translate(150 164) scale(.94) translate(-150 -164)")
    cook(a)
    a.close()

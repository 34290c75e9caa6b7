import math

from clay.people import blob, ell, mir, rrect
from people.body import HR
from people.hair import scallop
from people.outfit import GOLD, W, bit, btn, clipg, endg, flower, furry, leaf, over, star
from people.ramps import HAIR, PLUM, SKIN, A, B, C

H = {}  # name -> draw ; hats sit over the hair; hair above HATLINE is cut away
X = {}


def hat(fn):
    H[fn.__name__.replace("_", "-")] = fn
    return fn


def ext(fn):
    X[fn.__name__.replace("_", "-")] = fn
    return fn


def hshadow(a, d, dy=10, opacity=0.3):
    a.soft(
        d,
        PLUM,
        6,
        opacity,
        clip=blob(mir([(0, -404), (76, -388), (110, -340), (113, -280), (102, -226), (66, -188), (0, -174)])),
        transform=f"translate(2 {dy})",
    )


def shine(a, x, y, rx, ry, turn, d, opacity=0.55, sd=5):
    a.soft(ell(x, y, rx, ry, turn), "#FFFFFF", sd, opacity, clip=d)


@hat
def cap_(a):
    d = blob(
        [
            (-124, -336, 0.5),
            (-122, -384),
            (-84, -436),
            (0, -456),
            (84, -436),
            (122, -384),
            (124, -336, 0.5),
            (60, -322),
            (0, -318),
            (-60, -322),
        ]
    )
    a.clay(d, A, size=110)
    for s in (-1, 1):
        a.softline(f"M0 -454C{s * 50} -440 {s * 70} -380 {s * 64} -326", A[3], 2.6, 1.1, 0.4, clip=d)
    f = blob([(-62, -328), (-66, -380), (-40, -428), (0, -446), (40, -428), (66, -380), (62, -328), (0, -320)])
    a.clay(f, B, size=80, highlight=0.7)
    st = star(0, -378, 25, 0.52)
    bit(a, st, C, 26, 0.25)
    btn(a, 0, -455, 8, A)
    v = blob(
        [
            (-112, -338, 0.5),
            (-60, -350),
            (0, -354),
            (60, -350),
            (112, -338, 0.5),
            (104, -308),
            (56, -292),
            (0, -287),
            (-56, -292),
            (-104, -308),
        ]
    )
    hshadow(a, v, 13, 0.35)
    a.clay(v, A, size=50, highlight=0.8)
    a.softline("M-96 -322C-50 -306 50 -306 96 -322", A[3], 2.4, 1, 0.45, clip=v)
    shine(a, -40, -334, 40, 7, -4, v, 0.4)
    shine(a, -78, -404, 18, 8, -48, d, 0.45)


@hat
def beanie(a):
    d = blob([(-118, -340, 0.5), (-116, -392), (-78, -440), (0, -460), (78, -440), (116, -392), (118, -340, 0.5), (0, -326)])
    a.clay(d, A, size=110)
    for k in range(-5, 6):
        a.softline(f"M{k * 6} -456C{k * 18} -436 {k * 22} -390 {k * 22} -336", A[3], 3, 1.3, 0.34, clip=d)
    c = scallop(0, -470, 28, 26, 9, 0.06)
    a.soft(c, PLUM, 4, 0.3, transform="translate(2 6)")
    a.clay(c, B, size=46, highlight=0.9)
    shine(a, -9, -480, 9, 6, -30, c, 0.6, 3)
    r = blob(
        [
            (-126, -366, 0.6),
            (-60, -378),
            (0, -381),
            (60, -378),
            (126, -366, 0.6),
            (128, -336),
            (118, -318, 0.6),
            (60, -330),
            (0, -333),
            (-60, -330),
            (-118, -318, 0.6),
            (-128, -336),
        ]
    )
    hshadow(a, r, 10)
    a.clay(r, B, size=44, highlight=0.8)
    for k in range(-8, 9):
        a.softline(f"M{k * 14.4} -380V-322", B[3], 2.6, 1, 0.35, clip=r)
    shine(a, -70, -412, 22, 9, -45, d, 0.4)


@hat
def beret(a):
    d = blob(
        [
            (-128, -356),
            (-136, -392),
            (-98, -428),
            (-20, -446),
            (64, -436),
            (124, -404),
            (140, -366),
            (118, -340),
            (60, -344),
            (0, -340),
            (-60, -336),
            (-104, -334),
        ]
    )
    b = blob(
        [
            (-114, -330, 0.6),
            (-60, -346),
            (0, -350),
            (60, -350),
            (114, -338, 0.6),
            (116, -322, 0.6),
            (60, -332),
            (0, -332),
            (-60, -328),
            (-114, -314, 0.6),
        ]
    )
    hshadow(a, b, 8)
    a.clay(b, A, size=20)
    a.soft(d, PLUM, 4, 0.3, transform="translate(0 5)")
    a.clay(d, A, size=100, highlight=0.8)
    a.clay(rrect(-2, -460, 10, 20, 5), A, size=12)
    shine(a, -62, -412, 38, 11, -18, d, 0.45, 7)


@hat
def straw(a):
    br = blob([(-172, -334), (-120, -362), (0, -374), (120, -362), (172, -334), (120, -310), (0, -300), (-120, -310)])
    hshadow(a, br, 16, 0.4)
    a.clay(br, B, size=60, highlight=0.8)
    clipg(a, br)
    for k in (1, 0.8, 0.62):
        a.path(ell(0, -338, 168 * k, 35 * k), "none", stroke=B[3], stroke_width=2.2, opacity=0.28)
    endg(a)
    d = blob([(-100, -342, 0.5), (-100, -390), (-72, -432), (0, -448), (72, -432), (100, -390), (100, -342, 0.5), (0, -330)])
    a.clay(d, B, size=100)
    clipg(a, d)
    for y in (-430, -414, -398, -382):
        a.line(f"M-110 {y + 8}Q0 {y - 8} 110 {y + 8}", B[3], 2, 0.25)
    endg(a)
    r = blob([(-101, -372, 0.5), (0, -360), (101, -372, 0.5), (102, -344, 0.5), (0, -331), (-102, -344, 0.5)])
    bit(a, r, A, 26, 0.25)
    flower(a, 70, -354, 22, C[1], "#FFF8EC", 6, 1, 10)
    flower(a, 70, -354, 10, "#FFF8EC", C[2], 6, 1, 10)
    shine(a, -52, -412, 24, 10, -30, d, 0.5)


@hat
def fur(a):
    d = blob([(-110, -366, 0.6), (-104, -412), (-62, -446), (0, -456), (62, -446), (104, -412), (110, -366, 0.6), (0, -350)])
    a.clay(d, A, size=90)
    for s in (-1, 1):
        blob([(s * 98, -340), (s * 124, -330), (s * 136, -286), (s * 130, -232), (s * 112, -222), (s * 102, -244), (s * 104, -290)])
        furry(a, [(s * 110, -318, 17), (s * 119, -298, 18), (s * 122, -276, 18), (s * 121, -254, 17), (s * 117, -236, 14)], B, 0.25, 5)
    P = [(k * 26, -352 + abs(k) * 1.8 - (4 - abs(k)) * 1.2, 25) for k in range(-4, 5)]
    r = "".join(ell(x, y, q) for x, y, q in P)
    hshadow(a, r, 10)
    furry(a, P, B, 0)
    shine(a, -50, -428, 24, 8, -20, d, 0.45)


@hat
def captain(a):
    d = blob(
        [(-116, -370), (-142, -404), (-118, -434), (-60, -452), (0, -462), (60, -452), (118, -434), (142, -404), (116, -370), (0, -356)]
    )
    a.clay(d, W, size=90, highlight=0.9)
    a.softline("M-130 -412C-60 -432 60 -432 130 -412", W[3], 3, 1.6, 0.35, clip=d)
    b = blob([(-118, -378, 0.6), (0, -390), (118, -378, 0.6), (119, -338, 0.6), (0, -350), (-119, -338, 0.6)])
    bit(a, b, A, 34, 0.3)
    v = blob(
        [
            (-108, -340, 0.5),
            (-50, -352),
            (0, -354),
            (50, -352),
            (108, -340, 0.5),
            (94, -314),
            (50, -300),
            (0, -296),
            (-50, -300),
            (-94, -314),
        ]
    )
    hshadow(a, v, 12, 0.35)
    a.clay(v, ("#6A6480", "#322C44", "#1B1728", "#0E0A16"), size=44, highlight=0.8)
    shine(a, -36, -334, 36, 6, -4, v, 0.5, 4)
    p = "M-108 -344C-50 -356 50 -356 108 -344"
    a.line(p, GOLD[2], 9)
    a.line(p, GOLD[0], 4.5, 1, ' transform="translate(-.5 -1.2)"')
    em = ell(0, -384, 27, 25)
    bit(a, em, GOLD, 34, 0.3)
    k = "M0 -396V-370M-9 -390H9M-15 -380C-14 -368 14 -368 15 -380"
    a.line(k, "#7A4A18", 4.6)
    a.path(ell(0, -398, 4.2), "none", stroke="#7A4A18", stroke_width=3)
    shine(a, -74, -426, 30, 9, -16, d, 0.9)


@hat
def helmet(a):
    d = blob(
        [
            (-124, -322, 0.5),
            (-128, -372),
            (-96, -432),
            (0, -460),
            (96, -432),
            (128, -372),
            (124, -322, 0.5),
            (100, -326),
            (56, -340),
            (0, -344),
            (-56, -340),
            (-100, -326),
        ]
    )
    hshadow(a, d, 10)
    a.clay(d, A, size=120, highlight=0.9)
    clipg(a, d)
    a.path("M-20 -470H20L24 -330H-24Z", B[1])
    endg(a)
    over(a, d, A[2], A[3], None, 0.45)
    for s in (-1, 1):
        p = f"M{s * 112} -330C{s * 116} -280 {s * 100} -220 {s * 30} -176"
        a.line(p, "#4A4358", 6.5)
        a.line(p, "#7D7690", 2.5, 1, ' transform="translate(-1 -1)"')
    g = blob([(-100, -352, 0.5), (0, -372), (100, -352, 0.5), (104, -326), (50, -330), (0, -334), (-50, -330), (-104, -326)])
    bit(a, g, ("#D9F4FF", "#86C7E8", "#4C86B8", "#2B4E80"), 30, 0.3)
    shine(a, -50, -346, 30, 5, -5, g, 0.8, 2.5)
    shine(a, -60, -420, 34, 13, -32, d, 0.7, 6)


@hat
def turban(a):
    d = blob(
        [
            (-112, -306, 0.5),
            (-130, -350),
            (-122, -410),
            (-70, -456),
            (0, -468),
            (70, -456),
            (122, -410),
            (130, -350),
            (112, -306, 0.5),
            (88, -330),
            (44, -356),
            (0, -376, 0.5),
            (-44, -356),
            (-88, -330),
        ]
    )
    hshadow(a, d, 9)
    a.clay(d, A, size=100, highlight=0.7)
    for s in (-1, 1):
        for k in range(4):
            a.softline(
                f"M{s * 4} {-384 - k * 20}C{s * 50} {-380 - k * 18} {s * 96} {-350 - k * 17} {s * (128 - k * 2)} {-326 - k * 24}",
                A[3],
                3.4,
                1.5,
                0.42,
                clip=d,
            )
            a.softline(
                f"M{s * 4} {-379 - k * 20}C{s * 50} {-375 - k * 18} {s * 96} {-345 - k * 17} {s * (128 - k * 2)} {-321 - k * 24}",
                A[0],
                3,
                1.5,
                0.5,
                clip=d,
            )
    m = blob([(-26, -372, 0.4), (0, -392), (26, -372, 0.4), (14, -350), (0, -342, 0.4), (-14, -350)])
    a.clay(m, A, size=30)
    btn(a, 0, -384, 10, GOLD)
    shine(a, -60, -430, 28, 10, -30, d, 0.4, 6)


@hat
def headscarf(a):
    """covers the hair completely: leave hair-front and hair-back away"""
    o = blob(mir([(0, -424), (72, -408), (122, -350), (131, -276), (122, -206), (98, -160), (50, -140), (0, -136)]))
    i = blob(mir([(0, -368), (54, -356), (89, -312), (97, -262), (89, -218), (56, -188), (0, -177)]))
    a.raw(f'<path d="{i}" fill="none" stroke="{PLUM}" stroke-width="14" opacity=".26" {a.blur(6)}/>')
    cid = a.id("c")
    a.defs.append(f'<clipPath id="{cid}"><path d="{o}{i}" clip-rule="evenodd"/></clipPath>')
    a.raw(f'<g clip-path="url(#{cid})">')
    a.clay(o, A, size=110, highlight=0.8)
    a.raw(
        f'<g {a.blur(4)}><path d="{i}" fill="none" stroke="{A[0]}" stroke-width="9" opacity=".75" transform="translate(0 -3)"/></g><g {a.blur(2.4)}><path d="{i}" fill="none" stroke="{A[3]}" stroke-width="6" opacity=".6"/></g>'
    )
    a.softline("M-108 -236C-112 -330 -60 -396 10 -402", A[3], 3.4, 1.7, 0.35)
    a.softline("M110 -230C114 -320 76 -380 20 -398", A[3], 3.4, 1.7, 0.35)
    a.soft(ell(-60, -384, 34, 11, -35), "#FFFFFF", 7, 0.4)
    a.raw('</g>')
    dr = blob(
        [
            (-84, -178, 0.6),
            (-102, -160),
            (-96, -122),
            (-44, -96),
            (16, -90),
            (74, -106),
            (104, -136),
            (104, -170),
            (88, -186, 0.5),
            (52, -160),
            (0, -150),
            (-50, -158),
        ]
    )
    a.soft(dr, PLUM, 7, 0.35, transform="translate(0 8)")
    a.clay(dr, A, size=60)
    a.softline("M-92 -148C-50 -116 30 -110 96 -140", A[3], 3.4, 1.6, 0.4, clip=dr)
    a.softline("M-90 -166C-40 -134 40 -134 98 -162", A[3], 3.2, 1.6, 0.35, clip=dr)
    btn(a, 92, -168, 8, C)


@hat
def party(a):
    d = blob([(-62, -384, 0.5), (-8, -500, 0.4), (8, -500, 0.4), (62, -384, 0.5), (0, -366)])
    hshadow(a, d, 10, 0.3)
    a.clay(d, A, size=80)
    clipg(a, d)
    for y in (-478, -446, -412, -378):
        a.line(f"M-80 {y + 12}Q0 {y + 22} 80 {y - 18}", C[1], 11)
    endg(a)
    over(a, d, A[2], A[3], None, 0.45)
    c = scallop(0, -504, 18, 17, 8, 0.1)
    a.clay(c, B, size=30, highlight=0.9)
    shine(a, -24, -420, 6, 24, 16, d, 0.5, 4)


@hat
def felt(a):
    br = blob([(-152, -340), (-110, -352), (0, -366), (110, -352), (152, -340), (112, -318), (0, -308), (-112, -318)])
    hshadow(a, br, 14, 0.35)
    a.clay(br, A, size=44, highlight=0.8)
    d = blob(
        [(-98, -346, 0.5), (-94, -400), (-62, -440), (-24, -436), (0, -426), (24, -436), (62, -440), (94, -400), (98, -346, 0.5), (0, -332)]
    )
    a.clay(d, A, size=90, highlight=0.8)
    a.softline("M-6 -428C-2 -410 2 -410 6 -428", A[3], 5, 2.4, 0.5, clip=d)
    r = blob([(-98, -374, 0.5), (0, -362), (98, -374, 0.5), (99, -346, 0.5), (0, -333), (-99, -346, 0.5)])
    bit(a, r, B, 24, 0.3)
    fe = blob([(66, -350, 0.3), (86, -392), (118, -430, 0.3), (112, -384), (82, -346, 0.4)])
    bit(a, fe, C, 24, 0.3)
    a.softline("M70 -350C86 -384 100 -404 114 -424", C[3], 2.2, 0.7, 0.6)
    shine(a, -60, -414, 20, 8, -35, d, 0.45)


@hat
def witch(a):
    d = blob(
        [(-96, -344, 0.5), (-66, -420), (-34, -490), (14, -536, 0.5), (62, -520, 0.5), (40, -486), (58, -424), (96, -344, 0.5), (0, -328)]
    )
    br = blob([(-178, -330), (-118, -356), (0, -368), (118, -356), (178, -330), (120, -306), (0, -296), (-120, -306)])
    hshadow(a, br, 16, 0.4)
    a.clay(br, A, size=60, highlight=0.8)
    a.clay(d, A, size=100, highlight=0.8)
    a.softline("M-44 -452C-10 -438 24 -444 46 -462", A[3], 4, 1.8, 0.45, clip=d)
    a.softline("M-4 -508C16 -498 32 -502 44 -512", A[3], 3, 1.4, 0.4, clip=d)
    r = blob([(-99, -378, 0.5), (0, -364), (99, -378, 0.5), (100, -346, 0.5), (0, -331), (-101, -346, 0.5)])
    bit(a, r, B, 26, 0.25)
    k = rrect(-22, -382, 44, 44, 9)
    bit(a, k, C, 26, 0.3)
    a.path(rrect(-10, -370, 20, 20, 4), B[2])
    shine(a, -50, -430, 9, 34, 22, d, 0.5, 5)


@hat
def pumpkin(a):
    d = blob(
        [
            (-122, -330, 0.5),
            (-136, -378),
            (-108, -432),
            (-50, -452),
            (0, -446),
            (50, -452),
            (108, -432),
            (136, -378),
            (122, -330, 0.5),
            (60, -318),
            (0, -314),
            (-60, -318),
        ]
    )
    hshadow(a, d, 12, 0.35)
    st = blob([(-14, -440), (-16, -474), (8, -498, 0.4), (30, -492, 0.4), (16, -468), (18, -440)])
    a.clay(st, B, size=26)
    a.clay(d, A, size=110)
    for q in (-1, 1):
        for w in (34, 84):
            a.softline(f"M{q * 8} -446C{q * (w + 16)} -430 {q * (w + 26)} -360 {q * w} -318", A[3], 4.4, 2, 0.42, clip=d)
    l = blob([(14, -448, 0.4), (52, -478), (88, -470, 0.4), (66, -442)])
    a.clay(l, B, size=22)
    shine(a, -74, -404, 26, 11, -40, d, 0.55)


@hat
def cupcake(a):
    r = blob([(-104, -372, 0.5), (0, -360), (104, -372, 0.5), (92, -318, 0.5), (0, -306), (-92, -318, 0.5)])
    hshadow(a, r, 10, 0.35)
    a.clay(r, B, size=50)
    for q in range(-4, 5):
        a.softline(f"M{q * 23} -366L{q * 20} -312", B[3], 3.4, 1.3, 0.45, clip=r)
    for x, y, w, h in ((0, -384, 124, 34), (0, -420, 94, 32), (0, -454, 58, 28)):
        e = ell(x, y, w, h)
        a.soft(e, PLUM, 4, 0.2, transform="translate(0 5)")
        a.clay(e, A, size=56, highlight=0.9)
        shine(a, x - w * 0.45, y - 8, w * 0.2, 6, -12, e, 0.7, 3)
    b = ell(6, -492, 23, 23)
    bit(a, b, C, 28, 0.3)
    shine(a, -1, -500, 7, 5, -30, b, 0.8, 2)


# ------------------------------------------------------------------- on the face and in the hair
def rim(a, d, col, w, lens=None, opacity=0.3):
    if lens:
        a.path(d, lens, opacity=opacity)
    a.softline(d, PLUM, w, 2.5, 0.3)
    a.line(d, col[2], w)
    a.line(d, col[1], w * 0.72, 1, ' transform="translate(-.4 -.6)"')
    a.line(d, col[0], w * 0.24, 0.9, ' transform="translate(-1 -1.4)"')


@ext
def glasses_round(a):
    for s in (-1, 1):
        a.line(f"M{s * 76} -268L{s * 104} -274", C[2], 5.5)
        rim(a, ell(s * 45, -261, 31), C, 6, "#FFFFFF", 0.16)
        a.line(f"M{s * 45 - 16} -276L{s * 45 - 6} -284", '#FFFFFF', 4.5, 0.7)
    a.line("M-15 -266Q0 -275 15 -266", C[2], 6)
    a.line("M-15 -267Q0 -276 15 -267", C[1], 3)


@ext
def glasses_square(a):
    for s in (-1, 1):
        a.line(f"M{s * 78} -276L{s * 104} -278", C[2], 6.5)
        rim(a, rrect(s * 46 - 32, -288, 64, 50, 17), C, 7.5, "#FFFFFF", 0.16)
        a.line(f"M{s * 46 - 20} -270L{s * 46 - 9} -280", '#FFFFFF', 4.5, 0.7)
    a.line("M-14 -272Q0 -279 14 -272", C[2], 7)
    a.line("M-14 -273Q0 -280 14 -273", C[1], 3.4)


@ext
def glasses_sun(a):
    a.line("M-16 -276Q0 -284 16 -276", C[2], 8)
    a.line("M-16 -277Q0 -285 16 -277", C[1], 4)
    for s in (-1, 1):
        a.line(f"M{s * 78} -280L{s * 104} -280", C[2], 7.5)
        d = blob([(s * 13, -284), (s * 46, -292), (s * 80, -288), (s * 82, -262), (s * 62, -236), (s * 36, -238), (s * 16, -258)])
        a.soft(d, PLUM, 4, 0.35, transform="translate(1 5)")
        a.clay(d, ("#7A6FA0", "#3A3154", "#1E1830", "#0F0A1C"), size=40, highlight=0.5)
        a.soft(ell(s * 46 - 13, -276, 12, 6, turn=-20), "#FFFFFF", 2.2, 0.75, clip=d)
        a.line(d, C[2], 6)
        a.line(d, C[1], 3.4, 1, ' transform="translate(-.4 -.8)"')


@ext
def glasses_reading(a):
    """low on the nose"""
    for s in (-1, 1):
        d = blob([(s * 18, -250, 0.5), (s * 62, -250, 0.5), (s * 62, -232), (s * 40, -222), (s * 18, -232)])
        rim(a, d, C, 5.4, "#FFFFFF", 0.25)
        a.line(f"M{s * 63} -248L{s * 104} -262", C[2], 4)
    a.line("M-17 -244Q0 -252 17 -244", C[2], 5)


@ext
def monocle(a):
    rim(a, ell(45, -261, 31), GOLD, 7, "#FFFFFF", 0.2)
    a.line("M30 -274L40 -284", "#FFFFFF", 4.5, 0.7)
    p = "M70 -242C92 -220 84 -190 66 -160"
    a.line(p, GOLD[2], 3.4)
    a.line(p, GOLD[0], 1.4)


@ext
def headphones(a):
    p = "M-116 -276C-126 -470 126 -470 116 -276"
    a.softline(p, PLUM, 16, 4, 0.3)
    a.line(p, A[3], 19)
    a.line(p, A[2], 17)
    a.line(p, A[1], 12, 1, ' transform="translate(-1.5 -2)"')
    a.raw(f'<g {a.blur(2)}>')
    a.line("M-100 -340C-84 -410 -30 -426 10 -424", A[0], 5, 0.9)
    a.raw('</g>')
    for s in (-1, 1):
        bit(a, rrect(s * 112 - 13, -304, 26, 70, 13), B, 26, 0.3)
        bit(a, rrect(s * 126 - 14, -310, 28, 82, 14), A, 30, 0.35)
        shine(a, s * 126 - 4, -292, 4, 12, 0, rrect(s * 126 - 14, -310, 28, 82, 14), 0.6, 2)


@ext
def flower_(a):
    x, y = 92, -336
    for r in (150, 60):
        leaf(a, x, y, 40, r, "#4FB35B")
    for k in range(5):
        t = math.radians(k * 72 - 90)
        e = ell(x + math.cos(t) * 19, y + math.sin(t) * 19, 15.5, 15.5)
        a.soft(e, PLUM, 3, 0.2, transform="translate(1 3)")
        a.clay(e, A, size=24, highlight=0.9)
    btn(a, x, y, 8.5, C)


@ext
def bow(a):
    x, y = -74, -392
    a.group(f"translate({x} {y}) rotate(-22)")
    for s in (-1, 1):
        d = blob([(s * 4, -6, 0.5), (s * 34, -25), (s * 46, -2), (s * 34, 22), (s * 4, 6, 0.5)])
        bit(a, d, A, 34, 0.35)
        a.softline(f"M{s * 8} 0Q{s * 20} -3 {s * 30} -8", A[3], 2.6, 1, 0.5)
    bit(a, rrect(-10, -12, 20, 24, 8), A, 18)
    a.end()


@ext
def earrings(a):
    for s in (-1, 1):
        btn(a, s * 110, -234, 5, GOLD)
        d = ell(s * 110, -218, 9.5)
        a.path(d, "none", stroke=GOLD[2], stroke_width=5)
        a.path(d, "none", stroke=GOLD[0], stroke_width=2.2, transform="translate(-.6 -.8)")


@ext
def pearls(a):
    for k in range(11):
        t = k / 10
        x = -36 + 72 * t
        y = -170 + (1 - (2 * t - 1) ** 2) * 26
        btn(a, x, y, 6, W)


@ext
def scarf(a):
    d = blob([(-50, -186, 0.6), (0, -178), (50, -186, 0.6), (58, -164), (44, -148), (0, -140), (-44, -148), (-58, -164)])
    t = blob([(18, -156, 0.4), (46, -158, 0.4), (54, -74, 0.3), (22, -70, 0.3)])
    bit(a, t, A, 28, 0.35)
    clipg(a, t)
    a.line("M10 -96L60 -100", B[1], 9)
    endg(a)
    bit(a, d, A, 34, 0.35)
    a.softline("M-50 -168Q0 -156 50 -168", A[3], 3, 1.3, 0.4, clip=d)
    bit(a, blob([(14, -160), (34, -168), (48, -158), (40, -142), (20, -142)]), A, 22, 0.3)


# ------------------------------------------------------------------- beards (hair ramp)
@ext
def moustache(a):
    for s in (-1, 1):
        d = blob(
            [(s * 1, -228, 0.5), (s * 16, -232), (s * 36, -222), (s * 46, -208, 0.3), (s * 26, -209), (s * 6, -214), (s * 0, -218, 0.5)]
        )
        a.soft(d, SKIN[3], 3, 0.4, transform="translate(0 4)")
        a.clay(d, HR, size=20, highlight=0.8)


@ext
def moustache_curl(a):
    for s in (-1, 1):
        d = blob(
            [
                (s * 1, -228, 0.5),
                (s * 18, -231),
                (s * 36, -219),
                (s * 50, -222),
                (s * 54, -236, 0.3),
                (s * 62, -220),
                (s * 46, -206),
                (s * 24, -208),
                (s * 6, -214),
                (s * 0, -218, 0.5),
            ]
        )
        a.soft(d, SKIN[3], 3, 0.4, transform="translate(0 4)")
        a.clay(d, HR, size=20, highlight=0.8)


@ext
def beard(a):
    o = [
        (-107, -268, 0.4),
        (-104, -226),
        (-84, -184),
        (-46, -156),
        (0, -148),
        (46, -156),
        (84, -184),
        (104, -226),
        (107, -268, 0.4),
        (99, -262, 0.5),
        (88, -232),
        (64, -222),
        (40, -228),
        (14, -232),
        (0, -228),
        (-14, -232),
        (-40, -228),
        (-64, -222),
        (-88, -232),
        (-99, -262, 0.5),
    ]
    h = blob([(-34, -213), (-16, -221), (0, -217), (16, -221), (34, -213), (31, -196), (16, -185), (0, -182), (-16, -185), (-31, -196)])
    d = blob(o)
    cid = a.id("c")
    a.defs.append(f'<clipPath id="{cid}"><path d="{d}{h}" clip-rule="evenodd"/></clipPath>')
    a.raw(f'<g clip-path="url(#{cid})">')
    a.clay(d, HR, size=80, highlight=0.55)
    for x in (-70, -46, -22, 0, 22, 46, 70):
        a.softline(f"M{x} -208C{x * 1.02} -190 {x * 0.9} -176 {x * 0.84} -160", HAIR[3], 2.8, 1.2, 0.3)
    a.raw(f'<g {a.blur(2)}><path d="{h}" fill="none" stroke="{HAIR[3]}" stroke-width="5" opacity=".6"/></g></g>')


@ext
def beard_short(a):
    o = [
        (-106, -262, 0.4),
        (-101, -218),
        (-72, -186),
        (-36, -172),
        (0, -169),
        (36, -172),
        (72, -186),
        (101, -218),
        (106, -262, 0.4),
        (98, -250, 0.5),
        (86, -222),
        (60, -204),
        (34, -222),
        (12, -227),
        (0, -224),
        (-12, -227),
        (-34, -222),
        (-60, -204),
        (-86, -222),
        (-98, -250, 0.5),
    ]
    h = blob([(-34, -214), (-16, -220), (0, -216), (16, -220), (34, -214), (31, -196), (16, -186), (0, -183), (-16, -186), (-31, -196)])
    d = blob(o)
    cid = a.id("c")
    a.defs.append(f'<clipPath id="{cid}"><path d="{d}{h}" clip-rule="evenodd"/></clipPath>')
    a.raw(f'<g clip-path="url(#{cid})" opacity=".93">')
    a.clay(d, HR, size=50, highlight=0.4, rim=0.3)
    a.raw('</g>')

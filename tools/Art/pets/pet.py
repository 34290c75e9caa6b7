import math

from clay.numbers import tenths as f
from clay.people import Art, blob, ell, mir, rrect
from people.body import HR
from people.face import heart
from people.hair import scallop
from people.outfit import GOLD, W, bit, bowtie, btn, over
from people.ramps import CLOTHS, PLUM, A, B, C

# pet space: (0,0) between the feet on the ground, y up is negative; about 250 units tall
DK = ("#6B5A78", "#2C2036", "#170F1E", "#0C0712")
NOSE = ("#8A6A7A", "#4A2C38", "#2A1620", "#160A12")


def e_one(a, x, y, m, s, light=False):
    LC = "#FFF8EC" if light else DK[1]
    if m == "happy":
        d = f"M{f(x - 17)} {f(y + 8)}C{f(x - 12)} {f(y - 15)} {f(x + 12)} {f(y - 15)} {f(x + 17)} {f(y + 8)}"
        a.line(d, LC, 7)
    elif m == "blink":
        a.line(f"M{f(x - 16)} {f(y - 1)}Q{f(x)} {f(y + 11)} {f(x + 16)} {f(y - 1)}", LC, 6)
    elif m == "hearts":
        h = heart(x, y + 1, 1.02)
        a.soft(h, PLUM, 3, 0.25, transform="translate(1 3)")
        a.clay(h, ("#FF9DB0", "#F23F63", "#BE2350", "#821746"), size=38, highlight=0.7)
        a.soft(ell(x - 10, y - 10, 5.5, 3.8, turn=-35), "#FFFFFF", 1.2, 0.95)
    else:
        ry = 22 if m != "surprised" else 24
        rx = 17.5
        w = ell(x, y, rx + 3.4, ry + 3.2)
        a.path(w, "#FFFFFF")
        d = ell(x, y, rx, ry)
        a.path(d, a.lin([(0, "#180E20"), (0.55, "#33203A"), (1, "#8A5A48")], x, y - ry, x, y + ry))
        k = 0.8 if m == "surprised" else 1
        a.path(ell(x - 5.5, y - 8.5, 7 * k, 8 * k), "#FFFFFF")
        a.path(ell(x + 6, y + 9, 3.6, 4), "#FFFFFF", opacity=0.85)
        if m == "sad":
            a.path(ell(x - 5, y + 11, 2.6, 2.8), "#FFFFFF", opacity=0.8)
            a.soft(ell(x, y + 19, 11, 3.2), "#BFE9FF", 1, 0.9, clip=d)
        if m in ("angry", "sad"):
            t0, t1 = (-6, -17) if m == "angry" else (-20, -8)
            a.raw(f'<g {a.clip(ell(x, y, rx + 4, ry + 4))}>')
            a.path(f"M{f(x - s * 24)} {f(y + t0)}L{f(x + s * 24)} {f(y + t1)}V{f(y - 34)}H{f(x - s * 24)}Z", A[1])
            a.raw('</g>')
            a.line(f"M{f(x - s * 20)} {f(y + t0)}L{f(x + s * 20)} {f(y + t1)}", DK[1], 5.6)


def p_eyes(a, m, light=False):
    """both eyes round (0,0), 76 apart; the rig places and scales them"""
    for s in (-1, 1):
        e_one(a, s * 38, 0, m, s, light)


def p_mouth(a, m):
    """round (0,0) = under the nose"""
    if m == "smile":
        a.line("M0 -3V4M-19 3C-18 14 -3 15 0 4C3 15 18 14 19 3", DK[1], 4.6)
    elif m == "open":
        d = "M-20 4C-8 9 8 9 20 4C20 22 12 32 0 32C-12 32 -20 22 -20 4Z"
        a.path(d, a.lin([(0, "#5E1730"), (1, "#8E2740")], 0, 4, 0, 32))
        a.soft(ell(0, 30, 12, 10), "#FF8A8F", 1.2, 1, clip=d)
        a.line("M0 -3V4M-20 4C-16 11 -4 12 0 5C4 12 16 11 20 4", DK[1], 4.6)
    elif m == "sad":
        a.line("M0 -3V3M-14 15C-9 6 9 6 14 15", DK[1], 4.6)


def nose(a, x, y, k=1, ramp=NOSE):
    d = blob(
        [(x - 13 * k, y - 7 * k), (x, y - 9 * k), (x + 13 * k, y - 7 * k), (x + 10 * k, y + 4 * k), (x, y + 9 * k), (x - 10 * k, y + 4 * k)]
    )
    a.soft(d, PLUM, 2.5, 0.3, transform="translate(1 3)")
    a.clay(d, ramp, size=20, highlight=0.6)
    a.soft(ell(x - 4 * k, y - 4 * k, 4.6 * k, 2.5 * k, turn=-14), "#FFFFFF", 1, 0.85)


def ground(a, rx=78):
    a.soft(ell(0, -2, rx, 11), PLUM, 6, 0.28)


def toes(a, x, y, ramp):
    for dx in (-6, 6):
        a.softline(f"M{x + dx} {y - 11}V{y - 2}", ramp[3], 2.6, 0.8, 0.45)


def collar_(a, y=-92, w=46, ramp=C, tag=True):
    d = blob([(-w, y - 6, 0.5), (0, y + 7), (w, y - 6, 0.5), (w + 1, y + 6, 0.5), (0, y + 20), (-w - 1, y + 6, 0.5)])
    bit(a, d, ramp, 14, 0.35)
    if tag:
        btn(a, 0, y + 24, 9, GOLD)


PET = {}


# ================================================================= dog
def d_tail(a):
    d = blob([(40, -34), (66, -52), (86, -84), (104, -92), (112, -76), (100, -44), (70, -18), (44, -16)])
    a.clay(d, A, size=34)
    a.soft(ell(104, -82, 10, 12), B[0], 4, 0.9, clip=d)


def d_body(a):
    ground(a)
    for s in (-1, 1):
        d = blob([(s * 34, -52), (s * 62, -44), (s * 68, -16), (s * 54, 0), (s * 28, 0), (s * 22, -24)])
        a.clay(d, A, size=40)
    b = blob(mir([(0, -112), (38, -104), (52, -66), (48, -22), (28, -4), (0, -2)]))
    a.clay(b, A, size=84)
    ch = blob(mir([(0, -104), (24, -92), (30, -60), (20, -30), (0, -22)]))
    a.soft(ch, B[1], 3, 1, clip=b)
    a.soft(ell(-6, -78, 14, 18), B[0], 6, 0.9, clip=b)
    for s in (-1, 1):
        l = blob([(s * 8, -56), (s * 30, -54), (s * 34, -20), (s * 34, -3), (s * 20, 1), (s * 6, -3), (s * 7, -24)])
        a.soft(l, PLUM, 3, 0.22)
        a.clay(l, A, size=26)
        p = blob([(s * 4, -10), (s * 20, -17), (s * 36, -10), (s * 36, 1), (s * 20, 3), (s * 4, 1)])
        a.clay(p, B, size=18)
        toes(a, s * 20, 1, B)
    collar_(a, -100, 42)


def d_head(a):
    h = blob(mir([(0, -246), (46, -238), (80, -200), (88, -158), (70, -118), (30, -102), (0, -100)]))
    a.clay(h, A, size=130, highlight=0.5, shade=0.6)
    bl = blob(mir([(0, -250), (15, -236), (14, -196), (30, -166), (0, -150)]))
    a.soft(bl, B[1], 3.5, 0.95, clip=h)
    m = blob(mir([(0, -170), (30, -164), (48, -140), (38, -114), (0, -106)]))
    a.soft(m, A[3], 5, 0.25, clip=h, transform="translate(0 4)")
    a.clay(m, B, size=56, highlight=0.8, rim=0.2)
    for s in (-1, 1):
        a.soft(ell(s * 62, -142, 13, 8), "#F2698F", 5, 0.35, clip=h)
    nose(a, 0, -158, 1.15)


def d_ear(a):  # picture-right ear; mirror for the left one. pivot (62,-228)
    d = blob([(52, -236), (78, -238), (104, -212), (114, -168), (104, -132), (86, -130), (74, -156), (66, -192)])
    a.soft(d, PLUM, 4, 0.25, transform="translate(0 4)")
    a.clay(d, HR, size=48)


PET["dog"] = dict(
    lid="a",
    parts=dict(tail=d_tail, body=d_body, head=d_head, ear=d_ear),
    order=["tail", "body", "head", "mouth", "eyes", "ear"],
    pivots=dict(tail=(46, -26), head=(0, -104), ear=(66, -228)),
    eyes=(0, -188, 0.92),
    mouth=(0, -146, 1),
    cloth=dict(a="#FFE0B0 #F5B66B #C77F3C #7E4528", b="cream", c="tomato"),
)


# ================================================================= cat
def c_tail(a):
    p = "M34 -18C84 -10 104 -40 92 -78C86 -100 98 -116 112 -112"
    a.softline(p, PLUM, 26, 4, 0.2)
    a.line(p, A[3], 27)
    a.line(p, A[2], 25)
    a.line(p, A[1], 19, 1, ' transform="translate(-1.6 -1.6)"')
    a.raw(f'<g {a.blur(2)}>')
    a.line(p, A[0], 6, 0.9, ' transform="translate(-5 -3)"')
    a.raw('</g>')
    a.line("M107 -113L112 -112", B[1], 22)
    a.line("M84 -68L102 -72M86 -44L104 -40", A[3], 7, 0.55)


def c_body(a):
    ground(a, 70)
    for s in (-1, 1):
        d = blob([(s * 30, -50), (s * 56, -42), (s * 62, -16), (s * 48, 0), (s * 24, 0), (s * 18, -24)])
        a.clay(d, A, size=38)
    b = blob(mir([(0, -112), (34, -104), (46, -66), (44, -22), (26, -4), (0, -2)]))
    a.clay(b, A, size=80)
    a.soft(blob(mir([(0, -104), (20, -92), (25, -62), (16, -34), (0, -26)])), B[1], 3, 1, clip=b)
    for y in (-76, -56):
        for s in (-1, 1):
            a.softline(f"M{s * 48} {y}Q{s * 36} {y + 3} {s * 30} {y + 8}", A[3], 6, 1, 0.5, clip=b)
    for s in (-1, 1):
        l = blob([(s * 6, -56), (s * 26, -54), (s * 30, -20), (s * 30, -3), (s * 18, 1), (s * 5, -3), (s * 6, -24)])
        a.soft(l, PLUM, 3, 0.22)
        a.clay(l, A, size=24)
        p = blob([(s * 3, -10), (s * 17, -16), (s * 32, -10), (s * 32, 1), (s * 17, 3), (s * 3, 1)])
        a.clay(p, B, size=18)
        toes(a, s * 17, 1, B)
    collar_(a, -100, 38, C)


def c_head(a):
    for s in (-1, 1):
        e = blob([(s * 34, -226, 0.5), (s * 62, -268), (s * 80, -272, 0.5), (s * 90, -242), (s * 88, -196, 0.5), (s * 60, -200)])
        a.clay(e, A, size=50)
        i = blob([(s * 52, -224, 0.5), (s * 68, -252), (s * 76, -250, 0.5), (s * 80, -226), (s * 76, -206)])
        a.soft(i, "#F58CA0", 2.2, 0.9, clip=e)
    h = blob(mir([(0, -236), (48, -230), (84, -198), (94, -158), (76, -120), (34, -104), (0, -102)]))
    a.clay(h, A, size=130, highlight=0.5, shade=0.6)
    for x, l in ((-17, 24), (0, 32), (17, 24)):
        a.softline(f"M{x} -240V{-236 + l}", A[3], 8, 1, 0.55, clip=h)
    for s in (-1, 1):
        for y in (-164, -148):
            a.softline(f"M{s * 98} {y}Q{s * 84} {y + 2} {s * 77} {y + 7}", A[3], 6.5, 1, 0.5, clip=h)
    m = blob([(0, -152), (20, -154), (36, -138), (24, -118), (0, -114), (-24, -118), (-36, -138), (-20, -154)])
    a.soft(m, B[1], 2.4, 1, clip=h)
    a.soft(ell(-10, -142, 14, 7), B[0], 3, 1, clip=h)
    for s in (-1, 1):
        a.soft(ell(s * 62, -140, 14, 8), "#F2698F", 5, 0.4, clip=h)
    nose(a, 0, -151, 0.8, ("#FFB3C2", "#F26F8C", "#B83A62", "#7D2350"))
    for s in (-1, 1):
        for y0, y1 in ((-140, -146), (-130, -128)):
            a.line(f"M{s * 52} {y0}L{s * 104} {y1}", "#FFFFFF", 2.8, 0.9)


PET["cat"] = dict(
    parts=dict(tail=c_tail, body=c_body, head=c_head),
    order=["tail", "body", "head", "mouth", "eyes"],
    pivots=dict(tail=(36, -18), head=(0, -104)),
    eyes=(0, -180, 0.9),
    mouth=(0, -141, 0.8),
    cloth=dict(a="#FFD07A #FB9F3A #D2661F #8E3A22", b="cream", c="sea"),
)


# ================================================================= raccoon
def r_tail(a):
    d = blob([(30, -30), (62, -30), (92, -58), (110, -104), (132, -112), (142, -84), (128, -40), (92, -8), (44, -2)])
    a.soft(d, PLUM, 4, 0.2, transform="translate(1 4)")
    a.clay(d, A, size=50)
    a.raw(f'<g {a.clip(d)}>')
    for x0, y0, x1, y1 in ((52, -38, 66, 4), (82, -60, 108, -22), (102, -92, 138, -58)):
        a.line(f"M{x0} {y0}L{x1} {y1}", C[2], 15)
    a.path(ell(130, -108, 22, 16), C[2])
    a.raw('</g>')
    over(a, d, A[2], A[3], None, 0.4)


def r_body(a):
    ground(a, 74)
    for s in (-1, 1):
        d = blob([(s * 30, -48), (s * 58, -38), (s * 64, -14), (s * 52, 1), (s * 26, 1), (s * 18, -20)])
        a.clay(d, C, size=36)
        toes(a, s * 46, 1, C)
    b = blob(mir([(0, -114), (38, -106), (54, -64), (50, -20), (28, -3), (0, -1)]))
    a.clay(b, A, size=90)
    be = blob(mir([(0, -96), (28, -84), (36, -50), (26, -18), (0, -10)]))
    a.soft(be, B[1], 2.6, 1, clip=b)
    a.soft(ell(-8, -66, 16, 20), B[0], 6, 0.9, clip=b)
    n = blob([(-42, -108, 0.4), (0, -94), (42, -108, 0.4), (30, -88), (0, -66, 0.3), (-30, -88)])
    bit(a, n, RED_, 26, 0.35)
    for x, y in ((-16, -92), (0, -82), (16, -92)):
        a.path(ell(x, y, 3.2), "#FFF8EC")


RED_ = ("#FF8A70", "#F0523D", "#B92C3A", "#7E1B3A")


def r_arm(a):  # pivot (44,-88)
    d = blob([(30, -92), (46, -100), (60, -88), (66, -58), (58, -40), (44, -44), (38, -66)])
    a.soft(d, PLUM, 3, 0.25, transform="translate(0 3)")
    a.clay(d, A, size=28)
    h = ell(55, -42, 13, 13.5)
    a.clay(h, C, size=22)


def r_head(a):
    for s in (-1, 1):
        e = ell(s * 66, -226, 24, 25)
        a.clay(e, A, size=44)
        a.soft(ell(s * 67, -222, 13, 14), C[2], 2.4, 0.9, clip=e)
    h = blob(mir([(0, -240), (50, -232), (84, -196), (108, -152, 0.7), (80, -124), (40, -104), (0, -100)]))
    a.clay(h, A, size=120, highlight=0.5, shade=0.6)
    w = blob(mir([(0, -214), (34, -222), (72, -206), (98, -152, 0.6), (74, -128), (38, -118), (0, -112)]))
    a.soft(w, B[0], 2.6, 1, clip=h)
    for s in (-1, 1):
        k = blob(
            [(s * 8, -182), (s * 30, -206), (s * 62, -200), (s * 88, -160), (s * 84, -142), (s * 56, -144), (s * 28, -150), (s * 12, -160)]
        )
        a.soft(k, C[3], 3.4, 0.3, clip=h, transform="translate(0 3)")
        a.clay(k, C, size=44, highlight=0.5, rim=0.2)
    f_ = blob(mir([(0, -246), (9, -236), (8, -196), (0, -176)]))
    a.soft(f_, A[2], 2.2, 0.9, clip=h)
    m = blob(mir([(0, -160), (24, -156), (34, -136), (24, -114), (0, -108)]))
    a.clay(m, B, size=44, highlight=0.8, rim=0.2)
    nose(a, 0, -150, 1)
    for s in (-1, 1):
        a.soft(ell(s * 60, -132, 12, 7), "#F2698F", 4.5, 0.4, clip=h)


PET["raccoon"] = dict(
    lid="c",
    parts=dict(tail=r_tail, body=r_body, arm=r_arm, head=r_head),
    order=["tail", "body", "arm", "head", "mouth", "eyes"],
    pivots=dict(tail=(38, -18), head=(0, -104), arm=(44, -90)),
    eyes=(0, -174, 0.86),
    mouth=(0, -138, 0.82),
    cloth=dict(a="#E6E7F0 #B5B8CC #7C7F9C #4B4A6C", b="white", c="#6E6784 #443D58 #2A2438 #17121F"),
)


# ================================================================= penguin
def p_body(a):
    ground(a, 64)
    for s in (-1, 1):
        d = blob([(s * 6, -10), (s * 26, -18), (s * 48, -8), (s * 50, 2), (s * 26, 5), (s * 5, 2)])
        a.clay(d, C, size=22)
        toes(a, s * 28, 3, C)
    b = blob(mir([(0, -120), (46, -110), (68, -62), (58, -18), (30, -4), (0, -2)]))
    a.clay(b, A, size=110)
    be = blob(mir([(0, -112), (34, -98), (46, -58), (38, -20), (0, -8)]))
    a.clay(be, B, size=80, highlight=0.7, rim=0.25)


def p_wing(a):  # pivot (54,-98)
    d = blob([(46, -106), (62, -102), (82, -70), (92, -36), (82, -32), (64, -48), (52, -76)])
    a.soft(d, PLUM, 3, 0.25, transform="translate(0 3)")
    a.clay(d, A, size=30)


def p_head(a):
    h = blob(mir([(0, -246), (46, -238), (78, -202), (84, -158), (66, -120), (30, -106), (0, -104)]))
    a.clay(h, A, size=130, highlight=0.6, shade=0.6)
    fc = blob(
        [
            (0, -206, 0.5),
            (24, -226),
            (56, -212),
            (70, -174),
            (60, -136),
            (30, -116),
            (0, -112),
            (-30, -116),
            (-60, -136),
            (-70, -174),
            (-56, -212),
            (-24, -226),
        ]
    )
    a.clay(fc, B, size=90, highlight=0.6, rim=0.25, shade=0.4)
    for s in (-1, 1):
        a.soft(ell(s * 46, -146, 13, 8), "#F2698F", 4.5, 0.45, clip=fc)
    t = blob([(-4, -240), (-14, -262, 0.3), (0, -254), (6, -268, 0.3), (12, -250), (8, -238)])
    a.clay(t, A, size=14)
    sc = blob([(-52, -118, 0.6), (0, -106), (52, -118, 0.6), (58, -100), (44, -86), (0, -78), (-44, -86), (-58, -100)])
    tl = blob([(20, -92, 0.4), (44, -94, 0.4), (50, -40, 0.3), (24, -36, 0.3)])
    bit(a, tl, RED_, 24, 0.3)
    a.raw(f'<g {a.clip(tl)}>')
    a.line("M10 -54L60 -58", "#FFF8EC", 8)
    a.raw('</g>')
    bit(a, sc, RED_, 28, 0.35)
    for x in (-34, -12, 12, 34):
        a.softline(f"M{x} {-112 + abs(x) * -0.08}V-84", RED_[3], 2.2, 0.9, 0.3, clip=sc)


def p_beak(a, op=False):
    if op:
        lo = blob([(-14, -150), (0, -148), (14, -150), (8, -132), (0, -128), (-8, -132)])
        a.clay(lo, C, size=16)
        a.soft(ell(0, -143, 8, 5), "#8E2740", 1.4, 0.9, clip=lo)
    d = blob([(-22, -158), (0, -172), (22, -158), (12, -148), (0, -143), (-12, -148)])
    a.soft(d, PLUM, 3, 0.25, transform="translate(0 4)")
    a.clay(d, C, size=26, highlight=0.9)


PET["penguin"] = dict(
    lid="b",
    parts=dict(body=p_body, wing=p_wing, head=p_head, beak=p_beak, **{"beak-open": lambda a: p_beak(a, True)}),
    order=["wing", "body", "head", "eyes", "beak"],
    pivots=dict(head=(0, -108), wing=(54, -100)),
    eyes=(0, -184, 0.82),
    mouth=None,
    cloth=dict(a="#7E86D6 #454C9C #2A2C68 #17173F", b="white", c="#FFD07A #FF9F2F #DB6B17 #96401B"),
)


# ================================================================= parrot
def k_tail(a):  # pivot (16,-28)
    for x1, y1, c in ((96, -22, C), (104, -4, A), (84, 6, C)):
        dx, dy = x1 - 16, y1 + 28
        L = math.hypot(dx, dy)
        nx, ny = -dy / L * 10, dx / L * 10
        d = blob(
            [
                (16 + nx * 0.7, -28 + ny * 0.7),
                (x1 - dx / L * 12 + nx, y1 - dy / L * 12 + ny),
                (x1, y1),
                (x1 - dx / L * 12 - nx, y1 - dy / L * 12 - ny),
                (16 - nx * 0.7, -28 - ny * 0.7),
            ]
        )
        a.soft(d, PLUM, 3, 0.2, transform="translate(0 3)")
        a.clay(d, c, size=24)


def k_body(a):
    ground(a, 50)
    b = blob(mir([(0, -124), (42, -114), (60, -70), (46, -24), (20, -6), (0, -3)]))
    a.clay(b, A, size=100)
    be = blob(mir([(0, -108), (26, -94), (34, -60), (22, -28), (0, -18)]))
    a.soft(be, B[1], 4, 0.95, clip=b)
    for j, y in enumerate((-86, -66, -46)):
        for x in (-16, 0, 16) if j % 2 == 0 else (-9, 9):
            a.softline(f"M{x - 7} {y}Q{x} {y + 9} {x + 7} {y}", B[3], 2.6, 0.7, 0.5, clip=b)
    for s in (-1, 1):
        for k in (-8, 0, 8):
            a.line(f"M{s * 20 + k * 0.5} -8L{s * 20 + k} 3", "#7A6A86", 7)
            a.line(f"M{s * 20 + k * 0.5 - 1} -8L{s * 20 + k - 1} 2", "#B3A5BE", 3)


def k_wing(a):  # pivot (46,-104)
    d = blob([(38, -112), (62, -106), (84, -70), (88, -22), (78, -8, 0.4), (66, -22), (52, -52), (42, -84)])
    a.soft(d, PLUM, 3.4, 0.28, transform="translate(0 3)")
    a.clay(d, A, size=36)
    a.raw(f'<g {a.clip(d)}>')
    a.path("M30 -70C60 -58 80 -60 100 -70V0H30Z", B[1])
    a.path("M30 -46C60 -34 80 -36 100 -46V0H30Z", C[1])
    a.raw('</g>')
    over(a, d, A[3], A[3], None, 0.22)
    for x in (62, 74):
        a.softline(f"M{x} -54L{x + 6} -20", C[3], 2.4, 0.8, 0.45, clip=d)


def k_head(a):
    for x0, x1, y1, c in ((-4, -26, -282, A), (4, 24, -280, A), (0, 2, -292, B)):
        p = blob([(x0 - 8, -236), (x1 - 7, y1 + 12), (x1, y1, 0.4), (x1 + 7, y1 + 12), (x0 + 8, -236)])
        a.clay(p, c, size=16)
    h = blob(mir([(0, -248), (44, -240), (76, -204), (82, -162), (64, -124), (30, -108), (0, -106)]))
    a.clay(h, A, size=130, highlight=0.6, shade=0.6)
    for s in (-1, 1):
        f_ = blob([(s * 10, -210), (s * 36, -220), (s * 64, -202), (s * 68, -172), (s * 48, -150), (s * 22, -154), (s * 10, -176)])
        a.soft(f_, W[0], 2, 0.97, clip=h)
        a.soft(ell(s * 52, -146, 11, 7), "#F2698F", 4, 0.4, clip=h)


def k_beak(a, op=False):
    if op:
        lo = blob([(-11, -142), (11, -142), (9, -120), (0, -112), (-9, -120)])
        a.clay(lo, DK, size=18)
        a.soft(ell(0, -129, 6, 8), "#F2698F", 1.6, 0.95, clip=lo)
    d = blob([(-18, -156), (0, -172), (18, -156), (18, -138), (8, -126), (0, -114 if not op else -122, 0.4), (-8, -126), (-18, -138)])
    a.soft(d, PLUM, 3, 0.3, transform="translate(0 4)")
    a.clay(d, ("#FFE9A8", "#FFC445", "#DE8A1E", "#94501F"), size=32, highlight=0.9)
    a.soft(ell(-6, -156, 6, 3.4, turn=-20), "#FFFFFF", 1.4, 0.8, clip=d)
    for s in (-1, 1):
        a.path(ell(s * 6, -158, 2, 1.5), "#94501F", opacity=0.7)


PET["parrot"] = dict(
    lid="#F6F3F8",
    parts=dict(tail=k_tail, body=k_body, wing=k_wing, head=k_head, beak=k_beak, **{"beak-open": lambda a: k_beak(a, True)}),
    order=["tail", "body", "wing", "head", "eyes", "beak"],
    pivots=dict(head=(0, -110), wing=(48, -104), tail=(16, -28)),
    eyes=(0, -186, 0.94),
    mouth=None,
    cloth=dict(a="#FF8A78 #F0443F #B4233C #74173C", b="honey", c="sea"),
)


# ================================================================= turtle
def t_shell(a):  # behind the body
    d = blob(mir([(0, -128), (58, -116), (88, -70), (84, -26), (50, -8), (0, -4)]))
    a.clay(d, C, size=110)
    blob(mir([(0, -132), (64, -120), (96, -70), (92, -18), (70, -12), (0, -14)]))
    a.raw(f'<g {a.clip(d)}>')
    for p in ("M-60 -110L-38 -80L-70 -50M60 -110L38 -80L70 -50M-70 -50L-50 -10M70 -50L50 -10", "M-38 -80H38"):
        a.line(p, C[0], 5, 0.8)
    a.raw('</g>')
    over(a, d, C[2], C[3], None, 0.4)


def t_body(a):
    ground(a, 72)
    for s in (-1, 1):
        d = blob([(s * 16, -24), (s * 44, -28), (s * 58, -10), (s * 50, 3), (s * 24, 4), (s * 12, -6)])
        a.clay(d, A, size=32)
        toes(a, s * 40, 3, A)
    b = blob(mir([(0, -112), (38, -104), (58, -60), (48, -20), (26, -6), (0, -4)]))
    a.clay(b, B, size=96)
    for y in (-84, -62, -40):
        a.softline(f"M-56 {y - 4}Q0 {y + 8} 56 {y - 4}", B[3], 3.4, 1, 0.4, clip=b)
    a.softline("M0 -104V-14", B[3], 3, 1, 0.25, clip=b)


def t_arm(a):  # pivot (46,-88)
    d = blob([(34, -96), (54, -98), (76, -78), (84, -52), (72, -44), (56, -56), (42, -74)])
    a.soft(d, PLUM, 3, 0.25, transform="translate(0 3)")
    a.clay(d, A, size=30)


def t_head(a):
    h = blob(mir([(0, -242), (44, -236), (78, -204), (90, -160), (74, -122), (34, -106), (0, -104)]))
    a.clay(h, A, size=130, highlight=0.55, shade=0.6)
    m = blob(mir([(0, -160), (44, -156), (66, -134), (40, -112), (0, -106)]))
    a.soft(m, A[0], 7, 0.8, clip=h)
    for s in (-1, 1):
        a.soft(ell(s * 64, -142, 13, 8), "#F2698F", 5, 0.45, clip=h)
        a.path(ell(s * 7, -155, 2.4, 3), A[3], opacity=0.7)
    for x, y, r in ((-30, -226, 7), (22, -230, 9), (44, -214, 5.5)):
        a.soft(ell(x, y, r, r * 0.8), A[2], 1.6, 0.5, clip=h)
    # little straw sailor hat
    a.group("translate(26 -10) rotate(12 0 -236)")
    br = blob([(-50, -234), (0, -244), (50, -234), (0, -220)])
    a.soft(br, PLUM, 4, 0.3, transform="translate(0 5)", clip=h)
    a.clay(br, W, size=22)
    tp = blob([(-30, -236, 0.5), (-28, -258), (0, -264), (28, -258), (30, -236, 0.5), (0, -230)])
    a.clay(tp, W, size=30)
    r = blob([(-30, -246, 0.5), (0, -240), (30, -246, 0.5), (31, -236, 0.5), (0, -229), (-31, -236, 0.5)])
    a.clay(r, RED_, size=12)
    a.end()


PET["turtle"] = dict(
    parts=dict(shell=t_shell, body=t_body, arm=t_arm, head=t_head),
    order=["shell", "arm", "body", "head", "mouth", "eyes"],
    pivots=dict(head=(0, -106), arm=(46, -90), shell=(0, -60)),
    eyes=(0, -186, 0.92),
    mouth=(0, -140, 0.95),
    cloth=dict(a="#D2F08A #8CCB4E #4C9445 #2A5E48", b="cream", c="#7FD6B0 #2E9E86 #1C6470 #173F58"),
)


# ================================================================= bunny
def b_ear(a):  # pivot (30,-222)
    d = blob([(16, -218), (14, -262), (26, -312), (44, -322), (58, -300), (56, -256), (46, -216)])
    a.soft(d, PLUM, 3, 0.2, transform="translate(0 3)")
    a.clay(d, A, size=38)
    i = blob([(28, -226), (28, -262), (36, -298), (44, -298), (46, -262), (40, -226)])
    a.soft(i, "#FF9DB2", 2.6, 0.85, clip=d)


def b_body(a):
    ground(a, 68)
    a.clay(scallop(50, -26, 21, 20, 8, 0.07), B, size=32, highlight=0.9)
    for s in (-1, 1):
        d = blob([(s * 26, -44), (s * 52, -36), (s * 60, -12), (s * 44, 2), (s * 20, 2), (s * 14, -18)])
        a.clay(d, A, size=36)
    b = blob(mir([(0, -112), (32, -104), (46, -64), (42, -20), (24, -4), (0, -2)]))
    a.clay(b, A, size=80)
    a.soft(blob(mir([(0, -98), (22, -86), (28, -56), (18, -26), (0, -18)])), B[1], 3, 1, clip=b)
    for s in (-1, 1):
        p = blob([(s * 3, -12), (s * 20, -18), (s * 38, -10), (s * 38, 3), (s * 20, 5), (s * 3, 3)])
        a.clay(p, A, size=20)
        a.soft(ell(s * 20, -3, 10, 6), "#FF9DB2", 2, 0.5, clip=p)
    bowtie(a, C, -94, 0.85)


def b_arm(a):  # pivot (34,-84)
    d = blob([(22, -88), (36, -94), (48, -82), (52, -58), (44, -46), (32, -50), (28, -66)])
    a.soft(d, PLUM, 3, 0.22, transform="translate(0 3)")
    a.clay(d, A, size=26)


def b_head(a):
    h = blob(mir([(0, -234), (44, -228), (78, -196), (90, -154), (72, -118), (34, -104), (0, -102)]))
    a.clay(h, A, size=130, highlight=0.55, shade=0.55)
    for s in (-1, 1):
        a.soft(ell(s * 60, -140, 15, 10), "#F2698F", 5, 0.5, clip=h)
    m = blob([(0, -150), (18, -152), (32, -136), (20, -118), (0, -114), (-20, -118), (-32, -136), (-18, -152)])
    a.soft(m, B[0], 3, 1, clip=h)
    a.path(rrect(-7, -134, 6.6, 11, 2.4), "#FFFFFF")
    a.path(rrect(0.4, -134, 6.6, 11, 2.4), "#FFFFFF")
    nose(a, 0, -150, 0.74, ("#FFB3C2", "#F26F8C", "#B83A62", "#7D2350"))


PET["bunny"] = dict(
    parts=dict(ear=b_ear, body=b_body, arm=b_arm, head=b_head),
    order=["ear", "body", "arm", "head", "mouth", "eyes"],
    pivots=dict(head=(0, -104), ear=(32, -222), arm=(34, -86)),
    eyes=(0, -180, 0.92),
    mouth=(0, -141, 0.8),
    cloth=dict(a="#FFFDFB #F4E9EC #CFB8C8 #957C96", b="white", c="sea"),
)


# ================================================================= ghost
def g_body(a):
    a.soft(ell(0, -6, 56, 9), PLUM, 7, 0.22)
    d = blob(
        [
            (0, -252),
            (52, -238),
            (82, -190),
            (86, -120),
            (92, -56),
            (86, -26),
            (66, -34),
            (50, -20),
            (30, -34),
            (10, -20),
            (-10, -34),
            (-30, -20),
            (-50, -34),
            (-68, -22),
            (-88, -34),
            (-92, -62),
            (-86, -120),
            (-82, -190),
            (-52, -238),
        ]
    )
    a.clay(d, A, size=120, highlight=0.9, shade=0.6)
    for s in (-1, 1):
        a.soft(ell(s * 52, -150, 15, 10), "#F2698F", 5, 0.5, clip=d)
    a.soft(ell(-34, -222, 20, 9, turn=-34), "#FFFFFF", 4, 0.95, clip=d)


def g_arm(a):  # pivot (74,-128)
    d = blob([(66, -138), (88, -140), (108, -122), (112, -102), (96, -98), (76, -112)])
    a.soft(d, PLUM, 3, 0.2, transform="translate(0 3)")
    a.clay(d, A, size=26)


PET["ghost"] = dict(
    parts=dict(body=g_body, arm=g_arm),
    order=["body", "arm", "mouth", "eyes"],
    pivots=dict(head=(0, -100), arm=(76, -126)),
    eyes=(0, -186, 0.92),
    mouth=(0, -154, 1),
    cloth=dict(a="#FFFFFF #E9E4FA #B7A8E0 #7C68B0", b="white", c="plum"),
)


# ================================================================= clownfish
def f_tail(a):  # pivot (62,-110)
    d = blob([(56, -118), (84, -146), (108, -152), (104, -112), (110, -70), (84, -76), (56, -100)])
    a.clay(d, A, size=40)
    a.softline("M102 -146Q98 -112 104 -76", DK[1], 5, 1, 0.8, clip=d)
    for y in (-128, -112, -94):
        a.softline(f"M70 -110L98 {y}", A[3], 2.4, 1, 0.4, clip=d)


def f_fin(a):  # pivot (6,-78)
    d = blob([(-6, -84), (18, -84), (34, -62), (26, -46), (8, -54)])
    a.soft(d, PLUM, 3, 0.22, transform="translate(0 3)")
    a.clay(d, A, size=22)
    a.softline("M30 -64Q26 -52 18 -50", DK[1], 4, 0.8, 0.8, clip=d)


def f_body(a):
    t = blob([(-30, -168), (-4, -196), (30, -190), (50, -158)])
    a.clay(t, A, size=30)
    a.softline("M-10 -192Q14 -200 34 -186", DK[1], 5, 1, 0.8, clip=t)
    u = blob([(-10, -56), (14, -34), (34, -40), (40, -66)])
    a.clay(u, A, size=24)
    d = blob([(-92, -112), (-74, -158), (-26, -182), (30, -170), (68, -128), (70, -96), (30, -58), (-26, -46), (-74, -68)])
    a.clay(d, A, size=120, highlight=0.6)
    a.raw(f'<g {a.clip(d)}>')
    for x, w in ((18, 26), (62, 18)):
        p = f"M{x} -200C{x - 18} -150 {x - 18} -80 {x} -30"
        a.line(p, DK[1], w + 9)
        a.line(p, W[1], w)
    a.raw('</g>')
    over(a, d, A[3], A[3], None, 0.3)
    a.soft(ell(-44, -158, 26, 9, turn=-24), "#FFFFFF", 5, 0.5, clip=d)
    a.soft(ell(-34, -84, 13, 8), "#F2698F", 4, 0.5, clip=d)
    a.soft(ell(-78, -84, 9, 7), "#F2698F", 4, 0.5, clip=d)


PET["clownfish"] = dict(
    parts=dict(tail=f_tail, body=f_body, fin=f_fin),
    order=["tail", "body", "fin", "mouth", "eyes"],
    pivots=dict(tail=(64, -110), fin=(4, -80), head=(0, -100)),
    eyes=(-46, -122, 0.64),
    mouth=(-54, -97, 0.66),
    cloth=dict(a="#FFC46A #FF8A2A #D8551D #8C2E22", b="white", c="sea"),
)


def ramp_(v):
    return v.split() if v.startswith("#") else list(CLOTHS[v])


EAR = "#D99A62 #A9663A #6F3E26 #452420"


def dye(t, p):
    for q, src in (("a", A), ("b", B), ("c", C), ("e", HR)):
        for i in range(4):
            t = t.replace(src[i], f"@{q}{i}@")
    for q in "abce":
        for i, c in enumerate(ramp_(p["cloth"].get(q, EAR))):
            t = t.replace(f"@{q}{i}@", c)
    return t


def lid_(p):
    l = p.get("lid", "a")
    return l if l.startswith("#") else ramp_(p["cloth"][l])[1]


PMOOD = {
    "idle": ("open", "smile"),
    "happy": ("happy", "open"),
    "love": ("hearts", "open"),
    "sad": ("sad", "sad"),
    "angry": ("angry", "sad"),
    "sleepy": ("blink", "smile"),
}


def pet_svg(k, mood="idle", ear=0, tail=0, arm=0, tilt=0):
    """assembled like the game would do it"""
    p = PET[k]
    e, m = PMOOD[mood]
    a = Art()
    pv = p["pivots"]

    def rot(part, r):
        x, y = pv.get(part, (0, 0))
        return f"rotate({r} {x} {y})"

    for o in p["order"]:
        if o == "fin":
            a.group(rot("fin", arm * 0.6))
            p["parts"]["fin"](a)
            a.end()
            continue
        if o in ("ear", "wing", "arm"):
            for s in (1, -1):
                fn = p["parts"][o]
                a.group(("scale(-1 1) " if s < 0 else ""))
                a.group(rot("head", 0) if o != "ear" else "")
                a.group(rot(o, -(ear if o == "ear" else arm)))
                fn(a)
                a.end()
                a.end()
                a.end()
            continue
        hd = o in ("head", "eyes", "mouth", "beak")
        a.group(rot("head", tilt) if hd else (rot("tail", tail) if o == "tail" else ""))
        if o == "eyes":
            x, y, q = p["eyes"]
            a.group(f"translate({x} {y}) scale({q})")
            n0 = len(a.body)
            p_eyes(a, e, k == "raccoon")
            a.body[n0:] = [x.replace(A[1], lid_(p)) for x in a.body[n0:]]
            a.end()
        elif o == "mouth":
            x, y, q = p["mouth"]
            a.group(f"translate({x} {y}) scale({q})")
            p_mouth(a, m)
            a.end()
        elif o == "beak":
            p["parts"]["beak-open" if m == "open" else "beak"](a)
        else:
            p["parts"][o](a)
        a.end()
    t = a.svg(-160, -340, 320, 390)
    return dye(t, p)

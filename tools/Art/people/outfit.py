import math
import random

from clay.numbers import tenths as f
from clay.people import blob, ell, mir, rrect
from people.body import ELBOW, FULL, ROUND, SCOOP, SHOULDER, SK, VEE, WRIST, arm_lower, arm_upper, hand, torso
from people.ramps import PLUM, SKIN, A, B, C

W = ("#FFFFFF", "#F6F3F8", "#CFC7DC", "#978CAF")  # fixed white cloth
GOLD = ("#FFF0AA", "#F8C63B", "#C98B1D", "#85501A")  # fixed metal
LEATHER = ("#D99A62", "#A9663A", "#6F3E26", "#452420")


def neckshade(a, d, opacity=0.38):
    a.soft(ell(0, -180, 74, 24), PLUM, 9, opacity, clip=d)


def over(a, d, D, R, L=None, opacity=0.6):
    """shade again over a pattern"""
    a.raw(
        f'<g {a.clip(d)}><g {a.blur(11)} opacity="{opacity}"><path d="{d}" fill="none" stroke="{D}" stroke-width="25" transform="translate(-5 -6)"/></g>'
        f'<g {a.blur(3.4)} opacity="{opacity * 0.7}"><path d="{d}" fill="none" stroke="{R}" stroke-width="7" transform="translate(-1 -2)"/></g>'
        + (
            f'<g {a.blur(9)} opacity="{opacity * 0.7}"><path d="{d}" fill="none" stroke="{L}" stroke-width="16" transform="translate(11 12)"/></g>'
            if L
            else ''
        )
        + '</g>'
    )


def base(a, d, ramp=None, size=120):
    a.clay(d, ramp or A, size=size)
    return d


def btn(a, x, y, r=5, ramp=None):
    a.soft(ell(x + 1, y + 2.5, r, r), PLUM, 1.6, 0.35)
    a.clay(ell(x, y, r), ramp or C, size=r * 2.4, highlight=0.8)
    a.path(ell(x - r * 0.3, y - r * 0.35, r * 0.28, r * 0.2, turn=-30), "#FFFFFF", opacity=0.8)


def bit(a, d, ramp, size=20, sh=0.3, dy=4, clip=None, **k):
    a.soft(d, PLUM, 3.2, sh, clip=clip, transform=f"translate(1 {dy})")
    a.clay(d, ramp, size=size, **k)


def collar(a, ramp, w=34, tip=-138, inner=-158, size=22):
    """shirt collar: two soft leaves"""
    for s in (-1, 1):
        d = blob([(s * 24, -182, 0.3), (s * (w + 4), -170), (s * (w + 2), -150), (s * 17, tip, 0.2), (s * 5, inner, 0.4), (s * 13, -170)])
        bit(a, d, ramp, size)


def ribneck(a, ramp, path="M-29 -178C-20 -149 20 -149 29 -178", w=10):
    a.softline(path, PLUM, w, 3, 0.3)
    a.line(path, ramp[2], w)
    a.line(path, ramp[0], w * 0.62, 1, ' transform="translate(-.8 -1.3)"')


def sleeve_line(a, d, D):
    pass


def lapels(a, d, ramp, deep=-70, w=40, notch=True):
    for s in (-1, 1):
        p = [(s * 26, -177, 0.3), (s * (w + 6), -166, 0.6), (s * (w + 8), -146, 0.3)]
        if notch:
            p += [(s * (w - 4), -140, 0.2), (s * (w + 3), -130, 0.2)]
        p += [(s * (w - 8), -112), (s * 2, deep, 0.2), (s * 12, -112), (s * 20, -146)]
        l = blob(p)
        bit(a, l, ramp, 26, 0.35, 4, clip=d)


def tie(a, ramp, y1=-62):
    bit(a, blob([(-8, -158, 0.4), (8, -158, 0.4), (6, -145, 0.4), (-6, -145, 0.4)]), ramp, 12)
    d = blob([(-6, -146, 0.3), (6, -146, 0.3), (12, y1 + 16, 0.4), (0, y1, 0.2), (-12, y1 + 16, 0.4)])
    bit(a, d, ramp, 18)


def bowtie(a, ramp, y=-152, k=1.0):
    for s in (-1, 1):
        d = blob([(s * 3, y - 4 * k, 0.5), (s * 22 * k, y - 13 * k), (s * 29 * k, y), (s * 22 * k, y + 13 * k), (s * 3, y + 4 * k, 0.5)])
        bit(a, d, ramp, 20)
    bit(a, rrect(-6 * k, y - 7 * k, 12 * k, 14 * k, 5), ramp, 12)


def flower(a, x, y, r, col, mid="#FFD978", n=5, opacity=1, turn=0):
    g = ""
    for k in range(n):
        t = math.radians(turn + k * 360 / n - 90)
        g += ell(x + math.cos(t) * r * 0.62, y + math.sin(t) * r * 0.62, r * 0.48)
    a.path(g, col, opacity=opacity) if opacity != 1 else a.path(g, col)
    a.path(ell(x, y, r * 0.3), mid)


def leaf(a, x, y, l, turn, col):
    a.raw(
        f'<path transform="translate({f(x)} {f(y)}) rotate({turn})" d="M0 0C{f(l * 0.3)} {f(-l * 0.32)} {f(l * 0.8)} {f(-l * 0.25)} {f(l)} 0C{f(l * 0.8)} {f(l * 0.25)} {f(l * 0.3)} {f(l * 0.32)} 0 0Z" fill="{col}"/>'
    )


def star(x, y, r, q=0.5, n=5):
    p = []
    for k in range(n * 2):
        t = math.radians(-90 + k * 180 / n)
        m = r if k % 2 == 0 else r * q
        p.append((x + math.cos(t) * m, y + math.sin(t) * m, 0.35))
    return blob(p)


def clipg(a, d):
    a.raw(f'<g {a.clip(d)}>')


def endg(a):
    a.raw('</g>')


def frontline(a, d, col, x=0, y0=-150, y1=30, w=2.6, opacity=0.5):
    a.softline(f"M{x} {y0}C{x + 2} -90 {x + 2} -30 {x + 1} {y1}", col, w, 1, opacity, clip=d)


def furry(a, P, ramp, sh=0.3, seed=3, clip=None):
    """a fluffy band from overlapping tufts: one mass, little tuft lines"""
    L, Bc, D, R = ramp
    d = "".join(ell(x, y, q) for x, y, q in P)
    if sh:
        a.soft("".join(ell(x + 1, y + 6, q) for x, y, q in P), PLUM, 4.5, sh, clip=clip)
    y0 = min(y - q for x, y, q in P)
    y1 = max(y + q for x, y, q in P)
    x0 = min(x - q for x, y, q in P)
    x1 = max(x + q for x, y, q in P)
    a.path(d, a.lin([(0, L), (0.45, Bc), (1, D)], x0 + (x1 - x0) * 0.4, y0, x0 + (x1 - x0) * 0.6, y1))
    line = "M" + "L".join(f"{f(x)} {f(y)}" for x, y, q in P)
    q = P[len(P) // 2][2]
    a.raw(
        f'<g {a.clip(d)}><g {a.blur(q * 0.22)}><path d="{line}" transform="translate(0 {f(q * 0.95)})" fill="none" stroke="{R}" stroke-width="{f(q * 0.5)}" opacity=".38"/><path d="{line}" transform="translate(0 {f(-q * 0.5)})" fill="none" stroke="{L}" stroke-width="{f(q * 0.5)}" opacity=".9"/></g>'
    )
    random.seed(seed)
    o = ""
    for i, (x, y, r) in enumerate(P):
        for k in range(3):
            xx = x + random.uniform(-0.7, 0.7) * r
            yy = y + random.uniform(-0.5, 0.65) * r
            m = random.choice((-1, 1))
            o += f"M{f(xx - m * r * 0.22)} {f(yy - r * 0.16)}Q{f(xx + m * r * 0.02)} {f(yy + r * 0.12)} {f(xx + m * r * 0.26)} {f(yy + r * 0.02)}"
    a.line(o, R, 2, 0.28)
    a.raw('</g>')


O = {}  # name -> (draw, upper sleeve, lower sleeve)
SL = dict(
    braces="bac",
    silk="bac",
    sari="bcb",
    kurta="bac",
    denim="abc",
    dungarees="bac",
    critic="bbc",
    granddad="bbc",
    shawl="bac",
    dirndl="abc",
    embroidered="acb",
    breton="abc",
    singer="acb",
    carnival="abc",
    captain="acb",
    cardigan="abc",
)


def outfit(name, up, lo):
    def w(fn):
        O[name] = (fn, up, lo)
        return fn

    return w


@outfit("tee", "short", "bare")
def _(a):
    d = base(a, ROUND)
    neckshade(a, d)
    ribneck(a, B)
    s = star(0, -78, 27, 0.52)
    bit(a, s, C, 30, 0.25)


@outfit("breton", "long", "long")
def _(a):
    d = base(a, SCOOP, B)
    clipg(a, d)
    for y in range(-142, 30, 25):
        a.line(f"M-95 {y - 4}Q0 {y + 12} 95 {y - 4}", A[1], 10.5)
    endg(a)
    over(a, d, B[3], A[3], B[0], 0.4)
    neckshade(a, d)
    ribneck(a, B, "M-29 -178C-24 -141 24 -141 29 -178", 9)


@outfit("tank", "bare", "bare")
def _(a):
    d = "M-40 -172C-36 -130 36 -130 40 -172L56 -168C54 -146 62 -126 75 -112C73 -58 77 -30 82 26L-82 26C-77 -30 -73 -58 -75 -112C-62 -126 -54 -146 -56 -168Z"
    body = blob(mir([(0, -176), (40, -172), (61, -160), (74, -120), (70, -90), (0, -80)]))
    a.clay(body, SK, size=110, shade=0.5)
    a.soft(ell(0, -180, 60, 22), SKIN[3], 9, 0.45, clip=body)
    a.soft(d, SKIN[3], 4, 0.45, clip=body, transform="translate(0 4)")
    base(a, d)
    p = "M-41 -172C-36 -130 36 -130 41 -172"
    a.line(p, B[2], 8)
    a.line(p, B[0], 5, 1, ' transform="translate(-.6 -1)"')
    clipg(a, d)
    for y, c in ((-84, B[1]), (-62, C[1]), (-40, B[1])):
        a.line(f"M-95 {y - 3}Q0 {y + 9} 95 {y - 3}", c, 13)
    endg(a)
    over(a, d, A[2], A[3], None, 0.5)


@outfit("aloha", "short", "bare")
def _(a):
    d = base(a, VEE)
    clipg(a, d)
    for x, y, r, c, ro in (
        (-48, -112, 17, B[0], 10),
        (40, -126, 15, C[1], 40),
        (-22, -58, 15, C[1], 0),
        (52, -66, 18, B[0], 25),
        (-58, -26, 17, B[0], 50),
        (16, -22, 16, B[0], 15),
        (62, -10, 14, C[1], 0),
        (-20, 8, 14, C[1], 30),
    ):
        leaf(a, x, y, r * 1.7, ro + 20, A[2])
        leaf(a, x, y, r * 1.7, ro + 170, A[2])
        flower(a, x, y, r, c, "#F0523E", 5, 1, ro)
    endg(a)
    over(a, d, A[2], A[3], None, 0.55)
    frontline(a, d, A[3], 0, -124, 30, 3, 0.6)
    neckshade(a, d, 0.3)
    collar(a, A, 38, -122, -134)
    for y in (-100, -62, -24):
        btn(a, 1, y, 4.4, B)


@outfit("hoodie", "long", "long")
def _(a):
    d = base(a, ROUND)
    neckshade(a, d)
    pk = blob([(-44, -42, 0.4), (44, -42, 0.4), (58, -2, 0.4), (56, 26, 0.2), (-56, 26, 0.2), (-58, -2, 0.4)])
    bit(a, pk, A, 34, 0.3, 3, clip=d)
    for s in (-1, 1):
        h = blob([(s * 2, -138, 0.4), (s * 30, -146), (s * 52, -168), (s * 50, -190), (s * 30, -192), (s * 20, -172), (s * 6, -158)])
        bit(a, h, A, 30, 0.35, 5)
    for s in (-1, 1):
        a.softline(f"M{s * 15} -146C{s * 17} -128 {s * 14} -112 {s * 16} -98", PLUM, 5, 2, 0.3)
        a.line(f"M{s * 15} -148C{s * 17} -128 {s * 14} -112 {s * 16} -98", B[1], 4.6)
        a.clay(rrect(s * 16 - 3.6, -102, 7.2, 13, 3.4), B, size=8)


@outfit("suit", "long", "long")
def _(a):
    s = FULL
    a.clay(s, W, size=110)
    tie(a, C, -74)
    d = "M-27 -176C-42 -172 -54 -168 -62 -158C-74 -142 -75 -116 -74 -88C-73 -58 -77 -30 -82 26L82 26C77 -30 73 -58 74 -88C75 -116 74 -142 62 -158C54 -168 42 -172 27 -176L1 -66Z"
    a.soft(d, PLUM, 4, 0.35, clip=s, transform="translate(0 4)")
    base(a, d)
    neckshade(a, d)
    collar(a, W, 30, -142, -158, 18)
    lapels(a, d, A, -64, 36)
    frontline(a, d, A[3], 1, -62, 30, 3, 0.6)
    btn(a, 1, -48, 5.5, B)
    btn(a, 1, -14, 5.5, B)
    pq = blob([(33, -108, 0.2), (40, -118, 0.2), (47, -110, 0.2), (54, -118, 0.2), (56, -104, 0.2), (34, -102, 0.2)])
    bit(a, pq, C, 12)


@outfit("blazer", "long", "long")
def _(a):
    s = FULL
    a.clay(s, B, size=100)
    n = rrect(-30, -190, 60, 32, 14)
    bit(a, n, B, 24)
    for y in (-182, -174):
        a.softline(f"M-26 {y}Q0 {y + 8} 26 {y}", B[3], 1.6, 0.6, 0.35)
    d = "M-27 -176C-42 -172 -54 -168 -62 -158C-74 -142 -75 -116 -74 -88C-73 -58 -77 -30 -82 26L-14 26C-10 -20 -4 -60 -6 -80L-27 -176ZM27 -176C42 -172 54 -168 62 -158C74 -142 75 -116 74 -88C73 -58 77 -30 82 26L14 26C10 -20 4 -60 6 -80Z"
    a.soft(d, PLUM, 5, 0.4, clip=s, transform="translate(0 3)")
    base(a, d, size=90)
    neckshade(a, d, 0.3)
    lapels(a, torso("L0 -60"), A, -74, 38)
    for s in (-1, 1):
        bit(a, rrect(s * 46 - 15, -34, 30, 8, 4), A, 10)
    a.clay(ell(0, -126, 9, 11), C, size=16)


@outfit("trench", "long", "cuff")
def _(a):
    s = FULL
    a.clay(s, B, size=110)
    d = torso("L0 -104")
    a.soft(d, PLUM, 4, 0.35, clip=s, transform="translate(0 4)")
    base(a, d)
    neckshade(a, d)
    frontline(a, d, A[3], 16, -104, 30, 3, 0.6)
    lapels(a, d, A, -94, 44)
    for y in (-78, 20):
        for x in (-20, 28):
            btn(a, x, y, 5.4, LEATHER)
    bl = blob([(-76, -46, 0.4), (0, -38), (76, -46, 0.4), (78, -24, 0.4), (0, -15), (-78, -24, 0.4)])
    bit(a, bl, A, 20, 0.4)
    bk = rrect(-10, -46, 34, 36, 8)
    bit(a, bk, LEATHER, 16)
    a.clay(rrect(-2, -38, 18, 20, 5), A, size=10)
    for s in (-1, 1):
        bit(a, blob([(s * 40, -170, 0.4), (s * 62, -160, 0.4), (s * 67, -148, 0.4), (s * 42, -160, 0.4)]), A, 12)
        btn(a, s * 46, -163, 3, LEATHER)


@outfit("raincoat", "long", "long")
def _(a):
    d = base(a, FULL)
    for s in (-1, 1):
        h = blob([(s * 0, -132, 0.3), (s * 32, -142), (s * 58, -166), (s * 56, -194), (s * 30, -196), (s * 20, -176), (s * 4, -156)])
        bit(a, h, A, 34, 0.35, 5)
    neckshade(a, d, 0.2)
    pl = rrect(-9, -134, 20, 164, 6)
    bit(a, pl, A, 18, 0.3, 2, clip=d)
    for y in (-104, -60, -16):
        a.softline(f"M-20 {y}H22", PLUM, 6, 2, 0.3)
        a.line(f"M-20 {y}H22", B[1], 4.6)
        bit(a, rrect(-7, y - 5.5, 16, 11, 5), LEATHER, 9)
    for s in (-1, 1):
        bit(a, blob([(s * 28, -34, 0.3), (s * 64, -38, 0.3), (s * 65, -18, 0.4), (s * 46, -12), (s * 29, -16, 0.4)]), A, 18, 0.3)


@outfit("blouse", "long", "cuff")
def _(a):
    d = base(a, FULL)
    neckshade(a, d, 0.3)
    frontline(a, d, A[3], 0, -130, 30, 2.6, 0.45)
    for x in (-40, -24, 24, 40):
        a.softline(f"M{x} -130C{x * 1.04} -80 {x * 1.1} -30 {x * 1.16} 26", A[2], 3.4, 1.6, 0.35, clip=d)
    for y in (-84, -50, -16):
        btn(a, 0, y, 4.4, B)
    for s in (-1, 1):
        t = blob([(s * 3, -154, 0.4), (s * 18, -140), (s * 26, -102, 0.3), (s * 10, -98, 0.3), (s * 4, -126)])
        bit(a, t, B, 20)
        l = blob([(s * 4, -160, 0.5), (s * 26, -176), (s * 44, -168), (s * 42, -148), (s * 24, -144), (s * 4, -152, 0.5)])
        bit(a, l, B, 24, 0.35)
        a.softline(f"M{s * 8} -157Q{s * 20} -162 {s * 30} -162", B[3], 2.2, 0.8, 0.5)
    bit(a, rrect(-8, -167, 16, 18, 7), B, 14)


@outfit("sundress", "bare", "bare")
def _(a):
    body = blob(mir([(0, -176), (40, -172), (61, -160), (74, -120), (70, -80), (0, -70)]))
    a.clay(body, SK, size=110, shade=0.5)
    a.soft(ell(0, -180, 60, 22), SKIN[3], 9, 0.45, clip=body)
    for s in (-1, 1):
        p = f"M{s * 38} -172Q{s * 42} -146 {s * 40} -120"
        a.softline(p, SKIN[3], 9, 2, 0.4, clip=body)
        a.line(p, A[2], 9)
        a.line(p, A[1], 6.5, 1, ' transform="translate(-.6 -.6)"')
    d = "M-58 -120C-40 -134 -16 -130 0 -118C16 -130 40 -134 58 -120C70 -112 72 -96 66 -70C70 -40 80 -10 88 26L-88 26C-80 -10 -70 -40 -66 -70C-72 -96 -70 -112 -58 -120Z"
    a.soft(d, SKIN[3], 4, 0.5, clip=body, transform="translate(0 -2)")
    base(a, d)
    clipg(a, d)
    for x, y, r, c in (
        (-44, -96, 10, B[0]),
        (-8, -100, 8, C[1]),
        (36, -98, 11, B[0]),
        (-60, -30, 11, B[0]),
        (-26, -34, 9, C[1]),
        (14, -30, 11, B[0]),
        (52, -36, 9, C[1]),
        (-46, 4, 11, C[1]),
        (-10, 4, 11, B[0]),
        (34, 6, 10, C[1]),
        (70, -2, 11, B[0]),
    ):
        flower(a, x, y, r, c, "#FFB530", 5, 1, x)
    endg(a)
    over(a, d, A[2], A[3], None, 0.5)
    w = blob([(-68, -74, 0.4), (0, -66), (68, -74, 0.4), (69, -58, 0.4), (0, -50), (-69, -58, 0.4)])
    bit(a, w, C, 16)


@outfit("dirndl", "puff", "bare")
def _(a):
    d0 = base(a, SCOOP, B)
    neckshade(a, d0, 0.25)

    for k in range(9):
        t = k / 8
        x = -30 + 60 * t
        y = -174 + (1 - (2 * t - 1) ** 2) * 30
        a.clay(ell(x * 1.05, y + 2, 7, 6), B, size=11, highlight=0.7)
    d = "M-52 -164C-50 -128 -34 -112 0 -112C34 -112 50 -128 52 -164L62 -158C74 -142 75 -116 74 -88C73 -66 74 -50 76 -34L-76 -34C-74 -50 -73 -66 -74 -88C-75 -116 -74 -142 -62 -158Z"
    a.soft(d, PLUM, 4, 0.35, clip=d0, transform="translate(0 -1)")
    base(a, d, size=80)
    for i, y in enumerate((-98, -80, -62)):
        a.line(f"M-20 {y}L20 {y + 15}M20 {y}L-20 {y + 15}", A[3], 4.6, 0.6)
        a.line(f"M-20 {y - 1}L20 {y + 14}M20 {y - 1}L-20 {y + 14}", C[0], 3.4)
        for s in (-1, 1):
            btn(a, s * 22, y, 4.2, GOLD)
    sk = "M-76 -38C-40 -28 40 -28 76 -38L86 26L-86 26Z"
    bit(a, sk, A, 60, 0.3)
    ap = "M-50 -34C-20 -26 20 -26 50 -34C58 -10 62 8 64 26L-64 26C-62 8 -58 -10 -50 -34Z"
    bit(a, ap, C, 50, 0.3)
    for x in (-34, -12, 12, 34):
        a.softline(f"M{x} -26L{x * 1.25} 26", C[3], 2.6, 1.2, 0.35, clip=ap)
    bw = blob([(-76, -44, 0.4), (0, -34), (76, -44, 0.4), (77, -31, 0.4), (0, -21), (-77, -31, 0.4)])
    bit(a, bw, C, 14)


@outfit("braces", "long", "cuff")
def _(a):
    d = base(a, VEE, B)
    clipg(a, d)
    for x in range(-80, 90, 20):
        a.line(f"M{x * 0.94} -190L{x * 1.06} 30", A[1], 6.5, 0.62)
    for y in range(-170, 30, 20):
        a.line(f"M-95 {y - 3}Q0 {y + 6} 95 {y - 3}", A[1], 6.5, 0.62)
    endg(a)
    over(a, d, B[3], A[3], None, 0.5)
    neckshade(a, d, 0.28)
    frontline(a, d, A[3], 0, -126, 30, 2.6, 0.5)
    for y in (-100, -66):
        btn(a, 0, y, 4.4, W)
    for s in (-1, 1):
        p = blob([(s * 34, -172, 0.3), (s * 50, -168, 0.3), (s * 52, -90), (s * 56, 26, 0.2), (s * 40, 26, 0.2), (s * 36, -90)])
        bit(a, p, LEATHER, 16, 0.35, 3, clip=d)
    c = blob([(-42, -86, 0.3), (0, -80), (42, -86, 0.3), (42, -68, 0.3), (0, -61), (-42, -68, 0.3)])
    bit(a, c, LEATHER, 16, 0.35)
    a.softline("M-34 -76Q0 -70 34 -76", GOLD[1], 3, 0.4, 0.9)
    collar(a, B, 36, -128, -138)


@outfit("yukata", "wide", "wide")
def _(a):
    d = base(a, FULL)
    clipg(a, d)
    for x, y, r, c in (
        (-52, -130, 11, B[0]),
        (46, -118, 12, B[0]),
        (-34, -92, 9, C[0]),
        (60, -84, 9, C[0]),
        (-56, 12, 12, B[0]),
        (4, 6, 10, C[0]),
        (54, 8, 12, B[0]),
    ):
        flower(a, x, y, r, c, "#F2698E", 5, 1, x)
    endg(a)
    over(a, d, A[2], A[3], None, 0.45)
    neckshade(a, d, 0.25)
    r = blob([(25, -186, 0.3), (42, -174, 0.4), (10, -106), (-26, -62, 0.3), (-44, -62, 0.3), (-6, -116)])
    l = blob([(-25, -186, 0.3), (-42, -174, 0.4), (-10, -106), (30, -62, 0.3), (48, -62, 0.3), (6, -120)])
    sk = blob([(-26, -190, 0.3), (26, -190, 0.3), (4, -132, 0.3), (-4, -132, 0.3)])
    a.clay(sk, SK, size=40, highlight=0, shade=0.4)
    a.soft(ell(0, -186, 40, 18), SKIN[3], 6, 0.5, clip=sk)
    bit(a, r, B, 20, 0.3)
    bit(a, l, B, 20, 0.4)
    ob = blob([(-75, -70, 0.4), (0, -62), (75, -70, 0.4), (76, -20, 0.4), (0, -11), (-76, -20, 0.4)])
    bit(a, ob, C, 44, 0.4)
    cd = blob([(-76, -50, 0.4), (0, -42), (76, -50, 0.4), (76, -40, 0.4), (0, -32), (-76, -40, 0.4)])
    bit(a, cd, A, 10, 0.3)
    btn(a, 0, -37, 8, B)


@outfit("cardigan", "long", "long")
def _(a):
    s = FULL
    a.clay(s, W, size=110)
    tie(a, C, -76)
    d = torso("L2 -72")
    a.soft(d, PLUM, 4, 0.35, clip=s, transform="translate(0 4)")
    base(a, d)
    neckshade(a, d, 0.3)
    for sd in (-1, 1):
        p = f"M{sd * 27} -176L{1 + sd * 2} -72"
        a.line(p, B[2], 11)
        a.line(p, B[1], 8, 1, ' transform="translate(-1 -1)"')
    pl = rrect(-7, -74, 16, 104, 5)
    bit(a, pl, B, 14, 0.25, 2, clip=d)
    for y in (-58, -28, 2):
        btn(a, 1, y, 4.6, C)
    collar(a, W, 30, -142, -158, 18)
    cr = blob([(34, -112, 0.3), (56, -112, 0.3), (56, -94), (45, -82, 0.3), (34, -94)])
    bit(a, cr, C, 14, 0.25)


@outfit("hanbok", "wide", "wide")
def _(a):
    sk = "M-70 -104C-40 -96 40 -96 70 -104C80 -60 90 -20 96 26L-96 26C-90 -20 -80 -60 -70 -104Z"
    a.clay(sk, B, size=110)
    for x in (-56, -34, -12, 12, 34, 56):
        a.softline(f"M{x * 0.9} -100C{x} -60 {x * 1.2} -20 {x * 1.34} 26", B[3], 3.4, 1.6, 0.32, clip=sk)
    d = "M-27 -176C-42 -172 -54 -168 -62 -158C-74 -142 -75 -116 -74 -92C-40 -82 40 -82 74 -92C75 -116 74 -142 62 -158C54 -168 42 -172 27 -176C16 -182 -16 -182 -27 -176Z"
    a.soft(d, PLUM, 5, 0.35, clip=sk, transform="translate(0 5)")
    base(a, d, size=80)
    neckshade(a, d, 0.25)
    skn = blob([(-24, -190, 0.3), (24, -190, 0.3), (4, -140, 0.3), (-3, -140, 0.3)])
    a.clay(skn, SK, size=40, highlight=0, shade=0.4)
    a.soft(ell(0, -186, 40, 18), SKIN[3], 6, 0.5, clip=skn)
    bit(a, blob([(23, -186, 0.3), (38, -176, 0.4), (12, -124), (-8, -106, 0.3), (-16, -118, 0.3), (4, -140)]), W, 16, 0.25)
    bit(a, blob([(-23, -186, 0.3), (-38, -176, 0.4), (-10, -128), (20, -96, 0.3), (30, -106, 0.3), (2, -142)]), W, 16, 0.3)
    for x0, x1, y1 in ((10, -2, -10), (16, 26, 2)):
        t = blob([(x0 - 4, -112, 0.4), (x0 + 8, -112, 0.4), (x1 + 10, y1, 0.2), (x1 - 8, y1, 0.2)])
        bit(a, t, C, 18, 0.3)
    bit(a, blob([(14, -116, 0.5), (40, -126), (50, -116), (40, -104), (14, -108, 0.5)]), C, 18, 0.3)
    bit(a, ell(13, -112, 9, 9.5), C, 14, 0.3)


@outfit("mandarin", "long", "cuff")
def _(a):
    d = base(a, FULL)
    neckshade(a, d, 0.3)
    n = blob([(-32, -186, 0.4), (0, -180), (32, -186, 0.4), (33, -168), (4, -157, 0.3), (-4, -157, 0.3), (-33, -168)])
    bit(a, n, A, 22, 0.35)
    a.softline("M-31 -186Q0 -177 31 -186", C[1], 3.4, 0.4, 1)
    frontline(a, d, A[3], 0, -158, 30, 3, 0.6)
    a.softline("M6 -156C8 -90 8 -30 7 28", C[1], 3, 0.4, 0.9, clip=d)
    for y in (-128, -88, -48, -8):
        for s in (-1, 1):
            a.softline(f"M{s * 3} {y}H{s * 21}", PLUM, 6, 2, 0.3)
            a.line(f"M{s * 3} {y}H{s * 21}", C[2], 5.4)
            a.line(f"M{s * 3} {y - 1}H{s * 21}", C[0], 2.6)
            bit(a, ell(s * 25, y, 6, 5), C, 9, 0.2)
        btn(a, 0, y, 5, C)
    clipg(a, d)
    for x, y, r in ((-50, -104, 12), (52, -70, 12), (-52, -22, 12)):
        a.line(
            f"M{x - r} {y + r * 0.3}C{x - r} {y - r} {x + r} {y - r} {x + r} {y}C{x + r} {y + r * 0.8} {x - r * 0.3} {y + r * 0.8} {x - r * 0.3} {y}",
            C[1],
            3.2,
            0.6,
        )
    endg(a)


@outfit("silk", "short", "bare")
def _(a):
    d = base(a, SCOOP, B)
    neckshade(a, d, 0.3)
    r = "M-29 -177C-24 -141 24 -141 29 -177"
    a.line(r, C[2], 7)
    a.line(r, C[0], 4, 1, ' transform="translate(-.6 -.8)"')
    s = blob([(-64, -158, 0.4), (-36, -173, 0.4), (8, -116), (76, -64, 0.3), (80, -14, 0.4), (36, -34), (-26, -92), (-74, -120, 0.5)])
    bit(a, s, A, 50, 0.4, 5, clip=d)
    clipg(a, s)
    a.line("M-40 -176C0 -112 50 -78 90 -58", C[1], 8)
    a.line("M-80 -118C-30 -86 20 -32 90 -4", C[1], 8)
    for x, y in ((-46, -140), (-22, -112), (8, -86), (38, -62), (66, -42)):
        a.path(f"M{x} {y - 9}L{x + 8} {y}L{x} {y + 9}L{x - 8} {y}Z", C[0])
    endg(a)
    over(a, s, A[2], A[3], None, 0.4)
    b = blob([(-78, -16, 0.4), (0, -8), (78, -16, 0.4), (80, 8, 0.4), (0, 17), (-80, 8, 0.4)])
    bit(a, b, C, 20, 0.35)
    btn(a, 0, 2, 9, GOLD)


@outfit("sari", "short", "bare")
def _(a):
    d = base(a, SCOOP, B)
    neckshade(a, d, 0.3)
    r = "M-29 -177C-24 -141 24 -141 29 -177"
    a.line(r, C[1], 6)
    w = blob([(-72, -66, 0.4), (0, -60), (72, -66, 0.4), (86, 26, 0.2), (-86, 26, 0.2)])
    bit(a, w, A, 60, 0.35)
    s = blob([(64, -156, 0.4), (30, -175, 0.4), (-6, -126), (-74, -84, 0.3), (-78, -34, 0.4), (-20, -46), (40, -90), (78, -112, 0.5)])
    bit(a, s, A, 60, 0.4, 5)
    for k in (0, 1, 2):
        a.softline(
            f"M{40 + k * 9} {-170 + k * 5}C{8 + k * 12} {-120 + k * 8} {-34 + k * 10} {-90 + k * 10} -80 {-72 + k * 11}",
            A[3],
            2.4,
            1.1,
            0.4,
            clip=s,
        )
    p = "M29 -176C-7 -124 -40 -104 -78 -84"
    a.raw(f'<g {a.clip(s)}>')
    a.line(p, C[2], 13)
    a.line(p, C[1], 9)
    endg(a)
    p2 = "M80 -112C44 -84 -16 -36 -80 -30"
    a.raw(f'<g {a.clip(s)}>')
    a.line(p2, C[2], 12)
    a.line(p2, C[0], 7)
    endg(a)
    for x in (-46, -20, 6, 32, 58):
        a.softline(f"M{x * 0.8} -24L{x * 1.1} 26", A[3], 2.6, 1.2, 0.35, clip=w)


@outfit("kurta", "long", "long")
def _(a):
    d = base(a, FULL, B)
    n = blob([(-30, -186, 0.4), (0, -180), (30, -186, 0.4), (31, -168), (4, -158, 0.3), (-4, -158, 0.3), (-31, -168)])
    bit(a, n, B, 20, 0.3)
    neckshade(a, d, 0.2)
    frontline(a, d, B[3], 0, -156, -90, 2.6, 0.5)
    for y in (-142, -124, -106):
        btn(a, 0, y, 4, GOLD)
    v = "M-40 -171C-44 -120 -20 -96 -3 -84L-3 10C-20 18 -56 18 -80 10C-77 -30 -73 -58 -74 -88C-75 -110 -74 -130 -66 -150C-58 -160 -48 -168 -40 -171ZM40 -171C44 -120 20 -96 3 -84L3 10C20 18 56 18 80 10C77 -30 73 -58 74 -88C75 -110 74 -130 66 -150C58 -160 48 -168 40 -171Z"
    bit(a, v, A, 70, 0.35)
    for y in (-70, -46, -22, 0):
        btn(a, 8, y, 4.6, C)
    bit(a, blob([(34, -104, 0.3), (56, -104, 0.3), (54, -96, 0.3), (36, -96, 0.3)]), C, 8, 0.25)


@outfit("jersey", "short", "bare")
def _(a):
    d = base(a, VEE)
    clipg(a, d)
    for s in (-1, 1):
        a.line(f"M{s * 78} -150C{s * 66} -90 {s * 70} -30 {s * 78} 30", B[1], 17)
    endg(a)
    over(a, d, A[2], A[3], None, 0.45)
    neckshade(a, d, 0.3)
    ribneck(a, B, "M-28 -177C-18 -152 -8 -136 0 -127C8 -136 18 -152 28 -177", 9)
    # number, drawn as shapes
    n = "M-20 -82L-9 -92V-36M14 -92C26 -92 28 -80 28 -64C28 -48 26 -36 14 -36C2 -36 0 -48 0 -64C0 -80 2 -92 14 -92Z"
    a.softline(n, PLUM, 12, 2, 0.25)
    a.line(n, B[2], 12.5)
    a.line(n, B[0], 10, 1, ' transform="translate(-.6 -1)"')


@outfit("carnival", "bare", "bare")
def _(a):
    body = blob(mir([(0, -176), (40, -172), (61, -160), (74, -120), (70, -70), (0, -60)]))
    a.clay(body, SK, size=110, shade=0.5)
    a.soft(ell(0, -180, 60, 22), SKIN[3], 9, 0.45, clip=body)
    d = "M-62 -118C-40 -136 -14 -128 0 -112C14 -128 40 -136 62 -118C74 -106 74 -88 70 -66C70 -36 78 -10 84 26L-84 26C-78 -10 -70 -36 -70 -66C-74 -88 -74 -106 -62 -118Z"
    a.soft(d, SKIN[3], 4, 0.5, clip=body, transform="translate(0 -2)")
    base(a, d)
    random.seed(5)
    clipg(a, d)
    for i in range(70):
        x = random.uniform(-80, 80)
        y = random.uniform(-120, 24)
        a.path(ell(x, y, 3.4), random.choice((A[0], C[0], "#FFFFFF", A[3])), opacity=round(random.uniform(0.5, 0.95), 2))
    endg(a)
    over(a, d, A[2], A[3], None, 0.45)
    for k in range(11):
        t = k / 10
        x = -60 + 120 * t
        y = -118 + (-12 if 0.12 < t < 0.4 or 0.6 < t < 0.88 else 4 * (1 - abs(2 * t - 1)))
        bit(a, ell(x, y, 8.5, 8), C, 12, 0.2)
    for k in range(9):
        t = k / 8
        x = -40 + 80 * t
        y = -170 + (1 - (2 * t - 1) ** 2) * 30
        btn(a, x, y, 5.4, B if k % 2 else C)
    for s in (-1, 1):
        for i, (dx, dy, r) in enumerate(((0, 0, 22), (14, -6, 18), (-10, -8, 17))):
            q = ell(s * (66 + dx * 0.6), -152 + dy, r, r * 0.8)
            bit(a, q, (B, C, B)[i], 22, 0.25)


@outfit("embroidered", "short", "bare")
def _(a):
    d = base(a, SCOOP, W)
    neckshade(a, d, 0.3)
    y = "M-56 -164C-52 -128 -50 -112 -48 -98C-20 -90 20 -90 48 -98C50 -112 52 -128 56 -164L30 -176C25 -141 -25 -141 -30 -176Z"
    bit(a, y, A, 50, 0.2)
    clipg(a, y)
    for x, yy, r, c in (
        (-40, -146, 9, C[0]),
        (40, -146, 9, C[0]),
        (-38, -118, 11, B[0]),
        (38, -118, 11, B[0]),
        (-14, -110, 9, C[0]),
        (14, -110, 9, C[0]),
        (0, -126, 10, "#FF8A71"),
    ):
        leaf(a, x, yy, r * 1.7, 30, "#9BE07B")
        leaf(a, x, yy, r * 1.7, 150, "#9BE07B")
        flower(a, x, yy, r, c, "#F0523E", 6, 1, x)
    endg(a)
    over(a, y, A[2], A[3], None, 0.35)
    r = "M-30 -177C-25 -141 25 -141 30 -177"
    a.line(r, C[1], 6)
    p = "M-48 -98C-20 -90 20 -90 48 -98"
    a.line(p, C[1], 5)
    for x in (-30, -10, 10, 30):
        a.softline(f"M{x} -88C{x * 1.1} -50 {x * 1.2} -10 {x * 1.3} 26", W[3], 2.6, 1.4, 0.3, clip=d)
    h = "M-84 4C-40 14 40 14 84 4"
    clipg(a, d)
    a.line(h, A[1], 10)
    a.line(h, C[0], 3.4)
    endg(a)


@outfit("linen", "short", "bare")
def _(a):
    d = base(a, VEE)
    neckshade(a, d, 0.3)
    for s in (-1, 1):
        for x in (28, 38):
            a.softline(f"M{s * x} -160C{s * x} -100 {s * x * 1.05} -30 {s * x * 1.12} 26", A[2], 4, 1, 0.7, clip=d)
            a.softline(f"M{s * x - 2} -160C{s * x - 2} -100 {s * x * 1.05 - 2} -30 {s * x * 1.12 - 2} 26", A[0], 2, 0.7, 0.8, clip=d)
        bit(a, blob([(s * 22, -30, 0.3), (s * 58, -32, 0.3), (s * 60, 4, 0.4), (s * 42, 10), (s * 24, 6, 0.4)]), A, 20, 0.25)
        btn(a, s * 41, -24, 3.6, B)
    frontline(a, d, A[3], 0, -126, 30, 2.8, 0.5)
    for y in (-100, -66, -32, 2):
        btn(a, 1, y, 4.2, B)
    collar(a, A, 38, -124, -136)


@outfit("parka", "long", "cuff")
def _(a):
    d = base(a, FULL)
    frontline(a, d, A[3], 0, -140, 30, 3, 0.6)
    zp = rrect(-10, -130, 22, 160, 6)
    bit(a, zp, A, 18, 0.3, 2, clip=d)
    for y in (-96, -56, -16):
        btn(a, 1, y, 5.6, C)
    for s in (-1, 1):
        bit(a, blob([(s * 26, -40, 0.3), (s * 64, -44, 0.3), (s * 65, -26, 0.4), (s * 46, -20), (s * 27, -24, 0.4)]), A, 18, 0.3)
    P = []
    for k in range(9):
        t = math.radians(180 - k * 22.5)
        P.append((math.cos(t) * 56, -176 + math.sin(t) * 32, 17))
    furry(a, P, B, 0.25, 3, d)
    a.soft(ell(0, -190, 40, 14), PLUM, 6, 0.25)


@outfit("nordic", "long", "long")
def _(a):
    d = base(a, FULL)
    neckshade(a, d, 0.25)
    clipg(a, d)

    def zig(y, h, n, c, w):
        p = f"M-96 {y}"
        for k in range(n * 2):
            p += f"L{f(-96 + 192 * (k + 1) / (n * 2))} {f(y + (h if k % 2 == 0 else 0) + (1 - abs((k + 1) / n - 1)) * 12)}"
        a.line(p, c, w)

    a.line("M-95 -126Q0 -104 95 -126", B[1], 30)
    zig(-134, 14, 9, A[1], 6)
    for k in range(-4, 5):
        a.path(ell(k * 19, -101 - abs(k) * 2.4, 4.4), B[1])
    zig(-92, 10, 9, B[1], 5)
    for k in range(-4, 5):
        x = k * 20
        y = -58
        a.path(f"M{x} {y - 6}L{x + 5} {y}L{x} {y + 6}L{x - 5} {y}Z", B[1])
    endg(a)
    over(a, d, A[2], A[3], A[0], 0.45)
    n = rrect(-32, -192, 64, 34, 15)
    bit(a, n, A, 24, 0.35)
    for x in (-20, -10, 0, 10, 20):
        a.softline(f"M{x} -188V-162", A[3], 2, 0.8, 0.4)


@outfit("denim", "long", "cuff")
def _(a):
    s = SCOOP
    a.clay(s, B, size=100)
    neckshade(a, s, 0.3)
    d = "M-30 -176C-42 -172 -54 -168 -62 -158C-74 -142 -75 -116 -74 -88C-73 -58 -77 -30 -82 26L-24 26C-22 -30 -18 -80 -20 -112ZM30 -176C42 -172 54 -168 62 -158C74 -142 75 -116 74 -88C73 -58 77 -30 82 26L24 26C22 -30 18 -80 20 -112Z"
    a.soft(d, PLUM, 5, 0.4, clip=s, transform="translate(0 3)")
    base(a, d, size=66)
    st = C[0]
    for sd in (-1, 1):
        a.softline(f"M{sd * 24} -112L{sd * 74} -122", A[3], 2.6, 0.8, 0.5, clip=d)
        bit(
            a, blob([(sd * 34, -106, 0.3), (sd * 62, -108, 0.3), (sd * 62, -92, 0.3), (sd * 48, -84, 0.3), (sd * 34, -90, 0.3)]), A, 14, 0.3
        )
        btn(a, sd * 48, -96, 3.6, GOLD)
        a.raw(
            f'<path d="M{sd * 27} -108C{sd * 26} -70 {sd * 29} -20 {sd * 31} 26" fill="none" stroke="{st}" stroke-width="2" stroke-dasharray="6 4" opacity=".9"/>'
        )
        bit(a, blob([(sd * 25, -180, 0.3), (sd * 48, -170, 0.4), (sd * 50, -146, 0.3), (sd * 24, -124, 0.2), (sd * 18, -140)]), A, 24, 0.35)
        for y in (-70, -34, 2):
            btn(a, sd * 22, y, 4, GOLD) if sd > 0 else None


@outfit("dungarees", "short", "bare")
def _(a):
    s = ROUND
    a.clay(s, B, size=110)
    clipg(a, s)
    for y in range(-150, -40, 20):
        a.line(f"M-95 {y - 4}Q0 {y + 12} 95 {y - 4}", C[1], 8, 0.85)
    endg(a)
    over(a, s, B[3], B[3], None, 0.45)
    neckshade(a, s, 0.3)
    ribneck(a, B)
    lo = "M-76 -44C-40 -36 40 -36 76 -44L84 26L-84 26Z"
    bit(a, lo, A, 60, 0.3)
    for sd in (-1, 1):
        bit(a, blob([(sd * 38, -172, 0.3), (sd * 54, -166, 0.3), (sd * 46, -92, 0.3), (sd * 30, -92, 0.3)]), A, 16, 0.35)
    bb = blob([(-44, -106, 0.35), (0, -102), (44, -106, 0.35), (50, -30, 0.4), (-50, -30, 0.4)])
    bit(a, bb, A, 50, 0.35)
    for sd in (-1, 1):
        btn(a, sd * 36, -94, 6.4, GOLD)
    pk = blob([(-22, -78, 0.3), (22, -78, 0.3), (22, -50, 0.4), (0, -42), (-22, -50, 0.4)])
    bit(a, pk, A, 24, 0.3)
    a.raw(f'<path d="M-18 -72H18" stroke="{C[0]}" stroke-width="2.2" stroke-dasharray="6 4" fill="none"/>')


@outfit("puffer", "long", "long")
def _(a):
    a.clay(FULL, A, size=100)
    for i, (y, h, w) in enumerate(((-4, 38, 84), (-36, 38, 79), (-68, 38, 77), (-100, 38, 76), (-130, 36, 73))):
        q = blob(
            [
                (-w + 8, y - h * 0.5, 0.6),
                (0, y - h * 0.5 + 6, 1),
                (w - 8, y - h * 0.5, 0.6),
                (w, y),
                (w - 6, y + h * 0.5, 0.6),
                (0, y + h * 0.5 + 7, 1),
                (-w + 6, y + h * 0.5, 0.6),
                (-w, y),
            ]
        )
        a.clay(q, A, size=38, highlight=0.8, shade=0.8)
    a.raw(
        f'<path d="M0 -150V30" stroke="{A[3]}" stroke-width="7" opacity=".7"/><path d="M0 -150V30" stroke="{C[1]}" stroke-width="3.4" stroke-dasharray="4 3"/>'
    )
    for y in (-188, -170):
        q = blob([(-44, y - 6), (0, y - 2), (44, y - 6), (48, y + 6), (40, y + 16), (0, y + 20), (-40, y + 16), (-48, y + 6)])
        bit(a, q, A, 26, 0.3)
    bit(a, rrect(-5, -156, 10, 18, 4), C, 9, 0.3)


@outfit("courier", "short", "bare")
def _(a):
    d = base(a, VEE)
    clipg(a, d)
    a.line("M-95 -44Q0 -32 95 -44", W[0], 15)
    a.line("M-95 -44Q0 -32 95 -44", "#D9E2EE", 5)
    endg(a)
    over(a, d, A[2], A[3], None, 0.4)
    neckshade(a, d, 0.3)
    frontline(a, d, A[3], 0, -126, -88, 2.6, 0.5)
    btn(a, 0, -112, 4, B)
    collar(a, B, 36, -126, -138)
    st = blob([(-62, -158, 0.3), (-44, -168, 0.3), (20, -78), (80, -8, 0.3), (80, 16, 0.3), (64, 0), (-6, -78)])
    bit(a, st, LEATHER, 18, 0.4, 4, clip=d)
    bit(a, blob([(-2, -90, 0.3), (14, -106, 0.3), (28, -90, 0.3), (12, -74, 0.3)]), GOLD, 14, 0.3)
    bg = blob([(30, -16, 0.5), (76, -20, 0.5), (86, 26, 0.2), (28, 26, 0.2)])
    bit(a, bg, LEATHER, 30, 0.4)
    bit(a, blob([(28, -18, 0.4), (80, -22, 0.4), (82, 2), (56, 10), (28, 6)]), LEATHER, 20, 0.3)
    btn(a, 55, 2, 5, GOLD)
    bp = blob([(34, -124, 0.3), (58, -124, 0.3), (58, -108, 0.3), (34, -108, 0.3)])
    bit(a, bp, C, 10, 0.25)
    leaf(a, 39, -116, 14, 0, "#FFFFFF")


@outfit("captain", "long", "cuff")
def _(a):
    s = FULL
    a.clay(s, W, size=110)
    tie(a, C, -80)
    d = torso("L0 -92")
    a.soft(d, PLUM, 4, 0.35, clip=s, transform="translate(0 4)")
    base(a, d)
    neckshade(a, d, 0.3)
    collar(a, W, 30, -142, -158, 18)
    lapels(a, d, A, -88, 42, True)
    frontline(a, d, A[3], 18, -92, 30, 3, 0.55)
    for y in (-70, -38, -6):
        for x in (-24, 26):
            btn(a, x, y, 6.4, GOLD)
    for sd in (-1, 1):
        e = blob([(sd * 40, -172, 0.5), (sd * 62, -164), (sd * 74, -146), (sd * 58, -146), (sd * 42, -158)])
        bit(a, e, GOLD, 18, 0.35)
        for k in range(4):
            a.clay(rrect(sd * (56 + k * 5) - 2.4, -150 + k * 2, 4.8, 13, 2.4), GOLD, size=6)
    for i, c in enumerate(("#F0523E", "#35A9D7", "#FFB530")):
        a.path(rrect(34 + i * 8, -112, 7, 9, 1.5), c)


@outfit("critic", "long", "cuff")
def _(a):
    s = base(a, FULL, B)
    neckshade(a, s, 0.25)
    v = "M-56 -165C-54 -130 -30 -104 0 -88C30 -104 54 -130 56 -165C72 -150 75 -116 74 -88C73 -58 77 -30 82 26L-82 26C-77 -30 -73 -58 -74 -88C-75 -116 -72 -150 -56 -165Z"
    bit(a, v, A, 90, 0.35)
    frontline(a, v, A[3], 0, -88, 30, 3, 0.6)
    for y in (-70, -44, -18, 8):
        btn(a, 1, y, 5, GOLD)
    for k in range(-3, 4):
        a.softline(f"M{k * 20} -170L{k * 23} 26", A[2], 3, 1, 0.45, clip=v)
    cr = blob([(-16, -168), (0, -172), (16, -168), (24, -140), (12, -112), (0, -104), (-12, -112), (-24, -140)])
    bit(a, cr, C, 34, 0.35)
    a.softline("M-8 -150Q-4 -130 -6 -116", C[3], 2.6, 1, 0.5)
    a.softline("M8 -152Q6 -134 8 -118", C[3], 2.6, 1, 0.5)
    btn(a, 0, -148, 6, GOLD)
    collar(a, B, 34, -146, -160, 18)
    p = "M3 -44C20 -22 40 -24 52 -40"
    a.line(p, GOLD[2], 4.4)
    a.line(p, GOLD[0], 2.2)


@outfit("singer", "long", "cuff")
def _(a):
    s = FULL
    a.clay(s, B, size=100)
    d = torso("L2 -60")
    a.soft(d, PLUM, 5, 0.35, clip=s, transform="translate(0 3)")
    base(a, d)
    clipg(a, d)
    random.seed(9)
    for i in range(80):
        x = random.uniform(-82, 82)
        y = random.uniform(-170, 26)
        r = random.uniform(1.6, 3.8)
        a.path(ell(x, y, r), random.choice((A[0], "#FFFFFF", C[0], A[3])), opacity=round(random.uniform(0.45, 0.95), 2))
    for x, y, r in ((-46, -112, 12), (50, -58, 14), (-50, -18, 11)):
        a.path(star(x, y, r, 0.3, 4), "#FFFFFF", opacity=0.95)
    endg(a)
    over(a, d, A[2], A[3], None, 0.4)
    neckshade(a, d, 0.25)
    lapels(a, d, C, -56, 46, False)
    for k in range(7):
        t = k / 6
        x = -22 + 44 * t
        y = -162 + (1 - (2 * t - 1) ** 2) * 22
        btn(a, x, y, 4.6, W)


@outfit("granddad", "long", "cuff")
def _(a):
    s = FULL
    a.clay(s, B, size=110)
    neckshade(a, s, 0.2)
    v = "M-54 -166C-48 -130 -24 -112 0 -100C24 -112 48 -130 54 -166C72 -150 75 -116 74 -88C73 -58 77 -30 82 26L-82 26C-77 -30 -73 -58 -74 -88C-75 -116 -72 -150 -54 -166Z"
    bit(a, v, A, 90, 0.35)
    clipg(a, v)
    for k in range(-2, 3):
        for j in range(4):
            x = k * 38 + (19 if j % 2 else 0)
            y = -86 + j * 32
            a.path(f"M{x} {y - 28}L{x + 17} {y}L{x} {y + 28}L{x - 17} {y}Z", C[1] if j % 2 else A[2], opacity=0.55)
    for k in range(-5, 6):
        a.line(f"M{k * 19 - 60} -130L{k * 19 + 30} 30M{k * 19 + 60} -130L{k * 19 - 30} 30", A[0], 1.6, 0.35)
    endg(a)
    over(a, v, A[2], A[3], None, 0.4)
    p = "M-54 -166C-48 -130 -24 -112 0 -100C24 -112 48 -130 54 -166"
    a.line(p, A[3], 10, 0.5)
    a.line(p, A[2], 9)
    a.line(p, A[1], 5.5, 1, ' transform="translate(-.8 -1.2)"')
    collar(a, B, 34, -140, -156, 18)
    bowtie(a, C, -150, 0.95)


@outfit("shawl", "long", "long")
def _(a):
    d = base(a, FULL, B)
    frontline(a, d, B[3], 0, -110, 30, 3, 0.5)
    for y in (-40, -6):
        btn(a, 0, y, 5.4, GOLD)
    s = blob(
        [
            (-34, -184, 0.5),
            (-64, -164),
            (-88, -112),
            (-78, -78),
            (-40, -72),
            (0, -50, 0.4),
            (40, -72),
            (78, -78),
            (88, -112),
            (64, -164),
            (34, -184, 0.5),
            (14, -150),
            (0, -144),
            (-14, -150),
        ]
    )
    bit(a, s, A, 60, 0.4, 6)
    clipg(a, s)
    for x, y, r, c in (
        (-58, -126, 14, "#FF8A71"),
        (58, -126, 14, "#FF8A71"),
        (-30, -100, 12, C[0]),
        (30, -100, 12, C[0]),
        (0, -78, 13, "#FF8A71"),
        (-72, -92, 9, C[0]),
        (72, -92, 9, C[0]),
    ):
        leaf(a, x, y, r * 1.7, 35, "#6FC46A")
        leaf(a, x, y, r * 1.7, 150, "#6FC46A")
        flower(a, x, y, r, c, "#FFF8EC", 6, 1, x)
    endg(a)
    over(a, s, A[2], A[3], None, 0.4)
    for k in range(13):
        t = k / 12
        x = -82 + 164 * t
        y = -74 + (1 - abs(2 * t - 1)) * 26
        a.line(f"M{f(x)} {f(y)}V{f(y + 12)}", C[1], 3.4)
    bit(a, ell(0, -146, 10, 9), GOLD, 14, 0.3)


OUT = list(O)


def arm(a, s, up, lo, hand_="rest", r1=8, r2=-14, r3=0, scale=1):
    """s=1: the puppet's arm on the right of the picture; positive angles lift the arm outwards"""
    a.group(f"translate({s * SHOULDER[0]} {SHOULDER[1]}) rotate({-s * r1})")
    a.group(f"translate(0 {ELBOW}) rotate({-s * r2})")
    a.group(f"translate(0 {WRIST}) rotate({-s * r3}) scale({s} 1)")
    hand(a, hand_)
    a.end()
    if lo == "wide" and s < 0:
        a.group("scale(-1 1)")
        arm_lower(a, lo)
        a.end()
    else:
        arm_lower(a, lo)
    a.end()
    arm_upper(a, up)
    a.end()

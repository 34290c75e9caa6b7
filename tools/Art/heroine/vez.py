import math

from clay.numbers import tenths as f
from clay.people import Art, blob, ell, mir, rrect
from people.body import ELBOW, WRIST, hand, seg, tube
from people.hair import scallop
from people.outfit import GOLD, LEATHER, W, bit, btn, furry
from people.ramps import PLUM, SKIN

# Vez: fixed colours (hair, jacket and trim can still be replaced, see notes)
VH = ("#FF9A5C", "#E4572E", "#A02C2E", "#5C1530")
VSH = "#FFE3AE"
VS = ("#FFEAD8", "#FDCDAB", "#E89C7A", "#B5605A")
VBL = "#F7778E"
NAVY = ("#5F7FC4", "#2E4A92", "#1D2F68", "#141C45")
RED = ("#FF8A70", "#F0523D", "#B92C3A", "#7E1B3A")
VI = ("#A8F0DE", "#2FA79A", "#14556A")  # sea-green eyes


def vlock(a, d, size=60, shadow=True, grooves=(), shine=(), highlight=0.85, shade=0.75, ramp=VH):
    if shadow:
        a.soft(d, PLUM, 6, 0.26, clip=VHD, transform="translate(3 10)")
    a.clay(d, ramp, size=size, highlight=highlight, shade=shade)
    for g in grooves:
        a.softline(g, ramp[3], 2.6, 1.2, 0.45, clip=d)
        a.raw('<g transform="translate(-1.5 3.4)">')
        a.softline(g, ramp[0], 2.6, 1.3, 0.6, clip=d)
        a.raw('</g>')
    for x, y, rx, ry, ro, *o in shine:
        a.soft(ell(x, y, rx, ry, turn=ro), VSH, o[1] if len(o) > 1 else 4, o[0] if o else 0.6, clip=d)


VHEAD = mir([(0, -388), (54, -380), (92, -340), (104, -284), (97, -230), (62, -188), (20, -171), (0, -169)])
VHD = blob(VHEAD)


def v_head(a):
    for s in (-1, 1):
        e = ell(s * 102, -258, 17, 22, turn=s * -8)
        a.clay(e, VS, size=38)
        a.soft(ell(s * 104, -256, 7.5, 11.5), VS[3], 3, 0.38, clip=e)
        btn(a, s * 106, -238, 5, GOLD)
    a.clay(VHD, VS, size=150, highlight=0.4, shade=0.5, rim=0.35, angle=(0.2, 0, 0.7, 1), stops=[(0, VS[0]), (0.6, VS[1]), (1, VS[2])])
    for s in (-1, 1):
        a.soft(ell(s * 66, -224, 20, 12), VBL, 6.5, 0.5, clip=VHD)
        for x, y, r in ((52, -232, 2), (61, -237, 1.8), (70, -231, 2.1), (58, -225, 1.7), (77, -236, 1.6)):
            a.path(ell(s * x, y, r), "#C9694E", opacity=0.5)
    a.soft(ell(1, -232, 8.5, 5.6), VS[2], 2.4, 0.85)
    a.soft(ell(-1, -236.5, 8, 6.2), VS[0], 2, 1)
    a.soft(ell(-2.5, -239, 3.4, 2.2), "#FFFFFF", 1, 0.75)


def v_neck(a):
    nk = blob(mir([(0, -208), (20, -206), (21, -180), (44, -160), (40, -120), (24, -96), (0, -90)]))
    a.clay(nk, VS, highlight=0, shade=0.5, size=50)
    a.soft(ell(0, -180, 40, 20), VS[3], 7, 0.5, clip=nk)


# ---------------------------------------------------------------- eyes, finer
def vshape(x, y, s, k=1):
    return blob(
        [
            (x - s * 2, y - 29 * k),
            (x + s * 15, y - 23 * k),
            (x + s * 23, y - 3 * k),
            (x + s * 16, y + 20 * k),
            (x, y + 27 * k),
            (x - s * 15, y + 21 * k),
            (x - s * 21, y + 1 * k),
            (x - s * 16, y - 19 * k),
        ]
    )


def viris(a, ix, iy, k=1, px=0):
    rx, ry = 18.5 * k, 23.5 * k
    d = ell(ix, iy, rx, ry)
    a.path(d, a.lin([(0, "#0D3346"), (0.45, VI[1]), (1, VI[0])], ix, iy - ry, ix, iy + ry))
    a.raw(f'<g {a.clip(d)}>')
    for i in range(18):
        t = math.radians(i * 20 + 6)
        a.line(
            f"M{f(ix + math.cos(t) * rx * 0.5)} {f(iy + math.sin(t) * ry * 0.5)}L{f(ix + math.cos(t) * rx * 0.95)} {f(iy + math.sin(t) * ry * 0.95)}",
            VI[0] if math.sin(t) > 0 else VI[1],
            1.5,
            0.45,
        )
    a.soft(ell(ix, iy + ry * 0.66, rx * 0.6, ry * 0.26), "#D9FFF0", 2.2, 0.95)
    a.path(d, "none", stroke="#0D3346", stroke_width=3.2, opacity=0.75)
    a.raw('</g>')
    a.path(ell(ix + px, iy - 2 * k, 9 * k, 12.5 * k), "#10121F")
    a.path(ell(ix - 6.5 * k, iy - 10.5 * k, 7 * k, 8 * k, turn=-12), "#FFFFFF")
    a.path(ell(ix + 7.5 * k, iy + 8.5 * k, 3.6 * k, 4 * k), "#FFFFFF", opacity=0.95)
    a.path(ell(ix - 8 * k, iy + 9 * k, 1.8 * k, 2 * k), "#FFFFFF", opacity=0.8)


LASH = "#431626"


def vlid(a, x, y, s, up=0, low=0, tilt=0):
    """upper lid with three lashes"""
    d = f"M{f(x - s * 22)} {f(y - 5 + up)}C{f(x - s * 17)} {f(y - 33 + up)} {f(x + s * 13)} {f(y - 38 + up)} {f(x + s * 27)} {f(y - 12 + up + tilt)}C{f(x + s * 12)} {f(y - 28 + up)} {f(x - s * 12)} {f(y - 26 + up)} {f(x - s * 22)} {f(y - 5 + up)}Z"
    a.path(d, LASH, stroke=LASH, stroke_width=2.2, stroke_linejoin="round")
    for x0, y0, x1, y1, w in ((24, -13, 35, -20, 3.4), (19, -22, 29, -32, 3), (12, -28, 18, -38, 2.4)):
        a.line(
            f"M{f(x + s * x0)} {f(y + y0 + up + tilt * 0.8)}Q{f(x + s * (x0 + x1) / 2 + s * 2)} {f(y + (y0 + y1) / 2 + 2 + up + tilt * 0.8)} {f(x + s * x1)} {f(y + y1 + up + tilt * 0.8)}",
            LASH,
            w,
        )
    a.line(f"M{f(x - s * 12)} {f(y - 38 + up)}Q{f(x + s * 3)} {f(y - 44 + up)} {f(x + s * 17)} {f(y - 38 + up)}", VS[2], 2.6, 0.8)


def vclosed(a, x, y, s, up=True):
    if up:
        a.softline(f"M{f(x - 16)} {f(y - 4)}Q{f(x)} {f(y - 20)} {f(x + 16)} {f(y - 4)}", VS[0], 8, 3, 0.7)
        d = f"M{f(x - 22)} {f(y + 9)}C{f(x - 15)} {f(y - 18)} {f(x + 15)} {f(y - 18)} {f(x + 22)} {f(y + 9)}C{f(x + 13)} {f(y - 7)} {f(x - 13)} {f(y - 7)} {f(x - 22)} {f(y + 9)}Z"
        a.path(d, LASH, stroke=LASH, stroke_width=3, stroke_linejoin="round")
        a.line(f"M{f(x + s * 20)} {f(y + 1)}Q{f(x + s * 27)} {f(y - 1)} {f(x + s * 32)} {f(y - 6)}", LASH, 3)
        a.line(f"M{f(x + s * 15)} {f(y - 7)}Q{f(x + s * 22)} {f(y - 10)} {f(x + s * 27)} {f(y - 16)}", LASH, 2.6)
    else:
        d = f"M{f(x - 22)} {f(y - 2)}C{f(x - 12)} {f(y + 14)} {f(x + 12)} {f(y + 14)} {f(x + 22)} {f(y - 2)}C{f(x + 13)} {f(y + 19)} {f(x - 13)} {f(y + 19)} {f(x - 22)} {f(y - 2)}Z"
        a.path(d, LASH, stroke=LASH, stroke_width=2.8, stroke_linejoin="round")
        a.line(f"M{f(x + s * 17)} {f(y + 8)}Q{f(x + s * 24)} {f(y + 10)} {f(x + s * 30)} {f(y + 7)}", LASH, 2.8)
        a.line(f"M{f(x + s * 9)} {f(y + 14)}Q{f(x + s * 14)} {f(y + 19)} {f(x + s * 20)} {f(y + 19)}", LASH, 2.4)


def v_eyes(a, m):
    for s in (-1, 1):
        x, y = s * 44, -263
        if m == "happy" or (m == "wink" and s > 0):
            vclosed(a, x, y + 4, s, True)
            continue
        if m == "blink":
            vclosed(a, x, y, s, False)
            continue
        k = 1.08 if m == "surprised" else 1
        w = vshape(x, y, s, k)
        a.path(w, a.lin([(0, "#CDBCD4"), (0.4, "#FFFFFF"), (1, "#FFFFFF")], x, y - 28, x, y + 26))
        a.raw(f'<g {a.clip(w)}>')
        dx, dy, kk = -s * 1.2, 1, 1
        if m == "think":
            dx, dy, kk = 6, -5, 0.94
        if m == "sad":
            dx, dy, kk = -s * 1.5, 3, 1.02
        if m == "surprised":
            kk = 0.84
        viris(a, x + dx, y + dy, kk)
        a.raw('</g>')
        if m == "sad":
            a.soft(ell(x, y + 23, 13, 4), "#CFF1FF", 1.2, 0.95, clip=w)
            a.raw(f'<g {a.clip(w)}>')
            a.path(
                f"M{f(x - s * 26)} {f(y - 20)}Q{f(x)} {f(y - 20)} {f(x + s * 27)} {f(y - 7)}V{f(y - 40)}H{f(x - s * 26)}Z",
                a.lin([(0, VS[1]), (1, VS[2])], x, y - 30, x, y - 8),
            )
            a.raw('</g>')
            d = f"M{f(x - s * 22)} {f(y - 19)}Q{f(x)} {f(y - 20)} {f(x + s * 26)} {f(y - 5)}"
            a.line(d, LASH, 5.4)
            a.line(f"M{f(x + s * 24)} {f(y - 6)}Q{f(x + s * 30)} {f(y - 5)} {f(x + s * 35)} {f(y - 7)}", LASH, 3)
            a.line(f"M{f(x + s * 17)} {f(y - 12)}Q{f(x + s * 24)} {f(y - 13)} {f(x + s * 30)} {f(y - 16)}", LASH, 2.6)
        elif m == "determined":
            a.raw(f'<g {a.clip(w)}>')
            a.path(
                f"M{f(x - s * 26)} {f(y - 6)}Q{f(x)} {f(y - 16)} {f(x + s * 27)} {f(y - 20)}V{f(y - 40)}H{f(x - s * 26)}Z",
                a.lin([(0, VS[1]), (1, VS[2])], x, y - 30, x, y - 8),
            )
            a.raw('</g>')
            a.line(f"M{f(x - s * 22)} {f(y - 5)}Q{f(x)} {f(y - 16)} {f(x + s * 26)} {f(y - 19)}", LASH, 5.4)
            a.line(f"M{f(x + s * 24)} {f(y - 19)}Q{f(x + s * 30)} {f(y - 22)} {f(x + s * 35)} {f(y - 27)}", LASH, 3)
        else:
            vlid(a, x, y, s, up=-3 if m == "surprised" else 0)


def v_brows(a, m):
    P = {
        "neutral": ((25, -306), (44, -320), (66, -306)),
        "happy": ((25, -312), (45, -328), (67, -312)),
        "sad": ((22, -318), (42, -317), (65, -301)),
        "surprised": ((24, -321), (45, -340), (68, -320)),
        "determined": ((20, -296), (43, -310), (67, -314)),
    }
    for s in (-1, 1):
        p = P.get(m) or (((22, -300), (43, -309), (66, -304)) if s < 0 else ((25, -316), (46, -334), (68, -315)))
        (x0, y0), (x1, y1), (x2, y2) = p
        wd = 7.5
        a.path(
            f"M{f(s * x0)} {f(y0)}Q{f(s * x1)} {f(y1)} {f(s * x2)} {f(y2)}Q{f(s * x1)} {f(y1 + wd * 1.15)} {f(s * x0)} {f(y0 + wd * 0.5)}Z",
            "#962C2C",
            stroke="#962C2C",
            stroke_width=4.4,
            stroke_linejoin="round",
        )


def v_mouth(a, m):
    VL = "#A8324A"
    if m == "smile":
        d = "M-21 -211C-10 -200 10 -200 21 -211C13 -195 -13 -195 -21 -211Z"
        a.path(d, VL, stroke=VL, stroke_width=3.4, stroke_linejoin="round")
        a.soft(ell(0, -193, 11, 3), "#FF9AA0", 1.6, 0.75)
        for s in (-1, 1):
            a.line(f"M{s * 24} -215Q{s * 26} -211 {s * 23} -208", VS[3], 2.2, 0.55)
    elif m in ("open", "cheer"):
        k = 1 if m == "open" else 1.28
        yo = -217

        def q(x, y):
            return f"{f(x * k)} {f(yo + (y + 217) * k)}"

        d = f"M{q(-26, -214)}C{q(-28, -219)} {q(-23, -221)} {q(-19, -219)}C{q(-8, -214)} {q(8, -214)} {q(19, -219)}C{q(23, -221)} {q(28, -219)} {q(26, -214)}C{q(22, -197)} {q(11, -188)} {q(0, -188)}C{q(-11, -188)} {q(-22, -197)} {q(-26, -214)}Z"
        a.path(d, a.lin([(0, "#5E1730"), (1, "#99294A")], 0, -220, 0, -185))
        a.soft(ell(0, yo + 28 * k, 14 * k, 9 * k), "#FF8A97", 1.3, 1, clip=d)
        a.soft(ell(-3, yo + 24 * k, 6 * k, 2.5 * k), "#FFC2C6", 1.2, 0.8, clip=d)
        a.raw(f'<g {a.clip(d)}>')
        a.path(f"M{q(-28, -224)}H{f(28 * k)}L{q(18, -210)}C{q(8, -206.5)} {q(-8, -206.5)} {q(-18, -210)}Z", "#FFFFFF")
        a.raw('</g>')
        a.line(f"M{q(-12, -184)}Q{q(0, -181)} {q(12, -184)}", VS[3], 2.4, 0.4)
    elif m == "think":
        a.line("M-9 -203C-3 -208 5 -208 10 -204C14 -201 18 -202 21 -205", VL, 5)
        a.soft(ell(5, -194, 9, 2.8), "#FF9AA0", 1.6, 0.6)
    elif m == "sad":
        d = "M-17 -194C-9 -207 9 -207 17 -194C9 -201 -9 -201 -17 -194Z"
        a.path(d, VL, stroke=VL, stroke_width=3.8, stroke_linejoin="round")
        a.soft(ell(0, -191, 10, 3), "#FF9AA0", 1.6, 0.7)
    elif m == "o":
        d = ell(0, -201, 10.5, 13)
        a.path(d, a.lin([(0, "#5E1730"), (1, "#99294A")], 0, -214, 0, -188))
        a.soft(ell(0, -190, 8, 5), "#FF8A97", 1.2, 1, clip=d)
    elif m == "talk":
        d = "M-16 -209C-18 -213 -12 -214 0 -213C12 -214 18 -213 16 -209C12 -198 7 -194 0 -194C-7 -194 -12 -198 -16 -209Z"
        a.path(d, a.lin([(0, "#5E1730"), (1, "#99294A")], 0, -214, 0, -194))
        a.soft(ell(0, -195, 9, 5.5), "#FF8A97", 1.2, 1, clip=d)
        a.raw(f'<g {a.clip(d)}>')
        a.path("M-16 -216H16L11 -209C4 -207 -4 -207 -11 -209Z", "#FFFFFF")
        a.raw('</g>')


# ---------------------------------------------------------------- hair
def v_hair_back(a):
    d = blob(
        [
            (0, -410),
            (70, -396),
            (112, -346),
            (122, -280),
            (124, -220),
            (108, -168),
            (70, -150),
            (20, -156),
            (-30, -150),
            (-70, -136),
            (-112, -118),
            (-148, -126),
            (-166, -148, 0.3),
            (-142, -158),
            (-138, -190),
            (-134, -240),
            (-122, -300),
            (-110, -350),
            (-66, -396),
        ]
    )
    a.clay(d, VH, size=110)
    for g in (
        "M-112 -280C-126 -220 -128 -170 -140 -140",
        "M-96 -260C-108 -200 -104 -160 -112 -130",
        "M-70 -230C-80 -190 -74 -160 -74 -146",
        "M104 -290C114 -240 110 -200 98 -166",
    ):
        a.softline(g, VH[3], 3.4, 1.6, 0.42, clip=d)
        a.raw('<g transform="translate(-3 2)">')
        a.softline(g, VH[0], 3, 1.7, 0.5, clip=d)
        a.raw('</g>')
    e = blob([(-112, -190), (-132, -160), (-146, -128), (-176, -112, 0.3), (-150, -98), (-116, -104), (-92, -130)])
    vlock(a, e, 40, False, ["M-112 -180C-122 -150 -134 -126 -160 -110"])


def v_braid(a):
    """lies in front of the shoulder; pivot = its top"""
    pts = [(104, -214, 25, 8), (108, -184, 25, 12), (108, -152, 24, 6), (104, -121, 22.5, -2), (97, -92, 20.5, -8), (89, -66, 18, -12)]
    for i, (x, y, r, ro) in enumerate(pts):
        a.group(f"translate({x} {y}) rotate({ro})")
        sh = ell(0, 6, r * 1.02, r * 0.8)
        a.soft(sh, PLUM, 4, 0.25)
        for s in (-1, 1) if i % 2 else (1, -1):
            d = blob(
                [
                    (0, r * 0.86, 0.4),
                    (s * r * 0.62, r * 0.55),
                    (s * r * 1.06, -r * 0.1),
                    (s * r * 0.78, -r * 0.78),
                    (s * r * 0.2, -r * 0.72),
                    (s * -r * 0.10, -r * 0.1, 0.5),
                ]
            )
            a.clay(d, VH, size=26, highlight=0.6, rim=0.35, shade=0.6)
            a.softline(
                f"M{f(s * r * 0.7)} {f(-r * 0.5)}C{f(s * r * 0.8)} {f(r * 0.1)} {f(s * r * 0.4)} {f(r * 0.5)} {f(s * r * 0.1)} {f(r * 0.66)}",
                VH[3],
                1.8,
                0.8,
                0.4,
                clip=d,
            )
            a.soft(ell(s * r * 0.45 - r * 0.12, -r * 0.42, r * 0.3, r * 0.14, turn=-25), VSH, 1.8, 0.42, clip=d)
        a.end()
    t = blob([(76, -50), (94, -46), (104, -26), (96, -2, 0.3), (84, 8, 0.3), (78, -8), (64, 0, 0.3), (66, -26)])
    vlock(a, t, 26, False, ["M84 -44C88 -28 86 -14 84 0"])
    for s in (-1, 1):
        d = blob([(84, -50, 0.5), (84 + s * 18, -64), (84 + s * 27, -50), (84 + s * 18, -38), (84, -46, 0.5)])
        bit(a, d, RED, 18, 0.35)
    bit(a, ell(84, -49, 7.5, 8.5), RED, 14)


def v_hair_front(a):
    l = blob(
        [
            (-40, -392),
            (-84, -372),
            (-110, -322),
            (-116, -272),
            (-122, -232),
            (-132, -204, 0.3),
            (-108, -206),
            (-94, -226),
            (-92, -262),
            (-88, -296),
            (-66, -324),
            (-38, -346),
        ]
    )
    vlock(a, l, 44, grooves=["M-54 -378C-92 -350 -104 -300 -104 -226"], shine=[(-88, -346, 20, 6, -58, 0.6)])
    r = blob(
        [
            (40, -394),
            (84, -372),
            (112, -326),
            (119, -276),
            (117, -232),
            (108, -198, 0.4),
            (100, -216),
            (98, -262),
            (92, -300),
            (70, -330),
            (40, -350),
        ]
    )
    vlock(a, r, 44, grooves=["M58 -380C96 -352 108 -300 107 -222"])
    f1 = blob([(-34, -398), (-32, -374), (-46, -348), (-70, -326), (-88, -306, 0.3), (-54, -312), (-16, -328), (10, -354), (18, -384)])
    vlock(a, f1, 44, grooves=["M-22 -390C-18 -362 -40 -332 -76 -312"], shine=[(-20, -366, 9, 20, 12, 0.4)])
    f3 = blob([(10, -404), (60, -396), (96, -362), (109, -318), (108, -288, 0.3), (92, -308), (68, -326), (36, -340), (4, -360)])
    vlock(a, f3, 44, grooves=["M30 -392C70 -372 96 -340 104 -292"], shine=[(70, -374, 20, 6, 38, 0.6)])
    f2 = blob(
        [(-34, -404), (10, -412), (44, -396), (68, -362), (80, -330), (90, -310, 0.3), (60, -315), (28, -326), (-4, -346), (-28, -374)]
    )
    vlock(a, f2, 50, grooves=["M-16 -396C16 -376 48 -348 76 -316", "M8 -402C38 -384 62 -354 82 -320"], shine=[(18, -384, 24, 7, 30, 0.65)])


def v_cap(a):
    """soft cook's crown on a captain's band"""
    a.group("translate(-14 -2) rotate(-8 0 -380)")
    band = blob(
        [
            (-98, -404, 0.6),
            (-50, -416),
            (0, -420),
            (50, -416),
            (98, -404, 0.6),
            (102, -370, 0.6),
            (50, -382),
            (0, -386),
            (-50, -382),
            (-102, -370, 0.6),
        ]
    )
    a.soft(blob([(-84, -392), (0, -410), (84, -392), (84, -352), (0, -364), (-84, -352)]), PLUM, 5, 0.4)
    for x, y, rx, ry in ((62, -440, 56, 42), (-62, -442, 58, 44), (0, -462, 66, 48)):
        d = ell(x, y, rx, ry)
        a.soft(d, PLUM, 6, 0.16, transform="translate(2 6)")
        a.clay(d, W, size=70, highlight=0.9, shade=0.6, rim=0.35)
    for g in (
        "M-24 -420C-30 -440 -28 -456 -18 -470",
        "M24 -420C32 -440 30 -454 22 -466",
        "M-70 -416C-84 -430 -86 -444 -80 -456",
        "M70 -416C84 -428 86 -440 82 -450",
        "M0 -420C2 -432 2 -440 0 -450",
    ):
        a.softline(g, W[3], 4, 2, 0.42)
    a.soft(ell(-26, -486, 26, 9, turn=-12), "#FFFFFF", 5, 0.95)
    a.soft(ell(-88, -458, 14, 8, turn=-40), "#FFFFFF", 4, 0.9)
    a.clay(band, NAVY, size=34, highlight=0.7)
    v = blob(
        [(-86, -382, 0.5), (-40, -393), (0, -396), (40, -393), (86, -382, 0.5), (74, -362), (38, -352), (0, -349), (-38, -352), (-74, -362)]
    )
    a.soft(v, PLUM, 5, 0.35, transform="translate(0 7)")
    a.clay(v, ("#5A5580", "#26223E", "#15121F", "#0B0914"), size=34, highlight=0.8)
    a.soft(ell(-30, -380, 30, 4.5, turn=-4), "#FFFFFF", 2.6, 0.6, clip=v)
    p = "M-94 -382C-50 -395 50 -395 94 -382"
    a.line(p, GOLD[2], 8)
    a.line(p, GOLD[1], 5.6, 1, ' transform="translate(-.4 -.8)"')
    a.line(p, GOLD[0], 2, 1, ' transform="translate(-.6 -1.8)"')
    for s in (-1, 1):
        btn(a, s * 91, -385, 6, GOLD)
    e = ell(0, -404, 23, 22)
    bit(a, e, GOLD, 30, 0.35)
    k = "M0 -414V-392M-8 -409H8M-13 -400C-12 -389 12 -389 13 -400"
    a.line(k, "#8A4E14", 4)
    a.path(ell(0, -416.5, 3.4), "none", stroke="#8A4E14", stroke_width=2.6)
    a.end()


def v_cap_winter(a):
    """festival skin: a soft hat with fur"""
    a.group("translate(-10 -2) rotate(-6 0 -380)")
    d = blob(
        [
            (-96, -384, 0.5),
            (-92, -430),
            (-50, -470),
            (10, -484),
            (70, -470),
            (124, -436),
            (150, -392),
            (146, -360, 0.4),
            (118, -392),
            (96, -398, 0.5),
            (92, -372, 0.5),
            (0, -386),
        ]
    )
    a.soft(d, PLUM, 5, 0.25, transform="translate(1 5)")
    a.clay(d, RED, size=90, highlight=0.8)
    a.softline("M40 -470C90 -440 100 -420 98 -396", RED[3], 4, 2, 0.4, clip=d)
    a.soft(ell(-34, -450, 30, 10, turn=-26), "#FFFFFF", 6, 0.45, clip=d)
    c = scallop(148, -350, 24, 23, 9, 0.07)
    a.soft(c, PLUM, 4, 0.3, transform="translate(1 5)")
    a.clay(c, W, size=40, highlight=0.9)
    P = [(k * 25.5, -386 + abs(k) * 2.6, 23) for k in range(-4, 5)]
    a.soft("".join(ell(x, y + 5, q) for x, y, q in P), PLUM, 5, 0.3, clip=VHD)
    furry(a, P, W, 0)
    btn(a, 0, -388, 12, GOLD)
    a.end()


# ---------------------------------------------------------------- body
VT = "M-24 -176C-38 -172 -48 -168 -56 -158C-66 -144 -68 -122 -64 -100C-60 -80 -56 -66 -58 -50C-60 -30 -70 -10 -74 10L74 10C70 -10 60 -30 58 -50C56 -66 60 -80 64 -100C68 -122 66 -144 56 -158C48 -168 38 -172 24 -176L0 -126Z"


def v_legs(a):
    for s in (-1, 1):
        a.clay(rrect(s * 29 - 15, 60, 30, 62, 14), VS, size=34, highlight=0.5)
        so = rrect(s * 29 - 16, 78, 32, 42, 10)
        a.clay(so, W, size=30)
        a.raw(f'<g {a.clip(so)}>')
        a.line(f"M{s * 29 - 20} 88Q{s * 29} 92 {s * 29 + 20} 88M{s * 29 - 20} 98Q{s * 29} 102 {s * 29 + 20} 98", RED[1], 4.4)
        a.raw('</g>')
        sh = blob([(s * 13, 112), (s * 29, 106), (s * 45, 112), (s * 58, 130), (s * 52, 144), (s * 28, 147), (s * 11, 142)])
        a.soft(ell(s * 32, 146, 30, 6), PLUM, 4, 0.25)
        a.clay(sh, RED, size=32, highlight=0.8)
        so2 = rrect(min(s * 9, s * 57), 138, 48, 10, 5)
        a.clay(so2, W, size=12)
        for y in (118, 126):
            a.line(f"M{s * 29 - 8} {y}L{s * 29 + 8} {y + 1}", W[0], 3.4)
    d = blob(
        [
            (-74, -6, 0.4),
            (0, 0),
            (74, -6, 0.4),
            (78, 40),
            (70, 74, 0.5),
            (36, 80),
            (4, 74, 0.5),
            (0, 56),
            (-4, 74, 0.5),
            (-36, 80),
            (-70, 74, 0.5),
            (-78, 40),
        ]
    )
    a.clay(d, NAVY, size=80)
    a.softline("M0 20V62", NAVY[3], 3.4, 1.4, 0.6, clip=d)
    for s in (-1, 1):
        a.softline(f"M{s * 70} 68Q{s * 36} 76 {s * 6} 68", NAVY[0], 3, 0.7, 0.7, clip=d)


def v_body(a):
    a.clay(VT, W, size=110, highlight=0.9)
    a.soft(ell(0, -180, 66, 24), PLUM, 9, 0.3, clip=VT)
    a.raw(f'<g {a.clip(VT)}>')
    a.softline("M20 -150C26 -100 24 -50 26 12", W[3], 3, 1.2, 0.6)
    a.raw('</g>')
    for y in (-104, -76, -48):
        for x in (-21, 21):
            btn(a, x + (1 if x > 0 else 0), y, 6, GOLD)
    # apron
    ap = blob([(-58, -38, 0.4), (0, -28), (58, -38, 0.4), (70, 0), (74, 40, 0.5), (40, 52), (0, 55), (-40, 52), (-74, 40, 0.5), (-70, 0)])
    a.soft(ap, PLUM, 5, 0.35, transform="translate(0 5)")
    a.clay(ap, RED, size=76, highlight=0.75)
    a.raw(f'<g {a.clip(ap)}>')
    a.line("M-78 34C-40 46 40 46 78 34", W[1], 5)
    a.softline("M-36 -30C-42 0 -44 24 -46 44", RED[3], 2.6, 1.2, 0.35)
    a.softline("M36 -30C42 0 44 24 46 44", RED[3], 2.6, 1.2, 0.35)
    a.raw('</g>')
    pk = blob([(-24, -8, 0.35), (24, -8, 0.35), (25, 18), (0, 27), (-25, 18)])
    a.group("translate(8 -12) rotate(14)")
    a.line("M0 8V-18", LEATHER[2], 7)
    a.line("M0 8V-18", LEATHER[0], 4, 1, ' transform="translate(-.8 0)"')
    a.clay(ell(0, -26, 9, 12), LEATHER, size=18, highlight=0.9)
    a.end()
    bit(a, pk, RED, 30, 0.35)
    a.raw(f'<path d="M-20 -2H20" stroke="{GOLD[0]}" stroke-width="2.4" stroke-dasharray="6 4" fill="none"/>')
    b = blob([(-59, -50, 0.4), (0, -41), (59, -50, 0.4), (60, -32, 0.4), (0, -23), (-60, -32, 0.4)])
    bit(a, b, NAVY, 18, 0.35)
    a.clay(rrect(-13, -45, 26, 22, 6), GOLD, size=18)
    a.clay(rrect(-7, -39, 14, 10, 3), NAVY, size=9)
    # sailor collar with stripe, neckerchief
    for s in (-1, 1):
        c = blob(
            [(s * 22, -184, 0.4), (s * 48, -172), (s * 62, -156), (s * 58, -132, 0.3), (s * 30, -118), (s * 5, -112, 0.2), (s * 10, -142)]
        )
        bit(a, c, NAVY, 34, 0.35, 4)
        a.raw(f'<g {a.clip(c)}>')
        a.line(f"M{s * 56} -168C{s * 58} -140 {s * 50} -132 {s * 8} -119", W[0], 3.4)
        a.raw('</g>')
    for s in (-1, 1):
        t = blob([(s * 2, -126, 0.4), (s * 15, -116), (s * 25, -84, 0.3), (s * 8, -86, 0.3)])
        bit(a, t, RED, 18, 0.35)
    n = blob([(-30, -170, 0.4), (0, -150), (30, -170, 0.4), (22, -146), (8, -126), (-8, -126), (-22, -146)])
    bit(a, n, RED, 26, 0.35)
    bit(a, rrect(-10, -136, 20, 19, 8), RED, 17)
    a.softline("M-24 -162Q-12 -148 -5 -138M24 -162Q12 -148 5 -138", RED[3], 2.2, 0.9, 0.5)


def v_arm_upper(a):
    seg(a, tube(37, 33, 0, ELBOW), W, 37, joint1=True, w1=33)
    a.softline("M-10 30Q0 36 12 31", W[3], 2.4, 1, 0.35)


def v_arm_lower(a):
    seg(a, tube(25, 22, 0, WRIST, cap1=False), VS, 25, joint0=True, w1=22)
    s = tube(33, 33, 0, 17, cap1=False)
    seg(a, s, W, 33, joint0=True, w1=33)
    c = rrect(-19, 11, 38, 15, 7.5)
    a.soft(c, PLUM, 2.6, 0.3, transform="translate(0 3)")
    a.clay(c, NAVY, size=18)
    a.softline("M-16 18.500H16", W[0], 2.6, 0.3, 1, clip=c)


HN = 0


def v_hand(a, k):
    """the customers' hands, finer and in her skin"""
    global HN
    HN += 1
    b = Art()
    b.count = 9000 + HN * 200
    hand(b, k)
    t = "\x00".join(["".join(b.defs), "".join(b.body)])
    for i in range(4):
        t = t.replace(SKIN[i], VS[i])
    de, ou = t.split("\x00")
    a.defs.append(de)
    a.raw('<g transform="scale(1)">' + ou + '</g>')


def v_spoon(a):
    """wooden spoon for the hand; pivot = grip"""
    a.soft(rrect(-5, -70, 10, 110, 5), PLUM, 3, 0.25, transform="translate(2 4)")
    a.clay(rrect(-5, -66, 10, 106, 5), LEATHER, size=12, highlight=0.9)
    d = ell(0, -86, 19, 25)
    a.clay(d, LEATHER, size=36, highlight=0.9)
    a.soft(ell(1, -85, 12, 17), LEATHER[2], 2.6, 0.65, clip=d)
    a.soft(ell(-7, -98, 5, 7, turn=25), "#FFFFFF", 2, 0.6, clip=d)


POSE = {  # body tilt, head tilt, L arm, R arm, front arms, eyes, brows, mouth, held
    "idle": dict(body=0, head=-2, L=(38, -84, 0, "rest"), R=(10, -18, 0, "rest"), front="", eyes="neutral", brows="neutral", mouth="smile"),
    "point": dict(body=2, head=4, L=(38, -84, 0, "rest"), R=(74, 34, 0, "point"), front="R", eyes="wink", brows="happy", mouth="open"),
    "cheer": dict(
        body=0,
        head=-4,
        L=(112, 34, 10, "open"),
        R=(116, 36, 0, "rest"),
        front="LR",
        eyes="happy",
        brows="happy",
        mouth="cheer",
        held="spoon",
    ),
    "think": dict(
        body=-2, head=5, L=(26, -102, 0, "rest"), R=(40, -192, 8, "point"), front="R", eyes="think", brows="think", mouth="think"
    ),
    "sad": dict(
        body=0, head=7, drop=6, L=(15, -66, -10, "rest"), R=(15, -62, -10, "rest"), front="LR", eyes="sad", brows="sad", mouth="sad"
    ),
    "wave": dict(body=-2, head=-4, L=(10, -18, 0, "rest"), R=(104, 42, 10, "open"), front="R", eyes="neutral", brows="happy", mouth="open"),
}


def vez(a, p, legs=True):
    P = POSE[p]
    sx = 54

    def arm(side):
        s = 1 if side == "R" else -1
        r1, r2, r3, h = P[side]
        a.group(f"translate({s * sx} -143) rotate({-s * r1})")
        a.group(f"translate(0 {ELBOW}) rotate({-s * r2})")
        a.group(f"translate(0 {WRIST}) rotate({-s * r3}) scale({s} 1)")
        if P.get("held") and side == "R":
            a.group("translate(2 14) rotate(170)")
            v_spoon(a)
            a.end()
        v_hand(a, h)
        a.end()
        v_arm_lower(a)
        a.end()
        v_arm_upper(a)
        a.end()

    ht = f"translate(0 {P.get('drop', 0)}) rotate({P['head']} 0 -180)"
    bt = f"rotate({P['body']} 0 0)"
    a.group(bt)
    a.group(ht)
    v_hair_back(a)
    a.end()
    a.end()
    if legs:
        v_legs(a)
    a.group(bt)
    v_neck(a)
    for s in "LR":
        if s not in P["front"] and P[s][1] > -40:
            arm(s)
    v_body(a)
    for s in "LR":
        if s not in P["front"] and P[s][1] <= -40:
            arm(s)
    a.group(ht)
    v_head(a)
    v_mouth(a, P["mouth"])
    v_eyes(a, P["eyes"])
    v_hair_front(a)
    v_brows(a, P["brows"])
    v_cap(a)
    a.end()
    a.group(f"rotate({P['head'] * 0.5} 0 -180)")
    v_braid(a)
    a.end()
    for s in P["front"]:
        arm(s)
    a.end()

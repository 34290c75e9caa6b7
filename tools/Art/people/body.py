from clay.numbers import tenths as f
from clay.people import bbox, blob, ell, mir, rrect
from people.ramps import HAIR, SKIN, A, B, C

# ---------- anatomy: puppet space, (0,0) = middle of the hips, y up is negative ----------
HEADP = mir([(0, -390), (56, -381), (94, -340), (107, -280), (100, -226), (66, -188), (0, -174)])
HD = blob(HEADP)
HEAD_LONG = blob(mir([(0, -390), (54, -381), (90, -340), (101, -284), (95, -226), (64, -184), (0, -166)]))
HEAD_STRONG = blob(mir([(0, -390), (57, -381), (95, -340), (105, -284), (102, -222), (78, -184), (38, -171), (0, -168)]))
SIDE_R = "62 -158C74 -142 75 -116 74 -88C73 -58 77 -30 82 26"


def torso(neckline):
    return (
        "M-27 -176C-42 -172 -54 -168 -62 -158C-74 -142 -75 -116 -74 -88C-73 -58 -77 -30 -82 26"
        "L82 26C77 -30 73 -58 74 -88C75 -116 74 -142 62 -158C54 -168 42 -172 27 -176" + neckline + "Z"
    )


ROUND = torso("C18 -152 -18 -152 -27 -176")
VEE = torso("C20 -156 8 -136 0 -126C-8 -136 -20 -156 -27 -176")
FULL = torso("C16 -182 -16 -182 -27 -176")
SCOOP = torso("C26 -140 -26 -140 -27 -176")
SK = SKIN[:4]
HR = HAIR[:4]
SHOULDER = (59, -141)
ELBOW = 50
WRIST = 42


def neck(a):
    nk = blob(mir([(0, -208), (25, -206), (27, -180), (50, -158), (46, -116), (30, -92), (0, -86)]))
    a.clay(nk, SK, highlight=0, shade=0.5, size=60)
    a.soft(ell(0, -184, 44, 21), SKIN[3], 7, 0.55, clip=nk)


def head(a, d=HD):
    for s in (-1, 1):
        e = ell(s * 106, -258, 19, 24, turn=s * -8)
        a.clay(e, SK, size=40)
        a.soft(ell(s * 108, -256, 8.5, 12.5), SKIN[3], 3.2, 0.42, clip=e)
    a.clay(d, SK, size=150, highlight=0.35, shade=0.55, rim=0.4, angle=(0.2, 0, 0.7, 1), stops=[(0, SKIN[0]), (0.6, SKIN[1]), (1, SKIN[2])])
    for s in (-1, 1):
        a.soft(ell(s * 70, -222, 20, 13), SKIN[4], 7, 0.42, clip=d)


def seg(a, d, ramp, w, joint0=False, joint1=False, w1=None):
    """a limb segment: shaded round across, calm at its joints, so that bent limbs show hardly a seam"""
    L, Bc, D, R = ramp
    w1 = w1 or w
    a.path(d, Bc)
    a.path(
        d,
        a.lin([(0, D, 0.28), (0.12, L, 0.12), (0.34, L, 0.62), (0.6, L, 0), (0.62, D, 0), (1, D, 0.62)], -w / 2, -w * 0.1, w / 2, w * 0.1),
    )
    x0, y0, x1, y1 = bbox(d)
    p0 = y0 + (w * 0.8 if joint0 else -8)
    p1 = y1 - (w1 * 0.9 if joint1 else -8)

    def st(u, col, wd, op):
        return f'<path d="M{f(u * w / 2)} {f(p0)}L{f(u * w1 / 2)} {f(p1)}" fill="none" stroke="{col}" stroke-width="{f(wd)}" stroke-linecap="round" opacity="{op}"/>'

    o = f'<g {a.clip(d)}><g {a.blur(w * 0.07)}>' + st(1.02, D, w * 0.16, 0.6) + st(-1.04, D, w * 0.1, 0.4) + '</g>'
    if not joint0:  # rounded shoulder
        o += f'<g {a.blur(w * 0.08)}><path d="M{f(-w * 0.36)} {f(y0 + w * 0.40)}Q{f(-w * 0.3)} {f(y0 + w * 0.12)} {f(w * 0.05)} {f(y0 + w * 0.12)}" fill="none" stroke="{L}" stroke-width="{f(w * 0.14)}" stroke-linecap="round" opacity=".8"/></g>'
    a.raw(o + '</g>')
    # calm joints
    if joint1:
        a.path(d, a.lin([(0, Bc, 0), (1, Bc, 0.8)], 0, y1 - w1 * 1.15, 0, y1 - w1 * 0.55))
    if joint0:
        a.path(d, a.lin([(0, Bc, 0.8), (1, Bc, 0)], 0, y0 + w * 0.45, 0, y0 + w * 1.05))


def tube(w0, w1, y0, y1, cap0=True, cap1=True):
    a, b = w0 / 2, w1 / 2
    t = f"M{f(-a)} {f(y0)}" + (f"A{f(a)} {f(a)} 0 0 1 {f(a)} {f(y0)}" if cap0 else f"L{f(a)} {f(y0)}")
    t += f"L{f(b)} {f(y1)}" + (f"A{f(b)} {f(b)} 0 0 1 {f(-b)} {f(y1)}" if cap1 else f"L{f(-b)} {f(y1)}")
    return t + "Z"


# limbs hang down from their pivot at (0,0)
def arm_upper(a, kind):
    if kind in ("long", "cuff", "wide"):
        seg(a, tube(42, 39, 0, ELBOW), A, 42, joint1=True, w1=39)
    elif kind == "short":
        seg(a, tube(30, 28, 0, ELBOW), SK, 30, joint1=True, w1=28)
        a.soft(ell(0, 34, 20, 7), SKIN[3], 3, 0.5, clip=tube(30, 29, 0, ELBOW))
        d = blob([(0, -22), (17, -15), (23, 4), (25, 30), (12, 35), (-12, 35), (-25, 30), (-23, 4), (-17, -15)])
        a.clay(d, A, size=44)
    elif kind == "puff":
        seg(a, tube(30, 28, 0, ELBOW), SK, 30, joint1=True, w1=28)
        a.soft(ell(0, 32, 20, 7), SKIN[3], 3, 0.5, clip=tube(30, 29, 0, ELBOW))
        d = blob([(0, -27), (22, -18), (31, 4), (22, 26), (0, 30), (-22, 26), (-31, 4), (-22, -18)])
        a.clay(d, B, size=50)
        a.clay(rrect(-19, 23, 38, 9, 4.5), C, size=12)
    elif kind == "bare":
        seg(a, tube(32, 28, 0, ELBOW), SK, 32, joint1=True, w1=28)


def arm_lower(a, kind):
    if kind == "long":
        seg(a, tube(39, 36, 0, WRIST - 4, cap1=False), A, 39, joint0=True, w1=36)
        a.clay(rrect(-20, WRIST - 10, 40, 13, 6.5), A, size=16)
    elif kind == "cuff":
        seg(a, tube(39, 36, 0, WRIST - 4, cap1=False), A, 39, joint0=True, w1=36)
        a.clay(rrect(-21, WRIST - 12, 42, 16, 8), B, size=18)
    elif kind == "wide":
        a.path(ell(4, WRIST + 4, 33, 9), A[3])
        d = blob(
            [
                (-20, 0, 0.6),
                (0, -20),
                (20, 0, 0.6),
                (30, WRIST - 8),
                (36, WRIST + 6, 0.2),
                (4, WRIST + 2),
                (-28, WRIST + 6, 0.2),
                (-24, WRIST - 8),
            ]
        )
        seg(a, d, A, 40, joint0=True, w1=62)
        a.softline(f"M-27 {WRIST + 3}Q4 {WRIST} 35 {WRIST + 3}", B[1], 5, 0.5, 1, clip=d)
    else:
        seg(a, tube(28, 25, 0, WRIST, cap1=False), SK, 28, joint0=True, w1=25)


def hand(a, kind):
    """pivot = wrist"""
    if kind == "rest":
        h = blob([(0, -8), (12, -4), (17, 8), (16, 22), (8, 31), (-4, 31), (-13, 23), (-15, 8), (-12, -4)])
        a.clay(h, SK, size=34, highlight=0.5)
        t = blob([(-10, 2), (-4, 8), (-7, 19), (-14, 21), (-17, 14), (-15, 5)])
        a.clay(t, SK, size=18, highlight=0.5, shade=0.9)
        a.softline("M4 20Q5 26 3 30", SKIN[2], 2, 0.6, 0.8)
        a.softline("M11 17Q12 23 10 27", SKIN[2], 2, 0.6, 0.8)
    elif kind == "open":
        for x, y, r, l in ((-8, 22, -14, 20), (0, 25, -3, 22), (8.5, 23, 9, 20), (15, 17, 22, 16)):
            a.group(f"translate({x} {y}) rotate({-r})")
            a.clay(rrect(-4.8, -8, 9.6, l + 6, 4.8), SK, size=13, highlight=0.5)
            a.end()
        a.group("translate(-12 9) rotate(52)")
        a.clay(rrect(-5.5, -7, 11, 25, 5.5), SK, size=14, highlight=0.5)
        a.end()
        h = blob([(0, -8), (11, -5), (17, 8), (16, 21), (4, 27), (-9, 25), (-15, 12), (-11, -5)])
        a.clay(h, SK, size=40, highlight=0.4, rim=0.15, shade=0.4)
    elif kind == "point":
        a.group("translate(-6 20) rotate(2)")
        a.clay(rrect(-5.5, -8, 11, 36, 5.5), SK, size=14, highlight=0.5)
        a.end()
        h = blob([(0, -8), (12, -4), (18, 9), (16, 23), (4, 28), (-9, 25), (-15, 10), (-11, -4)])
        a.clay(h, SK, size=34, highlight=0.5)
        a.softline("M3 16Q4 22 3 27", SKIN[2], 2, 0.6, 0.9)
        a.softline("M10 14Q11 20 10 25", SKIN[2], 2, 0.6, 0.9)
        t = blob([(-12, 4), (-2, 9), (6, 15), (4, 21), (-6, 18), (-14, 12)])
        a.clay(t, SK, size=16, highlight=0.5, shade=0.9)
    elif kind == "thumb":
        a.group("translate(-13 8) rotate(88)")
        a.clay(rrect(-6, -6, 12, 28, 6), SK, size=15, highlight=0.5)
        a.end()
        h = blob([(0, -8), (12, -4), (18, 9), (16, 24), (4, 29), (-9, 26), (-15, 10), (-11, -4)])
        a.clay(h, SK, size=34, highlight=0.5)
        for y in (8, 15, 22):
            a.softline(f"M2 {y}Q10 {y + 1} 16 {y - 1}", SKIN[2], 2, 0.6, 0.8)


def nose(a, k="button"):
    if k == "button":
        a.soft(ell(1, -234, 10, 7), SKIN[2], 2.8, 0.8)
        a.soft(ell(-1, -239, 9.5, 7.5), SKIN[0], 2.4, 0.95)
    elif k == "round":
        d = ell(0, -236, 15, 12.5)
        a.soft(d, SKIN[3], 4, 0.35, transform="translate(1 4)")
        a.clay(d, (SKIN[0], SKIN[1], SKIN[2], SKIN[3]), size=24, highlight=0.8, rim=0.25)
        a.soft(ell(-5, -241, 5, 3.6, turn=-20), "#FFFFFF", 1.4, 0.6)
    elif k == "long":
        d = blob([(-5, -262), (5, -262), (9, -244), (13, -232), (0, -224), (-13, -232), (-9, -244)])
        a.soft(d, SKIN[2], 4, 0.7, transform="translate(2 4)")
        a.path(d, a.lin([(0, SKIN[1], 0), (0.45, SKIN[1], 0.9), (1, SKIN[1])], 0, -262, 0, -226))
        a.soft(ell(-2, -236, 8, 6), SKIN[0], 2.4, 0.95)
        a.softline("M-12 -231Q0 -220 13 -231", SKIN[2], 3, 1.2, 0.85)
    elif k == "wide":
        d = blob([(0, -246), (12, -240), (19, -231), (10, -225), (0, -224), (-10, -225), (-19, -231), (-12, -240)])
        a.soft(d, SKIN[2], 3, 0.8, transform="translate(1 3)")
        a.path(d, SKIN[1])
        a.soft(ell(-1, -238, 9, 5.5), SKIN[0], 2.2, 0.9)
        a.softline("M-17 -229Q-10 -223 0 -223Q10 -223 17 -229", SKIN[2], 3, 1.1, 0.8)


def elder(a):
    for s in (-1, 1):
        a.softline(f"M{s * 30} -229Q{s * 40} -216 {s * 36} -202", SKIN[2], 3.4, 1.2, 0.85)
        a.softline(f"M{s * 72} -250Q{s * 80} -247 {s * 86} -250", SKIN[2], 2.8, 0.9, 0.8)
        a.softline(f"M{s * 72} -244Q{s * 80} -240 {s * 85} -242", SKIN[2], 2.6, 0.9, 0.7)
        a.softline(f"M{s * 30} -233Q{s * 45} -228 {s * 60} -234", SKIN[2], 2.6, 1, 0.6)
    a.softline("M-30 -330Q0 -336 30 -330", SKIN[2], 3, 1.1, 0.6)
    a.softline("M-22 -342Q0 -347 22 -342", SKIN[2], 2.8, 1.1, 0.5)


def freckles(a):
    for s in (-1, 1):
        for x, y, r in ((56, -233, 2.4), (66, -238, 2.1), (75, -231, 2.5), (62, -224, 2.1), (84, -236, 2), (72, -221, 1.9)):
            a.path(ell(s * x, y, r), SKIN[3], opacity=0.38)

from clay.numbers import tenths as f
from clay.people import blob, ell
from people.ramps import HAIR, IRIS, PLUM, SKIN

EX, EY = 45, -262
LID = "#33151E"
LIP = "#7E2633"


def eyeshape(x, y, sx=1, sy=1):
    return blob(
        [
            (x, y - 27 * sy),
            (x + 17 * sx, y - 19 * sy),
            (x + 21.5 * sx, y + 2 * sy),
            (x + 14 * sx, y + 22 * sy),
            (x, y + 27 * sy),
            (x - 14 * sx, y + 22 * sy),
            (x - 21.5 * sx, y + 2 * sy),
            (x - 17 * sx, y - 19 * sy),
        ]
    )


def iris(a, ix, iy, k=1.0, w=None, spark=True, big=False):
    rx, ry = 17.5 * k, 22.5 * k
    a.path(ell(ix, iy, rx, ry), a.lin([(0, IRIS[2]), (0.5, IRIS[1]), (1, IRIS[0])], ix, iy - ry, ix, iy + ry))
    a.path(ell(ix, iy - 2 * k, 9 * k, 12.5 * k), "#1E0D16")
    a.soft(ell(ix, iy + 14 * k, 9 * k, 5 * k), IRIS[0], 2.5, 0.9)
    a.path(ell(ix - 6 * k, iy - 10 * k, 6.5 * k, 7.5 * k), "#FFFFFF")
    a.path(ell(ix + 7 * k, iy + 9 * k, 3.2 * k, 3.6 * k), "#FFFFFF", opacity=0.85)
    if big:
        a.path(ell(ix - 7 * k, iy + 10 * k, 4 * k, 4.4 * k), "#FFFFFF", opacity=0.9)


def white(a, w, x, y, h=27):
    a.path(w, a.lin([(0, "#D9C6D6"), (0.4, "#FFFFFF"), (1, "#FFFFFF")], x, y - h, x, y + h))


def lidline(a, x, y, s, lash, dy0=0, dy1=0, up=1.0, w=2.4):
    """upper lid: thick in the middle, tapering; s = side (outer end at x+s*22)"""
    oe = 27 if lash else 22
    d = f"M{f(x - s * 21)} {f(y - 8 + dy0)}C{f(x - s * 15)} {f(y - 32 * up + dy0)} {f(x + s * 14)} {f(y - 34 * up + dy1)} {f(x + s * oe)} {f(y - (11 if lash else 6) + dy1)}"
    d2 = f"C{f(x + s * 13)} {f(y - 25 * up + dy1)} {f(x - s * 12)} {f(y - 25 * up + dy0)} {f(x - s * 21)} {f(y - 8 + dy0)}Z"
    a.path(d + d2, LID)
    a.line(d, LID, w)
    if lash:
        a.line(
            f"M{f(x + s * 17)} {f(y - 20 * up + dy1)}Q{f(x + s * 23)} {f(y - 22 * up + dy1)} {f(x + s * 28)} {f(y - 27 * up + dy1)}",
            LID,
            2.6,
        )


def heart(x, y, k):
    return f"M{f(x)} {f(y + 20 * k)}C{f(x - 8 * k)} {f(y + 13 * k)} {f(x - 22 * k)} {f(y + 4 * k)} {f(x - 22 * k)} {f(y - 8 * k)}C{f(x - 22 * k)} {f(y - 19 * k)} {f(x - 8 * k)} {f(y - 23 * k)} {f(x)} {f(y - 11 * k)}C{f(x + 8 * k)} {f(y - 23 * k)} {f(x + 22 * k)} {f(y - 19 * k)} {f(x + 22 * k)} {f(y - 8 * k)}C{f(x + 22 * k)} {f(y + 4 * k)} {f(x + 8 * k)} {f(y + 13 * k)} {f(x)} {f(y + 20 * k)}Z"


def closed(a, x, y, s, lash, up):
    """up: happy arch, else resting lid"""
    a.softline(
        f"M{f(x - 17)} {f(y + (-4 if up else 0))}Q{f(x)} {f(y + (-20 if up else 12))} {f(x + 17)} {f(y + (-4 if up else 0))}",
        SKIN[0],
        9,
        3,
        0.6,
    )
    if up:
        d = f"M{f(x - 21)} {f(y + 8)}C{f(x - 15)} {f(y - 17)} {f(x + 15)} {f(y - 17)} {f(x + 21)} {f(y + 8)}C{f(x + 13)} {f(y - 7)} {f(x - 13)} {f(y - 7)} {f(x - 21)} {f(y + 8)}Z"
        a.path(d, LID, stroke=LID, stroke_width=3.2, stroke_linejoin="round")
        if lash:
            a.line(f"M{f(x + s * 17)} {f(y - 3)}Q{f(x + s * 23)} {f(y - 4)} {f(x + s * 28)} {f(y - 8)}", LID, 2.8)
    else:
        d = f"M{f(x - 21)} {f(y - 2)}C{f(x - 12)} {f(y + 13)} {f(x + 12)} {f(y + 13)} {f(x + 21)} {f(y - 2)}C{f(x + 13)} {f(y + 18)} {f(x - 13)} {f(y + 18)} {f(x - 21)} {f(y - 2)}Z"
        a.path(d, LID, stroke=LID, stroke_width=3, stroke_linejoin="round")
        if lash:
            a.line(f"M{f(x + s * 15)} {f(y + 8)}Q{f(x + s * 21)} {f(y + 10)} {f(x + s * 26)} {f(y + 8)}", LID, 2.6)


def lidskin(a, w, x, y, s, top0, top1, bulge=6):
    """a skin-coloured lid covering the eye down to a line from inner (top0) to outer (top1) height"""
    xi, xo = x - s * 24, x + s * 24
    d = f"M{f(xi)} {f(y + top0)}Q{f(x)} {f(y + (top0 + top1) / 2 - bulge)} {f(xo)} {f(y + top1)}V{f(y - 34)}H{f(xi)}Z"
    a.raw(f'<g {a.clip(w)}>')
    a.path(d, a.lin([(0, SKIN[1]), (1, SKIN[2])], x, y - 26, x, y + 4))
    a.raw('</g>')
    l = f"M{f(x - s * 22)} {f(y + top0)}Q{f(x)} {f(y + (top0 + top1) / 2 - bulge)} {f(x + s * 23)} {f(y + top1)}"
    a.line(l, LID, 5.4)


def eyes(a, mood, lash=False):
    for s in (-1, 1):
        x, y = s * EX, EY
        if mood in ("neutral", "sad", "surprised", "angry", "impatient"):
            if mood == "surprised":
                w = eyeshape(x, y - 2, 1.08, 1.12)
                white(a, w, x, y, 30)
                a.raw(f'<g {a.clip(w)}>')
                iris(a, x - s * 1, y, 0.78)
                a.raw('</g>')
                lidline(a, x, y - 4, s, lash, up=1.06)
            elif mood == "sad":
                w = eyeshape(x, y + 2, 1, 0.95)
                white(a, w, x, y)
                a.raw(f'<g {a.clip(w)}>')
                iris(a, x - s * 2, y + 2, 1.03, big=True)
                a.raw('</g>')
                lidskin(a, w, x, y, s, -19, -8, 5)
                if lash:
                    a.line(f"M{f(x + s * 19)} {f(y - 11)}Q{f(x + s * 24)} {f(y - 9)} {f(x + s * 29)} {f(y - 10)}", LID, 2.6)
                a.soft(ell(x, y + 25, 13, 3.5), "#BFE9FF", 1.2, 0.9, clip=w)
            elif mood == "angry":
                w = eyeshape(x, y + 1, 1, 0.95)
                white(a, w, x, y)
                a.raw(f'<g {a.clip(w)}>')
                iris(a, x - s * 5, y + 4, 0.86)
                a.raw('</g>')
                lidskin(a, w, x, y, s, -4, -19, 1)
                if lash:
                    a.line(f"M{f(x + s * 19)} {f(y - 18)}Q{f(x + s * 24)} {f(y - 20)} {f(x + s * 28)} {f(y - 24)}", LID, 2.6)
            elif mood == "impatient":
                w = eyeshape(x, y + 1, 1, 0.95)
                white(a, w, x, y)
                a.raw(f'<g {a.clip(w)}>')
                iris(a, x + 7, y + 2, 0.9)
                a.raw('</g>')
                lidskin(a, w, x, y, s, -6, -7, 3)
                if lash:
                    a.line(f"M{f(x + s * 19)} {f(y - 7)}Q{f(x + s * 24)} {f(y - 8)} {f(x + s * 29)} {f(y - 12)}", LID, 2.6)
            else:
                w = eyeshape(x, y)
                white(a, w, x, y)
                a.raw(f'<g {a.clip(w)}>')
                iris(a, x - s * 1.5, y + 1)
                a.raw('</g>')
                lidline(a, x, y, s, lash)
        elif mood == "happy":
            closed(a, x, y + 4, s, lash, True)
        elif mood == "eating":
            closed(a, x, y, s, lash, False)
        elif mood == "blink":
            closed(a, x, y, s, lash, False)
        elif mood == "delighted":
            h = heart(x, y + 1, 1.25)
            a.soft(h, PLUM, 4, 0.25, transform="translate(1 4)")
            a.clay(h, ("#FF9DB0", "#F23F63", "#BE2350", "#821746"), size=44, highlight=0.7)
            a.soft(ell(x - 12, y - 12, 6.5, 4.5, turn=-35), "#FFFFFF", 1.4, 0.95)


def brow1(a, s, pts, wd):
    (x0, y0), (x1, y1), (x2, y2) = pts
    # tapered stroke: thick at the inner end
    d = f"M{f(s * x0)} {f(y0)}Q{f(s * x1)} {f(y1)} {f(s * x2)} {f(y2)}Q{f(s * x1)} {f(y1 + wd * 1.15)} {f(s * x0)} {f(y0 + wd * 0.5)}Z"
    a.path(d, HAIR[1], stroke=HAIR[1], stroke_width=wd * 0.62, stroke_linejoin="round")


def brows(a, mood, bold=False):
    wd = 11 if bold else 7.5
    N = ((26, -303), (44, -318), (67, -303))
    P = {
        "neutral": (N, N),
        "happy": (((26, -309), (45, -325), (67, -309)),) * 2,
        "delighted": (((26, -314), (46, -331), (68, -313)),) * 2,
        "eating": (((27, -303), (46, -317), (67, -304)),) * 2,
        "surprised": (((24, -318), (46, -338), (69, -318)),) * 2,
        "angry": (((20, -290), (44, -304), (68, -312)),) * 2,
        "sad": (((22, -315), (44, -314), (66, -298)),) * 2,
        "impatient": (((22, -296), (44, -302), (68, -298)), ((24, -310), (46, -327), (69, -310))),
    }[mood]
    for s, p in ((-1, P[0]), (1, P[1])):
        brow1(a, s, p, wd)


MIN = ("#5E1730", "#8E2740")


def openmouth(a, d, y0, y1, tongue=None, teeth=None):
    a.path(d, a.lin([(0, MIN[0]), (1, MIN[1])], 0, y0, 0, y1))
    if tongue:
        a.soft(tongue, "#FF8A8F", 1.2, 1, clip=d)
    if teeth:
        a.raw(f'<g {a.clip(d)}>')
        a.path(teeth, "#FFFFFF")
        a.raw('</g>')


def mouth(a, mood):
    if mood == "neutral":
        d = "M-20 -211C-10 -200 10 -200 20 -211C12 -196 -12 -196 -20 -211Z"
        a.path(d, LIP, stroke=LIP, stroke_width=3.6, stroke_linejoin="round")
        a.soft(ell(0, -194, 12, 3.4), SKIN[0], 1.8, 0.6)
        a.soft(ell(0, -189, 10, 2.6), SKIN[2], 1.8, 0.5)
    elif mood == "happy":
        d = "M-25 -213C-27 -217 -23 -219 -19 -217C-8 -212.5 8 -212.5 19 -217C23 -219 27 -217 25 -213C21 -197 11 -189 0 -189C-11 -189 -21 -197 -25 -213Z"
        openmouth(a, d, -218, -189, ell(0, -190, 13, 8.5), "M-26 -222H26L17 -209.5C8 -206 -8 -206 -17 -209.5Z")
    elif mood == "delighted":
        d = "M-32 -217C-34 -222 -29 -224 -24 -222C-9 -217 9 -217 24 -222C29 -224 34 -222 32 -217C28 -194 14 -183 0 -183C-14 -183 -28 -194 -32 -217Z"
        openmouth(a, d, -222, -183, ell(0, -184, 17, 11), "M-34 -228H34L23 -212C9 -208 -9 -208 -23 -212Z")
    elif mood == "impatient":
        d = "M-14 -204C-8 -209 -2 -208 3 -204C8 -200 14 -201 20 -207"
        a.line(d, LIP, 5.5)
        a.soft(ell(4, -197, 12, 3), SKIN[0], 1.8, 0.55)
    elif mood == "angry":
        d = "M-23 -195C-26 -191 -23 -188 -19 -189C-7 -193 7 -193 19 -189C23 -188 26 -191 23 -195C17 -210 9 -214 0 -214C-9 -214 -17 -210 -23 -195Z"
        openmouth(a, d, -214, -188, None, "M-17 -216H17V-204C6 -206 -6 -206 -17 -204Z")
        a.raw(f'<g {a.clip(d)}>')
        a.path("M-30 -193C-10 -197 10 -197 30 -193V-184H-30Z", "#FFFFFF", opacity=0.9)
        a.raw('</g>')
    elif mood in ("eating", "eating-2"):
        e2 = mood != "eating"
        # a full cheek and a munching mouth
        cx = 50 if e2 else 52
        r = 21 if e2 else 26
        c = ell(cx, -208, r, r * 0.84)
        a.softline(
            f"M{f(cx - r * 0.86)} {f(-208 + r * 0.36)}Q{f(cx)} {f(-208 + r * 1.12)} {f(cx + r * 0.9)} {f(-208 + r * 0.2)}",
            SKIN[3],
            4,
            2.2,
            0.42,
        )
        a.path(c, a.rad([(0, SKIN[1], 0.95), (0.6, SKIN[1], 0.75), (1, SKIN[1], 0)], cx, -209, r * 1.04))
        a.soft(ell(cx + 1, -208, r * 0.66, r * 0.42), SKIN[4], 4, 0.42)
        a.soft(ell(cx - r * 0.3, -208 - r * 0.42, r * 0.34, r * 0.18, turn=-20), SKIN[0], 2.4, 0.8)
        if e2:
            a.path(ell(2, -203, 10, 6), MIN[0])
            a.soft(ell(2, -200, 7, 3), "#FF8A8F", 1, 1)
        else:
            a.line("M-14 -206C-8 -200 -4 -200 0 -204C4 -200 9 -200 15 -206", LIP, 5.5)
        for x, y, r2 in ((-22, -196, 3), (-15, -189, 2.2), (20, -189, 2.6)):
            a.path(ell(x, y, r2), "#E2A66B")
    elif mood == "surprised":
        d = ell(0, -201, 12.5, 15.5)
        openmouth(a, d, -216, -186, ell(0, -188, 9, 6))
        a.soft(ell(0, -181, 9, 2.5), SKIN[2], 1.6, 0.6)
    elif mood == "sad":
        d = "M-17 -193C-9 -206 9 -206 17 -193C9 -200 -9 -200 -17 -193Z"
        a.path(d, LIP, stroke=LIP, stroke_width=4, stroke_linejoin="round")
        a.soft(ell(0, -191, 11, 3), SKIN[0], 1.8, 0.6)
    elif mood == "talk":
        d = "M-15 -209C-17 -213 -12 -214 0 -213C12 -214 17 -213 15 -209C12 -199 7 -195 0 -195C-7 -195 -12 -199 -15 -209Z"
        openmouth(a, d, -214, -195, ell(0, -196, 9, 5.5), "M-14 -216H14L11 -209C4 -207 -4 -207 -11 -209Z")


MOODS = ["neutral", "happy", "delighted", "impatient", "angry", "eating", "surprised", "sad"]

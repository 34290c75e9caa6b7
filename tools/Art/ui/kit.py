"""The interface kit."""

import math

from clay.files import ART
from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, Art, ellipse, poly, rrect, star

OUT = ART / "ui"
INFO = {}
EO = ' fill-rule="evenodd"'
COLORS = ["leaf", "honey", "sea", "tomato", "plum"]


def save(name, art, pad=None, slice=None, pivot=None):
    INFO[name] = {"w": art.w, "h": art.h}
    if pad:
        INFO[name]["pad"] = pad
    if slice:
        INFO[name]["slice"] = slice
    if pivot:
        INFO[name]["pivot"] = pivot
    art.save(f"{OUT}/{name}.svg")


# ---------------------------------------------------------------- buttons


def jelly(a, top, r, k, x, y, shine=True):
    """The pressed-clay face shared by all buttons; r is a five-step ramp, k the edge size."""
    a.path(top, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])]))
    a.open(a.clip(top))
    o = a.outside(top)
    a.path(o, r[3], 0.7, k * 0.8, f"translate({n(-k * 0.45)} {n(-k * 1.05)})", EO)
    a.path(o, r[0], 0.85, k * 0.45, f"translate({n(k * 0.3)} {n(k * 0.7)})", EO)
    a.path(o, r[1], 0.7, k * 0.1, f"translate(0 {n(-k * 0.17)})", EO)
    a.close()
    if shine:
        a.path(
            ellipse(0, 0, k * 1.5, k * 0.62), "#ffffff", 0.85, 0, f"translate({n(x)} {n(y)}) rotate(-32)", f' filter="{a.blur(k * 0.26)}"'
        )


def button(color, w, h, r, state="normal", k=16, lip=15, pad=24):
    ramp = RAMP["steel"] if state == "disabled" else RAMP[color]
    a = Art(w + 2 * pad, h + lip + 2 * pad)
    x, y = pad, pad - 4
    soft = r < h / 2 - 1
    down = lip * 0.72 if state == "pressed" else 0
    base = rrect(x, y + lip, w, h, r, soft)
    if state == "highlight":
        ring = rrect(x - 9, y - 9, w + 18, h + lip + 18, r + 9, soft)
        a.path(ring, "#FFF3BF", 0.95, 8)
        a.path(ring, "#FFD978", 1, 2)
        a.path(ring, "#FFF8EA")
    a.path(
        base,
        SHADOW,
        0.16 if state == "pressed" else 0.30,
        7 if state == "pressed" else 9,
        "translate(2 5)" if state == "pressed" else "translate(3 10)",
    )
    a.path(base, a.grad([(0, ramp[3]), (0.55, ramp[3]), (1, ramp[4])]))
    top = rrect(x, y + down, w, h, r, soft)
    if state == "pressed":
        a.path(top, a.grad([(0, ramp[2]), (0.6, ramp[2]), (1, ramp[3])]))
        a.open(a.clip(top))
        a.path(a.outside(top), ramp[3], 0.8, k * 0.55, f"translate({n(k * 0.2)} {n(k * 0.55)})", EO)
        a.path(a.outside(top), ramp[1], 0.6, k * 0.12, f"translate(0 {n(-k * 0.2)})", EO)
        a.close()
    else:
        jelly(a, top, ramp, k, x + min(52, h * 0.36), y + min(31, h * 0.22), state != "disabled")
    return a, [pad, pad - 4, pad, pad + 4]


def buttons():
    for form, w, h, r in (("pill", 300, 150, 75), ("square", 150, 150, 46)):
        inset = [r + 34, r + 26 if form == "square" else 0, r + 34, r + 42 if form == "square" else 0]
        for c in COLORS:
            for s in ("normal", "pressed", "highlight"):
                a, p = button(c, w, h, r, s)
                save(f"button-{form}-{c}" + ("" if s == "normal" else "-" + s), a, p, inset)
        a, p = button("steel", w, h, r, "disabled")
        save(f"button-{form}-disabled", a, p, inset)


# ---------------------------------------------------------------- frames


def frame(w, h, r, rim, ramp, body, pad=44, k=18):
    """Enamel plate: a coloured, inflated rim around a calm body."""
    a = Art(w + 2 * pad, h + 2 * pad)
    x = y = pad
    y -= 10
    outer, inner = rrect(x, y, w, h, r), rrect(x + rim, y + rim, w - 2 * rim, h - 2 * rim, r - rim * 0.72)
    a.path(outer, SHADOW, 0.36, 16, "translate(4 20)")
    low = rrect(x, y + 12, w, h, r)
    a.path(low, a.grad([(0, ramp[2]), (0.5, ramp[3]), (0.9, ramp[3]), (1, ramp[4])]))
    a.path(outer, a.grad([(0, ramp[1]), (0.16, ramp[2]), (0.8, ramp[2]), (1, ramp[3])]))
    a.open(a.clip(outer))
    o = a.outside(outer)
    a.path(o, ramp[3], 0.8, k * 0.5, f"translate({n(-k * 0.4)} {n(-k * 0.8)})", EO)
    a.path(o, ramp[0], 0.9, k * 0.28, f"translate({n(k * 0.25)} {n(k * 0.5)})", EO)
    a.path(o, ramp[1], 0.8, 1.6, "translate(0 -3)", EO)
    a.close()
    a.path(inner, ramp[4], 0.55, 5, "translate(0 -4)")
    a.path(inner, ramp[0], 0.9, 2, "translate(1.5 5)")
    a.path(inner, a.grad([(0, body[0]), (0.5, body[1]), (1, body[2])]))
    a.open(a.clip(inner))
    a.path(a.outside(inner), body[3], 0.8, 14, "translate(3 10)", EO)
    a.close()
    return a, [pad, pad - 10, pad, pad + 10]


CREAM = ["#FFFBF2", "#FFF5E2", "#FCEBCD", "#E8C79A"]


def frames():
    for name, c in (("frame", "sea"), ("frame-hard", "plum"), ("frame-super", "tomato"), ("frame-event", "honey"), ("frame-leaf", "leaf")):
        a, p = frame(520, 420, 92, 30, RAMP[c], CREAM)
        save(name, a, p, [170, 160, 170, 180])


def panels():
    """Inner pieces of a dialog: the sunk well for lists, paper, night variants, rows and cards."""
    # sunk well
    a = Art(320, 320)
    d = rrect(10, 10, 300, 300, 52)
    a.path(d, "#FFFFFF", 0.95, 2.5, "translate(1.5 5)")
    a.path(d, a.grad([(0, "#F3DDB8"), (1, "#F8E6C8")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#C2915F", 0.62, 9, "translate(4 11)", EO)
    a.close()
    save("well", a, [10, 10, 10, 10], [80, 80, 80, 80])
    # night frame and its well, for events and the settlement of a late level
    a, p = frame(520, 420, 92, 30, RAMP["honey"], ["#5A4FB0", "#463B96", "#332975", "#181143"])
    save("frame-night", a, p, [170, 160, 170, 180])
    a = Art(320, 320)
    d = rrect(10, 10, 300, 300, 52)
    a.path(d, "#7D72D2", 0.8, 2.5, "translate(1.5 5)")
    a.path(d, a.grad([(0, "#2A2166"), (1, "#352B7C")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#120C36", 0.7, 9, "translate(4 11)", EO)
    a.close()
    save("well-night", a, [10, 10, 10, 10], [80, 80, 80, 80])
    # small dialog: cream rim, no colour, for messages and tips
    a, p = frame(360, 300, 70, 18, RAMP["cream"], CREAM, pad=40, k=14)
    save("frame-small", a, p, [130, 120, 130, 140])
    # parchment: warm paper with a soft curl at top and bottom
    parchment()
    # rows
    for name, top, low, edge in (
        ("row", ["#FFFFFF", "#FFF8EA", "#FDEFD6"], "#E2BE8C", "#FFFFFF"),
        ("row-own", ["#FFF3BF", "#FFE08A", "#FFD365"], "#D98B1C", "#FFFBE6"),
        ("row-done", ["#EEFAD9", "#D6F1B4", "#C3E79C"], "#6FB05C", "#FFFFFF"),
        ("row-locked", ["#E9E4EA", "#DDD6DF", "#CFC7D3"], "#A497AC", "#F8F5F9"),
    ):
        a = Art(360, 178)
        d = rrect(16, 10, 328, 142, 42)
        a.path(d, SHADOW, 0.2, 6, "translate(2 13)")
        a.path(rrect(16, 18, 328, 142, 42), low)
        a.path(d, a.grad([(0, top[0]), (0.5, top[1]), (1, top[2])]))
        a.open(a.clip(d))
        a.path(a.outside(d), low, 0.55, 7, "translate(-3 -8)", EO)
        a.path(a.outside(d), edge, 1, 2.5, "translate(2 4)", EO)
        a.close()
        save(name, a, [16, 10, 16, 26], [74, 70, 74, 84])


def cards():
    """Shop cards: porcelain with a coloured dome behind the ware."""
    for c in ("sea", "honey", "plum", "leaf", "rose"):
        r = RAMP[c]
        a = Art(380, 500)
        d = rrect(20, 12, 340, 440, 62)
        a.path(d, SHADOW, 0.28, 9, "translate(3 16)")
        a.path(rrect(20, 24, 340, 440, 62), r[3])
        a.path(d, a.grad([(0, "#FFFFFF"), (1, "#FFF5E2")]))
        a.open(a.clip(d))
        a.path(a.outside(d), r[2], 0.55, 9, "translate(-4 -10)", EO)
        a.path(a.outside(d), "#FFFFFF", 1, 3, "translate(2 5)", EO)
        a.close()
        i = rrect(36, 28, 308, 408, 48)
        a.path(i, a.grad([(0, r[2]), (0.38, r[1]), (0.74, r[0]), (1, "#FFF8EA")]))
        a.open(a.clip(i))
        a.path(a.outside(i), r[3], 0.55, 9, "translate(3 10)", EO)
        a.close()
        save("card-" + c, a, [20, 12, 20, 36], [100, 100, 100, 130])


def parchment():
    w, h, P = 560, 460, 34
    a = Art(w + 2 * P, h + 2 * P)
    x, y = P, P - 6
    sheet = rrect(x + 14, y + 22, w - 28, h - 44, 18)
    a.path(sheet, SHADOW, 0.3, 12, "translate(4 18)")
    a.path(sheet, a.grad([(0, "#EBC488"), (0.12, "#FBE3B4"), (0.5, "#FFF0CF"), (0.88, "#FBE3B4"), (1, "#E6BC7E")]))
    a.open(a.clip(sheet))
    a.path(a.outside(sheet), "#C98F4E", 0.6, 16, "", EO)
    a.close()
    for yy in (y, y + h - 54):  # the two rolls
        d = rrect(x, yy, w, 54, 27, False)
        a.path(d, "#8A5A2C", 0.35, 6, "translate(2 9)")
        a.path(d, a.grad([(0, "#FFF3D6"), (0.35, "#F8DBA4"), (0.75, "#E2B273"), (1, "#B97C43")]))
        a.path(rrect(x + 24, yy + 9, w - 48, 9, 4.5, False), "#FFFFFF", 0.6, 2.5)
        for cx in (x + 25, x + w - 25):
            a.path(ellipse(cx, yy + 27, 15, 20), a.grad([(0, "#B97C43"), (1, "#E9BE80")]))
            a.path(ellipse(cx + 1, yy + 28, 7, 10), "#8A5A2C", 0.75)
    save("parchment", a, [P, P - 6, P, P + 6], [110, 110, 110, 120])


def ribbons():
    W, H, P = 560, 124, 20
    for c in COLORS + ["rose"]:
        r = RAMP[c]
        a = Art(W + 2 * P, H + 50 + 2 * P)
        x, y = P, P - 6
        tail = [(x, y + 42), (x + 128, y + 42), (x + 128, y + 42 + H), (x, y + 42 + H), (x + 40, y + 42 + H / 2)]
        flip = lambda pts: [(2 * x + W - px, py) for px, py in pts]
        for i, pts in enumerate((tail, flip(tail))):
            d = poly(pts, [14, 6, 6, 14, 8])
            a.path(d, SHADOW, 0.26, 7, "translate(2 9)")
            a.path(d, a.grad([(0, r[2]), (0.3, r[3]), (1, r[3])] if i == 0 else [(0, r[3]), (1, r[3])]))
            a.open(a.clip(d))
            a.path(a.outside(d), r[4], 0.65, 8, "translate(-4 -9)", EO)
            a.path(a.outside(d), r[1], 0.75, 3, "translate(2 4)", EO)
            a.close()
        fold = [(x + 70, y + H - 8), (x + 128, y + H - 8), (x + 128, y + H + 42)]
        for pts in (fold, flip(fold)):
            a.path(poly(pts, [8, 2, 5]), r[4])
        d = rrect(x + 66, y, W - 132, H, 30)
        a.path(d, SHADOW, 0.28, 7, "translate(2 9)")
        jelly(a, d, r, 15, x + 104, y + 26)
        for yy in (y + 15, y + H - 17):  # piping
            a.path(rrect(x + 96, yy, W - 192, 4, 2, False), r[0], 0.55)
        save("ribbon-" + c, a, [P, P - 6, P, P + 6], [170, 0, 170, 0])


# ---------------------------------------------------------------- glyphs


def cross_path(cx, cy, r, t, turn=45):
    """A plus with arms of length r and thickness t, turned by `turn` degrees."""
    p = [(-t, -r), (t, -r), (t, -t), (r, -t), (r, t), (t, t), (t, r), (-t, r), (-t, t), (-r, t), (-r, -t), (-t, -t)]
    q, s, c = [], math.sin(math.radians(turn)), math.cos(math.radians(turn))
    for px, py in p:
        q.append((cx + px * c - py * s, cy + px * s + py * c))
    return poly(q, [t * 0.95, t * 0.95, t * 0.25] * 4)


def tick_path(cx, cy, s):
    p = [(-0.52, 0.02), (-0.30, -0.20), (-0.10, 0.02), (0.34, -0.46), (0.58, -0.24), (-0.08, 0.50)]
    return poly([(cx + px * s, cy + py * s) for px, py in p], [0.13 * s, 0.13 * s, 0.05 * s, 0.13 * s, 0.13 * s, 0.12 * s])


def arrow_path(cx, cy, s, turn=0):
    """A fat chevron-arrow pointing right."""
    p = [(-0.46, -0.20), (0.02, -0.20), (0.02, -0.52), (0.58, 0), (0.02, 0.52), (0.02, 0.20), (-0.46, 0.20)]
    t, q = math.radians(turn), []
    for px, py in p:
        q.append((cx + s * (px * math.cos(t) - py * math.sin(t)), cy + s * (px * math.sin(t) + py * math.cos(t))))
    return poly(q, [0.15 * s, 0.05 * s, 0.20 * s, 0.20 * s, 0.20 * s, 0.05 * s, 0.15 * s])


def capsule(x1, y1, x2, y2, t):
    """Thick line with round ends as a filled path."""
    a = math.atan2(y2 - y1, x2 - x1)
    dx, dy = math.sin(a) * t / 2, -math.cos(a) * t / 2
    return (
        f"M{n(x1 + dx)} {n(y1 + dy)}L{n(x2 + dx)} {n(y2 + dy)}A{n(t / 2)} {n(t / 2)} 0 0 1 {n(x2 - dx)} {n(y2 - dy)}"
        f"L{n(x1 - dx)} {n(y1 - dy)}A{n(t / 2)} {n(t / 2)} 0 0 1 {n(x1 + dx)} {n(y1 + dy)}Z"
    )


def ring_path(cx, cy, ro, ri):
    return ellipse(cx, cy, ro) + (
        f"M{n(cx - ri)} {n(cy)}A{n(ri)} {n(ri)} 0 0 0 {n(cx + ri)} {n(cy)}A{n(ri)} {n(ri)} 0 0 0 {n(cx - ri)} {n(cy)}Z"
    )


def gear_path(cx, cy, R, teeth=8, hole=0.36):
    pts, rad = [], []
    for i in range(teeth):
        for da, q in ((-0.30, 0.76), (-0.20, 1), (0.20, 1), (0.30, 0.76)):
            a = 2 * math.pi * (i + da) / teeth - math.pi / 2
            pts.append((cx + R * q * math.cos(a), cy + R * q * math.sin(a)))
            rad.append(R * (0.10 if q == 1 else 0.05))
    h = R * hole
    return poly(pts, rad) + f"M{n(cx - h)} {n(cy)}A{n(h)} {n(h)} 0 0 0 {n(cx + h)} {n(cy)}A{n(h)} {n(h)} 0 0 0 {n(cx - h)} {n(cy)}Z"


def white(a, d, k=5, rule=""):
    """White clay glyph for coloured buttons: soft shade below, violet-white underside."""
    a.path(d, "#2A1140", 0.38, k * 0.55, f"translate({n(k * 0.2)} {n(k * 0.9)})", rule)
    a.path(d, a.grad([(0, "#FFFFFF"), (0.55, "#FFFFFF"), (1, "#E3DCF2")]), 1, 0, "", rule)


def glyphs():
    S, c = 120, 60

    def g(name, *paths):
        a = Art(S, S)
        white(a, "".join(paths))
        save("glyph-" + name, a, pivot=[c, c])

    g("tick", tick_path(c, c, 84))
    g("cross", cross_path(c, c, 42, 11.5))
    g("plus", cross_path(c, c, 40, 12, 0))
    g("minus", rrect(20, 48, 80, 24, 12, False))
    g("pause", rrect(28, 22, 25, 76, 12, False), rrect(67, 22, 25, 76, 12, False))
    g("play", poly([(32, 14), (110, 60), (32, 106)], [26, 26, 26]))
    g("next", arrow_path(c - 3, c, 84))
    g("back", arrow_path(c + 3, c, 84, 180))
    g("up", arrow_path(c, c + 3, 84, -90))
    g(
        "home",
        poly(
            [(60, 14), (108, 56), (96, 56), (96, 104), (71, 104), (71, 74), (49, 74), (49, 104), (24, 104), (24, 56), (12, 56)],
            [10, 9, 3, 10, 6, 7, 7, 6, 10, 3, 9],
        ),
    )
    # replay: three quarters of a ring and an arrow head
    ro, ri = 44, 25
    pt = lambda r, d: (60 + r * math.cos(math.radians(d)), 62 + r * math.sin(math.radians(d)))
    (x1, y1), (x2, y2), (x3, y3), (x4, y4) = pt(ro, -20), pt(ro, -80), pt(ri, -80), pt(ri, -20)
    arc = (
        f"M{n(x1)} {n(y1)}A{ro} {ro} 0 1 1 {n(x2)} {n(y2)}A9.5 9.5 0 0 1 {n(x3)} {n(y3)}A{ri} {ri} 0 1 0 {n(x4)} {n(y4)}"
        f"A9.5 9.5 0 0 1 {n(x1)} {n(y1)}Z"
    )
    g("replay", arc, poly([(54, -4), (102, 27), (54, 60)], [16, 16, 16]))
    g("gear", gear_path(c, c, 48))
    g("info", ellipse(60, 27, 13), rrect(48, 48, 24, 54, 12, False))
    g("alert", ellipse(60, 95, 12.5), poly([(44, 14), (76, 14), (70, 76), (50, 76)], [12, 12, 9, 9]))
    g("video", rrect(12, 30, 66, 60, 17), poly([(82, 52), (108, 34), (108, 86), (82, 68)], [5, 9, 9, 5]))
    note = capsule(49, 88, 49, 30, 11) + capsule(95, 78, 95, 21, 11) + poly([(43, 22), (100, 10), (100, 30), (43, 42)], 5)
    g("music", note, ellipse(37, 90, 18, 14), ellipse(83, 80, 18, 14))
    speaker = poly([(12, 42), (32, 42), (60, 18), (60, 102), (32, 78), (12, 78)], [9, 4, 9, 9, 4, 9])

    def wave(r, t, s=42):
        x1, y1 = 60 + (r + t) * math.cos(math.radians(s)), (r + t) * math.sin(math.radians(s))
        x2, y2 = 60 + r * math.cos(math.radians(s)), r * math.sin(math.radians(s))
        return (
            f"M{n(x1)} {n(60 - y1)}A{r + t} {r + t} 0 0 1 {n(x1)} {n(60 + y1)}A{t / 2} {t / 2} 0 0 1 {n(x2)} {n(60 + y2)}"
            f"A{r} {r} 0 0 0 {n(x2)} {n(60 - y2)}A{t / 2} {t / 2} 0 0 1 {n(x1)} {n(60 - y1)}Z"
        )

    g("sound", speaker, wave(14, 10), wave(35, 10))
    g(
        "language",
        ring_path(c, c, 47, 38),
        ring_path(c, c, 47, 38),
        rrect(14, 55, 92, 9, 4, False),
        "M60 13C90 35 90 85 60 107C30 85 30 35 60 13ZM60 25C42 45 42 75 60 95C78 75 78 45 60 25Z",
    )
    g("search", ring_path(52, 52, 39, 25), capsule(82, 82, 101, 101, 19))
    g("lock", rrect(22, 52, 76, 54, 18), "M34 60V42A26 26 0 0 1 86 42V60H71V42A11 11 0 0 0 49 42V60Z")


# ---------------------------------------------------------------- controls


def controls():
    # round buttons: close, plus, information
    for name, c, d in (
        ("button-close", "tomato", lambda x, y: cross_path(x, y, 36, 10)),
        ("button-plus", "leaf", lambda x, y: cross_path(x, y, 34, 10.5, 0)),
        ("button-info", "sea", lambda x, y: ellipse(x, y - 27, 10.5) + rrect(x - 10, y - 9, 20, 43, 10, False)),
    ):
        for st in ("", "-pressed"):
            a, p = button(c, 116, 116, 58, "pressed" if st else "normal", k=14, lip=10, pad=16)
            x, y = 16 + 58, 12 + 58 + (7 if st else 0)
            white(a, d(x, y), 5)
            save(name + st, a, p, pivot=[74, 75])
    # tabs
    for name, r, up in (("tab-on", ["#FFFFFF", "#FFFBF2", "#FFF5E2", "#F3D9AE", "#D9A86A"], 0), ("tab-off", RAMP["sea"], 14)):
        a = Art(300, 150)
        d = rrect(14, 12 + up, 272, 190, 44)
        a.open(a.clip("M-20 -20H320V142H-20Z"))
        a.path(d, SHADOW, 0.25, 7, "translate(2 4)")
        a.path(d, a.grad([(0, r[1]), (0.35, r[2]), (1, r[2] if up == 0 else r[3])]))
        a.open(a.clip(d))
        a.path(a.outside(d), r[3], 0.6, 8, "translate(-5 -6)", EO)
        a.path(a.outside(d), r[0], 0.95, 4, "translate(3 6)", EO)
        a.close()
        a.close()
        save(name, a, [14, 12, 14, 8], [72, 0, 72, 0])
    # switch
    for name, c in (("switch-on", "leaf"), ("switch-off", "steel")):
        r = RAMP[c]
        a = Art(216, 124)
        d = rrect(12, 12, 192, 94, 47, False)
        a.path(d, "#FFFFFF", 0.9, 2.5, "translate(1 5)")
        a.path(d, a.grad([(0, r[3]), (1, r[2])]))
        a.open(a.clip(d))
        a.path(a.outside(d), r[4], 0.6, 8, "translate(3 10)", EO)
        a.close()
        x = 157 if c == "leaf" else 59
        k = ellipse(x, 57, 43)
        a.path(k, SHADOW, 0.4, 6, "translate(2 8)")
        a.clay(k, ["#FFFFFF", "#FFFFFF", "#FFF5E2", "#E8C79A", "#B98A5A"], 12, shadow=0, shade=0.5, light=0.9)
        if c == "leaf":
            a.path(tick_path(x, 57, 46), "#4FB35A")
        save(name, a, [12, 12, 12, 18])
    # check box
    for on in (0, 1):
        a = Art(124, 124)
        d = rrect(12, 10, 100, 100, 32)
        a.path(d, "#FFFFFF", 0.9, 2.5, "translate(1 5)")
        a.path(d, a.grad([(0, "#EBCFA2"), (1, "#F8E6C8")]))
        a.open(a.clip(d))
        a.path(a.outside(d), "#A9713F", 0.6, 7, "translate(3 9)", EO)
        a.close()
        if on:
            t = tick_path(68, 56, 108)
            a.path(t, SHADOW, 0.4, 4, "translate(2 7)")
            a.clay(t, "leaf", 8, shadow=0, light=0.9)
        save("check-on" if on else "check-off", a, [12, 10, 12, 14])


def bars():
    """Progress bars and sliders: one sunk track, six fills, a knob and a mile stone."""
    a = Art(240, 84)
    d = rrect(10, 10, 220, 60, 30, False)
    a.path(d, "#FFFFFF", 0.85, 2.5, "translate(1 5)")
    a.path(d, a.grad([(0, "#8F6248"), (1, "#B58763")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#4B2A22", 0.75, 7, "translate(3 9)", EO)
    a.close()
    save("bar-track", a, [10, 10, 10, 14], [44, 0, 44, 0])
    a = Art(240, 84)
    d = rrect(10, 10, 220, 60, 30, False)
    a.path(d, "#8F86E0", 0.7, 2.5, "translate(1 4)")
    a.path(d, a.grad([(0, "#1D1650"), (1, "#2A2166")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#0C0730", 0.75, 7, "translate(3 9)", EO)
    a.close()
    save("bar-track-night", a, [10, 10, 10, 14], [44, 0, 44, 0])
    # thin pair for countdowns
    a = Art(160, 38)
    d = rrect(6, 5, 148, 24, 12, False)
    a.path(d, "#FFFFFF", 0.8, 1.5, "translate(.5 3)")
    a.path(d, a.grad([(0, "#8F6248"), (1, "#B58763")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#4B2A22", 0.7, 4, "translate(2 5)", EO)
    a.close()
    save("bar-thin-track", a, [6, 5, 6, 9], [22, 0, 22, 0])
    a = Art(80, 16)
    d = rrect(0, 0, 80, 16, 8, False)
    r = RAMP["tomato"]
    a.path(d, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])]))
    a.path(rrect(7, 3, 66, 4, 2, False), "#FFFFFF", 0.6, 0.8)
    save("bar-thin-fill", a, [0, 0, 0, 0], [12, 0, 12, 0])
    for c in ("leaf", "honey", "sea", "tomato", "plum", "rose"):
        r = RAMP[c]
        a = Art(120, 44)
        d = rrect(0, 0, 120, 44, 22, False)
        a.path(d, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])]))
        a.open(a.clip(d))
        a.path(a.outside(d), r[3], 0.85, 6, "translate(-3 -8)", EO)
        a.path(a.outside(d), r[0], 0.8, 2, "translate(1.5 3)", EO)
        a.path(rrect(16, 8, 88, 9, 4.5, False), "#FFFFFF", 0.6, 2)
        a.close()
        save("bar-fill-" + c, a, [0, 0, 0, 0], [30, 0, 30, 0])
    a = Art(112, 116)
    d = ellipse(56, 52, 42)
    a.path(d, SHADOW, 0.38, 6, "translate(2 9)")
    a.clay(d, ["#FFFFFF", "#FFFFFF", "#FFF5E2", "#E8C79A", "#B98A5A"], 13, shadow=0, shade=0.55, light=0.9)
    a.clay(ellipse(56, 52, 19), "honey", 7, shadow=0)
    save("slider-knob", a, pivot=[56, 52])
    for st, c in (("on", "honey"), ("off", "steel")):
        a = Art(112, 116)
        d = ellipse(56, 52, 44)
        a.path(d, SHADOW, 0.34, 6, "translate(2 8)")
        a.clay(d, ["#FFFFFF", "#FFFFFF", "#FFF5E2", "#E8C79A", "#B98A5A"], 12, shadow=0, shade=0.5)
        a.clay(ellipse(56, 52, 34), c, 9, shadow=0, light=0.7)
        save("bar-stone-" + st, a, pivot=[56, 52])


def slots():
    P = 20
    for name, rim, body in (
        ("slot", RAMP["cream"], ["#FFFFFF", "#FFF8EA", "#FDEBCB", "#D9B07A"]),
        ("slot-selected", RAMP["leaf"], ["#FAFFEC", "#F0FBD8", "#DDF3B9", "#7DB760"]),
        ("slot-rare", RAMP["plum"], ["#FBF4FF", "#F3E4FF", "#E2C9F8", "#8A55C0"]),
        ("slot-claimed", ["#FFFFFF", "#F4FAE6", "#E1EFC6", "#C3DA9E", "#93B56F"], ["#EDF6DA", "#E4F0CC", "#DAE9BE", "#8FB46C"]),
        ("slot-locked", ["#F3F0F6", "#D9D3DF", "#BDB4C6", "#8F849C", "#6C6079"], ["#D6CFDC", "#C9C1D0", "#BCB3C5", "#7F748D"]),
    ):
        a = Art(220 + 2 * P, 224 + 2 * P)
        x, y = P, P - 4
        outer, inner = rrect(x, y, 220, 214, 56), rrect(x + 13, y + 13, 194, 188, 45)
        a.path(outer, SHADOW, 0.28, 8, "translate(2 14)")
        a.path(rrect(x, y + 10, 220, 214, 56), rim[4] if name not in ("slot", "slot-claimed") else rim[3])
        a.path(outer, a.grad([(0, rim[1]), (0.5, rim[2]), (1, rim[3] if name != "slot" else rim[2])]))
        a.open(a.clip(outer))
        a.path(a.outside(outer), rim[3], 0.7, 6, "translate(-3 -7)", EO)
        a.path(a.outside(outer), "#FFFFFF", 0.8, 2.5, "translate(2 4)", EO)
        a.close()
        a.path(inner, a.grad([(0, body[2]), (1, body[0])]))
        a.open(a.clip(inner))
        a.path(a.outside(inner), body[3], 0.6, 8, "translate(3 9)", EO)
        a.close()
        save(name, a, [P, P - 4, P, P + 14], [86, 84, 86, 96])
    # marks that sit on a slot's corner
    for name, c, d in (("mark-tick", "leaf", lambda: tick_path(64, 58, 66)), ("mark-cross", "tomato", lambda: cross_path(64, 58, 25, 7.5))):
        a = Art(128, 132)
        o = ellipse(64, 58, 50)
        a.path(o, SHADOW, 0.36, 6, "translate(2 9)")
        a.clay(o, ["#FFFFFF", "#FFFFFF", "#FFF8EA", "#E8C79A", "#B98A5A"], 10, shadow=0, shade=0.45)
        a.clay(ellipse(64, 58, 41), c, 10, shadow=0, light=0.7)
        white(a, d(), 4)
        save(name, a, pivot=[64, 58])


def counters():
    # capsule behind a count on the top bar
    a = Art(300, 118)
    d = rrect(14, 12, 272, 84, 42, False)
    a.path(d, SHADOW, 0.32, 7, "translate(2 9)")
    a.path(rrect(14, 18, 272, 84, 42, False), "#3A231F")
    a.path(d, a.grad([(0, "#7A4E40"), (1, "#5A3A2E")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#2E1815", 0.75, 8, "translate(3 9)", EO)
    a.path(a.outside(d), "#C79A80", 0.8, 1.6, "translate(0 -2.5)", EO)
    a.close()
    save("counter", a, [14, 12, 14, 22], [62, 0, 62, 0])
    # porcelain tray for folding menus and the bar of a running level
    a = Art(320, 154)
    d = rrect(16, 10, 288, 112, 56, False)
    a.path(d, SHADOW, 0.32, 8, "translate(3 13)")
    a.path(d, "#C2915F", 1, 0, "translate(0 8)")
    a.path(d, a.grad([(0, "#FFFFFF"), (0.5, "#FFFBF2"), (1, "#FCEBCD")]))
    a.open(a.clip(d))
    a.path(a.outside(d), "#D9A86A", 0.6, 7, "translate(-4 -9)", EO)
    a.path(a.outside(d), "#FFFFFF", 1, 3, "translate(2 5)", EO)
    a.close()
    save("tray", a, [16, 10, 16, 32], [82, 0, 82, 0])
    # red dot, and the wider one that holds a number
    a = Art(84, 88)
    d = ellipse(42, 38, 30)
    a.path(d, SHADOW, 0.4, 4, "translate(1 6)")
    a.path(d, "#FFFFFF")
    a.clay(ellipse(42, 38, 25), "tomato", 8, shadow=0, light=0.8)
    a.gloss(34, 28, 8, 4.5, 0.85, -30, 1.8)
    save("notice-dot", a, pivot=[42, 38])
    a = Art(120, 96)
    d = rrect(12, 10, 96, 66, 33, False)
    a.path(d, SHADOW, 0.4, 4, "translate(1 6)")
    a.path(d, "#FFFFFF")
    a.clay(rrect(17, 15, 86, 56, 28, False), "tomato", 8, shadow=0, light=0.8)
    save("notice-count", a, [12, 10, 12, 20], [46, 0, 46, 0])
    # small round level number
    for name, c in (("level-badge", "sea"), ("level-badge-gold", "honey"), ("level-badge-hard", "plum"), ("level-badge-locked", "steel")):
        a = Art(140, 148)
        o = ellipse(70, 64, 56)
        a.path(o, SHADOW, 0.36, 7, "translate(2 11)")
        a.path(ellipse(70, 70, 56), "#C2915F")
        a.clay(o, ["#FFFFFF", "#FFFFFF", "#FFF5E2", "#E8C79A", "#B98A5A"], 11, shadow=0, shade=0.45)
        a.clay(ellipse(70, 64, 44), c, 12, shadow=0, light=0.75)
        save(name, a, pivot=[70, 64])


def desk():
    """What a mouse and a keyboard need: scroll bar, text field, focus ring, portrait plates."""
    a = Art(52, 220)
    d = rrect(8, 6, 36, 204, 18, False)
    a.path(d, "#FFFFFF", 0.8, 2, "translate(1 3)")
    a.path(d, a.grad([(0, "#DDBD8E"), (1, "#EBD0A4")], 0, 0, 1, 0))
    a.open(a.clip(d))
    a.path(a.outside(d), "#8A5A34", 0.55, 5, "translate(3 7)", EO)
    a.close()
    save("scroll-track", a, [8, 6, 8, 10], [0, 28, 0, 32])
    a = Art(60, 160)
    r = RAMP["honey"]
    d = rrect(10, 6, 40, 138, 20, False)
    a.path(d, SHADOW, 0.3, 4, "translate(1 6)")
    a.path(d, r[4], 1, 0, "translate(0 4)")
    jelly(a, d, r, 8, 0, 0, False)
    for y in (64, 76, 88):
        a.path(rrect(21, y, 18, 5, 2.5, False), r[4], 0.55)
    save("scroll-thumb", a, [10, 6, 10, 16], [0, 30, 0, 40])
    a = Art(320, 128)
    d = rrect(12, 10, 296, 100, 38)
    a.path(d, "#FFFFFF", 0.95, 2.5, "translate(1 5)")
    a.path(d, "#FFFDF8")
    a.open(a.clip(d))
    a.path(a.outside(d), "#B98A5A", 0.7, 8, "translate(3 9)", EO)
    a.path(a.outside(d), "#D9B07A", 0.9, 1.5, "translate(0 0)", EO)
    a.close()
    save("field", a, [12, 10, 12, 18], [64, 0, 64, 0])
    a = Art(240, 240)
    d = rrect(24, 24, 192, 192, 60)
    a.stroke(d, "#FFB52E", 20, 0.75, 7)
    a.stroke(d, "#FFFFFF", 12)
    a.stroke(d, "#FFB52E", 6)
    save("focus-ring", a, [30, 30, 30, 30], [96, 96, 96, 96])
    for c in ("sea", "honey", "plum", "rose"):
        r = RAMP[c]
        a = Art(200, 206)
        o = ellipse(100, 94, 84)
        a.path(o, SHADOW, 0.32, 7, "translate(2 10)")
        a.path(o, r[4], 1, 0, "translate(0 7)")
        a.clay(o, c, 10, shadow=0, light=0.95)
        i = ellipse(100, 94, 68)
        a.path(i, a.grad([(0, r[1]), (1, r[0])]))
        a.open(a.clip(i))
        a.path(a.outside(i), r[3], 0.6, 7, "translate(3 8)", EO)
        a.close()
        save("portrait-" + c, a, pivot=[100, 94])


# ---------------------------------------------------------------- stars, currencies, prizes

GOLD = ["#FFF7C9", "#FFE27A", "#FFC02E", "#F08A1A", "#B4501A"]


def stars():
    for name in ("star", "star-shine", "star-empty", "star-empty-night"):
        a = Art(260, 260)
        c = 130
        d = star(c, c + 6, 104, 0.58, 5, 0.36, 0.20)
        if name == "star-shine":
            a.path(ellipse(c, c, 122), a.radial([(0, "#FFF3BF", 0.95), (0.55, "#FFE08A", 0.55), (1, "#FFD978", 0)]))
        if name.startswith("star-empty"):
            night = name.endswith("night")
            a.path(d, "#8F86E0" if night else "#FFFFFF", 0.8, 2.5, "translate(1 6)")
            a.path(d, a.grad([(0, "#1D1650"), (1, "#352B7C")] if night else [(0, "#D3AE7C"), (1, "#EBD0A4")]))
            a.open(a.clip(d))
            a.path(a.outside(d), "#0C0730" if night else "#8A5A34", 0.7, 8, "translate(4 11)", EO)
            a.close()
        else:
            a.path(d, SHADOW, 0.3, 7, "translate(2 11)")
            a.path(d, "#B4501A", 1, 0, "translate(0 7)")
            a.path(d, a.grad([(0, GOLD[1]), (0.5, GOLD[2]), (1, "#FFA024")], 0.3, 0, 0.6, 1))
            a.open(a.clip(d))
            a.path(a.outside(d), GOLD[3], 0.85, 12, "translate(-8 -14)", EO)
            a.path(a.outside(d), GOLD[0], 0.95, 5, "translate(4 9)", EO)
            a.path(a.outside(d), GOLD[1], 0.8, 1.6, "translate(0 -3)", EO)
            a.path(star(c - 6, c - 2, 62, 0.62, 5, 0.4, 0.3), GOLD[0], 0.55, 12)
            a.close()
            a.gloss(c - 10, c - 52, 9, 19, 0.9, 24, 3.5)
        save(name, a, pivot=[c, c + 6])


def chef_hat(cx, cy, s):
    """Three puffs on a band, in one outline."""
    p = lambda x, y: f"{n(cx + x * s)} {n(cy + y * s)}"
    return (
        f"M{p(-0.30, 0.52)}L{p(-0.36, 0.10)}C{p(-0.66, 0.08)} {p(-0.74, -0.36)} {p(-0.42, -0.42)}C{p(-0.34, -0.70)} {p(0.34, -0.70)} {p(0.42, -0.42)}"
        f"C{p(0.74, -0.36)} {p(0.66, 0.08)} {p(0.36, 0.10)}L{p(0.30, 0.52)}C{p(0.18, 0.58)} {p(-0.18, 0.58)} {p(-0.30, 0.52)}Z"
    )


def coin_face(a, c, R, ramp, emblem):
    o = ellipse(c, c, R)
    a.path(o, SHADOW, 0.32, 6, "translate(2 10)")
    a.path(ellipse(c, c + 7, R), ramp[4])
    a.clay(o, ramp, 12, shadow=0, light=0.95, shade=0.4)
    i = ellipse(c, c, R * 0.76)
    a.path(i, ramp[0], 0.8, 1.5, "translate(1 4)")
    a.path(i, a.grad([(0, ramp[3]), (0.5, ramp[2]), (1, ramp[2])]))
    a.open(a.clip(i))
    a.path(a.outside(i), ramp[4], 0.55, 5, "translate(2 7)", EO)
    a.close()
    a.path(emblem, ramp[4], 0.6, 2, "translate(2 5)")
    a.path(emblem, a.grad([(0, ramp[0]), (1, ramp[1])]))
    if emblem:  # the hat's band
        a.path(rrect(c - R * 0.27, c + R * 0.24, R * 0.54, R * 0.055, 2, False), ramp[3], 0.8)
        for x in (-0.12, 0.10):
            a.path(capsule(c + R * x, c - R * 0.02, c + R * x * 1.1, c + R * 0.13, R * 0.045), ramp[3], 0.6)
    a.gloss(c - R * 0.58, c - R * 0.62, R * 0.17, R * 0.075, 0.95, -42, 2.5)


def currencies():
    a = Art(220, 226)
    coin_face(a, 110, 92, GOLD, chef_hat(110, 112, 78))
    save("coin", a, pivot=[110, 110])
    a = Art(220, 226)
    coin_face(a, 110, 92, GOLD, "")
    save("coin-blank", a, pivot=[110, 110])
    # heart: energy
    for name, c in (("heart", "tomato"), ("heart-endless", "honey"), ("heart-empty", "steel")):
        a = Art(230, 220)
        d = "M115 196C92 182 22 136 22 80C22 44 48 24 74 24C94 24 108 36 115 50C122 36 136 24 156 24C182 24 208 44 208 80C208 136 138 182 115 196Z"
        r = RAMP[c]
        a.path(d, SHADOW, 0.32, 7, "translate(2 10)")
        a.path(d, r[4], 1, 0, "translate(0 6)")
        a.path(d, a.grad([(0, r[1]), (0.45, r[2]), (1, r[2])], 0.25, 0, 0.6, 1))
        a.open(a.clip(d))
        a.path(a.outside(d), r[3], 0.85, 12, "translate(-8 -14)", EO)
        a.path(a.outside(d), r[0], 0.85, 6, "translate(5 9)", EO)
        a.close()
        a.gloss(62, 60, 21, 11, 0.9, -38, 4)
        if c == "honey":
            e = "M115 104C100 82 62 82 62 106C62 130 100 130 115 108C130 130 168 130 168 106C168 82 130 82 115 104Z"
            a.stroke(e, "#A9560F", 19, 0.8, 2, "translate(1 5)")
            a.stroke(e, "#FFFFFF", 17)
        save(name, a, pivot=[115, 108])
    # tour ticket
    a = Art(250, 200)
    r = RAMP["rose"]
    t = "rotate(-9 125 96)"
    d = (
        "M40 40H210C218 40 224 46 224 54V76A20 20 0 0 0 224 116V138C224 146 218 152 210 152H40C32 152 26 146 26 138V116"
        "A20 20 0 0 0 26 76V54C26 46 32 40 40 40Z"
    )
    a.open(transform=t)
    a.path(d, SHADOW, 0.32, 7, "translate(2 11)")
    a.path(d, r[4], 1, 0, "translate(0 7)")
    a.path(d, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])], 0, 0, 0.3, 1))
    a.open(a.clip(d))
    a.path(a.outside(d), r[3], 0.8, 9, "translate(-6 -10)", EO)
    a.path(a.outside(d), r[0], 0.9, 3.5, "translate(3 6)", EO)
    a.close()
    a.path(rrect(56, 58, 138, 76, 18), "#FFFFFF", 0.28)
    for y in (58, 78, 98, 118):
        a.path(rrect(170, y, 7, 12, 3.5, False), r[3], 0.75)
    e = star(112, 97, 31, 0.56)
    a.path(e, r[4], 0.5, 2, "translate(1 4)")
    a.path(e, a.grad([(0, GOLD[0]), (0.6, GOLD[1]), (1, GOLD[2])]))
    a.close()
    save("ticket", a, pivot=[125, 100])
    # diamond
    a = Art(240, 216)
    r = RAMP["sea"]
    d = poly([(62, 22), (178, 22), (220, 78), (120, 192), (20, 78)], [16, 16, 14, 16, 14])
    a.path(d, SHADOW, 0.3, 7, "translate(2 11)")
    a.path(d, r[2])
    a.open(a.clip(d))
    for pts, c in (
        (((0, 78), (62, 10), (82, 78)), "#8FE0F0"),
        (((62, 10), (120, 10), (82, 78)), "#D8F8FC"),
        (((120, 10), (178, 10), (158, 78)), "#B5EEF8"),
        (((120, 10), (158, 78), (82, 78)), "#F2FEFF"),
        (((178, 10), (240, 78), (158, 78)), "#6CCBE8"),
        (((0, 78), (82, 78), (120, 200)), "#4FBCE4"),
        (((82, 78), (158, 78), (120, 200)), "#35A9D8"),
        (((158, 78), (240, 78), (120, 200)), "#2269A8"),
    ):
        a.path("M" + "L".join(f"{x} {y}" for x, y in pts) + "Z", c, 1, 0, "", f' stroke="{c}" stroke-width="1"')
    a.path(a.outside(d), "#1C437F", 0.5, 7, "translate(-5 -9)", EO)
    a.path(a.outside(d), "#FFFFFF", 0.9, 3, "translate(3 5)", EO)
    a.path("M82 78H158L120 200Z", "#8FE0F0", 0.45, 9)
    a.close()
    a.gloss(74, 46, 17, 7, 0.95, -34, 2.5)
    save("diamond", a, pivot=[120, 108])


def gem(a, x, y, k, turn=0, first=False):
    """A diamond drawn once per file and reused; k is its width in units."""
    if not getattr(a, "gem", None):
        b = Art(240, 216)
        r = RAMP["sea"]
        b.count = 900
        d = poly([(62, 22), (178, 22), (220, 78), (120, 192), (20, 78)], [16, 16, 14, 16, 14])
        b.path(d, SHADOW, 0.38, 0, "translate(3 9)")
        b.path(d, r[2])
        b.open(b.clip(d))
        for pts, c in (
            (((0, 78), (62, 10), (82, 78)), "#8FE0F0"),
            (((62, 10), (120, 10), (82, 78)), "#D8F8FC"),
            (((120, 10), (178, 10), (158, 78)), "#B5EEF8"),
            (((120, 10), (158, 78), (82, 78)), "#F2FEFF"),
            (((178, 10), (240, 78), (158, 78)), "#6CCBE8"),
            (((0, 78), (82, 78), (120, 200)), "#4FBCE4"),
            (((82, 78), (158, 78), (120, 200)), "#35A9D8"),
            (((158, 78), (240, 78), (120, 200)), "#2269A8"),
        ):
            b.path("M" + "L".join(f"{px} {py}" for px, py in pts) + "Z", c, 1, 0, "", f' stroke="{c}" stroke-width="1"')
        b.stroke(d, "#1C437F", 5, 0.35)
        b.close()
        a.defs += b.defs
        a.defs.append('<g id="gem">' + "".join(b.body) + "</g>")
        a.gem = True
    s = k / 200
    a.add(f'<use xlink:href="#gem" transform="translate({n(x)} {n(y)}) rotate({n(turn)}) scale({n(s)}) translate(-120 -107)"/>')


def packs():
    """Diamonds served like dishes: loose, cup, bowl, pot, cloche tray, chest."""

    def pile(a, cx, top, base, w, k, seed):
        import random

        rnd = random.Random(seed)
        rows = []
        y = top
        half = k * 0.35
        while y < base:
            m = max(1, int(2 * half / (k * 0.58)))
            for i in range(m):
                rows.append((cx + (i - (m - 1) / 2) * k * 0.58 + rnd.uniform(-5, 5), y + rnd.uniform(-5, 5), rnd.uniform(-24, 24)))
            y += k * 0.36
            half = min(w / 2, half + k * 0.42)
        for x, yy, r in rows:
            gem(a, x, yy, k, r)

    def art():
        a = Art(340, 300)
        a.gem = False
        a.path(ellipse(170, 266, 120, 16), SHADOW, 0.32, 8)
        return a

    K = dict(shadow=0.2, shade=0.6, light=0.85)
    a = art()
    gem(a, 110, 200, 128, -14)
    gem(a, 232, 206, 118, 16)
    gem(a, 172, 150, 140, 3)
    save("diamonds-1", a)
    a = art()
    pile(a, 160, 96, 168, 150, 84, 3)  # cup
    a.clay("M232 168C292 160 300 236 226 240L230 216C262 214 258 186 232 194Z", "rose", 7, **K)
    a.clay(
        "M72 144H244C250 144 253 148 252 154L238 246C235 262 224 270 208 270H108C92 270 81 262 78 246L64 154C63 148 66 144 72 144Z",
        "rose",
        16,
        **K,
    )
    a.path(rrect(80, 152, 156, 10, 5, False), RAMP["rose"][0], 0.75, 1)
    save("diamonds-2", a)
    a = art()
    pile(a, 170, 70, 166, 220, 86, 5)  # bowl
    a.clay(
        "M40 150H300C306 150 310 154 309 160C302 220 268 256 224 262L218 274H122L116 262C72 256 38 220 31 160C30 154 34 150 40 150Z",
        "honey",
        18,
        **K,
    )
    a.path(rrect(46, 158, 248, 10, 5, False), RAMP["honey"][0], 0.8, 1)
    save("diamonds-3", a)
    a = art()
    pile(a, 170, 50, 142, 210, 84, 8)  # pot
    for x in (24, 276):
        a.clay(rrect(x, 158, 40, 34, 14), "tomato", 8, **K)
    a.clay(rrect(48, 126, 244, 146, 48), "tomato", 20, **K)
    a.clay(rrect(40, 118, 260, 30, 15), "tomato", 8, **K)
    save("diamonds-4", a)
    a = art()
    pile(a, 170, 40, 212, 260, 84, 12)  # silver tray
    a.clay(rrect(20, 212, 300, 34, 17), "steel", 10, **K)
    a.clay(rrect(110, 240, 120, 30, 12), "steel", 8, **K)
    save("diamonds-5", a)
    a = art()
    w = "plum"  # chest
    a.clay("M44 150V70C44 34 74 14 110 14H230C266 14 296 34 296 70V150Z", w, 14, **K)
    a.path("M62 150V76C62 46 84 32 114 32H226C256 32 278 46 278 76V150Z", RAMP[w][4])
    a.path(ellipse(170, 110, 110, 60), "#8FE0F0", 0.7, 16)
    pile(a, 170, 58, 170, 250, 82, 15)
    a.clay(rrect(34, 166, 272, 106, 28), w, 16, **K)
    for x in (62, 240):
        a.clay(rrect(x, 162, 38, 112, 11), "honey", 8, **K)
    a.clay(rrect(26, 158, 288, 30, 13), "honey", 8, **K)
    a.clay(rrect(138, 150, 64, 64, 20), "honey", 8, **K)
    a.path(ellipse(170, 176, 9), RAMP["honey"][4])
    a.path(rrect(166, 176, 8, 22, 4, False), RAMP["honey"][4])
    save("diamonds-6", a)
    # coins: a short and a tall stack
    for name, stacks in (("coins-few", ((110, 3), (200, 2))), ("coins-many", ((86, 4), (248, 3), (168, 6)))):
        a = Art(340, 300)
        a.path(ellipse(170, 262, 128, 17), SHADOW, 0.32, 8)
        for x, m in stacks:
            for i in range(m):
                y = 246 - i * 27
                a.path(rrect(x - 56, y - 20, 112, 38, 19, False), GOLD[4])
                a.path(
                    rrect(x - 56, y - 22, 112, 34, 17, False),
                    a.grad([(0, GOLD[1]), (0.25, GOLD[2]), (0.8, GOLD[3]), (1, GOLD[3])], 0, 0, 1, 0),
                )
                a.path(rrect(x - 48, y - 19, 60, 6, 3, False), GOLD[0], 0.85, 1)
            y = 246 - m * 27 + 8
            a.clay(ellipse(x, y, 56, 20), GOLD, 6, shadow=0, light=0.95)
            a.path(ellipse(x, y, 36, 12), GOLD[3], 0.6)
        save(name, a)


def mascot():
    """The star with a face: opens the win screen, droops on the lost one."""
    for mood in ("happy", "sad"):
        a = Art(560, 540)
        c, cy = 280, 280
        G = GOLD if mood == "happy" else ["#F3F0FA", "#D5D2EA", "#B0AACF", "#8179AC", "#544C86"]
        d = star(c, cy, 250, 0.60, 5, 0.42, 0.24)
        a.path(d, SHADOW, 0.36, 14, "translate(4 22)")
        a.path(d, G[4], 1, 0, "translate(0 15)")
        a.path(d, a.grad([(0, G[1]), (0.5, G[2]), (1, "#FFA024" if mood == "happy" else G[2])], 0.3, 0, 0.6, 1))
        a.open(a.clip(d))
        a.path(a.outside(d), G[3], 0.9, 26, "translate(-17 -30)", EO)
        a.path(a.outside(d), G[0], 0.95, 11, "translate(8 19)", EO)
        a.path(a.outside(d), G[1], 0.8, 3, "translate(0 -6)", EO)
        a.path(star(c - 10, cy - 14, 150, 0.62, 5, 0.4, 0.3), G[0], 0.5, 28)
        a.close()
        a.gloss(c - 22, cy - 176, 17, 38, 0.9, 24, 6)
        for f in (-1, 1):
            x = c + f * 64
            if mood == "happy":
                a.path(ellipse(x, cy - 26, 25, 35), "#43213F")
                a.path(ellipse(x - 8, cy - 40, 9, 12), "#FFFFFF")
                a.path(ellipse(x + 8, cy - 10, 5, 6), "#FFFFFF", 0.8)
            else:
                a.stroke(f"M{x - 22} {cy - 16}Q{x} {cy - 40} {x + 22} {cy - 16}", "#43213F", 13)
                if f == 1:
                    a.clay(
                        f"M{x + 6} {cy - 4}C{x + 28} {cy + 26} {x + 26} {cy + 46} {x + 6} {cy + 46}C{x - 14} {cy + 46} {x - 16} {cy + 26} {x + 6} {cy - 4}Z",
                        "sea",
                        6,
                    )
            a.path(ellipse(c + f * 106, cy + 18, 27, 18), "#F2688F", 0.5, 6)
        if mood == "happy":
            m = f"M{c - 50} {cy + 12}C{c - 24} {cy + 20} {c + 24} {cy + 20} {c + 50} {cy + 12}C{c + 58} {cy + 10} {c + 62} {cy + 16} {c + 60} {cy + 24}C{c + 52} {cy + 72} {c + 24} {cy + 88} {c} {cy + 88}C{c - 24} {cy + 88} {c - 52} {cy + 72} {c - 60} {cy + 24}C{c - 62} {cy + 16} {c - 58} {cy + 10} {c - 50} {cy + 12}Z"
            a.path(m, "#7D1B3A")
            a.open(a.clip(m))
            a.path(ellipse(c, cy + 84, 40, 28), "#F2688F")
            a.path(rrect(c - 44, cy + 4, 88, 22, 9), "#FFFFFF")
            a.close()
        else:
            a.stroke(f"M{c - 36} {cy + 62}Q{c} {cy + 30} {c + 36} {cy + 62}", "#43213F", 13)
        save("star-" + mood, a, pivot=[c, cy])


def bow(a, cx, cy, s, ramp):
    """Two fat loops, two short tails and a knot."""
    for f in (-1, 1):
        p = lambda x, y: f"{n(cx + f * x * s)} {n(cy + y * s)}"
        tail = f"M{p(0.04, 0.0)}C{p(0.2, 0.04)} {p(0.40, 0.10)} {p(0.52, 0.30)}L{p(0.34, 0.30)}L{p(0.24, 0.42)}C{p(0.14, 0.24)} {p(0.06, 0.14)} {p(-0.02, 0.08)}Z"
        a.clay(tail, ramp, s * 0.08, shadow=0.22, light=0.6)
    for f in (-1, 1):
        p = lambda x, y: f"{n(cx + f * x * s)} {n(cy + y * s)}"
        d = f"M{p(0.0, 0.08)}C{p(0.06, -0.40)} {p(0.40, -0.78)} {p(0.70, -0.62)}C{p(0.98, -0.46)} {p(0.86, 0.04)} {p(0.56, 0.12)}C{p(0.36, 0.18)} {p(0.16, 0.16)} {p(0.0, 0.08)}Z"
        a.clay(d, ramp, s * 0.17, shadow=0.26, light=0.9)
        hole = f"M{p(0.24, -0.06)}C{p(0.30, -0.28)} {p(0.48, -0.46)} {p(0.62, -0.40)}C{p(0.74, -0.32)} {p(0.66, -0.06)} {p(0.50, -0.02)}C{p(0.40, 0.02)} {p(0.30, 0.0)} {p(0.24, -0.06)}Z"
        a.path(hole, RAMP[ramp][4], 0.5, 1.6)
    a.clay(rrect(cx - 0.19 * s, cy - 0.22 * s, 0.38 * s, 0.38 * s, 0.15 * s), ramp, s * 0.13, shadow=0.32, light=0.95)


def gifts():
    for c, t in (("tomato", "honey"), ("sea", "rose"), ("leaf", "honey"), ("plum", "honey")):
        r, q = RAMP[c], RAMP[t]

        def box(a, opened):
            d = rrect(46, 126, 208, 150, 30)
            a.path(d, SHADOW, 0.34, 11, "translate(3 16)")
            a.path(d, a.grad([(0, r[2]), (0.5, r[2]), (1, r[3])], 0, 0, 0.3, 1))
            a.open(a.clip(d))
            band = rrect(122, 100, 56, 200, 4, False)
            a.path(band, a.grad([(0, q[1]), (0.5, q[2]), (1, q[3])]))
            a.path(rrect(127, 100, 7, 200, 3, False), q[0], 0.7, 1.5)
            a.path(a.outside(d), r[4], 0.6, 14, "translate(-9 -14)", EO)
            a.path(a.outside(d), r[0], 0.55, 6, "translate(7 4)", EO)
            a.path(rrect(40, 118, 220, 34, 5, False), r[4], 0.5 if not opened else 0.0, 7)
            a.close()

        def lid(a, dy=0):
            d = rrect(34, 92 + dy, 232, 62, 24)
            a.path(d, SHADOW, 0.22, 6, "translate(1 8)")
            a.path(d, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])]))
            a.open(a.clip(d))
            a.path(rrect(118, 80 + dy, 64, 90, 3, False), a.grad([(0, q[1]), (0.6, q[2]), (1, q[2])]))
            a.path(a.outside(d), r[4], 0.5, 8, "translate(-5 -9)", EO)
            a.path(a.outside(d), r[0], 0.85, 4, "translate(3 6)", EO)
            a.close()
            a.gloss(62, 108 + dy, 16, 6, 0.85, -18, 2.5)
            bow(a, 150, 86 + dy, 96, t)

        a = Art(300, 310)
        box(a, False)
        lid(a)
        save("gift-" + c, a, pivot=[150, 276])
        a = Art(300, 200)
        lid(a)
        save(f"gift-{c}-lid", a, pivot=[150, 123])
        a = Art(300, 310)
        box(a, True)
        o = rrect(46, 112, 208, 50, 24)
        a.path(o, a.grad([(0, r[3]), (1, r[2])]))
        i = rrect(58, 120, 184, 34, 16)
        a.path(i, r[4])
        a.open(a.clip(i))
        a.path(ellipse(150, 150, 84, 26), "#FFE27A", 0.95, 9)
        a.path(ellipse(150, 154, 48, 15), "#FFFFFF", 0.9, 6)
        a.close()
        a.stroke(o, r[1], 2.5, 0.9, 1.2)
        save(f"gift-{c}-open", a, pivot=[150, 276])


def chests():
    for c, trim in (("wood", "honey"), ("sea", "steel"), ("plum", "honey")):
        r, q = RAMP[c], RAMP[trim]

        def part(a, d, ramp, k=12, sh=0.3):
            a.clay(d, ramp, k, shadow=sh, shade=0.6, light=0.7)

        def body(a):
            part(a, rrect(34, 142, 252, 126, 30), c, 14)
            for x in (58, 222):
                part(a, rrect(x, 140, 40, 130, 12), trim, 8, 0.15)

        def lock(a):
            part(a, rrect(126, 122, 68, 74, 22), trim, 9)
            a.path(ellipse(160, 152, 10), q[4], 0.9)
            a.path(rrect(155, 152, 10, 24, 5, False), q[4], 0.9)

        lid = "M30 150V112C30 64 62 34 112 34H208C258 34 290 64 290 112V150C290 156 284 160 278 160H42C36 160 30 156 30 150Z"
        a = Art(320, 300)
        body(a)
        part(a, lid, c, 15)
        for x in (56, 220):
            d = f"M{x} 160V{64 if x < 100 else 46}C{x + 10} {48 if x < 100 else 38} {x + 30} {38 if x < 100 else 48} {x + 44} {46 if x < 100 else 64}V160Z"
            part(a, d, trim, 8, 0.12)
        part(a, rrect(26, 134, 268, 32, 14), trim, 8, 0.25)
        lock(a)
        a.gloss(126, 58, 26, 8, 0.6, -6, 4)
        save("chest-" + c, a, pivot=[160, 268])
        a = Art(320, 330)
        a.open(transform="translate(0 30)")
        back = "M34 140V70C34 18 66 -10 112 -10H208C254 -10 286 18 286 70V140Z"
        part(a, back, c, 15)
        inn = "M54 140V76C54 34 80 12 116 12H204C240 12 266 34 266 76V140Z"
        a.path(inn, r[4])
        a.path(inn, SHADOW, 0.35)
        a.path(ellipse(160, 118, 108, 56), "#FFE27A", 0.9, 18)
        for x, y in ((84, 128), (122, 116), (160, 108), (198, 116), (236, 128), (104, 140), (142, 132), (180, 132), (216, 140)):
            a.path(ellipse(x, y + 4, 23), GOLD[4])
            a.clay(ellipse(x, y, 23), GOLD, 6, shadow=0, light=0.95)
        body(a)
        part(a, rrect(26, 134, 268, 30, 14), trim, 8, 0.25)
        lock(a)
        a.close()
        save(f"chest-{c}-open", a, pivot=[160, 298])


# ---------------------------------------------------------------- badges, bubbles, pointers


def seal_path(cx, cy, R, bumps=12, depth=0.055):
    """A round seal with soft scallops."""
    pts = []
    for i in range(bumps * 10):
        a = 2 * math.pi * i / (bumps * 10) - math.pi / 2
        q = R * (1 - depth + depth * math.cos(a * bumps))
        pts.append(f"{n(cx + q * math.cos(a))} {n(cy + q * math.sin(a))}")
    return "M" + "L".join(pts) + "Z"


def badges():
    for name, c in (("badge-seal-tomato", "tomato"), ("badge-seal-plum", "plum"), ("badge-seal-leaf", "leaf")):
        a = Art(220, 228)
        d = seal_path(110, 106, 96)
        a.path(d, SHADOW, 0.34, 7, "translate(2 11)")
        a.path(d, RAMP[c][4], 1, 0, "translate(0 7)")
        a.clay(d, c, 12, shadow=0, light=0.85)
        o = ellipse(110, 106, 69)
        a.path(o, RAMP[c][0], 0.55)
        a.path(ellipse(110, 106, 65.5), a.grad([(0, RAMP[c][3]), (0.6, RAMP[c][2]), (1, RAMP[c][2])]))
        a.gloss(56, 50, 15, 7, 0.85, -42, 3)
        save(name, a, pivot=[110, 106])
    # hanging price tag for sales
    a = Art(300, 150)
    d = poly([(14, 66), (66, 16), (286, 16), (286, 116), (66, 116)], [22, 26, 28, 28, 26])
    r = RAMP["honey"]
    a.path(d, SHADOW, 0.32, 7, "translate(2 10)")
    a.path(d, r[4], 1, 0, "translate(0 7)")
    jelly(a, d, r, 13, 92, 32)
    a.path(ellipse(56, 66, 13), r[4])
    a.path(ellipse(56, 68, 10.5), "#7C4526")
    save("badge-tag", a, [14, 16, 14, 34], [130, 0, 60, 0], [56, 66])
    # small flag for "new": pill with a pointed foot
    for name, c in (("badge-new", "rose"), ("badge-hot", "tomato")):
        a = Art(240, 130)
        d = rrect(14, 10, 212, 78, 36, False) + poly([(90, 80), (150, 80), (120, 116)], [2, 2, 9])
        r = RAMP[c]
        a.path(d, SHADOW, 0.32, 6, "translate(2 9)")
        a.path(poly([(92, 80), (148, 80), (120, 114)], [2, 2, 9]), r[3])
        a.path(rrect(14, 15, 212, 78, 36, False), r[3])
        jelly(a, rrect(14, 10, 212, 78, 36, False), r, 10, 44, 26)
        save(name, a, [14, 10, 14, 24], None, [120, 106])
    # corner sash of a special offer
    a = Art(260, 260)
    r = RAMP["tomato"]
    d = "M10 118L118 10H208L10 208Z"
    a.path(d, SHADOW, 0.3, 6, "translate(3 8)")
    a.path(d, a.grad([(0, r[3]), (0.3, r[2]), (0.7, r[2]), (1, r[3])], 0, 0.5, 0.5, 0))
    a.open(a.clip(d))
    a.path(a.outside(d), r[0], 0.8, 3, "translate(4 5)", EO)
    a.path(a.outside(d), r[4], 0.5, 6, "translate(-5 -8)", EO)
    a.close()
    save("badge-sash", a)


def bubbles():
    """Speech bubbles; the tail is a piece of its own that overlaps the body by 12 units."""
    for name, top, low, edge in (
        ("bubble", ["#FFFFFF", "#FFFBF2"], "#DDB98A", "#FFFFFF"),
        ("bubble-night", ["#564BA8", "#3B2F86"], "#1D1650", "#9A90EC"),
    ):
        a = Art(320, 250)
        d = rrect(20, 14, 280, 200, 66)
        a.path(d, SHADOW, 0.3, 9, "translate(3 12)")
        a.path(d, low, 1, 0, "translate(0 8)")
        a.path(d, a.grad([(0, top[0]), (1, top[1])]))
        a.open(a.clip(d))
        a.path(a.outside(d), low, 0.55, 9, "translate(-4 -9)", EO)
        a.path(a.outside(d), edge, 0.9, 2.5, "translate(2 4)", EO)
        a.close()
        save(name, a, [20, 14, 20, 36], [104, 98, 104, 118])
        a = Art(110, 96)
        t = "M16 6H94C94 22 74 66 44 84C38 87 32 82 35 76C42 62 40 30 16 6Z"
        a.path(t, SHADOW, 0.26, 5, "translate(3 7)")
        a.path(t, low, 1, 0, "translate(0 5)")
        a.path(t, a.grad([(0, top[1]), (1, top[1])]))
        save(name + "-tail", a, pivot=[55, 12])


def pointers():
    # big paging arrows
    for name, t in (("arrow-right", 0), ("arrow-left", 180)):
        a = Art(170, 180)
        d = poly([(46, 18), (146, 84), (46, 150), (66, 84)] if t == 0 else [(124, 18), (24, 84), (124, 150), (104, 84)], [26, 30, 26, 16])
        r = RAMP["honey"]
        a.path(d, SHADOW, 0.34, 7, "translate(2 11)")
        a.path(d, "#FFFFFF", 1, 0, "", ' stroke="#ffffff" stroke-width="16" stroke-linejoin="round"')
        a.path(d, r[4], 1, 0, "translate(0 6)")
        jelly(a, d, r, 12, 0, 0, False)
        save(name, a, pivot=[85, 84])
    # the arrow that hops above a target
    a = Art(180, 220)
    d = arrow_path(90, 96, 150, 90)
    r = RAMP["tomato"]
    a.path(d, SHADOW, 0.32, 8, "translate(2 12)")
    a.path(d, "#FFFFFF", 1, 0, "", ' stroke="#ffffff" stroke-width="16" stroke-linejoin="round"')
    a.path(d, r[4], 1, 0, "translate(0 6)")
    jelly(a, d, r, 13, 80, 40)
    save("arrow-hint", a, pivot=[90, 184])
    hand()


def hand():
    """The guide's glove: white clay, tomato cuff; the finger tip is the pivot."""
    a = Art(330, 380)
    W = ["#FFFFFF", "#FFFFFF", "#FFFAF2", "#E4D3E6", "#A98BB8"]

    def part(d, k=13, sh=0.2):
        a.clay(d, W, k, shadow=sh, shade=0.62, light=0.9, direction=(0.2, 0, 0.7, 1))

    a.open(transform="rotate(-18 165 190)")
    whole = capsule(128, 58, 128, 190, 54) + rrect(92, 150, 158, 150, 62)
    a.path(whole, SHADOW, 0.34, 12, "translate(6 18)")
    cuff = rrect(104, 286, 142, 62, 26)
    part(rrect(96, 158, 152, 150, 58), 18, 0)
    a.clay(cuff, "tomato", 12, shadow=0.3)
    a.path(rrect(112, 301, 126, 7, 3.5, False), RAMP["tomato"][0], 0.6)
    for x, y, l, t in ((222, 182, 56, 42), (194, 170, 62, 46), (163, 164, 66, 46)):  # curled fingers, far to near
        part(capsule(x, y, x - 3, y + l - 14, t), 11, 0.26)
    part(capsule(126, 46, 128, 196, 52), 13, 0.28)  # the pointing finger
    part("M70 196C54 180 66 156 88 164C108 172 122 196 150 214C172 228 178 250 160 262C138 274 100 244 70 196Z", 13, 0.3)
    a.gloss(112, 52, 7, 20, 0.95, 6, 3)
    a.close()
    save("hand", a, pivot=[76, 44])


# ---------------------------------------------------------------- menu icons

PORCELAIN = ["#FFFFFF", "#FFFFFF", "#FFF7EA", "#E8CDA8", "#B08A78"]


def fork(cx, cy, s):
    q = lambda x, y: f"{n(cx + x * s)} {n(cy + y * s)}"
    return (
        f"M{q(-0.20, -0.98)}C{q(-0.20, -1.06)} {q(-0.10, -1.06)} {q(-0.10, -0.98)}L{q(-0.08, -0.62)}L{q(-0.05, -0.98)}C{q(-0.05, -1.06)} {q(0.05, -1.06)} {q(0.05, -0.98)}L{q(0.08, -0.62)}L{q(0.10, -0.98)}"
        f"C{q(0.10, -1.06)} {q(0.20, -1.06)} {q(0.20, -0.98)}L{q(0.22, -0.50)}C{q(0.22, -0.34)} {q(0.08, -0.30)} {q(0.07, -0.22)}L{q(0.10, 0.88)}C{q(0.10, 1.02)} {q(-0.10, 1.02)} {q(-0.10, 0.88)}L{q(-0.07, -0.22)}C{q(-0.08, -0.30)} {q(-0.22, -0.34)} {q(-0.22, -0.50)}Z"
    )


def spoon(cx, cy, s):
    q = lambda x, y: f"{n(cx + x * s)} {n(cy + y * s)}"
    return f"M{q(0, -1.04)}C{q(0.32, -1.04)} {q(0.32, -0.36)} {q(0.07, -0.28)}L{q(0.10, 0.88)}C{q(0.10, 1.02)} {q(-0.10, 1.02)} {q(-0.10, 0.88)}L{q(-0.07, -0.28)}C{q(-0.32, -0.36)} {q(-0.32, -1.04)} {q(0, -1.04)}Z"


def icons():
    # shop: a market stall
    a = Art(260, 260)
    a.clay(rrect(44, 96, 172, 118, 22), PORCELAIN, 12)
    d = rrect(62, 112, 136, 70, 12)
    a.path(d, a.grad([(0, "#7C4526"), (1, "#B9743E")]))
    a.path(ellipse(130, 170, 70, 30), "#FFD978", 0.8, 10)
    a.open(a.clip(d))
    for x, r in ((92, GOLD), (130, RAMP["sea"]), (168, RAMP["rose"])):
        a.clay(ellipse(x, 172, 20), r, 7, shadow=0, light=0.9)
    a.close()
    a.clay(rrect(34, 178, 192, 44, 16), "wood", 10, shadow=0.3)
    a.path(rrect(50, 100, 160, 20, 9), SHADOW, 0.34, 5)
    for i in range(5):
        x = 28 + i * 40.8
        r = RAMP["tomato"] if i % 2 == 0 else PORCELAIN
        d = (
            f"M{n(x + (8 if i == 0 else 0))} 36H{n(x + 40.8 - (8 if i == 4 else 0))}V{92}A20.4 20 0 0 1 {n(x)} 92Z"
            if i not in (0, 4)
            else (
                f"M{n(x + 26)} 36H{n(x + 40.8)}V92A20.4 20 0 0 1 {n(x)} 92V80C{n(x)} 60 {n(x + 8)} 36 {n(x + 26)} 36Z"
                if i == 0
                else f"M{n(x)} 36H{n(x + 14.8)}C{n(x + 32.8)} 36 {n(x + 40.8)} 60 {n(x + 40.8)} 80V92A20.4 20 0 0 1 {n(x)} 92Z"
            )
        )
        a.clay(d, r, 8, shadow=0, shade=0.5, light=0.85, direction=(0, 0, 0, 1))
    save("icon-shop", a, pivot=[130, 130])
    # guild: shield with fork and spoon
    a = Art(260, 270)
    d = "M130 20C164 42 196 46 222 46C230 46 234 52 234 60C238 150 204 214 140 244C134 247 126 247 120 244C56 214 22 150 26 60C26 52 30 46 38 46C64 46 96 42 130 20Z"
    a.path(d, SHADOW, 0.34, 8, "translate(2 12)")
    a.path(d, RAMP["honey"][4], 1, 0, "translate(0 7)")
    a.clay(d, "honey", 11, shadow=0, light=0.95)
    i = "M130 46C158 62 186 67 210 68C212 144 184 198 130 223C76 198 48 144 50 68C74 67 102 62 130 46Z"
    a.clay(i, "plum", 14, shadow=0, light=0.5)
    for dd, t in ((fork(130, 138, 70), "rotate(-36 130 134)"), (spoon(130, 138, 70), "rotate(36 130 134)")):
        a.open(transform=t)
        white(a, dd, 5)
        a.close()
    save("icon-guild", a, pivot=[130, 135])
    # friends: two cooks
    a = Art(280, 250)

    def bust(x, y, s, shirt, hair, skin):
        lambda px, py: (x + px * s, y + py * s)
        b = f"M{n(x - 74 * s)} {n(y + 104 * s)}C{n(x - 78 * s)} {n(y + 50 * s)} {n(x - 46 * s)} {n(y + 34 * s)} {n(x)} {n(y + 34 * s)}C{n(x + 46 * s)} {n(y + 34 * s)} {n(x + 78 * s)} {n(y + 50 * s)} {n(x + 74 * s)} {n(y + 104 * s)}C{n(x + 72 * s)} {n(y + 114 * s)} {n(x - 72 * s)} {n(y + 114 * s)} {n(x - 74 * s)} {n(y + 104 * s)}Z"
        a.clay(b, shirt, 14 * s, shadow=0.3)
        a.clay(rrect(x - 15 * s, y + 14 * s, 30 * s, 34 * s, 14 * s), skin, 6, shadow=0)
        a.clay(ellipse(x, y - 8 * s, 45 * s, 47 * s), skin, 12 * s, shadow=0.22)
        h = f"M{n(x - 48 * s)} {n(y - 2 * s)}C{n(x - 56 * s)} {n(y - 62 * s)} {n(x - 22 * s)} {n(y - 72 * s)} {n(x + 4 * s)} {n(y - 70 * s)}C{n(x + 40 * s)} {n(y - 68 * s)} {n(x + 56 * s)} {n(y - 44 * s)} {n(x + 48 * s)} {n(y - 2 * s)}C{n(x + 40 * s)} {n(y - 26 * s)} {n(x + 20 * s)} {n(y - 34 * s)} {n(x - 4 * s)} {n(y - 32 * s)}C{n(x - 26 * s)} {n(y - 30 * s)} {n(x - 42 * s)} {n(y - 20 * s)} {n(x - 48 * s)} {n(y - 2 * s)}Z"
        a.clay(h, hair, 8 * s, shadow=0.18)
        for f in (-1, 1):
            a.path(ellipse(x + f * 17 * s, y - 1 * s, 5 * s, 7 * s), "#4B2A22")
        a.stroke(f"M{n(x - 12 * s)} {n(y + 15 * s)}Q{n(x)} {n(y + 26 * s)} {n(x + 12 * s)} {n(y + 15 * s)}", "#B83A4A", 5 * s)
        for f in (-1, 1):
            a.path(ellipse(x + f * 29 * s, y + 11 * s, 9 * s, 6 * s), "#FF8A70", 0.55, 2)

    bust(
        190,
        104,
        0.92,
        "leaf",
        ["#F8D6A8", "#C98A54", "#8E5530", "#5A301F", "#3A1D18"],
        ["#FFF0DC", "#FFDDB8", "#F5BC8C", "#D98A5E", "#A85A48"],
    )
    bust(
        104,
        118,
        1.06,
        "tomato",
        ["#A98BB8", "#6B4A63", "#43283F", "#2C1830", "#1A0D20"],
        ["#FFF4E4", "#FFE4C6", "#FBCBA0", "#E29A70", "#B06450"],
    )
    save("icon-friends", a, pivot=[140, 130])
    # ranking: a podium under a crown star
    a = Art(280, 260)
    for x, y, c in ((30, 150, "steel"), (172, 174, "wood"), (98, 112, "honey")):
        a.clay(rrect(x, y, 80 if c != "honey" else 84, 236 - y, 18), c, 11, shadow=0.28, light=0.85)
    for x, y, k in ((70, 190, 2), (212, 204, 3), (140, 166, 1)):
        for i in range(k):
            a.path(ellipse(x + (i - (k - 1) / 2) * 17, y, 6.5), "#FFFFFF", 0.9)
    d = star(140, 62, 46, 0.58, 5, 0.36, 0.2)
    a.path(d, SHADOW, 0.3, 5, "translate(2 8)")
    a.path(d, GOLD[4], 1, 0, "translate(0 5)")
    a.clay(d, GOLD, 9, shadow=0, light=0.95)
    save("icon-rank", a, pivot=[140, 130])
    # settings: steel gear with a honey hub
    a = Art(250, 256)
    d = gear_path(125, 120, 100, 8, 0.34)
    a.path(d, SHADOW, 0.34, 7, "translate(2 11)")
    a.path(d, RAMP["steel"][4], 1, 0, "translate(0 7)")
    a.clay(d, "steel", 12, shadow=0, light=0.95)
    a.path(ring_path(125, 120, 52, 34), RAMP["steel"][3], 0.5)
    save("icon-settings", a, pivot=[125, 120])
    # mail: cream envelope with a heart seal
    a = Art(260, 220)
    d = rrect(22, 32, 216, 156, 30)
    a.path(d, SHADOW, 0.32, 8, "translate(2 12)")
    a.path(d, "#C2915F", 1, 0, "translate(0 7)")
    a.clay(d, PORCELAIN, 12, shadow=0)
    a.open(a.clip(d))
    for x0, x1 in ((22, 112), (238, 148)):
        a.stroke(f"M{x0} 188L{x1} 110", "#D9B07A", 6, 0.6, 1)
    f = "M14 36C60 96 104 128 130 128C156 128 200 96 246 36V20H14Z"
    a.path(f, SHADOW, 0.3, 6, "translate(0 8)")
    a.clay(f, ["#FFFFFF", "#FFFFFF", "#FFF1DA", "#EBCB9F", "#B98A5A"], 9, shadow=0)
    a.close()
    h = "M130 150C112 140 92 122 92 102C92 88 102 80 112 80C120 80 127 85 130 92C133 85 140 80 148 80C158 80 168 88 168 102C168 122 148 140 130 150Z"
    a.path(h, SHADOW, 0.35, 4, "translate(1 6)")
    a.clay(h, "tomato", 7, shadow=0, light=0.9)
    save("icon-mail", a, pivot=[130, 110])
    # tasks: clip board with three ticks
    a = Art(230, 270)
    d = rrect(26, 34, 178, 212, 32)
    a.path(d, SHADOW, 0.32, 8, "translate(2 12)")
    a.path(d, RAMP["sea"][4], 1, 0, "translate(0 7)")
    a.clay(d, "sea", 12, shadow=0)
    a.clay(rrect(44, 62, 142, 166, 18), PORCELAIN, 8, shadow=0.2, shade=0.35)
    for i, y in enumerate((100, 144, 188)):
        a.clay(ellipse(70, y, 15), "leaf" if i < 2 else ["#FFF8EA", "#F3DDB8", "#E8C79A", "#D3AE7C", "#B98A5A"], 5, shadow=0)
        if i < 2:
            a.path(tick_path(70, y, 20), "#FFFFFF")
        a.path(rrect(94, y - 7, 74 - 14 * i, 14, 7, False), "#E8C79A")
    a.clay(rrect(76, 16, 78, 44, 18), "honey", 9, shadow=0.3)
    save("icon-tasks", a, pivot=[115, 135])
    # yacht: the tour ship from the front quarter, small
    a = Art(290, 270)
    a.clay(chef_hat(128, 58, 62), ["#FFFFFF", "#FFFFFF", "#FFFAF4", "#E3D3EA", "#A38ABD"], 9)
    a.clay(rrect(98, 82, 60, 60, 14), "tomato", 9)
    a.clay(rrect(62, 118, 144, 62, 22), PORCELAIN, 10)
    for x in (88, 124, 160):
        a.path(ellipse(x + 6, 146, 13), "#FFB52E")
        a.path(ellipse(x + 6, 146, 9), "#35A9D8")
        a.path(ellipse(x + 3, 143, 3), "#FFFFFF", 0.9)
    h = "M20 166C90 182 200 180 270 146C270 196 246 236 206 240H84C50 240 30 204 20 166Z"
    a.path(h, SHADOW, 0.32, 8, "translate(2 11)")
    a.path(h, a.grad([(0, "#FFFFFF"), (1, "#FFF1DA")]))
    a.open(a.clip(h))
    a.path("M0 208C100 220 200 216 290 190V260H0Z", RAMP["tomato"][2])
    a.path("M0 160C100 184 200 184 290 140V160C200 202 100 202 0 180Z", RAMP["sea"][2])
    a.path(a.outside(h), "#5A2F5C", 0.5, 9, "translate(-6 -9)", EO)
    a.path(a.outside(h), "#FFFFFF", 0.9, 3, "translate(2 4)", EO)
    a.close()
    save("icon-yacht", a, pivot=[145, 150])
    # world: small planet
    a = Art(240, 246)
    o = ellipse(120, 114, 96)
    a.path(o, SHADOW, 0.32, 8, "translate(2 11)")
    a.path(o, a.grad([(0, "#8FE0F0"), (0.5, "#35A9D8"), (1, "#2E8CC8")], 0.2, 0, 0.6, 1))
    a.open(a.clip(o))
    for l in (
        "M40 40C70 14 124 20 118 48C112 70 84 66 78 92C74 112 48 112 34 96C18 78 24 54 40 40Z",
        "M136 104C166 86 206 96 222 120C230 150 196 200 168 204C144 204 150 174 136 156C122 140 118 116 136 104Z",
        "M50 150C70 140 92 156 90 178C86 200 60 200 48 186Z",
        "M158 22C176 20 196 36 196 50C180 60 156 44 158 22Z",
    ):
        a.clay(l, "leaf", 8, shadow=0.2, light=0.8)
    a.path(a.outside(o), "#2A2166", 0.55, 14, "translate(-9 -14)", EO)
    a.path(a.outside(o), "#F2FEFF", 0.85, 5, "translate(4 7)", EO)
    a.close()
    a.gloss(72, 52, 22, 10, 0.85, -38, 4)
    save("icon-world", a, pivot=[120, 114])


def menu_tiles():
    """Porcelain saucer behind a menu icon; the icon may stick out at the top."""
    a = Art(210, 216)
    o = rrect(15, 11, 180, 176, 66)
    a.path(o, SHADOW, 0.34, 8, "translate(2 13)")
    a.path(rrect(15, 19, 180, 176, 66), "#C2915F")
    a.clay(o, ["#FFFFFF", "#FFFFFF", "#FFF7EA", "#EBCB9F", "#B98A5A"], 14, shadow=0, shade=0.45)
    i = rrect(31, 27, 148, 144, 52)
    a.path(i, a.grad([(0, "#F8E2BC"), (1, "#FFF6E4")]))
    a.open(a.clip(i))
    a.path(a.outside(i), "#C2915F", 0.5, 8, "translate(3 9)", EO)
    a.close()
    save("menu-tile", a, pivot=[105, 100])


# ---------------------------------------------------------------- light and party


def effects():
    # rays: turn slowly behind a prize
    S = 1000
    c = S / 2
    for name, col in (("rays", "#FFF3BF"), ("rays-white", "#FFFFFF"), ("rays-night", "#A996FF")):
        a = Art(S, S)
        d = ""
        for i in range(14):
            m, w = 2 * math.pi * i / 14, 0.105 if i % 2 == 0 else 0.07
            L = c
            p = [(c + L * math.cos(m + s * w), c + L * math.sin(m + s * w)) for s in (-1, 1)]
            d += f"M{c} {c}L{n(p[0][0])} {n(p[0][1])}L{n(p[1][0])} {n(p[1][1])}Z"
        a.path(d, a.radial([(0, col, 0.9), (0.35, col, 0.55), (1, col, 0)], c, c, c, True), 1, 3)
        a.path(ellipse(c, c, 330), a.radial([(0, col, 0.85), (0.5, col, 0.35), (1, col, 0)]))
        save(name, a, pivot=[c, c])
    a = Art(400, 400)
    a.path(ellipse(200, 200, 200), a.radial([(0, "#FFFFFF", 0.95), (0.3, "#FFF3BF", 0.7), (0.65, "#FFD978", 0.25), (1, "#FFB52E", 0)]))
    save("glow", a, pivot=[200, 200])
    a = Art(200, 200)
    a.path(ellipse(100, 100, 100), a.radial([(0, "#FFFFFF", 1), (0.4, "#FFFFFF", 0.5), (1, "#FFFFFF", 0)]))
    save("glow-white", a, pivot=[100, 100])
    for name, c0, c1 in (("sparkle", "#FFFFFF", "#FFF3BF"), ("sparkle-honey", "#FFF7C9", "#FFC02E")):
        a = Art(140, 140)
        c = 70
        a.path(ellipse(c, c, 60), a.radial([(0, c1, 0.7), (1, c1, 0)]))
        a.path(
            "M70 6C75 50 90 65 134 70C90 75 75 90 70 134C65 90 50 75 6 70C50 65 65 50 70 6Z", a.radial([(0, "#FFFFFF"), (0.5, c0), (1, c1)])
        )
        save(name, a, pivot=[c, c])
    i = 0
    for c in ("tomato", "honey", "leaf", "sea", "plum", "rose"):
        i += 1
        shape = [
            rrect(12, 18, 36, 24, 8),
            ellipse(30, 30, 14),
            "M12 38C16 14 28 14 30 28C32 42 44 42 48 20L48 28C46 50 30 52 26 36C24 26 20 26 18 42Z",
            poly([(30, 10), (50, 46), (10, 46)], 7),
            star(30, 31, 22, 0.52),
            rrect(24, 8, 13, 44, 6),
        ][i - 1]
        a = Art(60, 60)
        a.clay(shape, c, 5, shadow=0.18, light=0.9)
        save(f"confetti-{i}", a, pivot=[30, 30])


def awning():
    """Scalloped stripes for shop fronts: lay them side by side, first and last included."""
    for name, r in (
        ("awning-red", ["#FFB09A", "#FF8A70", "#F0523D", "#C93A38", "#8E2334"]),
        ("awning-cream", ["#FFFFFF", "#FFFFFF", "#FFF5E2", "#EACDA2", "#B98A5A"]),
    ):
        a = Art(136, 190)
        x = 12
        d = f"M{x} 10H{x + 112}V118A56 46 0 0 1 {x} 118Z"
        a.path(d, SHADOW, 0.3, 7, "translate(2 12)")
        a.path(d, a.grad([(0, r[3]), (0.10, r[2]), (0.55, r[2]), (0.72, r[1]), (1, r[2])]))
        a.open(a.clip(d))
        a.path(a.outside(d), r[4], 0.5, 8, "translate(-3 -10)", EO)
        a.path(rrect(x - 10, 100, 132, 8, 4, False), r[4], 0.28, 4)
        a.path(rrect(x + 10, 16, 8, 86, 4, False), r[0], 0.7, 3)
        a.close()
        save(name, a, [12, 10, 12, 26], None, [12, 10])
    a = Art(240, 84)
    d = rrect(14, 10, 212, 48, 24, False)
    r = RAMP["wood"]
    a.path(d, SHADOW, 0.34, 6, "translate(2 9)")
    a.path(d, r[4], 1, 0, "translate(0 5)")
    a.path(d, a.grad([(0, r[1]), (0.5, r[2]), (1, r[2])]))
    a.open(a.clip(d))
    a.path(a.outside(d), r[3], 0.8, 6, "translate(-3 -9)", EO)
    a.path(a.outside(d), r[0], 0.85, 3, "translate(2 5)", EO)
    a.close()
    save("awning-rail", a, [14, 10, 14, 26], [44, 0, 44, 0])


GROUPS = [
    buttons,
    frames,
    panels,
    cards,
    ribbons,
    glyphs,
    controls,
    bars,
    slots,
    counters,
    desk,
    stars,
    mascot,
    currencies,
    packs,
    gifts,
    chests,
    badges,
    bubbles,
    pointers,
    icons,
    menu_tiles,
    effects,
    awning,
]

"""Toy volumes on top of the interface kit's clay. Every drawing is made round its pivot, with absolute path commands."""

import math
import random
import re
from contextlib import contextmanager

from clay.files import ART, read_rows
from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, Art, ellipse, poly, rrect, star

OUT = ART / "meta"

RAMP.update(
    {
        name: steps.split()
        for name, steps in {
            "gold": "#FFF7C9 #FFE27A #FFC02E #F08A1A #B4501A",
            "white": "#FFFFFF #FFFFFF #F7F3FB #D9D0EA #9C8FC0",
            "mint": "#E6FFF4 #A6F0D6 #4FD0B0 #22988C #14606A",
            "orange": "#FFE9C4 #FFBE6B #FF8E2B #DB5A1A #97341A",
            "cocoa": "#D9A58A #9A6048 #6E3E2E #4A2622 #2E1518",
            "wine": "#FF9AA0 #E0485E #B02248 #78163C #470E30",
            "bun": "#FFF0C8 #FFCB7A #F0A040 #C9702A #8E4520",
            "navy": "#A9C8FF #5B86DC #3056AE #1F3478 #141E50",
            "lime": "#F6FFC8 #CDF06E #92D03A #55A02E #2C6A30",
            "pink": "#FFF4F6 #FFD3DE #FFA6BF #EE7199 #B8437A",
            "copper": "#FFE2C8 #F7AE7C #DD7A48 #A84A30 #6E2A26",
            "ice": "#FFFFFF #EAF9FF #BFE6FA #82B4E6 #5578C0",
            "ink": "#9A8FC0 #5C5280 #3C3358 #281F42 #170F2C",
            "pine": "#B8EE9C #58BE72 #24905E #156250 #0C3E3E",
            "lemon": "#FFFFE0 #FFF490 #FFDE3C #EDAE1C #B87414",
            "ginger": "#FBD9A4 #E5A560 #C67A3A #96502A #62301E",
            "silver": "#FFFFFF #EEF4FF #BCCBE6 #8294C0 #535E8E",
        }.items()
    }
)
W, H = 2731, 1536
INK = "#3A1230"
EO = ' fill-rule="evenodd"'
INFO = read_rows(OUT / "meta.json")


def bounds(d):
    xs, ys, x, y = [], [], 0, 0
    for command, args in re.findall(r"([MLHVCQSA])([^MLHVCQSAZ]*)", d):
        v = [float(t) for t in re.findall(r"-?\d*\.?\d+", args)]
        if command == "H":
            points = [(v[0], y)]
        elif command == "V":
            points = [(x, v[0])]
        elif command == "A":
            mx, my = (x + v[5]) / 2, (y + v[6]) / 2
            points = [(mx - v[0], my - v[1]), (mx + v[0], my + v[1]), (v[5], v[6])]
        else:
            points = list(zip(v[::2], v[1::2]))
        x, y = points[-1]
        xs += [p[0] for p in points]
        ys += [p[1] for p in points]
    return min(xs), min(ys), max(xs), max(ys)


def polar(r, degrees, cx=0, cy=0):
    """Degrees count clockwise from the top."""
    return cx + r * math.sin(math.radians(degrees)), cy - r * math.cos(math.radians(degrees))


def smooth(points, closed=True):
    m = len(points)
    at = (lambda i: points[i % m]) if closed else (lambda i: points[max(0, min(m - 1, i))])
    d = f"M{n(points[0][0])} {n(points[0][1])}"
    for i in range(m if closed else m - 1):
        a, b, c, e = at(i - 1), at(i), at(i + 1), at(i + 2)
        d += f"C{n(b[0] + (c[0] - a[0]) / 6)} {n(b[1] + (c[1] - a[1]) / 6)} {n(c[0] - (e[0] - b[0]) / 6)} {n(c[1] - (e[1] - b[1]) / 6)} {n(c[0])} {n(c[1])}"
    return d + ("Z" if closed else "")


def taper(points, first, last):
    """A limb along the points that thins from one width to the other."""
    left, right, m = [], [], len(points)
    for i, (x, y) in enumerate(points):
        a, b = points[max(0, i - 1)], points[min(m - 1, i + 1)]
        t, r = math.atan2(b[1] - a[1], b[0] - a[0]), (first + (last - first) * i / (m - 1)) / 2
        left.append((x + r * math.sin(t), y - r * math.cos(t)))
        right.append((x - r * math.sin(t), y + r * math.cos(t)))
    return smooth(left + [(x + r * math.cos(t), y + r * math.sin(t))] + right[::-1])


def scallop(r, count, depth=0.08, cx=0, cy=0):
    q = r * (1 - depth)
    d = "M%s %s" % tuple(map(n, polar(q, 0, cx, cy)))
    for i in range(count):
        step = 360 / count
        d += "C" + " ".join(
            n(v)
            for p in (
                polar(r * (1 + depth / 3), (i + 0.15) * step, cx, cy),
                polar(r * (1 + depth / 3), (i + 0.85) * step, cx, cy),
                polar(q, (i + 1) * step, cx, cy),
            )
            for v in p
        )
    return d + "Z"


def ring(ro, ri, cx=0, cy=0):
    return (
        ellipse(cx, cy, ro)
        + f"M{n(cx - ri)} {n(cy)}A{n(ri)} {n(ri)} 0 0 0 {n(cx + ri)} {n(cy)}A{n(ri)} {n(ri)} 0 0 0 {n(cx - ri)} {n(cy)}Z"
    )


def wedge(r, start, end, cx=0, cy=0):
    (x1, y1), (x2, y2) = polar(r, start, cx, cy), polar(r, end, cx, cy)
    return f"M{n(cx)} {n(cy)}L{n(x1)} {n(y1)}A{r} {r} 0 0 1 {n(x2)} {n(y2)}Z"


def heart(x, y, s):
    p = lambda *v: " ".join(f"{n(x + a * s)} {n(y + b * s)}" for a, b in zip(v[::2], v[1::2]))
    return f"M{p(0, -0.5)}C{p(0.3, -1.1, 1.1, -0.9, 1, -0.2)}C{p(0.94, 0.3, 0.3, 0.72, 0.08, 0.88)}Q{p(0, 0.94, -0.08, 0.88)}C{p(-0.3, 0.72, -0.94, 0.3, -1, -0.2)}C{p(-1.1, -0.9, -0.3, -1.1, 0, -0.5)}Z"


def arch(x, y, w, h):
    return f"M{n(x)} {n(y + h)}V{n(y + w / 2)}C{n(x)} {n(y - w / 6)} {n(x + w)} {n(y - w / 6)} {n(x + w)} {n(y + w / 2)}V{n(y + h)}Z"


def rect(x, y, w, h):
    return f"M{n(x)} {n(y)}H{n(x + w)}V{n(y + h)}H{n(x)}Z"


def drips(x1, x2, top, y, count, depth, seed=1):
    """Icing or snow: a band whose lower edge runs down in drops."""
    rnd, step = random.Random(seed), (x2 - x1) / count
    d = f"M{n(x1)} {n(y)}C{n(x1 - 14)} {n(top)} {n(x1 + 10)} {n(top)} {n(x1 + 40)} {n(top)}H{n(x2 - 40)}C{n(x2 - 10)} {n(top)} {n(x2 + 14)} {n(top)} {n(x2)} {n(y)}"
    for i in range(count):
        x, h = x2 - i * step, depth * rnd.uniform(0.45, 1.3)
        d += f"C{n(x)} {n(y + h)} {n(x - step * 0.62)} {n(y + h)} {n(x - step * 0.62)} {n(y)}C{n(x - step * 0.62)} {n(y - depth * 0.25)} {n(x - step)} {n(y - depth * 0.25)} {n(x - step)} {n(y)}"
    return d + "Z"


def source(name):
    """'ui/coin' is a drawing of another kit, a bare name one of ours."""
    return (ART if "/" in name else OUT) / f"{name}.svg"


def view_box(name):
    return [float(v) for v in re.search(r'viewBox="([^"]*)"', source(name).read_text()).group(1).split()]


class Toy(Art):
    def __init__(self, name, w, h, px=None, py=None, **info):
        super().__init__(w, h)
        self.name, self.info = name, info
        self.pivot = [w / 2 if px is None else px, h / 2 if py is None else py]

    def __enter__(self):
        self.open(transform=f"translate({n(self.pivot[0])} {n(self.pivot[1])})")
        return self

    def __exit__(self, *error):
        self.close()
        self.save(OUT / f"{self.name}.svg")
        INFO[self.name] = {"w": self.w, "h": self.h, "pivot": [round(v) for v in self.pivot], **self.info}

    # Groups
    @contextmanager
    def at(self, x=0, y=0, s=1, turn=0, flip=False, opacity=1, sy=None):
        self.open(opacity=opacity, transform=f"translate({n(x)} {n(y)}) rotate({n(turn)}) scale({-s if flip else s:.4f} {sy or s:.4f})")
        yield
        self.close()

    @contextmanager
    def inside(self, d):
        self.open(self.clip(d))
        yield
        self.close()

    def put(self, name, x, y, w, turn=0, flip=False, opacity=1, foot=False, swap=()):
        """Another drawing, w wide, by its middle or its foot. swap: pairs of colours."""
        vx, vy, vw, vh = view_box(name)
        text, key = re.search(r"<svg[^>]*>(.*)</svg>", source(name).read_text(), re.S).group(1), self.id("u") + "_"
        for old, new in swap:
            text = text.replace(old, new)
        text = text.replace('id="', f'id="{key}').replace("url(#", f"url(#{key}").replace('href="#', f'href="#{key}')
        with self.at(x, y, w / vw, turn, flip, opacity):
            self.add(f'<g transform="translate({n(-vx - vw / 2)} {n(-vy - vh / (1 if foot else 2))})">{text}</g>')

    def pin(self, name, x, y, s=1):
        """One of our own drawings, by its pivot."""
        f = INFO[name]
        self.put(name, x + (f["w"] / 2 - f["pivot"][0]) * s, y + (f["h"] / 2 - f["pivot"][1]) * s, f["w"] * s)

    # Flat paint; a blur covers only its own shape, which keeps large drawings quick
    def path(self, d, fill, opacity=1, blur=0, transform="", extra="", grow=0):
        if blur:
            x1, y1, x2, y2 = bounds(d)
            m, i = blur * 3 + grow, self.id("b")
            self.defs.append(
                f'<filter id="{i}" filterUnits="userSpaceOnUse" x="{x1 - m:.0f}" y="{y1 - m:.0f}" width="{x2 - x1 + 2 * m:.0f}" height="{y2 - y1 + 2 * m:.0f}" color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="{n(blur)}"/></filter>'
            )
            extra += f' filter="url(#{i})"'
        super().path(d, fill, opacity, 0, transform, extra)

    def stroke(self, d, color, width, opacity=1, blur=0, transform="", dash=""):
        dash = f' stroke-dasharray="{dash}"' if dash else ""
        self.path(
            d,
            "none",
            opacity,
            blur,
            transform,
            f' stroke="{color}" stroke-width="{n(width)}" stroke-linecap="round" stroke-linejoin="round"{dash}',
            width,
        )

    def outside(self, d):
        x1, y1, x2, y2 = bounds(d)
        m = 30 + min(x2 - x1, y2 - y1, 500) * 0.5
        return rect(x1 - m, y1 - m, x2 - x1 + 2 * m, y2 - y1 + 2 * m) + d

    def gloss(self, cx, cy, rx, ry, opacity=0.75, turn=-30, blur=None, color="#FFFFFF"):
        self.path(ellipse(0, 0, rx, ry), color, opacity, blur or min(rx, ry) * 0.35, f"translate({n(cx)} {n(cy)}) rotate({n(turn)})")

    def fade(self, *colors, across=False):
        return self.grad([(i / (len(colors) - 1), c) for i, c in enumerate(colors)], *((0, 0, 1, 0) if across else (0, 0, 0, 1)))

    def glow(self, x, y, r, color="#FFF3BF", opacity=0.8, ry=None):
        self.path(ellipse(x, y, r, ry), self.radial([(0, color, opacity), (0.45, color, opacity * 0.45), (1, color, 0)]))

    def ground(self, x, y, rx, opacity=0.35):
        self.path(ellipse(x, y, rx, rx * 0.14), SHADOW, opacity, rx * 0.06)

    # Volumes
    def solid(self, d, ramp, k=None, shadow=0.24, fill=None, lip=0):
        x1, y1, x2, y2 = bounds(d)
        k = k or min(34, max(2, min(x2 - x1, y2 - y1) * 0.13))
        if lip:
            self.path(d, SHADOW, shadow, k * 0.7, f"translate({n(k * 0.2)} {n(lip + k * 0.7)})")
            self.path(d, RAMP[ramp][4], 1, 0, f"translate(0 {lip})")
        self.clay(d, ramp, k, 0 if lip else shadow, fill, 0.5, 0.8, 0.7)

    def ball(self, x, y, rx, ry, ramp, shadow=0.24, shine=0.8):
        r, q = RAMP[ramp], min(rx, ry)
        if q < 16:
            if shadow:
                self.path(ellipse(x + q * 0.1, y + q * 0.25, rx, ry), SHADOW, shadow)
            return self.path(ellipse(x, y, rx, ry), self.radial([(0, r[0]), (0.25, r[1]), (0.6, r[2]), (1, r[3])], 0.36, 0.3, 0.72))
        self.solid(ellipse(x, y, rx, ry), ramp, min(44, q * 0.24), shadow, self.round(ramp))
        if shine:
            self.gloss(x - rx * 0.38, y - ry * 0.52, q * 0.26, q * 0.13, shine, -34)

    def round(self, ramp):
        r = RAMP[ramp]
        return self.radial([(0, r[1]), (0.6, r[2]), (1, r[3])], 0.38, 0.28, 0.85)

    def barrel(self, ramp):
        r = RAMP[ramp]
        return self.grad([(0, r[2]), (0.2, r[1]), (0.27, r[0]), (0.38, r[1]), (0.62, r[2]), (0.9, r[3]), (1, r[2])], 0, 0, 1, 0)

    def box(self, x, y, w, h, r, ramp, k=None, shadow=0.24, lip=0, fill=None):
        self.solid(rrect(x, y, w, h, r), ramp, k, shadow, fill, lip)

    def sunk(self, d, top, low, edge, k=12, light=0.6):
        self.path(d, "#FFFFFF", light, 2, "translate(1 4)")
        self.path(d, self.fade(top, low))
        with self.inside(d):
            self.path(self.outside(d), edge, 0.65, k * 0.8, f"translate({n(k * 0.3)} {n(k * 0.9)})", EO)

    def tube(self, d, ramp, w, shadow=0.22):
        r = RAMP[ramp]
        if shadow:
            self.stroke(d, SHADOW, w, shadow, w * 0.18, f"translate({n(w * 0.08)} {n(w * 0.25)})")
        self.stroke(d, r[3], w)
        self.stroke(d, r[2], w * 0.72, 1, w * 0.06, f"translate({n(-w * 0.04)} {n(-w * 0.07)})")
        self.stroke(d, r[0], w * 0.2, 0.85, w * 0.09, f"translate({n(-w * 0.12)} {n(-w * 0.2)})")

    # Things that many drawings share
    def leaf(self, x, y, size, turn, ramp="leaf", fat=1, shadow=0.18):
        with self.at(x, y, size / 100, turn):
            self.solid(f"M0 0C{-44 * fat} -18 {-38 * fat} -72 0 -100C{38 * fat} -72 {44 * fat} -18 0 0Z", ramp, 7, shadow)
            self.stroke("M0 -6Q-3 -45 0 -80", RAMP[ramp][0], 2.4, 0.6)
            if size > 130:
                self.stroke("M-1 -26L-16 -42M-1 -26L16 -42M-1 -48L-13 -62M-1 -48L12 -62", RAMP[ramp][0], 1.4, 0.45)

    def bulb(self, x, y, r, on=True):
        if on:
            self.glow(x, y, r * 2.8, "#FFF0A0", 0.85)
        self.path(ellipse(x, y + r * 0.15, r * 1.18), "#8A4210", 0.5)
        self.path(
            ellipse(x, y, r),
            self.radial(
                [(0, "#FFFFFF"), (0.55, "#FFFBD8"), (1, "#FFD65A")] if on else [(0, "#FFE9B8"), (0.5, "#EDB25A"), (1, "#B8702A")],
                0.4,
                0.35,
                0.65,
            ),
        )

    def twinkle(self, x, y, r, color="#FFFFFF", opacity=1):
        q = r * 0.13
        self.path(
            f"M{n(x)} {n(y - r)}Q{n(x + q)} {n(y - q)} {n(x + r)} {n(y)}Q{n(x + q)} {n(y + q)} {n(x)} {n(y + r)}Q{n(x - q)} {n(y + q)} {n(x - r)} {n(y)}Q{n(x - q)} {n(y - q)} {n(x)} {n(y - r)}Z",
            color,
            opacity,
        )

    def star(self, x, y, r, ramp="gold", shadow=0.24):
        self.solid(star(x, y, r, 0.56, 5, 0.34, 0.18), ramp, r * 0.16, shadow)

    def eyes(self, mood="glad", gap=40):
        for side in (-1, 1):
            x = side * gap
            if mood == "joy" or mood == "wink" and side == 1:
                self.stroke(f"M{x - 16} 6Q{x} -20 {x + 16} 6", INK, 8)
                continue
            self.path(ellipse(x, 0, 17, 23), self.fade("#2A0E26", "#3A1230", "#7A3A5A"))
            self.path(ellipse(x - 5, -9, 7, 8.5), "#FFFFFF")
            self.path(ellipse(x + 6, 10, 3.4), "#FFFFFF", 0.85)
            if mood == "keen":
                self.stroke(f"M{x + side * 15} -38Q{x} -43 {x - side * 12} -35", INK, 5.5)
            if mood == "sad":
                self.stroke(f"M{x + side * 18} -28L{x - side * 11} -40", INK, 6.5)

    def face(self, x, y, s=1, mood="glad", mouth=True, gap=40):
        with self.at(x, y, s):
            for side in (-1, 1):
                self.path(ellipse(side * (gap + 24), 28, 18, 11), "#FF5A78", 0.55, 4)
            self.eyes(mood, gap)
            if not mouth:
                return
            if mood == "sad":
                return self.stroke("M-15 44Q0 28 15 44", INK, 6)
            if mood == "calm":
                return self.stroke("M-15 28Q0 44 15 28", INK, 6)
            d = "M-22 24Q0 29 22 24C24 62 -24 62 -22 24Z"
            self.path(d, "#7D1B3A")
            with self.inside(d):
                self.path(ellipse(0, 54, 15, 12), "#FF7F9A")
                self.path(rect(-22, 20, 44, 11), "#FFFFFF")

    def toque(self, x, y, s=1, ramp="white", turn=0, band=None):
        r = RAMP[ramp]
        with self.at(x, y, s, turn):
            self.solid("M-126 -60L-152 -220H152L126 -60Z", ramp, 14, 0.16, self.barrel(ramp))
            for q in (-88, -30, 30, 88):
                self.path(taper([(q * 1.2, -190), (q * 1.1, -130), (q, -74)], 22, 6), r[3], 0.7, 3)
            d = "M-140 -172C-270 -160 -286 -350 -142 -352C-120 -456 120 -456 142 -352C286 -350 270 -160 140 -172C110 -150 70 -152 48 -168C24 -146 -24 -146 -48 -168C-70 -152 -110 -150 -140 -172Z"
            self.solid(d, ramp, 30, 0.26, self.round(ramp))
            with self.inside(d):
                for x, y, rx, ry in ((-186, -282, 44, 40), (-14, -330, 96, 66), (180, -284, 34, 32)):
                    self.path(ellipse(x, y, rx, ry), r[0], 0.6, 18)
                for q in (-1, 1):
                    for fold in (
                        [(q * 142, -358), (q * 147, -312), (q * 128, -262)],
                        [(q * 48, -162), (q * 62, -202), (q * 62, -250)],
                        [(q * 138, -166), (q * 154, -190), (q * 160, -216)],
                    ):
                        self.path(taper(fold, 20, 3), r[3], 0.8, 3.5)
            self.gloss(-58, -384, 42, 15, 0.9, -20)
            self.gloss(-196, -312, 22, 10, 0.85, -44)
            self.solid(
                "M-132 -92Q0 -62 132 -92Q146 -92 144 -74L138 -18Q136 -6 124 -3Q0 26 -124 -3Q-136 -6 -138 -18L-144 -74Q-146 -92 -132 -92Z",
                band or ramp,
                11,
                0.28,
                self.barrel(band or ramp),
            )

    def bow(self, x, y, s, ramp="tomato", turn=0):
        for flip in (False, True):
            with self.at(x, y, s, turn, flip):
                self.solid(poly([(-6, 0), (22, 0), (78, 92), (48, 84), (34, 112)], 6), ramp, 7)
                self.solid("M0 0C30 -70 124 -84 118 -14C114 44 40 34 0 0Z", ramp, 11)
                self.path("M14 -2C36 -24 70 -30 76 -12C66 4 36 4 14 -2Z", RAMP[ramp][4], 0.55, 2)
        with self.at(x, y, s, turn):
            self.box(-24, -27, 48, 52, 18, ramp, 8)
            self.gloss(-74, -40, 20, 7, 0.7, 14)

    def spoon(self, x, y, s, turn, ramp="gold"):
        with self.at(x, y, s, turn):
            self.solid("M-9 -70C-60 -90 -52 -200 0 -200C52 -200 60 -90 9 -70L17 170C17 198 -17 198 -17 170Z", ramp, 8)
            self.sunk(ellipse(0, -138, 29, 46), RAMP[ramp][3], RAMP[ramp][1], RAMP[ramp][4], 6, 0.4)

    def fork(self, x, y, s, turn, ramp="gold"):
        with self.at(x, y, s, turn):
            self.solid(
                "M-9 -66C-44 -76 -46 -110 -42 -190Q-32 -208 -24 -190L-21 -128Q-15 -118 -10 -128L-9 -192Q0 -210 9 -192L10 -128Q15 -118 21 -128L24 -190Q32 -208 42 -190C46 -110 44 -76 9 -66L17 170C17 198 -17 198 -17 170Z",
                ramp,
                7,
            )

    def laurel(self, x, y, r, ramp="gold", size=0.34, start=14, end=112, count=7):
        for flip in (False, True):
            with self.at(x, y, 1, 0, flip):
                angles = [180 - start - (end - start) * i / (count - 1) for i in range(count)]
                self.stroke(smooth([polar(r, t) for t in angles], False), RAMP[ramp][3], r * 0.035)
                for t in reversed(angles):
                    for turn in (-122, -52):
                        self.leaf(*polar(r, t), r * size, t + turn, ramp, 0.8)

    def crown(self, x, y, s, turn=0, ramp="gold"):
        with self.at(x, y, s, turn):
            self.solid(poly([(-78, 0), (-102, -104), (-46, -62), (0, -132), (46, -62), (102, -104), (78, 0)], 12), ramp, 11)
            for q in ((-100, -104), (0, -132), (100, -104)):
                self.ball(*q, 15, 15, ramp)
            self.box(-86, -22, 172, 32, 15, ramp, 6)
            self.ball(0, -54, 15, 18, "tomato")

    def flower(self, x, y, r, ramp="rose", petals=6, heart_ramp="honey"):
        for i in range(petals):
            with self.at(x, y, r / 100, i * 360 / petals):
                self.solid("M0 0C-62 -40 -46 -100 0 -100C46 -100 62 -40 0 0Z", ramp, 10, 0.16)
        self.ball(x, y, r * 0.32, r * 0.32, heart_ramp)

    # Backdrops, drawn from the top left corner
    def wash(self, *colors, y=0, h=H):
        self.path(rect(0, y, self.w, h), self.fade(*colors))

    def rays(self, x, y, color, opacity, count=14, r=1900):
        self.path(
            "".join(wedge(r, i * 360 / count, (i + 0.5) * 360 / count, x, y) for i in range(count)),
            self.radial([(0, color, opacity), (1, color, 0)], x, y, r, True),
        )

    def vignette(self, color, opacity=0.6):
        self.path(rect(0, 0, W, H), self.radial([(0.55, color, 0), (1, color, opacity)], 0.5, 0.48, 0.74))

    def bunting(self, x1, y1, x2, y2, sag, count, ramps=None, size=1):
        """Pennants on a cord; without colours, a string of lamps."""
        at = lambda t: (x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + sag * 4 * t * (1 - t))
        self.stroke(smooth([at(i / 8) for i in range(9)], False), "#FFF3DC" if ramps else "#3A1C46", 5, 0.85)
        for i in range(count):
            t = (i + 0.5) / count
            x, y = at(t)
            if not ramps:
                self.bulb(x, y + 16 * size, 14 * size)
                continue
            with self.at(x, y, size, math.degrees(math.atan2(y2 - y1 + sag * 4 * (1 - 2 * t), x2 - x1))):
                self.solid(poly([(-42, -3), (42, -3), (0, 104)], [6, 6, 16]), ramps[i % len(ramps)], 8, 0.18)

    def specks(self, count, x, y, w, h, size, color="#FFFFFF", seed=1, round=False):
        rnd = random.Random(seed)
        for _ in range(count):
            px, py, r, op = x + rnd.random() * w, y + rnd.random() * h, size * rnd.uniform(0.35, 1), rnd.uniform(0.4, 0.95)
            self.path(ellipse(px, py, r), color, op) if round else self.twinkle(px, py, r, color, op)

    def boards(self, y, top, low, line, spread=2.1):
        self.wash(top, low, y=y, h=H - y)
        self.stroke("".join(f"M{x} {y}L{n(W / 2 + (x - W / 2) * spread)} {H + 160}" for x in range(-20, W + 100, 154)), line, 4, 0.4)
        self.path(rect(0, y, W, 70), self.grad([(0, SHADOW, 0.35), (1, SHADOW, 0)]))

    def tiles(self, y, light, dark, rows=4):
        self.wash(light, light, y=y, h=H - y)
        edge = [y + (H - y) * (i / rows) ** 1.35 for i in range(rows + 1)]
        px = lambda c, v: n(W / 2 + c * 170 * (1 + (v - y) / (H - y) * 0.9))
        self.path(
            "".join(
                f"M{px(c, t)} {n(t)}L{px(c + 1, t)} {n(t)}L{px(c + 1, b)} {n(b)}L{px(c, b)} {n(b)}Z"
                for j, (t, b) in enumerate(zip(edge, edge[1:]))
                for c in range(-9, 9)
                if (c + j) % 2
            ),
            dark,
        )
        self.path(rect(0, y, W, 120), self.grad([(0, SHADOW, 0.35), (1, SHADOW, 0)]))

    def board(self, w, h, rim, top, low, edge, r=80, t=30):
        """A plate with an inflated rim, from the pivot as its top left corner."""
        self.box(0, 0, w, h, r, rim, 14, 0.36, 12)
        self.sunk(rrect(t, t, w - 2 * t, h - 2 * t, r - t * 0.7), top, low, edge, 14)


def backdrop(name):
    return Toy(name, W, H, 0, 0)


def plate(name, w, h, border, across_only=False):
    """A nine-slice piece whose visible shape is w x h, from (0, 0)."""
    b = 0 if across_only else 1
    return Toy(name, w + 60, h + 70, 30, 24, pad=[30, 24, 30, 46], slice=[border + 30, (border + 24) * b, border + 30, (border + 46) * b])

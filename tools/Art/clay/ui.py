"""Pieces of the interface and icons: every volume gets a gradient, an inner shade,
an inner light, a blurred highlight and a contact shadow."""

import math

from clay.numbers import hundredths as n
from clay.ramps import PALETTE
from clay.ramps import SHADE as SHADOW
from clay.svg import Drawing
from clay.svg import stops as svg_stops

# Five steps from glow to lip. Every recolourable file uses exactly these values.
RAMP = {
    "honey": ["#FFF3BF", *PALETTE["honey"], "#A9560F"],
    "tomato": ["#FFD0BC", *PALETTE["tomato"], "#7D1B3A"],
    "leaf": ["#E2F9BC", *PALETTE["leaf"], "#17564D"],
    "sea": ["#D8F8FC", *PALETTE["sea"], "#1C437F"],
    "plum": ["#EEDAFF", *PALETTE["plum"], "#3A1C66"],
    "rose": ["#FFE4EA", *PALETTE["rose"], "#7E2259"],
    "wood": ["#F8D6A8", *PALETTE["wood"], "#54291D"],
    "steel": ["#FFFFFF", *PALETTE["steel"], "#535E7E"],
    "cream": ["#FFFFFF", *PALETTE["cream"], "#C2915F"],
    "night": ["#A9A0EE", "#6F63C4", "#43388F", "#2A2166", "#181143"],
}


def rrect(x, y, w, h, r, soft=True):
    """Rounded rectangle; `soft` bends the corners a little further, like pressed clay."""
    r = min(r, w / 2, h / 2)
    a = min(r * 1.22, w / 2, h / 2) if soft else r
    c = a * (0.40 if soft and a > r * 1.01 else 0.4477)
    x2, y2 = x + w, y + h
    return (
        f"M{n(x + a)} {n(y)}H{n(x2 - a)}C{n(x2 - c)} {n(y)} {n(x2)} {n(y + c)} {n(x2)} {n(y + a)}V{n(y2 - a)}"
        f"C{n(x2)} {n(y2 - c)} {n(x2 - c)} {n(y2)} {n(x2 - a)} {n(y2)}H{n(x + a)}"
        f"C{n(x + c)} {n(y2)} {n(x)} {n(y2 - c)} {n(x)} {n(y2 - a)}V{n(y + a)}C{n(x)} {n(y + c)} {n(x + c)} {n(y)} {n(x + a)} {n(y)}Z"
    )


def ellipse(cx, cy, rx, ry=None):
    ry = rx if ry is None else ry
    return f"M{n(cx - rx)} {n(cy)}A{n(rx)} {n(ry)} 0 0 1 {n(cx + rx)} {n(cy)}A{n(rx)} {n(ry)} 0 0 1 {n(cx - rx)} {n(cy)}Z"


def poly(points, r):
    """Closed polygon with rounded corners; r is one radius or one per corner."""
    out, m = [], len(points)
    for i, p in enumerate(points):
        rr = r[i] if isinstance(r, (list, tuple)) else r
        a, b = points[i - 1], points[(i + 1) % m]
        ends = []
        for q in (a, b):
            d = math.dist(p, q)
            t = min(rr, d / 2) / d
            ends.append((p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t))
        (x1, y1), (x2, y2) = ends
        k = 0.62
        out.append(
            f"{'M' if i == 0 else 'L'}{n(x1)} {n(y1)}C{n(x1 + (p[0] - x1) * k)} {n(y1 + (p[1] - y1) * k)} "
            f"{n(x2 + (p[0] - x2) * k)} {n(y2 + (p[1] - y2) * k)} {n(x2)} {n(y2)}"
        )
    return "".join(out) + "Z"


def star(cx, cy, R, inner=0.56, tips=5, round_out=0.34, round_in=0.16, turn=-90):
    pts, rad = [], []
    for i in range(tips * 2):
        a = math.radians(turn + i * 180 / tips)
        q = R if i % 2 == 0 else R * inner
        pts.append((cx + q * math.cos(a), cy + q * math.sin(a)))
        rad.append(R * (round_out if i % 2 == 0 else round_in))
    return poly(pts, rad)


def plain_stops(stops):
    return svg_stops([(offset, colour[:7], *opacity[:1]) for offset, colour, *opacity in stops], n)


class Art(Drawing):
    close = Drawing.end

    def __init__(self, w, h):
        super().__init__()
        self.w, self.h = w, h

    def grad(self, stops, x1=0.0, y1=0.0, x2=0.0, y2=1.0, user=False):
        u = ' gradientUnits="userSpaceOnUse"' if user else ""
        return self.define(
            None,
            "g",
            lambda i: (
                f'<linearGradient id="{i}" x1="{n(x1)}" y1="{n(y1)}" x2="{n(x2)}" y2="{n(y2)}"{u}>{plain_stops(stops)}</linearGradient>'
            ),
        )

    def radial(self, stops, cx=0.5, cy=0.5, r=0.5, user=False):
        u = ' gradientUnits="userSpaceOnUse"' if user else ""
        return self.define(
            None, "r", lambda i: f'<radialGradient id="{i}" cx="{n(cx)}" cy="{n(cy)}" r="{n(r)}"{u}>{plain_stops(stops)}</radialGradient>'
        )

    def blur(self, s):
        m = 400
        return self.gaussian(
            None, f'filterUnits="userSpaceOnUse" x="{-m}" y="{-m}" width="{n(self.w + 2 * m)}" height="{n(self.h + 2 * m)}"', n(s)
        )

    def path(self, path, fill, opacity=1, blur=0, transform="", extra=""):
        o = f' opacity="{n(opacity)}"' if opacity != 1 else ""
        f = f' filter="{self.blur(blur)}"' if blur else ""
        t = f' transform="{transform}"' if transform else ""
        self.add(f'<path d="{path}" fill="{fill}"{o}{t}{f}{extra}/>')

    def stroke(self, path, colour, width, opacity=1, blur=0, transform="", extra=""):
        self.path(
            path,
            "none",
            opacity,
            blur,
            transform,
            f' stroke="{colour}" stroke-width="{n(width)}" stroke-linecap="round" stroke-linejoin="round"{extra}',
        )

    def open(self, clip=None, opacity=1, transform=""):
        c = f' clip-path="{clip}"' if clip else ""
        o = f' opacity="{n(opacity)}"' if opacity != 1 else ""
        t = f' transform="{transform}"' if transform else ""
        self.add(f"<g{c}{o}{t}>")

    def outside(self, path):
        """Everything but the shape: blurred and clipped to the shape, it shades the shape's own edge."""
        return f"M-300 -300H{n(self.w + 300)}V{n(self.h + 300)}H-300Z{path}"

    def shadow(self, path, edge, opacity=0.26, dx=0.25, dy=0.9, soft=0.75):
        self.path(path, SHADOW, opacity, edge * soft, f"translate({n(edge * dx)} {n(edge * dy)})")

    def clay(self, path, ramp, edge, shadow=0.26, fill=None, shade=0.6, light=0.75, rim=0.0, direction=(0.25, 0.0, 0.6, 1.0)):
        """One inflated volume. k is how far the edge rounds off, in units."""
        r = RAMP[ramp] if isinstance(ramp, str) else ramp
        if shadow:
            self.shadow(path, edge, shadow)
        self.path(path, fill or self.grad([(0, r[1]), (0.5, r[2]), (1, r[3])], *direction))
        self.open(self.clip(path))
        o, eo = self.outside(path), ' fill-rule="evenodd"'
        if shade:
            self.path(o, r[4], shade, edge * 0.62, f"translate({n(-edge * 0.5)} {n(-edge * 1.05)})", eo)
        if light:
            self.path(o, r[0], light, edge * 0.42, f"translate({n(edge * 0.36)} {n(edge * 0.72)})", eo)
        if rim:
            self.path(o, r[1], rim, edge * 0.12, f"translate({n(-edge * 0.04)} {n(-edge * 0.16)})", eo)
        self.close()

    def gloss(self, cx, cy, rx, ry, opacity=0.6, turn=0, blur=None, colour="#ffffff"):
        b = blur if blur is not None else min(rx, ry) * 0.5
        self.path(ellipse(0, 0, rx, ry), colour, opacity, 0, f"translate({n(cx)} {n(cy)}) rotate({n(turn)})", f' filter="{self.blur(b)}"')

    def text(self):
        x = ' xmlns:xlink="http://www.w3.org/1999/xlink"' if any("xlink:" in s for s in self.body) else ""
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg"{x} width="{n(self.w)}" height="{n(self.h)}" '
            f'viewBox="0 0 {n(self.w)} {n(self.h)}"><defs>{"".join(self.defs)}</defs>{"".join(self.body)}</svg>\n'
        )

"""Devices, ware and rooms: every call adds one inflated volume."""

from clay.files import each, kept_view, paint_box, write_rows
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import bbox, poly, puff
from clay.ramps import PALETTE, SHADE
from clay.svg import Drawing
from clay.svg import stops as svg_stops

RAMP = dict(
    PALETTE,
    iron=('#6F6391', '#4A3F69', '#2B2145'),
    milk=('#FFFFFF', '#F1ECFA', '#B9ADD6'),
    choco=('#A9694A', '#74412F', '#472322'),
    toast=('#FFD79A', '#EDA552', '#B8692C'),
    glow=('#FFF3B0', '#FFB23E', '#F0523D'),
    glass=('#EAF9FF', '#BFE6F5', '#6FAFD6'),
    oil=('#FFE58A', '#F7B733', '#C9781B'),
    # the room: calm, so that food and guests stand out
    wall=('#FCEBDD', '#F5D8C3', '#DDB098'),
    panel=('#FFF9EF', '#F6E6D0', '#D3B391'),
    floor=('#EBCDAE', '#D9B08A', '#B08260'),
    bar=('#F0B983', '#D18F56', '#8F5430'),
    mat=('#FFF6F2', '#FBE3DC', '#E3B9AE'),
    bench=('#FBF1E2', '#EBD6BC', '#C4A283'),
    # ramps the game recolours: each hex differs by one step from the palette and is used for nothing else
    fill=('#FFC06E', '#F58A33', '#C2551C'),
    whip=('#FFD3E0', '#FF9DBB', '#D9608F'),
    paint=('#FF8A71', '#F0523E', '#B92C3B'),
    trim=('#F1F4F9', '#C2CBDA', '#7C88A2'),
)
VIEW_WIDTH = 2731  # what is as wide as the view is never cropped


class Art(Drawing):
    def __init__(self, w, h, x=0, y=0):
        super().__init__()
        self.vb = (x, y, w, h)

    def blur(self, v, path, stroke=0):
        """Blur filter whose region hugs the shape, so that it stays cheap to draw."""
        x0, y0, x1, y1 = bbox(path) if isinstance(path, str) else path
        w, h, m = x1 - x0, y1 - y0, 3 * v + stroke / 2 + 1
        k = n(v)
        if w > 2 and h > 2 and m / min(w, h) <= 4:
            px, py = (next(q for q in (0.15, 0.3, 0.6, 1, 2, 4) if m / z <= q) for z in (w, h))
            key = (k, px, py)
            reg = f'x="-{n2(px)}" y="-{n2(py)}" width="{n2(1 + 2 * px)}" height="{n2(1 + 2 * py)}"'
        else:
            reg = f'filterUnits="userSpaceOnUse" x="{n(x0 - m)}" y="{n(y0 - m)}" width="{n(w + 2 * m)}" height="{n(h + 2 * m)}"'
            key = (k, reg)
        return self.gaussian(key, reg, k)

    def lin(self, stops, x1=0, y1=0, x2=1, y2=1, units=None):
        u = ' gradientUnits="userSpaceOnUse"' if units else ''
        return self.define(
            (str(stops), x1, y1, x2, y2, units),
            'g',
            lambda i: (
                f'<linearGradient id="{i}"{u} x1="{n2(x1)}" y1="{n2(y1)}" x2="{n2(x2)}" y2="{n2(y2)}">{svg_stops(stops, n2)}</linearGradient>'
            ),
        )

    def rad(self, stops, cx=0.5, cy=0.5, r=0.5, units=None, transform=None):
        u = ' gradientUnits="userSpaceOnUse"' if units else ''
        t = f' gradientTransform="{transform}"' if transform else ''
        return self.define(
            ('r', str(stops), cx, cy, r, units, transform),
            'g',
            lambda i: f'<radialGradient id="{i}"{u}{t} cx="{n2(cx)}" cy="{n2(cy)}" r="{n2(r)}">{svg_stops(stops, n2)}</radialGradient>',
        )

    def shadow(self, cx, cy, rx, ry, opacity=0.26, blur=None):
        if not hasattr(self, 'foot'):
            self.foot = (cx, cy)
        blur = max(4, ry * 0.45) if blur is None else blur
        return self.add(
            f'<ellipse cx="{n(cx)}" cy="{n(cy)}" rx="{n(rx)}" ry="{n(ry)}" fill="{SHADE}" opacity="{opacity}" filter="{self.blur(blur, (cx - rx, cy - ry, cx + rx, cy + ry))}"/>'
        )

    def flat(self, path, fill, opacity=1, blur=0, extra=''):
        f = f' filter="{self.blur(blur, path)}"' if blur else ''
        q = f' opacity="{n2(opacity)}"' if opacity != 1 else ''
        return self.add(f'<path d="{path}" fill="{fill}"{q}{f}{extra}/>')

    def line(self, path, colour, w, opacity=1, blur=0, cap='round'):
        f = f' filter="{self.blur(blur, path, w)}"' if blur else ''
        q = f' opacity="{n2(opacity)}"' if opacity != 1 else ''
        return self.add(
            f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{n(w)}" stroke-linecap="{cap}" stroke-linejoin="round"{q}{f}/>'
        )

    def vol(
        self,
        path,
        ramp,
        edge=10,
        flat=0.5,
        dark=0.55,
        light=0.7,
        direction=(0, 0, 1, 1),
        highlight=(),
        bounce=0.35,
        inner=None,
        fill=None,
        rule='',
    ):
        """One clay volume. e: size of the soft edge; flat: how much of the ramp the face shows (0 flat .. 1 all);
        dark, lite: strength of the shaded and the lit edge; hi: highlights (cx, cy, rx, ry, rot, opacity);
        bounce: plum light that comes back from the table at the lower edge; inner: callback drawing inside the clip."""
        L, B, D = RAMP[ramp] if isinstance(ramp, str) else ramp
        x1, y1, x2, y2 = direction
        k = flat
        # the ramp is stretched beyond the shape so that the face keeps a calm middle tone
        ext = (1 - k) * 0.9
        dx, dy = x2 - x1, y2 - y1
        g = fill or self.lin([(0, L), (0.5, B), (1, D)], x1 - dx * ext, y1 - dy * ext, x2 + dx * ext, y2 + dy * ext)
        fr = ' fill-rule="evenodd"' if rule else ''
        self.add(f'<path d="{path}" fill="{g}"{fr}/>')
        if edge <= 0 and not highlight and not inner:
            return self
        i = self.id('c')
        self.defs.append(f'<clipPath id="{i}"><path d="{path}"' + (' clip-rule="evenodd"' if rule else '') + '/></clipPath>')
        self.add(f'<g clip-path="url(#{i})">')
        if inner:
            inner(self)
        if edge > 0:
            if dark:
                self.add(
                    f'<path d="{path}" fill="none" stroke="{D}" stroke-width="{n(edge * 1.5)}" opacity="{n2(dark)}" transform="translate({n(-edge * 0.32)} {n(-edge * 0.42)})" filter="{self.blur(edge * 0.55, path, edge * 1.5)}"/>'
                )
            if bounce:
                q = self.lin([(0.6, '#8A55C0', 0), (1, '#8A55C0', 1)], 0, 0, 0, 1)
                self.add(
                    f'<path d="{path}" fill="none" stroke="{q}" stroke-width="{n(edge * 0.9)}" opacity="{n2(bounce)}" transform="translate(0 {n(-edge * 0.12)})" filter="{self.blur(edge * 0.3, path, edge)}"/>'
                )
            if light:
                self.add(
                    f'<path d="{path}" fill="none" stroke="{L}" stroke-width="{n(edge * 1.1)}" opacity="{n2(light)}" transform="translate({n(edge * 0.34)} {n(edge * 0.42)})" filter="{self.blur(edge * 0.36, path, edge * 1.1)}"/>'
                )
        for h in highlight:
            cx, cy, rx, ry, rot, o = (list(h) + [0, 0.6])[:6] if len(h) < 6 else h
            self.add(
                f'<ellipse cx="{n(cx)}" cy="{n(cy)}" rx="{n(rx)}" ry="{n(ry)}" fill="#fff" opacity="{n2(o)}" transform="rotate({n(rot)} {n(cx)} {n(cy)})" filter="{self.blur(max(1.5, min(rx, ry) * 0.5), (cx - rx, cy - ry, cx + rx, cy + ry))}"/>'
            )
        self.add('</g>')
        return self

    def hole(self, path, ramp='iron', edge=8, opacity=0.6):
        """A recess: darker at the top left, lit lip at the bottom right."""
        L, B, D = RAMP[ramp] if isinstance(ramp, str) else ramp
        g = self.lin([(0, D), (0.6, B), (1, L)], 0, 0, 0.6, 1.3)
        i = self.id('c')
        self.defs.append(f'<clipPath id="{i}"><path d="{path}"/></clipPath>')
        self.add(
            f'<path d="{path}" fill="{g}"/><g clip-path="url(#{i})"><path d="{path}" fill="none" stroke="{SHADE}" stroke-width="{n(edge * 1.6)}" opacity="{n2(opacity)}" transform="translate({n(edge * 0.3)} {n(edge * 0.45)})" filter="{self.blur(edge * 0.5, path, edge * 1.6)}"/></g>'
        )
        return self

    def pipe(self, path, ramp, w, shade=True):
        """A soft round tube along a line."""
        L, B, D = RAMP[ramp] if isinstance(ramp, str) else ramp
        self.line(path, D, w)
        self.line(path, B, w * 0.84)
        self.add(
            f'<path d="{path}" fill="none" stroke="{L}" stroke-width="{n(w * 0.36)}" stroke-linecap="round" stroke-linejoin="round" transform="translate({n(-w * 0.12)} {n(-w * 0.16)})" filter="{self.blur(max(1, w * 0.1), path, w * 0.36)}"/>'
        )
        return self

    def ball(self, cx, cy, r, ramp, ry=None):
        L, B, D = RAMP[ramp] if isinstance(ramp, str) else ramp
        ry = r if ry is None else ry
        g = self.rad([(0, L), (0.5, B), (1, D)], 0.35, 0.3, 0.75)
        self.add(f'<ellipse cx="{n(cx)}" cy="{n(cy)}" rx="{n(r)}" ry="{n(ry)}" fill="{g}"/>')
        self.add(
            f'<ellipse cx="{n(cx - r * 0.32)}" cy="{n(cy - ry * 0.38)}" rx="{n(r * 0.3)}" ry="{n(ry * 0.22)}" fill="#fff" opacity=".6" transform="rotate(-25 {n(cx - r * 0.32)} {n(cy - ry * 0.38)})" filter="{self.blur(max(0.8, r * 0.09), (0, 0, r * 0.6, ry * 0.44))}"/>'
        )
        return self

    def cast(self, path, dx=4, dy=8, blur=6, opacity=0.35):
        """Soft shadow that a part throws on what lies behind it."""
        return self.add(
            f'<path d="{path}" fill="{SHADE}" opacity="{n2(opacity)}" transform="translate({n(dx)} {n(dy)})" filter="{self.blur(blur, path)}"/>'
        )

    def box(self, x, y, w, h, top, ramp, r=30, inset=None, edge=14, flat=0.42, lid=None, bulge=3):
        """A clay box: top face (depth top) and front. Returns nothing; front starts at y + top."""
        inset = top * 0.45 if inset is None else inset
        q = r * 0.3
        t = poly([(x + inset, y), (x + w - inset, y), (x + w - q, y + top + r * 0.5), (x + q, y + top + r * 0.5)], min(r, top * 0.8))
        t = (
            f'M{n(x + q * 0.7)} {n(y + top + r * 0.6)}L{n(x + inset * 0.55)} {n(y + top * 0.55)}Q{n(x + inset)} {n(y)} {n(x + inset + r * 1.1)} {n(y)}H{n(x + w - inset - r * 1.1)}'
            f'Q{n(x + w - inset)} {n(y)} {n(x + w - inset * 0.55)} {n(y + top * 0.55)}L{n(x + w - q * 0.7)} {n(y + top + r * 0.6)}Z'
        )
        L, B, D = RAMP[ramp] if isinstance(ramp, str) else ramp
        self.vol(t, lid or (L, L, B), edge=edge * 0.6, flat=0.6, dark=0.25, light=0.6, bounce=0)
        self.vol(puff(x, y + top, w, h - top, r, bulge), ramp, edge=edge, flat=flat)
        # the soft edge where top and front meet
        self.line(f'M{n(x + r * 0.7)} {n(y + top + 3)}H{n(x + w - r * 0.7)}', '#fff', edge * 0.35, 0.5, edge * 0.14)
        return self

    def group(self, transform='', opacity=1):
        a = (f' transform="{transform}"' if transform else '') + (f' opacity="{n2(opacity)}"' if opacity != 1 else '')
        return self.add(f'<g{a}>')

    def text(self):
        x, y, w, h = self.vb
        head = f'<svg xmlns="http://www.w3.org/2000/svg" width="{n(w)}" height="{n(h)}" viewBox="{n(x)} {n(y)} {n(w)} {n(h)}">'
        return f'{head}\n<defs>\n' + '\n'.join(self.defs) + '\n</defs>\n' + '\n'.join(self.body) + '\n</svg>\n'

    def save_cropped(self, path, margin=0):
        """Saves without the empty border; paint may reach `margin` beyond the size."""
        x, y, w, h = self.vb
        self.vb = x, y, w, h = x - margin, y - margin, w + 2 * margin, h + 2 * margin
        if kept := kept_view(path, self.text()):
            self.vb = kept
            return
        wide, high, left, top = paint_box(self.text())
        if not margin and (left <= 0 or top <= 0 or left + wide >= w or top + high >= h):
            print('cut off:', path.name)
        self.vb = (x + left - 2, y + top - 2, wide + 4, high + 4)
        self.save(path)


def save_things(drawings, folder, places={}, orders={}, free=(), listed=lambda name: True):
    """Writes cropped drawings and FOLDER.json. "oven-door" is a layer of "oven", unless it is named in `free`.
    places: by name, (what stands there, points or one height); orders: by name, the layers from back to front."""

    def save(name):
        art, path = drawings[name], folder / f'{name}.svg'
        if art.vb[2] == VIEW_WIDTH:
            art.save(path)
        else:
            art.save_cropped(path, margin=70)

    def body(name):
        bodies = [other for other in drawings if name.startswith(other + '-') and body(other) is None]
        return None if name in free or not bodies else max(bodies, key=len)

    def row(name, art):
        x, y, w, h = art.vb
        facts = {'size': [w, h]}
        if hasattr(art, 'foot'):
            facts['foot'] = [round(art.foot[0] - x), round(art.foot[1] - y)]
        if name in places:
            stands, points = places[name]
            if not isinstance(points, list):
                points = [(art.foot[0] if hasattr(art, 'foot') else x + w / 2, points)]
            facts['places'] = [[round(p - x), round(q - y)] for p, q in points]
            facts['stands'] = stands
        layers = {q[len(name) + 1 :]: [round(a.vb[0] - x), round(a.vb[1] - y)] for q, a in drawings.items() if body(q) == name}
        if layers:
            facts['layers'] = layers
        if name in orders:
            facts['order'] = orders[name].split()
        return facts

    each(save, drawings)
    write_rows(folder / f'{folder.name}.json', {name: row(name, art) for name, art in drawings.items() if not body(name) and listed(name)})

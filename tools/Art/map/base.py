"""Shared by the drawing scripts: the clay tools, the kit's folders, and House, a drawing with a night layer."""

from clay.files import ART
from clay.map import SHADE, Svg, oval, poly, raw, rect
from clay.numbers import tenths as f

MAP, LANDMARK, WORLD = (f'{ART / name}/' for name in ('map', 'landmark', 'world'))
LIT = ('#FFF9D2', '#FFE486', '#FFB94F')


class House(Svg):
    """a drawing with a second layer of the same size that holds only its lit windows and lamps"""

    def __init__(self, w, h):
        super().__init__(w, h)
        self.lamps = []

    def lamp(self, sh, glow=9):
        self.lamps.append((sh, glow))

    def window(self, x, y, w, h, frame='white', r=None, arch=False, bars=True, sill=True, glass='glass'):
        r = r if r is not None else min(w, h) * 0.22
        rr = (w / 2, w / 2, 3, 3) if arch else r
        t = max(3, w * 0.1)
        self.clay(rect(x - t, y - t, w + 2 * t, h + 2 * t, (w / 2 + t, w / 2 + t, 5, 5) if arch else r + t * 0.8), frame, 4, lowlight=0.3)
        g = rect(x, y, w, h, rr)
        self.clay(g, glass, 4, highlight=0, lowlight=0.5)
        self.flat(
            poly(
                [(x + w * 0.16, y + h * 0.62), (x + w * 0.62, y + h * 0.14), (x + w * 0.8, y + h * 0.14), (x + w * 0.16, y + h * 0.82)], 2
            ),
            '#FFFFFF',
            0.35,
        )
        if bars:
            self.flat(rect(x + w / 2 - 1.6, y, 3.2, h, 1), '#F6F3F7')
            if h > w * 1.1:
                self.flat(rect(x, y + h * 0.48, w, 3.2, 1), '#F6F3F7')
        if sill:
            self.clay(rect(x - t * 1.8, y + h + t * 0.4, w + t * 3.6, 6, 3), frame, 3, lowlight=0.4)
        self.lamp(g)

    def flowerbox(self, x, y, w, c='rose'):
        self.clay(rect(x, y, w, 11, 4), 'wood', 3)
        n = max(3, int(w / 10))
        for i in range(n):
            self.clay(oval(x + 5 + (w - 10) * i / (n - 1), y - 2 - (i % 2) * 2.5, 6), 'tree' if i % 2 == 0 else c, 3, highlight=0.5)

    def door(self, x, y, w, h, c='sea', arch=True, frame='white', step=True):
        t = 5
        self.clay(rect(x - t, y - t, w + 2 * t, h + t, (w / 2 + t if arch else 8, w / 2 + t if arch else 8, 2, 2)), frame, 4, lowlight=0.3)
        self.clay(rect(x, y, w, h, (w / 2 if arch else 6, w / 2 if arch else 6, 2, 2)), c, 5)
        g = rect(x + w * 0.24, y + h * 0.16, w * 0.52, h * 0.24, w * 0.16)
        self.clay(g, 'glass', 3, highlight=0)
        self.lamp(g, 6)
        self.clay(oval(x + w * 0.8, y + h * 0.6, 3.4), 'gold', 2)
        if step:
            self.clay(rect(x - 10, y + h - 5, w + 20, 10, 4), 'stone', 4)

    def awning(self, x, y, w, h, c='tomato', c2='white', n=6, sag=9):
        """striped awning with a scalloped edge"""
        sw = w / n
        d = f'M{f(x + 6)} {f(y)}H{f(x + w - 6)}L{f(x + w)} {f(y + h)}'
        for i in range(n):
            d += f'A{f(sw / 2)} {f(sag)} 0 0 1 {f(x + w - sw * (i + 1))} {f(y + h)}'
        sh = raw(d + 'Z', x, y, x + w, y + h + sag)

        def stripes():
            for i in range(n):
                if i % 2:
                    continue
                a = x + 6 + (w - 12) * i / n
                b = x + 6 + (w - 12) * (i + 1) / n
                self.flat(raw(f'M{f(a)} {f(y)}H{f(b)}L{f(x + sw * (i + 1))} {f(y + h + sag)}H{f(x + sw * i)}Z', a, y, b, y + h), c)

        self.flat(rect(x + 4, y + h * 0.5, w - 8, h * 0.5 + sag + 7, 6), SHADE, 0.25, 5)
        self.clay(sh, c2, 7, highlight=0.5, lowlight=0.5, inside=stripes)

    def tiles(self, x0, x1, y0, y1, step=15, c='#7A1F33', opacity=0.16):
        """rows of roof tiles, to be drawn inside a roof"""
        r = 0
        y = y0
        while y < y1:
            d = f'M{f(x0 - (r % 2) * step / 2)} {f(y)}'
            x = x0 - (r % 2) * step / 2
            while x < x1:
                d += f'q{f(step / 2)} {f(step * 0.5)} {f(step)} 0'
                x += step
            self.add(f'<path d="{d}" fill="none" stroke="{c}" stroke-width="3" opacity="{opacity}"/>')
            y += step * 0.82
            r += 1

    def save_lights(self, path):
        l = Svg(self.w, self.h)
        for sh, g in self.lamps:
            if g:
                l.flat(sh, '#FFB84D', 0.75, g)
        for sh, g in self.lamps:
            l.flat(sh, LIT)
        l.save(path)

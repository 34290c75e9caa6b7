"""What the kitchens of New York have in common: chrome and enamel, stepped towers with water tanks, yellow cabs, fire escapes."""

from clay.numbers import tenths as n
from clay.outlines import el, rr
from clay.ramps import SHADE
from food.cookshop import drawn
from food.pantry import P
from food.shapes import hsh
from food.ware import embed
from kitchen.parts import glass

CHROME = ('#FFFFFF', '#D8E0EC', '#7F8CA8')
CREAM = ('#FFFDF4', '#FFF1D6', '#DCC39A')
PORCELAIN = ('#FFFFFF', '#F4F3F8', '#B2AEC6')
NAVY = ('#7E9CE0', '#2F4C9C', '#182858')
BRICK = ('#E89A78', '#B4563E', '#6E2A26')
CAB = ('#FFF08A', '#FFC61E', '#D88E08')
TEAL = ('#9AF0E4', '#1FB0AE', '#0B5E6C')
BRASS = ('#FFF0A8', '#F0B93C', '#A8701C')
OAK = ('#F0BE84', '#C27E42', '#7A4420')
STEAM = ('#FFFFFF', '#E0F6FF', '#8FCBEA')


def on_top(name, y, k=1):
    return drawn(lambda a: embed(a, P[name], 0, y, k))


def windows(a, x, y, w, h, lit, seed, share=0.6, size=6, step=12, floor=15):
    chance = hsh(seed)
    for u in range(6, int(w) - size, step):
        for v in range(9, int(h) - 8, floor):
            if chance.random() < share:
                a.flat(rr(x + u, y + v, size, size * 1.3, 1), lit, 0.85)


def tank(a, x, y, k=1, c='#7A4E4A'):
    """A water tank on a roof."""
    for u in (-9, 0, 9):
        a.line(f'M{n(x + u * k)} {n(y)}V{n(y - 16 * k)}', c, 2.4 * k)
    a.flat(rr(x - 12 * k, y - 36 * k, 24 * k, 22 * k, 2), c)
    a.flat(f'M{n(x - 14 * k)} {n(y - 35 * k)}L{n(x)} {n(y - 48 * k)}L{n(x + 14 * k)} {n(y - 35 * k)}Z', '#5A3440')
    a.line(f'M{n(x - 12 * k)} {n(y - 26 * k)}h{n(24 * k)}', '#FFFFFF', 1.4, 0.3)


def towers(a, y, colours, lit, seed=1, low=60, high=190, share=0.6):
    """Stepped towers side by side, standing on y."""
    chance = hsh(seed)
    x = -350
    while x < 350:
        w, h = chance.randrange(44, 88), chance.randrange(low, high)
        c = colours[chance.randrange(len(colours))]
        a.flat(rr(x, y - h, w, h + 80, 3), c)
        windows(a, x, y - h, w, h, lit, (seed, x), share)
        if h > (low + high) / 2:
            a.flat(rr(x + w * 0.2, y - h - 26, w * 0.6, 30, 3), c)
            a.flat(rr(x + w * 0.36, y - h - 44, w * 0.28, 24, 3), c)
        elif chance.random() < 0.5:
            tank(a, x + w / 2, y - h)
        x += w + chance.randrange(0, 6)
    return a


def tall_tower(a, x, y, h, c, lit, seed=3):
    """The one with the needle."""
    for k, w in ((0.62, 0.17), (0.78, 0.125), (0.88, 0.08), (0.94, 0.045)):
        a.flat(rr(x - h * w, y - h * k, h * w * 2, h * k + 20, 3), c[0])
        a.flat(rr(x, y - h * k, h * w, h * k + 20, 3), c[1], 0.55)
    a.line(f'M{x} {n(y - h * 0.93)}V{n(y - h * 1.12)}', c[0], 5)
    windows(a, x - h * 0.17, y - h * 0.62, h * 0.34, h * 0.6, lit, seed, 0.7)
    return a


def cab(a, x, y, k=1, flip=False):
    a.group(f'translate({x} {y}) scale({-k if flip else k} {k})')
    a.flat(el(0, 26, 96, 9), SHADE, 0.4, 5)
    a.vol('M-92 22V-4Q-90 -16 -70 -18L-44 -22Q-32 -48 -14 -50H26Q42 -48 56 -22L82 -16Q94 -12 94 4V22Z', CAB, edge=7, flat=0.6)
    a.flat('M-34 -22Q-24 -42 -10 -43H4V-22ZM12 -43H24Q36 -42 46 -22H12Z', '#5A7CB0')
    a.line('M-26 -26L-14 -40M20 -40L32 -26', '#FFFFFF', 4, 0.5)
    for i in range(16):
        a.flat(rr(-88 + i * 11, -8 + (i % 2) * 6, 11, 6, 0), '#2A2438')
    a.vol(rr(-16, -62, 40, 13, 4), CREAM, edge=2)
    a.flat(rr(-10, -59, 28, 6, 2), '#EE3E32')
    for u in (-54, 56):
        a.flat(el(u, 22, 17), '#2A2438')
        a.flat(el(u, 22, 8), '#C8D0E0')
    a.flat(el(90, 2, 5, 7), '#FFF8D0')
    a.flat(rr(-94, 0, 6, 9, 2), '#EE3E32')
    return a.end()


def house(a, x, y, w, h, c, shade, floors=3, bays=3, shop=None, ladder=True):
    """An old brick house with a fire escape; (x, y) is its lower left corner."""
    a.flat(rr(x, y - h, w, h, 2), c)
    a.flat(rr(x - 4, y - h - 8, w + 8, 14, 3), shade)
    top = h * (0.72 if shop else 0.94)
    fh = top / floors
    bw = w / bays
    for j in range(floors):
        for i in range(bays):
            u, v = x + i * bw + bw * 0.24, y - h + 14 + j * fh
            a.flat(rr(u - 2, v - 3, bw * 0.52 + 4, fh * 0.62 + 7, 2), '#FFF1D6')
            a.flat(rr(u, v, bw * 0.52, fh * 0.62, 1), ('#FFE08A', '#7C9CC8', '#FFD06A')[(i + j * 2) % 3])
            a.line(f'M{n(u)} {n(v + fh * 0.3)}h{n(bw * 0.52)}', '#FFF1D6', 2)
        if ladder and j:
            v = y - h + 12 + j * fh - fh * 0.12
            a.line(f'M{n(x + w * 0.12)} {n(v)}H{n(x + w * 0.88)}M{n(x + w * 0.12)} {n(v - 13)}H{n(x + w * 0.88)}', '#3A2A40', 2.6)
            for u in range(int(w * 0.12), int(w * 0.88), 8):
                a.line(f'M{n(x + u)} {n(v)}v-13', '#3A2A40', 1.4)
            if j < floors:
                a.line(f'M{n(x + w * (0.3 if j % 2 else 0.7))} {n(v)}L{n(x + w * (0.56 if j % 2 else 0.44))} {n(v - fh + 2)}', '#3A2A40', 3)
    if shop:
        a.flat(rr(x + 6, y - h * 0.22, w - 12, h * 0.22, 2), '#FFE9A8')
        a.flat(rr(x + w * 0.42, y - h * 0.2, w * 0.16, h * 0.2, 1), shade)
        m = max(4, int(w / 16))
        for i in range(m):
            a.flat(
                f'M{n(x + w * i / m)} {n(y - h * 0.29)}h{n(w / m)}v{n(h * 0.08)}q{n(-w / m / 2)} {n(h * 0.035)} {n(-w / m)} 0Z',
                shop if i % 2 else '#FFFFFF',
            )
    return a


def dome_glass(a, x, y, rx, h):
    """A glass bell over cakes."""
    d = f'M{n(x - rx)} {n(y)}V{n(y - h * 0.5)}C{n(x - rx)} {n(y - h)} {n(x + rx)} {n(y - h)} {n(x + rx)} {n(y - h * 0.5)}V{n(y)}Q{n(x)} {n(y + rx * 0.3)} {n(x - rx)} {n(y)}Z'
    glass(a, d, 6, 0.08)
    a.shine(
        f'M{n(x - rx * 0.74)} {n(y - h * 0.16)}V{n(y - h * 0.5)}Q{n(x - rx * 0.7)} {n(y - h * 0.72)} {n(x - rx * 0.4)} {n(y - h * 0.8)}',
        6,
        0.85,
    )
    a.ball(x, y - h * 0.92, rx * 0.12, 'trim')


def stand(a, w, c=PORCELAIN, y=0):
    """A cake stand; its plate lies at (0, y)."""
    a.drop(2, y + 58, w * 0.3, 9, 0.36, 5)
    a.vol(f'M-12 {y + 8}L{n(-w * 0.24)} {y + 56}Q0 {y + 68} {n(w * 0.24)} {y + 56}L12 {y + 8}Z', 'trim', edge=5, flat=0.6)
    a.vol(el(0, y + 8, w / 2, w * 0.19), c, edge=5)
    a.vol(el(0, y, w / 2, w * 0.19), c, edge=5)
    return a.hole(el(0, y, w * 0.42, w * 0.15), c, edge=4, opacity=0.3)


def meander(a, x, y, w, h, c, count=4, thick=4):
    """The Greek key of a deli's paper cup."""
    s = w / count
    for i in range(count):
        a.line(
            f'M{n(x + i * s)} {n(y + h)}V{n(y)}H{n(x + i * s + s * 0.78)}V{n(y + h * 0.7)}H{n(x + i * s + s * 0.36)}V{n(y + h * 0.36)}',
            c,
            thick,
            1,
            0,
        )

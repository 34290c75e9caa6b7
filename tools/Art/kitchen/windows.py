"""Windows with the view of each city, lamps, shelves and wall pieces."""
import random
from kitchen.parts import *
D = {}
OW, OH = 600, 330            # opening of every window
OX, OY = 34, 34
FW, FH = OW + 68, OH + 96


def mix(a, b, t):
    f = lambda c: [int(c[i:i + 2], 16) for i in (1, 3, 5)]
    return '#' + ''.join('%02X' % round(x + (y - x) * t) for x, y in zip(f(a), f(b)))


class View:
    """Soft city silhouettes: far shapes take the colour of the sky."""
    def __init__(s, a, sky, ground=None):
        s.a, s.sky = a, sky
        a.add(f'<rect x="{OX}" y="{OY}" width="{OW}" height="{OH}" fill="{a.lin([(0, sky[0]), (.75, sky[1]), (1, sky[1])], 0, 0, 0, 1)}"/>')

    def ramp(s, c, far):
        c = mix(c, s.sky[1], far)
        return mix(c, '#FFFFFF', .3), c, mix(c, mix('#5A3A7A', s.sky[1], far), .28)

    def shape(s, d, c, far=.4, e=7, dx=1):
        L, B, Dk = s.ramp(c, far); a = s.a
        a.add(f'<path d="{d}" fill="{a.lin([(0, L), (.5, B), (1, Dk)], 0, 0, 1, .6)}"/>')

    def sun(s, x, y, r, c='#FFF3C4'):
        a = s.a; a.flat(el(OX + x, OY + y, r * 2.4), a.rad([(0, c, .8), (1, c, 0)])); a.flat(el(OX + x, OY + y, r), '#FFF9E2', .95)

    def cloud(s, x, y, k=1, o=.75):
        x += OX; y += OY; a = s.a
        for dx, dy, r in ((-44, 6, 20), (-18, -8, 28), (16, -4, 24), (42, 8, 17)): a.flat(el(x + dx * k, y + dy * k, r * k, r * k * .82), '#FFFFFF', o)
        a.flat(rr(x - 62 * k, y + 4 * k, 124 * k, 20 * k, 10 * k), '#FFFFFF', o)

    def hill(s, p, c, far=.5):
        q = [(OX + x, OY + y) for x, y in p]
        d = f'M{OX} {OY+OH}L{n(q[0][0])} {n(q[0][1])}'
        for i in range(len(q) - 1):
            m = (q[i][0] + q[i + 1][0]) / 2
            d += f'C{n(m)} {n(q[i][1])} {n(m)} {n(q[i+1][1])} {n(q[i+1][0])} {n(q[i+1][1])}'
        s.shape(d + f'V{OY+OH}H{OX}Z', c, far)

    def peak(s, x, base, w, h, c, far=.5, snow=True):
        x += OX; y = OY + base
        s.shape(f'M{x-w} {y}C{n(x-w*.5)} {n(y-h*.2)} {n(x-w*.28)} {n(y-h*.92)} {n(x-w*.12)} {n(y-h)}H{n(x+w*.12)}C{n(x+w*.28)} {n(y-h*.92)} {n(x+w*.5)} {n(y-h*.2)} {x+w} {y}Z', c, far)
        if snow: s.a.flat(f'M{n(x-w*.29)} {n(y-h*.7)}C{n(x-w*.2)} {n(y-h*.92)} {n(x-w*.16)} {n(y-h)} {n(x-w*.12)} {n(y-h)}H{n(x+w*.12)}C{n(x+w*.16)} {n(y-h)} {n(x+w*.2)} {n(y-h*.92)} {n(x+w*.29)} {n(y-h*.7)}L{n(x+w*.14)} {n(y-h*.78)}L{n(x+w*.04)} {n(y-h*.64)}L{n(x-w*.08)} {n(y-h*.78)}L{n(x-w*.18)} {n(y-h*.66)}Z', '#FFFFFF', .85)

    def block(s, x, base, w, h, c, far=.4, roof='', rh=30, win=0, rc=None, r=6):
        """A house or tower with its foot at base; roof: flat, point, gable, dome, onion, step, pagoda, tilt."""
        x += OX; y = OY + base; t = y - h; rc = rc or c
        s.shape(rr(x, t, w, h + 20, (r, r, 0, 0)), c, far)
        m = x + w / 2
        if roof == 'point': s.shape(f'M{n(x-2)} {n(t+2)}L{n(m)} {n(t-rh)}L{n(x+w+2)} {n(t+2)}Z', rc, far)
        if roof == 'gable': s.shape(poly([(x - 6, t + 4), (m, t - rh), (x + w + 6, t + 4)], 7), rc, far)
        if roof == 'spire': s.shape(f'M{n(m-w*.3)} {n(t+2)}L{n(m-3)} {n(t-rh)}H{n(m+3)}L{n(m+w*.3)} {n(t+2)}Z', rc, far)
        if roof == 'dome': s.shape(f'M{n(x-3)} {n(t+2)}C{n(x-3)} {n(t-rh*.9)} {n(m-w*.2)} {n(t-rh)} {n(m)} {n(t-rh)}C{n(m+w*.2)} {n(t-rh)} {n(x+w+3)} {n(t-rh*.9)} {n(x+w+3)} {n(t+2)}Z', rc, far); s.shape(rr(m - 3, t - rh - 16, 6, 20, 3), rc, far)
        if roof == 'onion': s.shape(f'M{n(m-w*.36)} {n(t+2)}C{n(m-w*.9)} {n(t-rh*.3)} {n(m-w*.5)} {n(t-rh*.62)} {n(m)} {n(t-rh)}C{n(m+w*.5)} {n(t-rh*.62)} {n(m+w*.9)} {n(t-rh*.3)} {n(m+w*.36)} {n(t+2)}Z', rc, far); s.shape(rr(m - 2, t - rh - 14, 4, 18, 2), '#FFC85A', far)
        if roof == 'step': s.shape(rr(x + w * .18, t - rh * .5, w * .64, rh * .5 + 8, 4), c, far); s.shape(rr(x + w * .34, t - rh, w * .32, rh * .5 + 8, 4), c, far); s.shape(rr(m - 2, t - rh - 26, 4, 30, 2), c, far)
        if roof == 'tilt': s.shape(poly([(x, t + 6), (x, t - rh), (x + w, t + 6)], 4), rc, far)
        if win:
            L = mix('#FFF6D8', s.sky[1], far * .5); k = max(1, int((w - 12) // 18)); g = (w - k * 10) / (k + 1)
            for r_ in range(win):
                for i in range(k):
                    if (i * 7 + r_ * 5 + int(x)) % 5 < 4: s.a.add(f'<rect x="{n(x+g+i*(10+g))}" y="{n(t+14+r_*24)}" width="10" height="13" rx="3" fill="{L}" opacity=".8"/>')

    def pagoda(s, x, base, w, tiers, c, rc, far=.3):
        y = base
        for i in range(tiers):
            k = 1 - i * .16; hh = 34 * (1 - i * .06)
            s.block(x - w * k * .33, y, w * k * .66, hh, c, far, r=2)
            X, Y = OX + x, OY + y - hh; q = w * k * .6
            s.shape(f'M{n(X-q)} {n(Y+8)}Q{n(X-q*.5)} {n(Y+2)} {n(X-q*.34)} {n(Y-16)}H{n(X+q*.34)}Q{n(X+q*.5)} {n(Y+2)} {n(X+q)} {n(Y+8)}Q{n(X)} {n(Y+16)} {n(X-q)} {n(Y+8)}Z', rc, far)
            y -= hh + 10
        s.shape(rr(OX + x - 3, OY + y - 30, 6, 36, 3), rc, far)

    def palm(s, x, base, h, far=.15, lean=14):
        x += OX; y = OY + base; a = s.a; c = mix('#A9743E', s.sky[1], far); g = mix('#4FA85A', s.sky[1], far); g2 = mix('#8ED277', s.sky[1], far)
        a.line(f'M{x} {y}Q{n(x+lean*.2)} {n(y-h*.5)} {n(x+lean)} {n(y-h)}', c, 9)
        X, Y = x + lean, y - h
        for i, (dx, dy) in enumerate(((-56, 18), (-48, -14), (-16, -32), (22, -32), (50, -12), (56, 20))):
            a.line(f'M{n(X)} {n(Y)}Q{n(X+dx*.5)} {n(Y+dy-18)} {n(X+dx)} {n(Y+dy)}', (g, g2)[i % 2], 12)

    def tree(s, x, base, r, c='#5FB768', far=.2):
        x += OX; y = OY + base; a = s.a; L, B, Dk = s.ramp(c, far)
        a.line(f'M{x} {y}V{y-r}', mix('#9A6A45', s.sky[1], far), r * .24)
        for dx, dy, k in ((-.55, -1.1, .62), (.5, -1.15, .66), (0, -1.6, .8)): a.flat(el(x + dx * r, y + dy * r, r * k), a.rad([(0, L), (1, B)], .35, .3, .8))

    def sea(s, y, c, far=.25):
        a = s.a; L, B, Dk = s.ramp(c, far)
        a.add(f'<rect x="{OX}" y="{OY+y}" width="{OW}" height="{OH-y}" fill="{a.lin([(0, L), (1, B)], 0, 0, 0, 1)}"/>')
        for i in range(9): a.line(f'M{OX+20+(i*137)%560} {OY+y+16+(i*29)%(OH-y-20) if OH-y>30 else OY+y+10}h{26+i*5%30}', '#fff', 4, .5)

    def fore(s, y, c='#7CC37A', far=.2):
        s.hill([(0, y), (150, y - 6), (330, y + 4), (480, y - 5), (600, y)], c, far)


BLUE, GOLD, MIST, DUSK = ('#BDE6F5', '#F3F8EC'), ('#C9E3EE', '#FFF0D6'), ('#D3DFEC', '#F4F1EC'), ('#C9C9EA', '#FCE3D8')


def los_angeles(v):
    v.sun(440, 96, 34); v.cloud(130, 70, .8); v.hill([(0, 214), (130, 176), (270, 210), (420, 168), (600, 206)], '#9B9BC8', .5)
    for x, w, h, r, k in ((196, 44, 120, 'step', 22), (244, 40, 150, 'flat', 0), (288, 52, 176, 'step', 30), (344, 42, 128, 'tilt', 18), (390, 46, 100, 'flat', 0)): v.block(x, 286, w, h, ('#8FA6D6', '#A99BD8')[x % 3 == 0], .38, r, k, 4)
    v.fore(290, '#8CCB86'); v.palm(70, 322, 170, .1, 20); v.palm(128, 326, 120, .1, -14); v.palm(498, 324, 180, .1, -20); v.palm(556, 328, 118, .1, 12)


def london(v):
    v.cloud(120, 60, 1); v.cloud(440, 88, .9); v.block(60, 290, 90, 110, '#B98F86', .4, 'gable', 34, 3); v.block(160, 290, 74, 86, '#C7A08E', .4, 'gable', 28, 2)
    v.block(250, 290, 46, 190, '#D0A66C', .25, 'spire', 62, 0); a = v.a; a.flat(el(OX + 273, OY + 126, 17), '#FFFDF2', .95); a.line(f'M{OX+273} {OY+126}V{OY+115}M{OX+273} {OY+126}H{OX+281}', '#7A5A6A', 3)
    X, Y = OX + 440, OY + 190; a.line(el(X, Y, 84), mix('#8FA6D6', v.sky[1], .25), 8)
    for i in range(10): t = i * .628; a.line(f'M{X} {Y}L{n(X+84*math.cos(t))} {n(Y+84*math.sin(t))}', mix('#8FA6D6', v.sky[1], .45), 3); a.flat(el(X + 84 * math.cos(t), Y + 84 * math.sin(t), 9), mix('#F0717B', v.sky[1], .25))
    v.block(318, 290, 60, 70, '#B98F86', .35, 'gable', 26, 2); v.sea(288, '#8FBBD6'); v.tree(30, 312, 26); v.tree(572, 312, 28)


def hong_kong(v):
    v.hill([(0, 190), (120, 110), (260, 170), (420, 96), (600, 180)], '#86B59A', .5)
    for i, (x, w, h) in enumerate(((20, 44, 130), (68, 36, 176), (108, 50, 110), (162, 38, 210), (204, 46, 150), (254, 40, 190), (298, 52, 128), (354, 38, 224), (396, 50, 140), (450, 40, 182), (494, 50, 120), (548, 40, 160))): v.block(x, 276, w, h, ('#8FA6D6', '#B59BD8', '#8CC4D6', '#E0A3A8')[i % 4], .3, ('flat', 'step', 'tilt')[i % 3], 18, 5)
    v.sea(272, '#6FBFD4'); a = v.a; X, Y = OX + 300, OY + 306
    a.flat(f'M{X-54} {Y}H{X+54}L{X+40} {Y+18}H{X-42}Z', '#B9743E'); 
    for k, d in enumerate(((-34, 40), (-2, 56), (30, 40))): a.flat(f'M{X+d[0]} {Y-4}V{Y-d[1]}Q{X+d[0]+30} {Y-d[1]*.6} {X+d[0]+24} {Y-4}Z', '#F0717B', .95)


def venice(v):
    v.sun(110, 80, 28); v.cloud(470, 66, .9)
    v.block(404, 262, 38, 190, '#D98F6C', .25, 'point', 54); v.block(180, 262, 96, 96, '#F0D9BC', .25, 'dome', 58, 0, '#9CC4C4')
    for i, (x, w, h, c) in enumerate(((0, 74, 110, '#F2B08A'), (78, 92, 136, '#F5CF8E'), (292, 100, 120, '#EFA09A'), (452, 72, 124, '#F5CF8E'), (528, 76, 148, '#F2B08A'))): v.block(x, 266, w, h, c, .2, 'gable', 20, 3, '#D9735A')
    v.sea(262, '#63BFC4', .2); a = v.a
    for x in (60, 96, 540): a.line(f'M{OX+x} {OY+318}V{OY+236}', '#E0665E', 9); a.line(f'M{OX+x} {OY+300}V{OY+292}M{OX+x} {OY+276}V{OY+268}M{OX+x} {OY+252}V{OY+246}', '#fff', 9, cap='butt')
    a.flat(f'M{OX+200} {OY+292}Q{OX+216} {OY+300} {OX+226} {OY+302}H{OX+370}Q{OX+388} {OY+298} {OX+396} {OY+280}Q{OX+398} {OY+320} {OX+360} {OY+320}H{OX+236}Q{OX+208} {OY+318} {OX+200} {OY+292}Z', '#4A3F69')


def japan(v):
    v.sun(500, 70, 32, '#FFD6D0'); v.peak(330, 262, 250, 196, '#8FA6D6', .4); v.hill([(0, 254), (160, 232), (330, 256), (600, 238)], '#8CBF8A', .35)
    v.pagoda(146, 300, 130, 4, '#F7E6D0', '#D9655A', .1); v.fore(300, '#8CCB86')
    for x, r in ((40, 34), (250, 30), (470, 36), (556, 30)): v.tree(x, 322, r, '#FFA9C2', .1)


def paris(v):
    v.cloud(110, 70, 1); v.cloud(500, 54, .7); X, Y = OX + 320, OY + 290; L, B, Dk = v.ramp('#B48A6C', .25)
    a = v.a; a.flat(f'M{X-92} {Y}C{X-44} {Y-70} {X-20} {Y-150} {X-9} {Y-248}H{X+9}C{X+20} {Y-150} {X+44} {Y-70} {X+92} {Y}H{X+54}C{X+40} {Y-40} {X-40} {Y-40} {X-54} {Y}Z', a.lin([(0, L), (1, Dk)]))
    for y, w in ((-84, 50), (-150, 29)): a.add(f'<rect x="{X-w}" y="{Y+y}" width="{2*w}" height="13" rx="5" fill="{Dk}"/>')
    a.flat(f'M{X-26} {Y-92}L{X-13} {Y-138}H{X+13}L{X+26} {Y-92}Z', v.sky[1], .6); a.flat(f'M{X-9} {Y-158}L{X-3} {Y-226}H{X+3}L{X+9} {Y-158}Z', v.sky[1], .5); a.line(f'M{X} {Y-244}V{Y-268}', Dk, 5)
    for i, (x, w, h) in enumerate(((0, 92, 104), (96, 96, 122), (196, 70, 96), (392, 84, 108), (480, 120, 124))): v.block(x, 292, w, h, '#F2DFC4', .15, 'gable', 16, 3, '#8FA0C0')
    v.fore(296, '#8CCB86'); v.tree(180, 322, 26); v.tree(400, 322, 28)


def hawaii(v):
    v.sun(110, 70, 34); v.cloud(340, 60, .9); v.peak(390, 226, 230, 150, '#9A86B8', .35, False); v.hill([(0, 214), (120, 190), (260, 220), (600, 214)], '#7CC38A', .35)
    v.sea(214, '#3FB8D0', .15); v.hill([(0, 300), (200, 296), (420, 312), (600, 300)], '#F8DDA4', .05); v.palm(66, 322, 190, .02, 30); v.palm(520, 324, 200, .02, -34); v.palm(574, 328, 130, .02, 12)


def munich(v):
    v.hill([(0, 190), (110, 120), (200, 168), (320, 104), (430, 160), (520, 116), (600, 170)], '#A9B9DC', .4); v.cloud(300, 56, .8)
    for x in (232, 290): v.block(x, 290, 44, 150, '#D98A66', .2, 'onion', 46, 0, '#7FB8A4')
    for i, (x, w, h, c) in enumerate(((0, 78, 94, '#F5CF8E'), (82, 66, 112, '#F2DFC4'), (152, 74, 88, '#EFB09A'), (340, 76, 98, '#F2DFC4'), (420, 70, 116, '#F5CF8E'), (494, 106, 92, '#EFB09A'))): v.block(x, 292, w, h, c, .15, 'gable', 44, 2, '#D9735A')
    v.fore(294, '#8CCB86'); v.tree(116, 322, 26); v.tree(500, 322, 28)


def bangkok(v):
    v.sun(480, 84, 36, '#FFE2A8'); v.cloud(140, 66, .9)
    for x, w, h in ((40, 44, 130), (90, 38, 104), (520, 50, 140)): v.block(x, 286, w, h, '#A9A6D8', .5, 'flat', 0, 4)
    for x, h, k in ((196, 60, 120), (300, 90, 170), (404, 60, 120)): v.block(x - 40, 290, 80, h, '#F8E3C0', .12); v.shape(f'M{OX+x-40} {OY+292-h}C{OX+x-28} {OY+292-h-k*.5} {OX+x-8} {OY+292-h-k*.55} {OX+x} {OY+292-h-k}C{OX+x+8} {OY+292-h-k*.55} {OX+x+28} {OY+292-h-k*.5} {OX+x+40} {OY+292-h}Z', '#F5B84A', .12)
    v.fore(292, '#7FC486'); v.palm(70, 324, 120, .05, 12); v.palm(548, 324, 136, .05, -16)


def brazil(v):
    v.sun(300, 66, 30); v.sea(220, '#49B5CC', .2)
    v.shape(f'M{OX+330} {OY+236}C{OX+350} {OY+120} {OX+390} {OY+70} {OX+424} {OY+72}C{OX+470} {OY+76} {OX+500} {OY+150} {OX+520} {OY+236}Z', '#7BA58C', .25); v.hill([(0, 190), (90, 140), (200, 214), (260, 236), (600, 240)], '#7FC08A', .3)
    a = v.a; a.line(f'M{OX+60} {OY+150}L{OX+420} {OY+74}', '#6F6391', 3, .6); a.add(f'<rect x="{OX+226}" y="{OY+118}" width="40" height="24" rx="9" fill="#F0717B"/>')
    v.hill([(0, 284), (180, 268), (330, 300), (600, 280)], '#F8DDA4', .05)
    for i, x in enumerate((40, 92, 144, 470, 522)): v.block(x, 310, 46, 60 + i % 3 * 22, ('#F5CF8E', '#F2A08A', '#9FD8C4')[i % 3], .08, 'flat', 0, 2)
    v.palm(250, 326, 120, .02, 14); v.palm(420, 326, 140, .02, -18)


def moscow(v):
    v.cloud(100, 62, .9); v.cloud(500, 84, .8); v.block(0, 290, 110, 100, '#E9A08A', .3, 'flat', 0, 3); v.block(500, 290, 100, 116, '#E9A08A', .3, 'flat', 0, 3)
    for x, w, h, c, k in ((160, 54, 110, '#6FB98E', 66), (222, 58, 150, '#F0B445', 76), (290, 66, 178, '#E0665E', 92), (366, 58, 146, '#5FA8D6', 76), (432, 52, 108, '#B07FD0', 64)): v.block(x, 290, w, h, '#F7E0CC', .12, 'onion', k, 0, c)
    v.block(120, 290, 40, 150, '#D9735A', .25, 'spire', 60); v.fore(292, '#DDEBF2', .05)


def new_delhi(v):
    v.sun(90, 80, 34, '#FFE2A8'); v.block(210, 286, 180, 100, '#FBEEDD', .08, 'dome', 112); 
    for x in (150, 424): v.block(x, 290, 26, 176, '#FBEEDD', .08, 'dome', 26)
    for x in (196, 362): v.block(x, 286, 44, 112, '#F5DEC4', .08, 'dome', 36)
    a = v.a; a.flat(f'M{OX+274} {OY+288}V{OY+236}Q{OX+300} {OY+196} {OX+326} {OY+236}V{OY+288}Z', '#C9A08E', .8); v.block(20, 290, 80, 84, '#E9A982', .3, 'dome', 30, 2); v.block(500, 290, 84, 92, '#E9A982', .3, 'dome', 30, 2)
    v.sea(300, '#8CCFD6', .1); v.tree(120, 318, 26); v.tree(480, 318, 26)


def mexico(v):
    v.sun(500, 76, 36, '#FFE2A8'); v.hill([(0, 220), (140, 170), (300, 214), (460, 180), (600, 214)], '#C59AB0', .45)
    for i in range(5): v.shape(rr(OX + 60 + i * 26, OY + 262 - i * 32, 230 - i * 52, 36, 5), '#EBBE86', .12)
    v.shape(rr(OX + 160, OY + 108, 30, 28, 4), '#D99E66', .12); v.a.add(f'<rect x="{OX+162}" y="{OY+136}" width="26" height="160" fill="#FFF0D0" opacity=".5"/>')
    for i, (x, w, h, c) in enumerate(((330, 64, 86, '#F2A08A'), (398, 60, 104, '#F5CF6E'), (462, 66, 80, '#8FD0C4'), (532, 66, 96, '#F29AB0'))): v.block(x, 294, w, h, c, .1, 'flat', 0, 2)
    v.fore(296, '#DDBB7C', .1); a = v.a
    for x, k in ((40, 1), (310, .8)):
        X, Y = OX + x, OY + 326
        for d in (f'M{X} {Y}V{n(Y-86*k)}', f'M{X} {n(Y-30*k)}H{n(X-26*k)}V{n(Y-58*k)}', f'M{X} {n(Y-40*k)}H{n(X+26*k)}V{n(Y-66*k)}'): a.line(d, '#5FB06A', 17 * k)


def seoul(v):
    v.hill([(0, 180), (130, 110), (260, 176), (400, 120), (600, 186)], '#94B8A6', .45); v.block(392, 150, 8, 70, '#C0B5D8', .2); v.shape(rr(OX + 380, OY + 66, 32, 24, 10), '#E9E4F2', .1)
    for i, (x, w, h) in enumerate(((10, 46, 130), (60, 40, 160), (500, 44, 150), (548, 48, 120))): v.block(x, 280, w, h, ('#A9B9DC', '#B59BD8')[i % 2], .35, 'flat', 0, 4)
    for i, (y, w) in enumerate(((288, 270), (224, 190))):
        v.shape(rr(OX + 300 - w * .4, OY + y - 34, w * .8, 44, 4), '#E9967A', .08); X, Y = OX + 300, OY + y - 34
        v.shape(f'M{n(X-w*.58)} {Y-6}Q{n(X-w*.4)} {Y-2} {n(X-w*.36)} {Y-32}H{n(X+w*.36)}Q{n(X+w*.4)} {Y-2} {n(X+w*.58)} {Y-6}Q{n(X+w*.56)} {Y+12} {n(X+w*.48)} {Y+12}H{n(X-w*.48)}Q{n(X-w*.56)} {Y+12} {n(X-w*.58)} {Y-6}Z', '#5F8F96', .08)
    v.fore(294, '#8CCB86'); v.tree(120, 322, 28, '#F2A08A'); v.tree(480, 322, 28, '#F5C05A')


def copenhagen(v):
    v.cloud(150, 60, 1); v.cloud(460, 78, .8); v.block(384, 262, 34, 170, '#8FB8A8', .2, 'spire', 70)
    for i, c in enumerate(('#F2A08A', '#F5CF6E', '#8FC4E0', '#F7E6D0', '#E9847A', '#F5B45A', '#9AD0B0')): v.block(i * 86, 268, 82, 106 + (i * 37) % 40, c, .08, 'gable', 34, 3, '#C9705A')
    v.sea(264, '#6FB4D0', .15); a = v.a
    for x, c in ((120, '#fff'), (330, '#FFE0C8'), (500, '#fff')): X, Y = OX + x, OY + 306; a.flat(f'M{X-40} {Y}H{X+40}L{X+28} {Y+14}H{X-30}Z', '#B9743E'); a.flat(f'M{X} {Y-4}V{Y-80}Q{X+40} {Y-40} {X+36} {Y-4}Z', c, .95); a.line(f'M{X-3} {Y}V{Y-86}', '#8A5A3A', 4)


def new_york(v):
    v.cloud(90, 60, .8); v.sun(510, 66, 28)
    for i, (x, w, h) in enumerate(((0, 50, 120), (54, 42, 170), (100, 52, 140), (156, 44, 196), (330, 48, 150), (382, 44, 206), (430, 54, 136), (488, 42, 178), (534, 60, 128))): v.block(x, 284, w, h, ('#A9B4DC', '#C7AEDA', '#E0B7A8')[i % 3], .32, ('flat', 'step', 'flat', 'tilt')[i % 4], 26, 6)
    v.block(210, 284, 70, 206, '#D6B49A', .15, 'step', 46, 7); v.sea(286, '#7FB4D6'); a = v.a
    for x in (320, 540): a.add(f'<rect x="{OX+x}" y="{OY+212}" width="20" height="92" rx="5" fill="#C98F78"/>')
    a.line(f'M{OX+180} {OY+292}Q{OX+260} {OY+290} {OX+330} {OY+218}Q{OX+440} {OY+330} {OX+550} {OY+218}Q{OX+580} {OY+250} {OX+600} {OY+262}', '#A9745E', 5); a.add(f'<rect x="{OX+150}" y="{OY+288}" width="450" height="11" rx="5" fill="#A9745E"/>')


CITIES = [(los_angeles, GOLD, 'wide'), (london, MIST, 'grid'), (hong_kong, BLUE, 'wide'), (venice, GOLD, 'arch'), (japan, DUSK, 'wide'), (paris, BLUE, 'arch'), (hawaii, BLUE, 'open'), (munich, BLUE, 'grid'), (bangkok, GOLD, 'open'), (brazil, BLUE, 'open'),
          (moscow, MIST, 'arch'), (new_delhi, GOLD, 'arch'), (mexico, GOLD, 'arch'), (seoul, DUSK, 'wide'), (copenhagen, BLUE, 'grid'), (new_york, GOLD, 'grid')]


def window(city, sky, kind):
    a = Art(FW, FH)
    a.cast(rr(8, 8, FW - 16, OH + 56, 30), 3, 10, 9, .22)
    a.add(f'<g clip-path="{a.clip(rr(OX-4, OY-4, OW+8, OH+8, 14))}">')
    v = View(a, sky); city(v)
    a.add(f'<rect x="{OX}" y="{OY}" width="{OW}" height="{OH}" fill="{sky[1]}" opacity=".16"/>')
    # panes
    for x, w in ((60, 70), (150, 24), (400, 46)): a.add(f'<path d="{streak(OX+x, OY, w, OH, .45)}" fill="#fff" opacity=".13"/>')
    a.add(f'<path d="{rr(OX-4, OY-4, OW+8, OH+8, 14)}" fill="none" stroke="{SHADE}" stroke-width="20" opacity=".25" transform="translate(3 7)" filter="{a.blur(6, rr(OX-4, OY-4, OW+8, OH+8, 14), 20)}"/>')
    a.add('</g>')
    P = RAMP['panel']
    if kind == 'arch':
        cuts = ''
        for i in range(3):
            x = OX + 8 + i * 200; w = 184
            cuts += f'M{x} {OY+OH}H{x+w}V{OY+104}C{x+w} {OY+40} {x+w-40} {OY+6} {x+w/2} {OY+6}C{x+40} {OY+6} {x} {OY+40} {x} {OY+104}Z'
        d = rr(8, 8, FW - 16, OH + 52, 26) + cuts; a.vol(d, P, e=9, rule='evenodd', flat=.4, dark=.45, bounce=0)
    else:
        d = rr(8, 8, FW - 16, OH + 52, 26) + cut(OX, OY, OW, OH, 12); a.vol(d, P, e=9, rule='evenodd', flat=.4, dark=.45, bounce=0)
        bars = {'wide': [f'M{OX+OW/3} {OY}V{OY+OH}', f'M{OX+2*OW/3} {OY}V{OY+OH}'], 'grid': [f'M{OX+OW/4*i} {OY}V{OY+OH}' for i in (1, 2, 3)] + [f'M{OX} {OY+OH*.36}H{OX+OW}'], 'open': []}[kind]
        for b in bars: a.line(b, SHADE, 15, .16, 3, 'butt'); a.line(b, P[2], 15, 1, 0, 'butt'); a.line(b, P[1], 12, 1, 0, 'butt'); a.line(b, P[0], 5, 1, 0, 'butt')
    # sill
    s = rr(0, OH + 48, FW, 32, 13); a.cast(s, 0, 8, 6, .25); a.vol(s, P, e=7, flat=.6, bounce=0)
    return a


for f, sky, kind in CITIES: D['window-' + f.__name__.replace('_', '-')] = window(f, sky, kind)

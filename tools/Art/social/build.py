"""The signs of friends, sign-in and the copy in the cloud."""

from clay.files import ART
from clay.ui import Art, ellipse, poly, rrect

HOME = ART / 'social'
HOME.mkdir(exist_ok=True)


def heart(cx, cy, r):
    return (
        f'M{cx} {cy + r}C{cx - r * 0.5} {cy + r * 0.7} {cx - r * 1.1} {cy + r * 0.2} {cx - r * 1.1} {cy - r * 0.3}'
        f'C{cx - r * 1.1} {cy - r * 0.95} {cx - r * 0.25} {cy - r * 1.1} {cx} {cy - r * 0.5}'
        f'C{cx + r * 0.25} {cy - r * 1.1} {cx + r * 1.1} {cy - r * 0.95} {cx + r * 1.1} {cy - r * 0.3}'
        f'C{cx + r * 1.1} {cy + r * 0.2} {cx + r * 0.5} {cy + r * 0.7} {cx} {cy + r}Z'
    )


def face(art, cx, cy, size, colour):
    for side in (-1, 1):
        art.path(ellipse(cx + side * 34 * size, cy, 9 * size, 12 * size), colour)
        art.path(ellipse(cx + (side * 34 - 3) * size, cy - 4 * size, 3.4 * size), '#ffffff')
        art.path(ellipse(cx + side * 60 * size, cy + 20 * size, 16 * size, 9 * size), '#FF8FAE', 0.6, blur=2)
    art.stroke(f'M{cx - 16 * size} {cy + 17 * size}Q{cx} {cy + 36 * size} {cx + 16 * size} {cy + 17 * size}', colour, 6 * size)


def crown():
    art = Art(200, 170)
    art.clay(poly([(40, 132), (20, 46), (68, 82), (100, 26), (132, 82), (180, 46), (160, 132)], 7), 'honey', 9)
    art.clay(rrect(36, 114, 128, 30, 14), 'honey', 6)
    for x, y in ((22, 44), (100, 26), (178, 44)):
        art.clay(ellipse(x, y, 14), 'honey', 5, shadow=0.15)
    art.clay(ellipse(100, 92, 13, 15), 'tomato', 5, shadow=0.15)
    art.gloss(58, 94, 12, 5, turn=50)
    return art


def cloud():
    art = Art(400, 300)
    art.clay(
        'M104 254C20 254 8 142 88 126C84 40 208 8 250 86C304 62 346 104 330 140C400 160 386 254 304 254Z',
        'sea',
        20,
        fill=art.grad([(0.4, '#FFFFFF'), (1, '#D8F8FC')]),
        shade=0.3,
    )
    art.gloss(140, 84, 32, 13, turn=-36, opacity=0.9)
    face(art, 200, 170, 1.15, '#1C437F')
    return art


def computer():
    art = Art(400, 300)
    art.clay(rrect(62, 24, 276, 206, 34), 'plum', 14)
    art.clay(rrect(84, 44, 232, 160, 20), 'honey', 8, shadow=0)
    art.clay(poly([(54, 216), (346, 216), (380, 266), (20, 266)], 14), 'steel', 10)
    art.path(rrect(160, 240, 80, 12, 6), '#7D89A3', 0.55)
    art.gloss(122, 68, 24, 8, turn=-20)
    face(art, 200, 118, 1, '#8A4210')
    return art


def letter():
    art = Art(400, 300)
    body = rrect(36, 36, 328, 222, 34)
    art.clay(body, 'rose', 16)
    art.open(clip=body)
    art.stroke('M44 252L166 140M356 252L234 140', '#B83A70', 6, 0.35)
    art.clay(poly([(10, 20), (390, 20), (200, 184)], 26), 'steel', 10)
    art.close()
    art.clay(heart(200, 158, 52), 'tomato', 10)
    art.gloss(172, 130, 13, 7, turn=-40)
    return art


for draw in (crown, cloud, computer, letter):
    draw().save(HOME / f'{draw.__name__}.svg')

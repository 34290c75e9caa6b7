"""The full moon bistro: the soda boat of Paris as a ghost ship."""

import sys

from clay.food import Food, save_restaurant
from clay.outlines import el
from food.haunted import GHOST, PUMPKIN, SLIME, bat, face, pumpkin

TIMBER = ('#A886D8', '#62418E', '#2E1A56')
MOON = ('#FFFBD2', '#FFE27A', '#F0A63A')
FOG = ('#F2FFD0', '#B4E858', '#5C9C2C')
D = {}


def torn(side, low=-142):
    """A sail that many storms have gnawed at."""
    hem = ''.join(f'L{side * x} {low + dy}' for x, dy in ((96, 4), (88, -14), (72, 8), (60, -12), (44, 6), (30, -16), (8, 0)))
    return f'M{side * 8} -318Q{side * 96} -250 {side * 118} {low}{hem}Z'


def boat():
    """About its keel; the glasses stand in it."""
    a = Food(720, 760)
    a.pipe('M0 -10V-330', TIMBER, 12)
    for side, c in ((-1, GHOST), (1, PUMPKIN)):
        sail = torn(side)
        a.cast(sail, 3, 5, 5, 0.3)
        a.vol(sail, c, edge=8, flat=0.7, bounce=0)
    a.ball(52, -196, 24, MOON)
    a.flat(el(62, -202, 19), PUMPKIN[1])
    face(a, -50, -196, 30)
    a.vol('M0 -332L52 -344L38 -352L52 -364L0 -366Z', SLIME, edge=4)
    a.ball(0, -330, 8, MOON)
    bat(a, 96, -300, 28)
    a.vol(el(0, -66, 160, 22), TIMBER, edge=6)
    a.hole(el(0, -64, 146, 16), TIMBER, edge=9)
    return a


def hull():
    a = Food(620, 420)
    edge = 'M-180 -78Q0 -28 180 -78Q162 14 100 20H-100Q-162 14 -180 -78Z'
    a.cast(edge, 0, -2, 3, 0.3)

    def planks(a):
        [a.line(f'M-186 {y}Q0 {y + 44} 186 {y}', '#22124A', 3.4, 0.6) for y in (-58, -38, -18)]
        a.flat('M-180 -2Q0 26 180 -2V40H-180Z', SLIME[1], 0.95)

    a.vol(edge, TIMBER, edge=10, flat=0.6, inner=planks)
    a.pipe('M-178 -77Q0 -28 178 -77', 'trim', 9)
    for x in (-96, 96):
        a.vol(el(x, -28, 15), MOON, edge=4)
        a.flat(el(x, -28, 8), '#FFF9C8')
    pumpkin(a, 0, -16, 25)
    return a


def fog():
    a = Food(620, 420)
    for y, c, o in ((-22, ('#E4D6FF', '#A98ADC', '#6644A0'), 0), (-6, FOG, 22)):
        d = (
            f'M-176 {y + 18}'
            + ''.join(
                f'Q{-165 + i * 44 + o * 0.5} {y - 14} {-154 + i * 44 + o * 0.5} {y + 2}T{-132 + i * 44 + o * 0.5} {y + 4}' for i in range(7)
            )
            + f'L176 {y + 18}Z'
        )
        a.clay(d, c, soft=5)
    return a


D.update({'boat': boat(), 'hull': hull(), 'waves': fog()})

save_restaurant('729-full-moon-bistro', D, sys.argv[1:])

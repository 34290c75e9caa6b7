"""Windows on the streets of the events: each house sees a neighbour, in the season and the light of its street."""

from kitchen.windows import BLUE, GOLD, D, by_moon, window

# A street's air, its ground from afar to near, and what grows before the houses


def blossom(v):
    v.sun(478, 62, 28)
    v.cloud(120, 56, 0.8)
    v.skyline(250, 40, 110, 0.5)
    v.hill((246, 226, 250, 222, 244), '#A8DC88', 0.12)
    v.stand(('map/house-gable-2', 40, 284, 96, 0.16), ('map/house-mansard-2', 566, 284, 110, 0.16))
    v.hill((284, 278, 286, 279, 284), '#8CD874')


def vineyard(v):
    v.sun(96, 76, 32)
    v.cloud(470, 58, 0.8)
    v.hill((206, 176, 212, 170, 200), '#A898D4', 0.3)
    v.stand(('prop-castle-stone', 500, 226, 150, 0.28))
    v.hill((236, 214, 244, 220, 232), '#B4CC68', 0.12)
    v.stand(*[('map/tree-cypress', x, 262, 40, 0.14) for x in (30, 72, 548, 584)])
    v.hill((272, 262, 276, 264, 270), '#A4C458')


def palms(v):
    v.sun(500, 62, 30)
    v.cloud(110, 60, 0.8)
    v.stand(('landmark/hawaii', 130, 226, 250, 0.2), ('map/hill-green', 520, 230, 220, 0.16))
    v.sea(214, '#38C0E0')
    v.stand(('map/boat-sail', 60, 256, 60), ('map/islet', 552, 252, 90))
    v.hill((278, 270, 280, 271, 276), '#FFE4A8')


def lanterns(v):
    v.sun(300, 190, 60, '#FFE6A0')
    v.hill((196, 168, 214, 170, 190), '#B878C8', 0.3)
    v.stand(('landmark/japan', 500, 236, 130, 0.3))
    v.sea(226, '#D0789C')
    v.stand(
        ('map/boat-junk', 70, 268, 120, 0.1),
        *[
            ('prop-sky-lantern', x, y, w)
            for x, y, w in ((44, 132, 44), (128, 84, 34), (212, 58, 28), (430, 66, 34), (520, 110, 46), (572, 52, 30))
        ],
    )
    v.hill((282, 276, 282, 277, 282), '#8C5CA8')


def maples(v):
    v.cloud(90, 56, 0.8)
    v.sun(420, 66, 30)
    v.peak(120, 250, 170, 140, '#8C84C0', 0.25)
    v.peak(470, 250, 190, 160, '#8C84C0', 0.25)
    v.hill((236, 216, 240, 214, 232), '#EE9C54', 0.12)
    v.stand(
        *[
            (name, x, 270, w, 0.1)
            for name, x, w in (
                ('map/tree-fir', 30, 70),
                ('prop-tree-gold', 108, 130),
                ('prop-tree-amber', 500, 130),
                ('map/tree-fir', 576, 74),
            )
        ]
    )
    v.hill((276, 268, 278, 269, 274), '#E8B850')


def snow(v):
    v.peak(90, 250, 170, 150, '#7C94E0', 0.2)
    v.peak(500, 250, 200, 180, '#7C94E0', 0.2)
    v.cloud(320, 52, 0.7)
    v.hill((246, 226, 248, 224, 242), '#DCE8FC', 0.1)
    v.stand(*[('map/tree-fir-snow', x, 274, w, 0.08) for x, w in ((36, 70), (100, 54), (520, 60), (574, 74))])
    v.hill((280, 274, 282, 275, 280), '#FFFFFF')


def city(v):
    by_moon(v)
    v.skyline(284, 110, 236, 0.3)
    v.stand(('map/firework-1', 90, 120, 110), ('map/firework-2', 520, 104, 90))
    v.skyline(292, 50, 120, 0.08)
    v.hill((290, 286, 290, 286, 290), '#5C4C9C')


def hearts(v):
    v.sun(110, 66, 28)
    v.cloud(480, 58, 0.8)
    v.hill((230, 204, 236, 200, 226), '#F0A4D4', 0.2)
    v.stand(('prop-castle-rose', 130, 246, 150, 0.18), ('landmark/sight-ferris-wheel', 490, 250, 170, 0.2))
    v.hill((266, 254, 270, 256, 264), '#9CE4C0')


def lake(v):
    v.rainbow(300, 300, 250)
    v.cloud(70, 66, 0.8)
    v.cloud(540, 90, 0.7)
    v.peak(110, 236, 170, 110, '#6C98CC', 0.2)
    v.peak(500, 236, 190, 130, '#6C98CC', 0.2)
    v.sea(228, '#48B4E4')
    v.stand(('map/boat-sail', 66, 268, 66), ('map/boat-sail', 556, 262, 52))
    v.hill((282, 274, 284, 275, 280), '#8CD468')


def farm(v):
    v.sun(500, 64, 32)
    v.cloud(110, 56, 0.8)
    v.hill((232, 206, 236, 204, 228), '#C4DC64', 0.12)
    v.stand(('prop-windmill', 90, 262, 150, 0.1), ('prop-windmill', 540, 258, 116, 0.16))
    v.hill((272, 262, 274, 263, 270), '#90D45C')


def canyon(v):
    v.sun(300, 150, 46, '#FFF0B0')
    v.cloud(430, 54, 0.6)
    v.stand(('prop-mesa-wide', 96, 258, 260, 0.3), ('prop-mesa-tall', 520, 258, 240, 0.24))
    v.hill((256, 248, 260, 249, 254), '#F0A868', 0.1)
    v.hill((282, 276, 284, 277, 282), '#FFC888')


EVENING, PINK, NIGHT = ('#A05CC0', '#FFC08C'), ('#B49CF0', '#FFE0E8'), ('#141C58', '#3C78C0')
SKIES = {
    blossom: BLUE,
    vineyard: GOLD,
    palms: BLUE,
    lanterns: EVENING,
    maples: ('#5CBCD4', '#FFF0CC'),
    snow: ('#5C88E0', '#D4E6FF'),
    city: NIGHT,
    hearts: PINK,
    lake: ('#3C94E6', '#D8F2FF'),
    farm: BLUE,
    canyon: ('#6C90E4', '#FFD4A0'),
}
TREE, VINE, PALM, PINE, MAPLE, HEART, OAK, CACTUS = (
    ('prop-tree-blossom', 214),
    ('prop-vine', 130),
    ('map/tree-palm', 170),
    ('map/tree-cloud-pine', 150),
    ('prop-tree-maple', 200),
    ('prop-heart-tree-red', 150),
    ('prop-tree-green', 180),
    ('prop-cactus', 100),
)
BAMBOO, LAMP, HEDGE, BALLOONS, APPLE = (
    ('map/tree-bamboo', 90),
    ('map/street-lamp', 56),
    ('map/street-hedge', 120),
    ('prop-balloons-heart', 110),
    ('prop-tree-apple', 180),
)

# By room: its street, and for each look the frame, the neighbour opposite and its width, what stands left and right of that
HOUSES = {
    'blossom': (
        blossom,
        {
            2: ('open', 'hot-dog', 236, TREE, TREE),
            3: ('wide', 'barbecue', 250, TREE, ('map/cart-2', 120)),
            4: ('grid', 'coffee', 240, TREE, TREE),
        },
    ),
    'vineyard': (
        vineyard,
        {
            1: ('open', 'pizza', 250, ('prop-barrel-grapes', 120), VINE),
            2: ('grid', 'french', 250, VINE, ('prop-barrel-plain', 90)),
            3: ('arch', 'black-forest', 250, VINE, VINE),
            4: ('wide', 'saloon', 250, ('prop-sunflowers', 130), ('prop-barrel-grapes', 120)),
        },
    ),
    'palm-bay': (
        palms,
        {
            1: ('arch', 'coffee', 240, PALM, PALM),
            2: ('open', 'seaside', 260, PALM, ('prop-surfboards', 90)),
            3: ('wide', 'cake', 240, ('map/beach-parasol-1', 130), PALM),
            4: ('grid', 'thai', 250, ('map/beach-parasol-2', 130), PALM),
        },
    ),
    'lanterns': (
        lanterns,
        {
            1: ('open', 'noodles-night', 250, PINE, BAMBOO),
            2: ('wide', 'beach-night', 250, BAMBOO, PINE),
            3: ('grid', 'satay-night', 250, ('map/cart-1', 120), PINE),
            4: ('arch', 'sausage-tent-night', 250, PINE, PINE),
        },
    ),
    'forest': (
        maples,
        {
            2: ('arch', 'balloon-car', 220, MAPLE, ('prop-leaf-pile', 130)),
            3: ('grid', 'russian', 250, ('prop-fox', 90), MAPLE),
            4: ('wide', 'hunter', 250, MAPLE, ('prop-tent-teal', 140)),
        },
    ),
    'winter': (snow, {3: ('arch', 'wurst-haus', 240, ('prop-snowman', 110), ('prop-festive-fir', 140))}),
    'city-lights': (
        city,
        {
            1: ('wide', 'hot-dog-night', 240, HEDGE, LAMP),
            2: ('open', 'cake-night', 240, LAMP, LAMP),
            3: ('arch', 'coffee-night', 240, LAMP, ('map/cart-1', 120)),
            4: ('grid', 'sushi-night', 250, LAMP, HEDGE),
        },
    ),
    'park': (
        hearts,
        {
            1: ('arch', 'dessert', 240, HEART, BALLOONS),
            2: ('wide', 'valentine', 240, ('prop-lollipop-sea', 100), HEART),
            3: ('open', 'candy', 240, ('prop-rose-arch', 140), HEART),
            4: ('grid', 'dessert', 240, BALLOONS, HEART),
        },
    ),
    'lake': (
        lake,
        {
            1: ('wide', 'tea-room', 240, OAK, ('prop-picnic', 130)),
            2: ('arch', 'coffee', 240, OAK, OAK),
            3: ('open', 'barbecue', 250, ('prop-tent-orange', 150), OAK),
            4: ('grid', 'saloon', 250, ('map/tree-fir', 120), OAK),
        },
    ),
    'farm': (
        farm,
        {
            2: ('arch', 'farm', 250, ('prop-bunny', 100), APPLE),
            3: ('wide', 'carnival', 250, ('prop-sheep', 110), APPLE),
            4: ('open', 'ice-cream', 240, ('prop-sunflowers', 130), ('prop-hay', 100)),
        },
    ),
    'canyon': (
        canyon,
        {
            1: ('open', 'cantina', 250, CACTUS, ('prop-wagon', 150)),
            2: ('arch', 'hunter', 250, ('prop-water-tower', 130), CACTUS),
            3: ('grid', 'black-forest', 250, ('prop-campfire', 100), CACTUS),
            4: ('wide', 'saloon', 250, ('prop-windpump', 130), CACTUS),
        },
    ),
}


def outlook(street, frame, neighbour, width, left, right):
    aside = 75 * (frame == 'grid')  # else its middle bar cuts the house in two

    def draw(v):
        street(v)
        v.stand(
            (left[0], 76 - aside * 0.6, 316, left[1], 0.13),
            ('~' + right[0], 524 - aside * 0.4, 316, right[1], 0.13),
            ('building-' + neighbour, 300 - aside, 312, width, 0.2),
        )

    return draw


for room, (street, looks) in HOUSES.items():
    for look, (frame, *things) in looks.items():
        D[f'window-{room}-{look}'] = window(outlook(street, frame, *things), SKIES[street], frame)

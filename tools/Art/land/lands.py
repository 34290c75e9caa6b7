"""The five lands, described as cities are. What they have besides:

restaurant      the building at the start of the path
card            the left edge of the part that its postcard shows
levels, branch  how many levels; the level that a side path leaves from, its levels, and its way counted from there
chests          levels with a chest beside them
sprinkles       colours strewn over the ground
lake            colours of the pools where they are not the sea's
trains          on the rails
weather         what falls everywhere
trails          roads without a middle line
extras          also say what they stand `on` (square or hill), the level that brings them to life (`opens`) and how they move (`motion`)
"""


ALOFT = 2250  # over buttons and weather, under the bubbles with prizes


def prop(name, x, y, w, **more):
    return dict(src='../event/prop-' + name, x=x, y=y, w=w, h=w * 0.85, **more)


def thing(name, x, y, w, high=0.8, **more):
    return dict(src=name, x=x, y=y, w=w, h=w * high, **more)


def windmill(x, y, w, **more):
    """Its sails turn: they are a drawing of their own, in front of the tower."""
    return [
        prop('windmill-tower', x, y, w, **more),
        dict(src='../event/prop-sails', x=x, y=round(y - w * 0.717), w=round(w * 1.06), h=1, motion='turn', order=y + 1, foot=191, block=False),
    ]


def windpump(x, y, w, **more):
    return [
        prop('windpump', x, y, w, **more),
        dict(src='../event/prop-blades', x=x, y=round(y - w * 1.617), w=round(w * 0.86), h=1, motion='turn', order=y + 1, foot=115, block=False),
    ]


def clouds(*places):
    return [dict(src=f'cloud-{1 + i % 2}', x=x, y=y, w=480 - 50 * (i % 3), order=ALOFT, block=False, foot=0) for i, (x, y) in enumerate(places)]


def shore(*dents, left=1660):
    """Land down to the sea along the lower edge."""
    return [[-300, -200], [1500, -260], [3000, -220], [4500, -260], [6300, -200], [6380, 800], [6300, left], *[[x, y] for x, y in dents], [-300, left], [-380, 700]]


CHRISTMAS = dict(
    restaurant='gingerbread',
    card=1960,
    levels=45,
    chests=[10, 20, 30, 40],
    climate='cold',
    weather='event/weather-snow',
    beach=40,
    land=[
        [[-300, -200], [1065, -260], [1880, -200], [2000, 300], [1900, 700], [1960, 1150], [1900, 1560], [1500, 1690], [746, 1650], [300, 1700], [-300, 1660]],
        [[2380, -200], [4065, -260], [6300, -200], [6350, 800], [6300, 1660], [5500, 1690], [4165, 1640], [3030, 1690], [2440, 1570], [2340, 1150], [2280, 700], [2400, 300]],
    ],
    path=[[520, 1250], [900, 1340], [1300, 1210], [1350, 920], [1050, 760], [1100, 540], [1500, 500], [1850, 720], [2250, 800], [2600, 1060], [2750, 1320], [3150, 1340], [3300, 1050], [3300, 740], [3600, 540], [3950, 660], [4050, 1000], [4300, 1310], [4700, 1310], [4850, 1000], [4950, 700], [5300, 620], [5520, 860], [5620, 1180]],
    rails=[[[-900, 1540], [1000, 1540], [3000, 1540], [5000, 1540], [6900, 1540]]],
    trains=['steam-train tomato leaf gifts'],
    pools=[[4470, 800, 190, 76]],
    lake=dict(sea=('#E8FAFF', '#B8E8FA', '#8CC8EC'), shoal='#F4FDFF', sand=('#FFFFFF', '#F4F8FF', '#C8D8F4'), wet='#A8BCE4'),
    colours=dict(
        grass=('#FFFFFF', '#EAF2FF', '#C4D6F6'), bank=('#A8BEE8', '#7C92C8'), sea=('#8CD8F4', '#58ACE4', '#4484CC'), shoal='#C8F0FC', sand=('#FFFFFF', '#EEF2FF', '#C4CEEC'),
        path=('#FFF4E2', '#FBDDB8', '#E0AE84'), kerb='#D0504C', pave=('#FFFFFF', '#F4F8FF', '#A8BCE8'), road=('#E4ECFF', '#CCD8F6', '#A4B4E0'),
    ),
    quarters=[
        dict(at=[3640, 1010, 250, 320], ground='stones', colour=('#FBEEE6', '#EBD8D4', '#C0A4B4')),
        dict(at=[560, 620, 420, 190], ground='stones', colour=('#F6F4FF', '#E0E2F6', '#B4BCE0'), blocks=150, plants={}),
        dict(at=[2860, 960, 330, 160], ground='stones', colour=('#F6F4FF', '#E0E2F6', '#B4BCE0'), blocks=150, plants={}),
        dict(at=[5860, 560, 260, 200], ground='stones', colour=('#F6F4FF', '#E0E2F6', '#B4BCE0'), blocks=150, plants={}),
        dict(at=[4480, 470, 330, 110], ground='stones', colour=('#F6F4FF', '#E0E2F6', '#B4BCE0'), blocks=140, plants={}),
    ],
    houses={'snug wood tomato': 3, 'snug cream leaf tile': 2, 'snug coral navy': 2, 'snug sky tomato navy': 2, 'izba tomato white': 1, 'izba teal white': 1},
    rows=2,
    built=0.95,
    slabs=False,
    plants={'tree-fir-snow': 9, '../event/prop-festive-fir': 1},
    undergrowth={'bush-snow': 5, 'tree-fir-snow': 2, '../event/prop-gifts': 1},
    street={'../event/prop-cane': 3, 'street-lamp': 4, 'snowman': 1, 'stall tomato honey': 1, 'stall leaf tomato': 1},
    density=0.62,
    plant_room=1.25,
    sea_things={'boat-fisher': 1, 'buoy': 1},
    extras=[
        prop('festive-fir', 1640, 1290, 430, on='square', opens=5),
        prop('gifts', 1240, 1060, 210),
        prop('castle-ice', 2850, 700, 620, on='hill', opens=15),
        thing('ice-rink', 3670, 1010, 400, 0.8, on='square', opens=25),
        prop('snowman', 3500, 1290, 210),
        prop('festive-fir', 5210, 1200, 380, on='square', opens=35),
        thing('belfry spire frost navy', 4480, 1130, 250, 1.2, on='square'),
        *[thing(f'ridge frost snow {i % 2}', x, 280 - 40 * (i % 2), w, 0.42) for i, (x, w) in enumerate([(260, 900), (1100, 800), (1620, 620), (2760, 760), (3560, 900), (4380, 880), (5200, 900), (5920, 860)])],
        dict(src='boat-fisher', x=2160, y=1690, w=170, block=False),
        *clouds((700, 90), (2200, 70), (3900, 100), (5300, 80)),
    ],
)

VALENTINE = dict(
    restaurant='valentine',
    card=3330,
    levels=30,
    climate='mild',
    weather='event/weather-heart',
    beach=46,
    land=[shore([5500, 1680], [4600, 1610], [3700, 1690], [2800, 1600], [1900, 1680], [1000, 1620], [300, 1680], left=1600)],
    path=[[520, 1200], [950, 1320], [1350, 1130], [1550, 780], [1950, 640], [2300, 850], [2550, 1250], [3000, 1380], [3450, 1250], [3700, 850], [4050, 640], [4450, 780], [4650, 1130], [5100, 1330], [5600, 1160]],
    pools=[[[3000, 640], [3120, 520], [3290, 540], [3340, 700], [3200, 900], [3000, 1070], [2800, 900], [2660, 700], [2710, 540], [2880, 520]]],
    colours=dict(
        grass=('#DCF8B8', '#B2E898', '#84CC8C'), sea=('#A8E4F8', '#7CC8F0', '#6C9CE4'), sand=('#FFF6F8', '#FFE2EA', '#F4BCCC'), wet='#E090AC',
        path=('#FFF8FA', '#FFE0EA', '#F2A8C2'), kerb='#D8508C', pave=('#FFF2F6', '#FBD8E4', '#DC98B4'), road=('#FFE8F0', '#F6C8DA', '#DC98B8'),
    ),
    roads=[[[1550, 780], [1250, 560], [900, 520], [-300, 560]], [[4450, 780], [4900, 560], [5500, 520], [6300, 560]]],
    quarters=[
        dict(at=[1950, 1120, 300, 330], ground='stones', colour=('#FFF4F8', '#FFDCE8', '#F0A8C4')),
        dict(at=[900, 800, 260, 120], ground='field', colour=('#FFC0D4', '#F78CAE', '#E2618C'), houses={}, plants={}, undergrowth={}),
        dict(at=[2480, 1540, 330, 70], ground='field', colour=('#FFD8E6', '#FFB0CA', '#F088AC'), houses={}, plants={}, undergrowth={}),
        dict(at=[4160, 1500, 360, 90], ground='field', colour=('#FFB4B4', '#FF8088', '#DC5468'), houses={}, plants={}, undergrowth={}),
        dict(at=[5760, 1480, 260, 90], ground='field', colour=('#E4CCFF', '#C49CEE', '#9C6CD0'), houses={}, plants={}, undergrowth={}),
    ],
    houses={'gabled pink curved 2': 3, 'gabled white rose 2': 2, 'gabled peach wine 2': 2, 'gabled lav curved 2': 2, 'gabled coral white 2': 1},
    rows=2,
    built=0.85,
    house_scale=0.86,
    plants={'../event/prop-heart-tree-rose': 2, '../event/prop-heart-tree-pink': 3, '../event/prop-heart-tree-red': 1, '../event/prop-tree-blossom': 2, 'crown tree white': 2},
    undergrowth={'bush-rose': 3, 'rose-bed rose white': 2, 'rose-bed tomato pink': 1, '../event/prop-tulips-cool': 1, 'flowers': 1},
    street={'street-lamp': 4, '../event/prop-balloons-heart': 1, 'street-bench': 2, 'stall rose tomato': 2, 'street-hedge': 1},
    density=0.52,
    plant_room=1.4,
    sea_things={'boat-sail': 1, 'boat-row': 1},
    extras=[
        prop('carousel', 1950, 1230, 480, on='square'),
        prop('castle-rose', 5180, 920, 680, on='hill'),
        prop('rose-arch', 4200, 1290, 280, on='square'),
        thing('../landmark/sight-fountain', 4010, 1010, 340, on='square'),
        prop('rose-arch', 1180, 1010, 230),
        dict(src='boat-gondola', x=3000, y=800, w=230, block=False),
        dict(src='boat-row', x=3180, y=640, w=110, block=False),
        dict(src='balloon', x=2420, y=560, w=200, h=300, order=ALOFT, motion='drift', foot=0, block=False),
        dict(src='balloon', x=4700, y=430, w=160, h=240, order=ALOFT, motion='drift', foot=0, block=False),
        dict(src='boat-sail', x=1500, y=1775, w=150, block=False),
        dict(src='boat-sail', x=4100, y=1780, w=130, block=False),
        *clouds((1500, 90), (3300, 110), (5600, 80)),
    ],
)

WILD_WEST = dict(
    restaurant='saloon',
    card=900,
    levels=45,
    branch={'from': 29, 'levels': 3, 'way': [[60, 200], [240, 350], [420, 400]]},
    chests=[42],
    climate='dry',
    trails=True,
    beach=44,
    land=[
        [[-300, -200], [1880, -260], [3510, -200], [3630, 300], [3530, 700], [3590, 1150], [3520, 1560], [3000, 1690], [2256, 1640], [1316, 1690], [300, 1650], [-300, 1690]],
        [[4010, -200], [4880, -260], [6300, -200], [6350, 800], [6300, 1670], [5500, 1690], [4660, 1650], [4080, 1560], [3970, 1150], [3910, 700], [4030, 300]],
    ],
    path=[[520, 820], [850, 860], [1000, 1130], [1280, 1330], [1620, 1260], [1700, 950], [1880, 660], [2250, 580], [2500, 800], [2480, 1110], [2720, 1330], [3080, 1270], [3250, 1020], [3600, 980], [4050, 960], [4250, 700], [4580, 590], [4850, 780], [4820, 1080], [5020, 1320], [5380, 1270], [5440, 1020], [5660, 860]],
    rails=[[[-900, 1540], [1000, 1540], [3000, 1540], [5000, 1540], [6900, 1540]]],
    trains=['steam-train wine honey'],
    pools=[[760, 1140, 150, 62], [2960, 905, 200, 66]],
    colours=dict(
        grass=('#FFE6AC', '#F9C680', '#E09A5C'), bank=('#D87C4C', '#9C4C40'), sand=('#FFE8C0', '#F2BC84', '#D08858'), wet='#B0644C', sea=('#7CE4D8', '#34B8C8', '#2484B0'),
        path=('#FFFBF0', '#FFEBCC', '#F0C496'), kerb='#A04C38', pave=('#F8DCB0', '#E8BC8C', '#A8704C'), road=('#F0C090', '#DC9C6C', '#B0684C'),
    ),
    roads=[[[-300, 560], [500, 500], [1100, 450], [1500, 440], [2250, 450], [3420, 470]], [[4120, 470], [4900, 450], [5600, 470], [6400, 520]], [[1290, 440], [1310, 760], [1300, 1330]]],
    quarters=[
        dict(at=[1310, 950, 290, 280], ground='stones', colour=('#FFE0B0', '#EEB888', '#B87850'), blocks=165, plants={}, undergrowth={'../event/prop-barrel-plain': 2, '../event/prop-hay': 1}),
        dict(at=[2180, 960, 265, 290], ground='sand', colour=('#F8AC74', '#E48450', '#BC5840')),
        dict(at=[2960, 880, 330, 230], ground='grass', colour=('#E8E498', '#C4D074', '#90AC54'), houses={}, plants={'tree-palm': 2, 'tree-acacia': 1}, undergrowth={'../event/prop-prickly-pear': 2, 'grass-tuft': 2}),
        dict(at=[4520, 940, 230, 250], ground='stones', colour=('#FFE0B0', '#EEB888', '#B87850'), houses={}, plants={}, undergrowth={}),
        dict(at=[5170, 1010, 230, 210], ground='sand', colour=('#F8AC74', '#E48450', '#BC5840')),
        dict(at=[360, 1340, 330, 110], ground='field', colour=('#E4EC8C', '#B4C860', '#E8C870'), houses={}, plants={}, undergrowth={}),
        dict(at=[5800, 1350, 250, 120], ground='field', colour=('#E4EC8C', '#B4C860', '#E8C870'), houses={}, plants={}, undergrowth={}),
        dict(at=[1900, 1450, 330, 60], ground='field', colour=('#FFE08C', '#F0B850', '#E89848'), houses={}, plants={}, undergrowth={}),
        dict(at=[4240, 1470, 200, 60], ground='field', colour=('#FFE08C', '#F0B850', '#E89848'), houses={}, plants={}, undergrowth={}),
    ],
    houses={'../event/prop-frontier-house-red': 3, '../event/prop-frontier-house-teal': 3, '../event/prop-frontier-house-gold': 3, 'adobe peach': 1, 'adobe sandstone': 1},
    rows=1,
    built=0.95,
    house_scale=0.78,
    plants={'../event/prop-cactus': 5, '../event/prop-prickly-pear': 3, 'tree-acacia': 3, 'rock-red': 1},
    undergrowth={'bush-agave': 3, 'rock-red': 3, 'grass-tuft': 2, '../event/prop-prickly-pear': 2},
    street={'../event/prop-barrel-plain': 2, '../event/prop-hay': 2, 'stall wine honey': 1, 'street-lamp': 2},
    density=1,
    plant_room=1.2,
    sea_things={'boat-row': 1},
    extras=[
        # The back of the land: far rocks, then near ones
        *[prop(f'mesa-{kind}', x, 268, w) for kind, x, w in [('tall', 420, 460), ('wide', 1240, 560), ('tall', 1860, 430), ('wide', 2460, 520), ('tall', 3040, 460), ('tall', 4560, 460), ('wide', 5080, 520), ('tall', 5640, 460)]],
        *[prop(name, x, 350, w) for name, x, w in [('mesa-wide', 110, 640), ('rock-arch', 830, 600), ('mesa-tall', 1540, 520), ('mesa-wide', 2130, 560), ('rock-arch', 2760, 580), ('mesa-tall', 3330, 400), ('mesa-wide', 4250, 520), ('rock-arch', 4830, 560), ('mesa-wide', 5360, 560), ('mesa-tall', 5900, 540)]],
        prop('rock-arch', 2960, 860, 470),
        thing('tree-palm', 2760, 985, 150, 1.2), thing('tree-palm', 3170, 975, 140, 1.2),
        prop('campfire', 2180, 1010, 150),
        prop('wagon', 2030, 890, 200), prop('wagon', 2330, 900, 200, flip=True), prop('tent-orange', 2060, 1130, 170), prop('tent-teal', 2310, 1140, 170, flip=True),
        *[prop(f'frontier-house-{c}', x, y, 196) for c, x, y in [
            ('gold', 1090, 428), ('teal', 1440, 424), ('red', 1600, 420), ('teal', 2330, 424), ('gold', 2490, 426), ('red', 3120, 434), ('gold', 4330, 436), ('teal', 4490, 430), ('red', 5140, 424), ('gold', 5300, 428), ('teal', 5460, 436),
            ('teal', 4440, 850), ('red', 4620, 850), ('gold', 4640, 1040)]],
        *windpump(2650, 590, 150),
        *windpump(3390, 840, 150),
        *windpump(5720, 700, 160),
        prop('water-tower', 4490, 1060, 140),
        prop('water-tower', 690, 1490, 150),
        prop('water-tower', 4780, 1480, 140),
        thing('mine canyon', 5170, 1080, 340, 0.76),
        prop('wagon', 5210, 1210, 150),
        thing('corral wood', 360, 1360, 440, 0.4),
        thing('corral wood', 5800, 1370, 400, 0.4),
        prop('wagon', 3300, 1420, 210),
        prop('wagon', 850, 1420, 190),
        prop('hay', 1760, 1470, 110), prop('hay', 1900, 1490, 120), prop('hay', 2050, 1470, 110), prop('hay', 4190, 1490, 110), prop('hay', 4310, 1480, 100),
        dict(src='boat-row', x=3770, y=1250, w=120, block=False),
        dict(src='balloon', x=1880, y=420, w=150, h=230, order=ALOFT, motion='drift', foot=0, block=False),
        dict(src='balloon', x=4700, y=330, w=130, h=200, order=ALOFT, motion='drift', foot=0, block=False),
        *clouds((1300, 70), (3700, 100), (5500, 70)),
    ],
)

EASTER = dict(
    restaurant='easter',
    card=1750,
    trails=True,
    levels=45,
    branch={'from': 29, 'levels': 3, 'way': [[200, -70], [380, -220], [420, -420]]},
    climate='warm',
    weather='event/weather-petal',
    beach=46,
    land=[shore([5500, 1680], [4600, 1610], [3700, 1690], [2800, 1600], [1900, 1680], [1000, 1620], [300, 1680], left=1600)],
    path=[[520, 1260], [900, 1350], [1250, 1200], [1300, 850], [1500, 600], [1880, 620], [2050, 920], [2200, 1260], [2600, 1360], [2900, 1150], [2950, 800], [3200, 580], [3600, 620], [3780, 930], [3850, 1260], [4250, 1370], [4600, 1200], [4680, 860], [4900, 620], [5280, 640], [5480, 900], [5620, 1200]],
    pools=[[2480, 780, 250, 96], [5060, 1290, 210, 84]],
    colours=dict(grass=('#DCF79C', '#B0E678', '#7CCB66'), pave=('#FFF8E8', '#F8E6C6', '#D8B488'), path=('#FFFBEE', '#FFEBC8', '#F0C894'), kerb='#C88C5C', road=('#FBEAC8', '#EED2A0', '#CBA070')),
    roads=[[[1300, 850], [1000, 660], [560, 640], [-300, 700]], [[5480, 900], [5800, 780], [6400, 760]], [[3200, 580], [2900, 420], [2300, 400], [1880, 620]]],
    quarters=[
        dict(at=[340, 880, 330, 130], ground='field', colour=('#FFB494', '#FF7C64', '#DC4E48'), houses={}, plants={}, undergrowth={}),
        dict(at=[1680, 1000, 220, 130], ground='field', colour=('#FFD0E0', '#FF9CBE', '#EA6C98'), houses={}, plants={}, undergrowth={}),
        dict(at=[3330, 880, 260, 110], ground='field', colour=('#E4CCFF', '#C49CEE', '#9C6CD0'), houses={}, plants={}, undergrowth={}),
        dict(at=[1750, 1510, 380, 76], ground='field', colour=('#FFF0A8', '#FFD358', '#F0A838'), houses={}, plants={}, undergrowth={}),
        dict(at=[3300, 1510, 330, 80], ground='field', colour=('#FFD0E0', '#FF9CBE', '#EA6C98'), houses={}, plants={}, undergrowth={}),
        dict(at=[4260, 560, 270, 130], ground='field', colour=('#FFF0A8', '#FFD358', '#F0A838'), houses={}, plants={}, undergrowth={}),
        dict(at=[5820, 1480, 240, 90], ground='field', colour=('#E4CCFF', '#C49CEE', '#9C6CD0'), houses={}, plants={}, undergrowth={}),
    ],
    houses={'house-cottage-1': 2, 'house-cottage-2': 2, 'house-cottage-3': 2, 'timbered leaf white': 1, 'timbered tile cream': 2, 'chalet leaf honey': 1},
    rows=1,
    built=0.7,
    house_scale=0.9,
    plants={'../event/prop-tree-blossom': 3, '../event/prop-tree-green': 3, '../event/prop-tree-apple': 1, '../event/prop-tree-floss': 2, 'crown lime': 1},
    undergrowth={'../event/prop-tulips-warm': 2, '../event/prop-tulips-cool': 2, 'bush': 2, 'rose-bed honey white': 1, 'rose-bed rose plum': 1, '../event/prop-painted-egg-rose': 1, '../event/prop-painted-egg-sea': 1, '../event/prop-painted-egg-honey': 1},
    street={'../event/prop-bunny': 2, '../event/prop-painted-egg-rose': 1, '../event/prop-painted-egg-plum': 1, '../event/prop-hen': 2, 'street-bench': 1, 'stall leaf honey': 1},
    density=0.5,
    plant_room=1.4,
    sea_things={'boat-sail': 1, 'boat-row': 1},
    extras=[
        *windmill(760, 860, 400, on='hill'),
        prop('bunny', 1680, 1270, 290, on='hill'),
        prop('painted-egg-plum', 3340, 1230, 300, on='hill'),
        prop('painted-egg-honey', 3170, 1290, 170),
        prop('painted-egg-rose', 3510, 1300, 160),
        *windmill(4260, 640, 360, on='hill'),
        *windmill(5880, 640, 330, on='hill'),
        prop('sheep', 560, 1010, 120), prop('sheep', 690, 1050, 110, flip=True), prop('sheep', 5070, 1080, 120), prop('sheep', 5210, 1030, 110, flip=True), prop('sheep', 5080, 930, 105),
        dict(src='boat-row', x=2500, y=800, w=150, block=False),
        prop('kite', 2350, 500, 130, motion='sway', order=ALOFT, foot=0, block=False),
        dict(src='boat-sail', x=2600, y=1775, w=150, block=False),
        *clouds((900, 80), (2800, 90), (4900, 70)),
    ],
)

SWEET_VALLEY = dict(
    restaurant='candy',
    card=1130,
    levels=45,
    branch={'from': 29, 'levels': 3, 'way': [[200, -110], [330, -300], [330, -500]]},
    climate='warm',
    beach=46,
    land=[
        [[-300, -200], [1365, -260], [2480, -200], [2600, 300], [2500, 700], [2560, 1150], [2380, 1560], [1638, 1670], [955, 1620], [300, 1690], [-300, 1600]],
        [[2980, -200], [4365, -260], [6300, -200], [6350, 800], [6300, 1600], [5500, 1680], [4465, 1610], [3630, 1690], [3100, 1560], [2940, 1150], [2880, 700], [3000, 300]],
    ],
    path=[[520, 1240], [850, 1350], [1150, 1200], [1130, 880], [1300, 640], [1650, 620], [1830, 860], [1800, 1160], [2050, 1330], [2330, 1170], [2480, 920], [2950, 880], [3250, 660], [3600, 600], [3780, 850], [3720, 1150], [3980, 1350], [4350, 1280], [4480, 950], [4700, 700], [5050, 720], [5150, 1020], [5330, 1270], [5640, 1240]],
    pools=[[4800, 1290, 230, 96], [720, 800, 210, 80]],
    lake=dict(sea=('#B87C58', '#8C543C', '#64382E'), shoal='#D8A078', sand=('#FFF6E6', '#F6DCB8', '#D8A878'), wet='#A87050'),
    colours=dict(
        grass=('#FFEAF2', '#FFCFE2', '#F4A8CC'), bank=('#F0C080', '#B87C48'), sand=('#FFFFFF', '#FFF4E8', '#F4D8C4'), wet='#E0B090', sea=('#9CF0E8', '#62D4E4', '#48A8E0'), shoal='#D0FCF0',
        path=('#FFFBEC', '#FFEFC8', '#F0C88C'), kerb='#48B8A4', pave=('#FFFFFF', '#FFF2E6', '#E0A4C0'), road=('#FBE4C0', '#EBC490', '#C08C5C'),
    ),
    sprinkles=['#FFFFFF', '#7CD8F4', '#FFE070', '#B890F0'],
    roads=[[[1130, 880], [1000, 640], [700, 560], [-300, 580]], [[3600, 600], [4100, 480], [4700, 700]]],
    quarters=[
        dict(at=[1470, 1010, 240, 280], ground='stones', colour=('#FFF0D0', '#F8D49C', '#D89C64')),
        dict(at=[340, 920, 260, 100], ground='field', colour=('#FFFFFF', '#FFA8C8', '#FFFFFF'), houses={}, plants={}, undergrowth={}),
        dict(at=[2000, 1500, 300, 70], ground='field', colour=('#C4F5DC', '#FFFFFF', '#7CDDB6'), houses={}, plants={}, undergrowth={}),
        dict(at=[3400, 1060, 230, 240], ground='stones', colour=('#E8FFF4', '#B8F0D8', '#7CCCB0')),
        dict(at=[4700, 1540, 330, 60], ground='field', colour=('#FFE4A0', '#FFFFFF', '#FFC860'), houses={}, plants={}, undergrowth={}),
        dict(at=[5640, 900, 230, 150], ground='field', colour=('#E8D8FF', '#FFFFFF', '#C8A8F4'), houses={}, plants={}, undergrowth={}),
    ],
    houses={'../event/prop-cupcake-house-rose': 2, '../event/prop-cupcake-house-mint': 2, '../event/prop-cupcake-house-lilac': 2, 'gabled peach curved 2': 1, 'gabled mint white 2': 1, 'gabled lav rose 2': 1},
    rows=2,
    built=0.75,
    house_scale=0.82,
    slabs=False,
    plants={'../event/prop-lollipop-rose': 2, '../event/prop-lollipop-sea': 2, '../event/prop-lollipop-honey': 1, '../event/prop-tree-floss': 4, '../event/prop-tree-blossom': 3},
    undergrowth={'../event/prop-gumdrops': 4, '../food/cupcake': 1, '../food/doughnut': 1, '../food/macarons': 2, '../food/whipped-cream': 1},
    street={'../event/prop-cane': 3, '../event/prop-gumdrops': 1, 'stall rose sea': 2, 'street-lamp': 1},
    density=0.68,
    plant_room=1.3,
    extras=[
        prop('castle-biscuit', 2170, 800, 520, on='hill'),
        prop('pudding-hill-rose', 3400, 1240, 420, on='hill'),
        thing('../food/layer-cake', 1470, 910, 270, on='square'),
        prop('carousel', 1470, 1300, 340, on='square'),
        prop('pudding-hill-mint', 5640, 900, 400, on='hill'),
        *[thing(f'sweet-peak {c} {icing}', x, y, w, 0.55) for c, icing, x, y, w in [
            ('mint', 'pink', 260, 340, 760), ('pink', 'lav', 900, 300, 700), ('peach', 'mint', 1560, 350, 760), ('lav', 'pink', 2200, 300, 560),
            ('pink', 'mint', 3320, 320, 640), ('mint', 'lav', 3960, 350, 760), ('peach', 'pink', 4640, 310, 740), ('lav', 'mint', 5300, 350, 760), ('pink', 'peach', 5880, 320, 700)]],
        dict(src='balloon', x=1900, y=470, w=180, h=270, order=ALOFT, motion='drift', foot=0, block=False),
        dict(src='boat-sail', x=2720, y=1560, w=170, block=False),
        *clouds((1200, 80), (2700, 90), (4400, 70)),
    ],
)

LANDS = {'christmas': CHRISTMAS, 'valentine': VALENTINE, 'wild-west': WILD_WEST, 'easter': EASTER, 'sweet-valley': SWEET_VALLEY}

"""Streets, restaurants and signs of the events: redraw event [props buildings streets emblems garlands]

The table is written whenever the streets are.
"""

import sys

import buildings
import emblems
import garlands
import props
import streets
from clay.map import RAMP
from inlay import table, write
from scenery import BUILDING, FOOT, HEIGHT, PLACES, WIDTH

NIGHT = '#F2EAFF'  # restaurants stay brighter than the street around them

# building: English and Chinese name
RESTAURANTS = {
    'gingerbread': ('Gingerbread House', '姜饼小屋'),
    'valentine': ('Sweetheart Café', '甜心咖啡馆'),
    'saloon': ('Wild West Saloon', '狂野西部酒馆'),
    'easter': ('Painted Egg', '彩蛋小屋'),
    'candy': ('Sweet Valley Shop', '甜蜜山谷糖果店'),
    'coffee': ('Big Cup Coffee', '大杯咖啡屋'),
    'hot-dog': ('Hot Dog Stand', '热狗小站'),
    'cake': ('Cake Shop', '蛋糕店'),
    'ghost-dessert': ('Ghost Dessert House', '幽灵甜品屋'),
    'dark-pasta': ('Dark Pasta Inn', '暗黑意面馆'),
    'cauldron': ('Bubbling Cauldron', '咕嘟大锅'),
    'moon-bistro': ('Full Moon Bistro', '满月小馆'),
    'hunter': ("Hunter's Hut", '猎人小屋'),
    'balloon-car': ('Balloon Van', '气球餐车'),
    'snow-bar': ('Snow Bar', '冰雪吧'),
    'wurst-haus': ('Sausage House', '香肠之家'),
    'edelweiss': ('Edelweiss Lodge', '雪绒花木屋'),
    'sushi': ('Sushi-Go-Round', '回转寿司'),
    'tea-room': ('Teapot Cakes', '茶壶蛋糕屋'),
    'farm': ('Sunny Farm', '阳光农场'),
    'noodles': ('Night Snacks', '夜宵铺'),
    'dessert': ('Dessert Shop', '甜品店'),
    'pizza': ('Pizzeria', '披萨店'),
    'ice-cream': ('Ice Cream Parlour', '冰淇淋店'),
    'french': ('Silver Cloche', '银盖法餐厅'),
    'barbecue': ('Island Barbecue', '海岛烧烤'),
    'seaside': ('Seaside Kitchen', '海滨餐厅'),
    'black-forest': ('Black Forest Inn', '黑森林餐馆'),
    'sausage-tent': ('Sausage Grill', '烤肠铺'),
    'satay': ('Satay Shop', '沙嗲店'),
    'thai': ('Bangkok Sunset', '曼谷夕阳'),
    'beach': ('Beach Grill', '沙滩烧烤'),
    'carnival': ('Carnival Kitchen', '狂欢节餐厅'),
    'russian': ('Russian Lunch', '俄式午餐'),
    'cantina': ('Roadside Cantina', '路边小馆'),
}

# English and Chinese name, ramps of the panels (main, accent), first restaurant, buildings in map order
EVENTS = [
    ('Christmas', '圣诞节', 'tomato leaf', 701, 'gingerbread'),
    ("Valentine's Day", '情人节', 'rose tomato', 702, 'valentine'),
    ('Wild West', '狂野西部', 'honey tomato', 703, 'saloon'),
    ('Easter', '复活节', 'leaf honey', 704, 'easter'),
    ('Sweet Valley', '甜蜜山谷', 'rose sea', 705, 'candy'),
    ('Blossom Street', '樱花街', 'rose leaf', 706, 'coffee noodles hot-dog barbecue'),
    ('Vineyard Fair', '葡萄园集市', 'plum honey', 710, 'saloon black-forest french pizza'),
    ('Palm Bay', '棕榈湾', 'sea honey', 714, 'cake thai seaside coffee'),
    ('Lantern Harbour', '灯笼港', 'tomato honey', 718, 'beach satay sausage-tent noodles'),
    ('Pumpkin Night', '南瓜之夜', 'plum honey', 726, 'ghost-dessert dark-pasta cauldron moon-bistro'),
    ('Maple Woods', '枫叶林', 'honey tomato', 730, 'hunter russian black-forest balloon-car'),
    ('Snow Village', '冰雪村', 'sea tomato', 734, 'snow-bar wurst-haus gingerbread edelweiss'),
    ('City Lights', '都市之光', 'plum sea', 738, 'sushi hot-dog cake coffee'),
    ('Sweetheart Park', '甜心乐园', 'rose plum', 742, 'valentine candy dessert balloon-car'),
    ('Rainbow Lake', '彩虹湖', 'sea leaf', 746, 'coffee tea-room saloon barbecue'),
    ('Windmill Farm', '风车农场', 'leaf honey', 750, 'farm easter ice-cream carnival'),
    ('Canyon Trail', '峡谷小径', 'tomato honey', 754, 'saloon cantina hunter black-forest'),
]


def restaurant(building, name, chinese):
    return dict(name=dict(en=name, zh=chinese), draw='event/building-' + building)


def street_scene(street):
    layers = [
        dict(
            name=name,
            draw=f'event/streets/{street.name}-{name}',
            size=[layer.w, layer.h],
            top=HEIGHT - layer.bottom - layer.h,
            follow=layer.follow,
            divisor=round(50 / layer.follow, 2) if layer.follow else None,
        )
        for name, layer in street.layers.items()
    ]
    return dict(night=street.night, layers=layers, life=street.life, weather=street.weather and 'event/weather-' + street.weather)


def event(number, key, street, name, chinese, ramps, first, houses):
    main, accent = ramps.split()
    _, sky, ground, _ = emblems.EMBLEMS[key]
    out = dict(
        id=number,
        city=71 + number,
        key=key,
        name=dict(en=name, zh=chinese),
        emblem='event/emblem-' + key,
        palette=dict(main=main, accent=accent, sky=sky, ground=RAMP[ground]),
    )
    out['restaurants'] = [dict(id=shop, building=house) for shop, house in enumerate(houses.split(), first)]
    if not street:
        return dict(out, layout=f'event/festivals/{key}-layout.json')
    for x, place in zip(PLACES, out['restaurants']):
        draw = f'event/building-{place["building"]}{"-night" * street.night}'
        place.update(draw=draw, at=[x, HEIGHT - FOOT], heroine=[x - 420, HEIGHT - FOOT + 126])
    return dict(out, **street_scene(street))


def write_table(painted):
    street = dict(
        size=[WIDTH, HEIGHT],
        buildingWidth=BUILDING,
        heroineWidth=176,
        fromFoot=dict(level=[0, 76], vip=[400, -420], lock=[0, -330], closed=[0, 30], openFor=[0, -250], fireworks=[0, -700]),
        unbuilt=dict(grey=0.7, tint='#D8D0F0', over='event/scaffold'),
        closed=dict(tint='#B8B0D4', before='event/closed-bar', width=500, text=[0, -79]),
        freeOfBuildings=dict(top=180, bottom=270),
    )
    events = [event(i, key, painted.get(i), *row) for i, (key, row) in enumerate(zip(emblems.EMBLEMS, EVENTS))]
    houses = {name: restaurant(name, *row) for name, row in RESTAURANTS.items()}
    write('event.json', table(dict(street=street, buildings=houses, events=events)) + '\n')


def main(groups):
    if 'props' in groups:
        props.main()
    if 'buildings' in groups:
        dark = [EVENTS[number][4] for number, paint in streets.STREETS.items() if paint().night]
        buildings.main(dict.fromkeys(' '.join(dark).split(), NIGHT))
    if 'streets' in groups:
        write_table(streets.main())
    if 'emblems' in groups:
        emblems.main()
    if 'garlands' in groups:
        garlands.main()


if __name__ == '__main__':
    main(sys.argv[1:] or 'props buildings streets emblems garlands'.split())

"""The rows and words of the yacht's items, tasks and gifts. Saves keep the ids: append to a room, do not insert."""

import json

from clay.files import CONTENT, write

HOME = CONTENT / 'ui/Home'
ALL_TICKETS = 2120  # what the levels of all cities pay
FIRST_PRICES = {1: (1, 2), 2: (2, 4), 3: (4, 6), 4: (5, 7)}  # from the first task of a room to its last
ITEM_NAMES, TASK_WORDS, ROOM_NAMES, TALKS = 303000, 304000, 305000, 305100  # each and room * 40 + the item's number, or the room
GIFTS = 8700000
CHOOSE, OPEN_ROOM, REPAIR, OPEN_FLOOR = 2, 4, 5, 7
SLOT_MACHINE, FREE_PULLS, SWITCH, MIRROR_BALL, PARTY_TASK = 7004002, 2, 7005017, 7005033, 4005034
FIRST_PET = (101401, 101501)  # the ship's cat and its bed
DIAMOND, BOOSTERS = 100401, (100101, 100201, 100301, 100302)

# What is to be done: by the item's name, else by whether something shabby stands in its place.
DEEDS = {
    'floor': ('Lay a new floor', '铺上新地板'),
    'wall': ('Redo the walls', '翻新墙面'),
    'railing': ('Mend the railing', '修好栏杆'),
    'CleanDeck': ('Clear away the rubbish', '清走甲板上的杂物'),
    'CleanDeck2': ('Sweep the rest of the deck', '把甲板打扫干净'),
    'switch': ('Repair the light switch', '修好灯光开关'),
}
VERBS = (
    ('rug danceFloor', 'Lay the {}', '铺上{}'),
    ('plant planter plantStand', 'Make room for the {}', '摆上{}'),
    (
        'curtains pictures garland hanging mirror mirrorBall clock sconce chandelier pendant buoys awning hammock darts',
        'Hang the {}',
        '挂上{}',
    ),
)
TALK = {
    7009004: [('Look at that! There was a deck under all that junk.', '瞧！杂物底下原来有这么大的甲板。')],
    SWITCH: [('The lights work again. All we need now is something that sparkles!', '灯修好了，现在只差一点闪闪发光的东西！')],
}


def rows(path, heading, lines):
    write(path, f'// {heading} Written by tools/Art/redraw yacht.\n[\n' + ',\n'.join('  ' + json.dumps(line) for line in lines) + '\n]\n')


def words(path, texts):
    write(
        path,
        '{\n'
        + ',\n'.join(f'  "{id}": ' + json.dumps({'en': en, 'zh': zh}, ensure_ascii=False) for id, (en, zh) in sorted(texts.items()))
        + '\n}\n',
    )


def number(item):
    return (item['id'] // 1000 % 100 - 1) * 40 + item['id'] % 1000


def item_row(room, item):
    is_large = item['change'] == 'glow' or item is room['items'][0]
    price = 0 if item['id'] == SWITCH or len(item['skins']) == 1 else 20 if is_large else 10
    return {
        'id': item['id'],
        'roomId': room['id'],
        'name': item['name'],
        'initial': item['initial'],
        'count': FREE_PULLS * (item['id'] == SLOT_MACHINE),
        'diamond': [price] * min(3, len(item['skins'])),
        'animType': 2 if item['change'] == 'squash' else 1,
        'showEffects': int(item['change'] == 'glow' and item['name'] != 'floor'),
    }


def deed(item):
    if item['name'] in DEEDS:
        return DEEDS[item['name']]
    usual = ('Get a new {}', '换上新的{}') if item['initial'] else ('Bring in the {}', '添置{}')
    english, chinese = next((verb[1:] for verb in VERBS if item['name'] in verb[0].split()), usual)
    name = item['en'].lower()
    if name.split(' of ')[0].split(' for ')[0].endswith('s'):
        english = english.replace('a new', 'new')
    return english.format(name), chinese.format(item['zh'])


def room_tasks(room, before, texts):
    """The room is opened, its first piece follows, and from then on there are two tasks to choose from."""
    tasks = []

    def add(id, kind, subject, text, needs):
        tasks.append(
            {
                'id': id,
                'preTaskIds': [task['id'] for task in needs],
                'nextTaskIds': [],
                'textId': text,
                'targets': [{'type': kind, 'param': subject}],
            }
        )

    if before:
        is_floor = room['id'] % 10 == 1
        name = room['en'].lower()
        text = TASK_WORDS + (room['id'] - 1) * 40
        texts[text] = (
            (f'Go up to floor {room["floor"]}: the {name}', f'登上第{room["floor"]}层：{room["zh"]}')
            if is_floor
            else (f'Open the {name}', f'开启{room["zh"]}')
        )
        add(4000001 + room['id'] * 1000, OPEN_FLOOR if is_floor else OPEN_ROOM, room['id'], text, before[-2:])
    first = len(tasks)
    for i, item in enumerate(room['items']):
        texts[TASK_WORDS + number(item)] = deed(item)
        needs = tasks[-2:] if item['id'] == MIRROR_BALL else [tasks[max(first, len(tasks) - 2)]] if i else tasks[-1:]
        id = PARTY_TASK if item['id'] == MIRROR_BALL else 4000001 + room['id'] * 1000 + len(tasks)
        add(
            id,
            REPAIR if item['id'] in (SWITCH, MIRROR_BALL) or len(item['skins']) == 1 else CHOOSE,
            item['id'],
            TASK_WORDS + number(item),
            needs,
        )
        for line in TALK.get(item['id'], []):
            text = TALKS + sum(id >= TALKS for id in texts)
            texts[text] = line
            tasks[-1].setdefault('conversationContent', []).append(text)
    return tasks


def price(by_room):
    """The first rooms come quickly; the rest share what is left, a little dearer from room to room."""
    for room, (low, high) in FIRST_PRICES.items():
        for i, task in enumerate(by_room[room]):
            task['targets'][0]['stars'] = round(low + (high - low) * i / (len(by_room[room]) - 1))
    later = [task['targets'][0] for room, tasks in by_room.items() if room not in FIRST_PRICES for task in tasks]
    left = ALL_TICKETS - sum(task['targets'][0]['stars'] for room in FIRST_PRICES for task in by_room[room])
    weights = [6.5 + 2.5 * i / len(later) + (0, -1, 1)[i % 3] for i in range(len(later))]
    paid = 0
    for i, target in enumerate(later):
        target['stars'] = round(left * sum(weights[: i + 1]) / sum(weights)) - paid
        paid += target['stars']


def gifts(room):
    def booster(n):
        return BOOSTERS[(room + n) % len(BOOSTERS)]

    last = FIRST_PET if room == 2 else (booster(1), booster(2))
    return [[(DIAMOND, 2)], [(booster(0), 1), (DIAMOND, 3)], [(DIAMOND, 10)] + [(item, 1) for item in last]]


def write_all(yacht):
    names, texts, by_room, groups, packages = {}, {}, {}, [], []
    for room in yacht['rooms']:
        id, done = room['id'], sum(map(len, by_room.values()))
        names |= {ITEM_NAMES + number(item): (item['en'], item['zh']) for item in room['items']}
        texts[ROOM_NAMES + id] = room['en'], room['zh']
        by_room[id] = room_tasks(room, by_room.get(id - 1), texts)
        stages = [
            {'stageID': id * 10 + n, 'TasksCount': done + round(len(by_room[id]) * n / 3), 'giftID': GIFTS + id * 10 + n} for n in (1, 2, 3)
        ]
        groups.append({'id': id, 'room': id, 'roomLanguageID': ROOM_NAMES + id, 'Stage': stages})
        packages += [
            {'id': stage['giftID'], 'items': [{'itemId': item, 'param': count} for item, count in gift]}
            for stage, gift in zip(stages, gifts(id))
        ]
    price(by_room)
    tasks = [task for tasks in by_room.values() for task in tasks]
    for task in tasks:
        task['nextTaskIds'] = [other['id'] for other in tasks if task['id'] in other['preTaskIds']]
        task['targets'][0]['rewards'] = 20 + 10 * task['targets'][0]['stars']

    rows(
        HOME / 'Items/tables/YachtDecoInfo.json',
        'What stands in the rooms.',
        [item_row(room, item) for room in yacht['rooms'] for item in room['items']],
    )
    rows(HOME / 'Tasks/tables/TaskInfo.json', 'One target each: the map counts only the first as spent.', tasks)
    rows(HOME / 'Tasks/tables/YachtRewardsPhaseInfo.json', 'A group of tasks for each room.', groups)
    rows(HOME / 'Tasks/tables/DailyBonusInfo.json', 'The gifts on the way through a room.', packages)
    words(HOME / 'Items/names/texts.json', names)
    words(HOME / 'Tasks/deeds/texts.json', texts)

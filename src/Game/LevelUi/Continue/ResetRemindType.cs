/*
 * Group looks up a reminder under Pop by its member's name here.
 */
namespace Tobrellan.Game;

public enum ResetRemindType
{
    None,
    JackPotRemindInfo,
    GoldenHatRemindInfo,
    BattlePassRemindInfo,
    ActivityGameInfo,
    DuvedeDevivRemindInfo,
    StockExchangeRemindInfo,
}

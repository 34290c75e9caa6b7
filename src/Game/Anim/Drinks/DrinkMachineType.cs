namespace Tobrellan.Game;

public enum DrinkMachineType
{
    SingleSpr,
    Machine,
    Coffee,
}

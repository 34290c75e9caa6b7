/*
 * Leaves its work to EggZaiMachineAddObjCtrl, whose changes apply here too.
 */
namespace Tobrellan.Game;

public class UniEggZaiMachineAddObjCtrl : EggZaiMachineAddObjCtrl;

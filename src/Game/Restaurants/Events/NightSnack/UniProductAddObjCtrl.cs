/*
 * Adds no members to ProductAddObjCtrl, so both behave alike.
 */
namespace Tobrellan.Game;

public class UniProductAddObjCtrl : ProductAddObjCtrl;

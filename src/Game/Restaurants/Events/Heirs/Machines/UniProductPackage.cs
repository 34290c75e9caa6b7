/*
 * Behaves as ProductPackage does, with no members of its own.
 */
namespace Tobrellan.Game;

public class UniProductPackage : ProductPackage;

/*
 * Pairs an address with the bytes meant for it; record equality compares the array by reference,
 * not by content.
 */
namespace Tobrellan.Game;

public sealed record SimplePutCallRequest(string Url, byte[] Payload);

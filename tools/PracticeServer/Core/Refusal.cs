namespace Lanternvale.PracticeServer;

/// <summary>
/// Ends a rule: the client gets the request's own reply with this error code. A feature keeps its refusals in static fields, where a
/// test finds them and looks for their texts.
/// </summary>
public sealed class Refusal(ushort code) : Exception($"refused with code {code}")
{
    public ushort Code => code;
}

/// <summary>The refusals that many features share.</summary>
public static class No
{
    public static readonly Refusal SuchThing = new(1), NotNow = new(2), Vigour = new(3), Gold = new(4), Diamonds = new(5), Level = new(6),
        Room = new(8), Goods = new(10), TimesLeft = new(11), SuchPerson = new(15), TooFar = new(16), TooSoon = new(17), AlreadyYours = new(18),
        Over = new(19), NotBegun = new(20), Vip = new(21), BoundDiamonds = new(22);
}

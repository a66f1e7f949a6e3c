namespace Lanternvale.PracticeServer.Rules;

/// <summary>The everyday materials and draughts whose sources name the market.</summary>
public static class MaterialStock
{
    public static void On(World _, Shelves shelves)
    {
        foreach (var (item, price) in (ReadOnlySpan<(uint, uint)>)[(100001, 2), (100002, 5),
            (100003, 12), (100012, 4), (100013, 10), (100016, 24), (100019, 6), (100020, 15)])
            shelves.Sell(item, price);
        foreach (var part in (ReadOnlySpan<uint>)[420002, 420003, 420004]) shelves.Sell(part, 20, Shelves.Companions);
        shelves.Sell(440003, 3, Shelves.Supplies);
        shelves.Sell(101030, 40, Shelves.Supplies);
        shelves.Sell(101031, 18, Shelves.Supplies);
        foreach (var charm in (ReadOnlySpan<uint>)[110011, 110012, 110013]) shelves.Sell(charm, 20, Shelves.Supplies);
        shelves.Sell(110014, 60, Shelves.Supplies); // it saves all the stones
    }
}

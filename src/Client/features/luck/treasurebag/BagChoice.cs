using Quality = com.game.module.TreasureBag.TreasureBagChooseView.Color;

namespace com.game.module.TreasureBag;

/// <summary>Ten prizes for the bag: one red, two orange, and seven purple or green, of which five at most are purple.</summary>
public sealed class BagChoice
{
    public const int
        Size = 10,
        MostRed = 1,
        MostOrange = 2,
        MostLower = 7,
        MostPurple = 5;

    private readonly List<(Quality Color, PGoodsSimple Goods)> picks = [];

    public bool IsComplete => picks.Count == Size;

    /// <summary>The purple ones, the latest first, and then the green.</summary>
    public List<PGoodsSimple> Lower => [.. Enumerable.Reverse(Of(Quality.purple)), .. Of(Quality.green)];

    public List<PTreaBagSelect> Groups =>
        [.. new[] { Quality.green, Quality.orange, Quality.purple, Quality.red }.Select(color => TreasureBagChooseView.PtreaBagSelectFactory(color, Of(color)))];

    public List<PGoodsSimple> Of(Quality color) => [.. picks.Where(pick => pick.Color == color).Select(static pick => pick.Goods)];

    public bool Holds(PGoodsSimple goods) => picks.Exists(pick => pick.Goods.id == goods.id && pick.Goods.count == goods.count);

    public bool HasRoomFor(Quality color) => color switch
    {
        Quality.red => Of(color).Count < MostRed,
        Quality.orange => Of(color).Count < MostOrange,
        _ => Lower.Count < MostLower && (color == Quality.green || Of(color).Count < MostPurple),
    };

    public void Add(Quality color, PGoodsSimple goods) => picks.Add((color, goods));

    public void Remove(PGoodsSimple goods) => picks.RemoveAll(pick => pick.Goods == goods);

    public void Clear() => picks.Clear();

    /// <summary>With one to five purple prizes. Where the candidates run out, places stay empty.</summary>
    public void PickAtRandom(Func<Quality, List<PGoodsSimple>> candidates)
    {
        Clear();
        Pick(Quality.red, MostRed);
        Pick(Quality.orange, MostOrange);
        Pick(Quality.purple, Randomizer.Range(1, MostPurple + 1));
        Pick(Quality.green, MostLower);
        Pick(Quality.purple, MostPurple); // only if there were too few green ones

        void Pick(Quality color, int most)
        {
            List<PGoodsSimple> shuffled = [.. candidates(color)];
            Randomizer.Shuffle(shuffled);
            foreach (var goods in shuffled)
                if (Of(color).Count < most && HasRoomFor(color) && !Holds(goods)) Add(color, goods);
        }
    }
}

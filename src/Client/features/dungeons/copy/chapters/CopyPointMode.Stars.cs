namespace com.game.module.Copy;

/// <summary>A star box: too few stars, to be claimed, claimed.</summary>
public enum CopyBoxAwardStatus : byte { NotEnough, Enough, Get }

// The three star boxes of a node.
public sealed partial class CopyPointMode
{
    public const int Boxes = 3;

    public int getSectionTotalStars(uint copyTypeId) => DungeonTree.Below(copyTypeId).Sum(point => Math.Max(0, GetStarNum(point)));

    /// <param name="phase">The box, from 0.</param>
    public SingleKeyAndKeyPairArrayData? getStarRewradInfo(uint copyTypeId, int phase) => BoxesOf(copyTypeId)?.ElementAtOrDefault(phase);

    /// <param name="phase">The box, from 1.</param>
    public bool starRewardReach(uint copyTypeId, uint phase) =>
        getStarRewradInfo(copyTypeId, (int)phase - 1) is { } box && getSectionTotalStars(copyTypeId) >= StarsFor(box);

    /// <summary>How many boxes the stars reach.</summary>
    public int starRewardReachPhase(uint copyTypeId)
    {
        if (BoxesOf(copyTypeId) is not { } boxes) return 0;
        var stars = getSectionTotalStars(copyTypeId);
        return boxes.FindIndex(box => StarsFor(box) > stars) is >= 0 and var next ? next : Boxes;
    }

    public CopyBoxAwardStatus[] getStarAwardStatusList(uint copyTypeId)
    {
        var claimed = CopyMode.Instance.getAllStarInfo(copyTypeId)?.info ?? [];
        var states = new CopyBoxAwardStatus[Boxes];
        var reached = Math.Min(starRewardReachPhase(copyTypeId), BoxesOf(copyTypeId)?.Count ?? 0);
        for (var i = 0; i < Math.Min(reached, Boxes); i++) states[i] = claimed.Contains((byte)(i + 1)) ? CopyBoxAwardStatus.Get : CopyBoxAwardStatus.Enough;
        return states;
    }

    /// <summary>The three boxes of a node as one.</summary>
    public CopyBoxAwardStatus BoxStatusOf(uint copyTypeId)
    {
        var states = getStarAwardStatusList(copyTypeId);
        return states.All(static state => state == CopyBoxAwardStatus.Get) ? CopyBoxAwardStatus.Get
            : states.Contains(CopyBoxAwardStatus.Enough) ? CopyBoxAwardStatus.Enough : CopyBoxAwardStatus.NotEnough;
    }

    public bool HasBoxToClaim(CopyType type) => DicCopyTypeId[type].Exists(node => node != 0 && BoxStatusOf(node) == CopyBoxAwardStatus.Enough);

    /// <summary>
    /// The boxes for the player's calling, out of "[[{stars,id,count,...},{...},{...}],[the next calling's]]". None where it has no group;
    /// an id without a count is left out.
    /// </summary>
    public static List<SingleKeyAndKeyPairArrayData>? GetGetSingleKeyAndKeyPairArrayList(string? content)
    {
        if (content is not { Length: > 4 } || content[2..^2].Split("],[").ElementAtOrDefault(MeVo.instance.job - 1) is not { Length: > 2 } group) return null;
        return
        [
            .. from entry in @group[1..^1].Split("},{")
               let items = entry.Replace("[", "").Replace("]", "").Split(',', StringSplitOptions.TrimEntries)
               select new SingleKeyAndKeyPairArrayData
               {
                   key = items[0], kvList = [.. from pair in items[1..].Chunk(2) where pair.Length == 2 select KeyValuePair.Create(pair[0], pair[1])],
               },
        ];
    }

    public static List<PGoodsSimple> GoodsOf(SingleKeyAndKeyPairArrayData box) =>
        box.kvList.ConvertAll(static pair => Rewards.One(uint.Parse(pair.Key), uint.Parse(pair.Value)));

    private static int StarsFor(SingleKeyAndKeyPairArrayData box) => int.Parse(box.key!);

    private static List<SingleKeyAndKeyPairArrayData>? BoxesOf(uint node) => GetGetSingleKeyAndKeyPairArrayList(DungeonTree.Row(node)?.allstars);
}

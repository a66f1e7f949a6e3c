namespace com.game.module.Goods;

/// <summary>One reward, with the instance id of its stack if it has one.</summary>
public sealed record ShowReward(PGoodsSimple _PGoodsSimple, int keyID);

/// <summary>The rewards that wait to be shown, one batch for each event.</summary>
public sealed class RewardBatches : BaseMode<RewardBatches>
{
    public const int ITEM_MAX = 8;

    private readonly Queue<(ShowReward[] Rewards, string Title, string Desc)> pages = [];
    private readonly List<ShowReward> collected = [];
    private bool hasNewTreasure;

    /// <summary>The alert comes after the showcase, which opens it.</summary>
    public bool WaitsForShowcase { get; set; }

    public bool HasPage => pages.Count > 0;

    /// <summary>The title and the text of the page that was taken last.</summary>
    public (string Title, string Desc) Words { get; private set; } = ("", "");

    public void Add(PGoodsSimple reward, int keyId = 0)
    {
        collected.Add(new(reward, keyId));
        hasNewTreasure = hasNewTreasure || IsNewTreasure(reward.id);
    }

    /// <summary>Ends the batch. Tells whether it holds a treasure that the player did not have.</summary>
    public bool Complete(string title = "", string desc = "")
    {
        foreach (var page in collected.Chunk(ITEM_MAX)) pages.Enqueue((page, title, desc));
        collected.Clear();
        var hadNewTreasure = hasNewTreasure;
        hasNewTreasure = false;
        return hadNewTreasure;
    }

    public ShowReward[] NextPage()
    {
        if (!pages.TryDequeue(out var page)) return [];
        Words = (page.Title, page.Desc);
        return page.Rewards;
    }

    /// <summary>Drops all that is complete. What is being collected joins the next batch.</summary>
    public void Drop()
    {
        pages.Clear();
        hasNewTreasure = WaitsForShowcase = false;
    }

    private static bool IsNewTreasure(uint goodsId) =>
        BaseDataMgr.instance.getGoodsVo(goodsId) is { type: GoodsConst.TYPE_TRUMP, subtype: GoodsConst.TYPE_TRUMP_TRUMP } item
        && StringUtils.GetArrayStringToInt(item.other) is [var trumpId, ..]
        && BaseDataMgr.instance.GetSysTrump((uint)trumpId) is { } trump && !TrumpLogic.IsOwn(trump);
}

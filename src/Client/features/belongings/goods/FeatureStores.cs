namespace com.game.module.Goods;

/// <summary>The storage locations that growth features keep for themselves.</summary>
public enum FeatureStore : byte
{
    TrumpEquipMode = GoodsConst.REPOS_PETEQUIP,
    WingNewMode = GoodsConst.REPOS_Wing,
    MountAdvanceMode = GoodsConst.REPOS_Mount,
    GuardSpriteMode = GoodsConst.REPOS_GuardSprite,
    ShenBingMode = GoodsConst.REPOS_ShenBing,
    DragonSpiritMode = GoodsConst.REPOS_DragonSpirit,
    DancerMode = GoodsConst.REPOS_Dancer,
    SpellbookMode = GoodsConst.REPOS_SPELLBOOK,
    ImpressMode = GoodsConst.REPOS_IMPRIT,
    SoulStarMode = GoodsConst.REPOS_SOUL,
}

/// <summary>Hands the server's lists and deletions on to the keeper of their location, who registers at <see cref="Moment.Ready"/>.</summary>
public static class FeatureStores
{
    private static readonly Dictionary<FeatureStore, (Action<List<PGoods>> Update, Action<List<uint>> Remove)> Keepers = [];

    /// <summary>Modes are made anew at a re-login, so pass calls that look their mode up: <c>static list => WingNewMode.Instance.…(list)</c>.</summary>
    public static void Keep(FeatureStore store, Action<List<PGoods>> update, Action<List<uint>> remove) => Keepers[store] = (update, remove);

    internal static void Update(byte repos, List<PGoods> list) => Keepers.GetValueOrDefault((FeatureStore)repos).Update?.Invoke(list);

    internal static void Remove(byte repos, List<uint> ids) => Keepers.GetValueOrDefault((FeatureStore)repos).Remove?.Invoke(ids);
}

using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>Where the balance of a store's currency is kept, and where the player comes by more.</summary>
/// <param name="Ask">Fetches the balance, for one that the server does not send by itself.</param>
internal sealed record StorePurse(Func<ulong> Balance, string? SourceKey = null, Action? Ask = null)
{
    public static StorePurse Of(StoreType store) => store switch
    {
        StoreType.SHOPTYPE_GERNAL => new(() => MeVo.instance.gold),
        StoreType.SHOPTYPE_ARENA => new(() => MeVo.instance.arenaCoin, "StoreShopView_300"),
        StoreType.SHOPTYPE_YUANZHENG => new(() => MeVo.instance.expedition, "StoreShopView_600"),
        StoreType.SHOPTYPE_WANGXIANTAI => new(() => ClimbTowerMode.Instance.CurSpiritSoul, "StoreShopView_500", ClimbTowerMode.Instance.RequestSpiritSoul),
        StoreType.SHOPTYPE_GUILD => new(() => GuildMode.Instance.contribution, null, GuildMode.Instance.RequestGuildContribution),
        StoreType.SHOPTYPE_PVPDUEL => new(() => PVPDuelMode.Instance.DragonCard, "StoreShopView_400"),
        StoreType.SHOPTYPE_LIVENESS => new(() => MeVo.instance.livenessCoin, "StoreShopView_700"),
        StoreType.SHOPTYPE_CTD => new(() => MeVo.instance.ctdCoin, "StoreShopView_900"),
        StoreType.SHOPTYPE_CAMP => new(() => CampMode.Instance.CampTick, "StoreShopView_1000", CampControl.Instance.Send115_30),
        StoreType.SHOPTYPE_MOJING => new(() => MeVo.instance.magicCrystal, "StoreShopView_1100"),
        _ => new(() => MeVo.instance.diamond),
    };
}

using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>Where the balance of a store's currency is kept, and where the player comes by more.</summary>
/// <param name="Keeper">The mode that tells of a change with <paramref name="Code"/>, if that is not the role's.</param>
/// <param name="Ask">Fetches the balance, for one that the server does not send by itself.</param>
internal sealed record StorePurse(Func<ulong> Balance, string? SourceKey = null, IMode? Keeper = null, int Code = 0, Action? Ask = null)
{
    public static StorePurse Of(StoreType store) => store switch
    {
        StoreType.SHOPTYPE_GERNAL => new(() => MeVo.instance.gold),
        StoreType.SHOPTYPE_ARENA => new(() => MeVo.instance.arenaCoin, "StoreShopView_300"),
        StoreType.SHOPTYPE_YUANZHENG => new(() => MeVo.instance.expedition, "StoreShopView_600"),
        StoreType.SHOPTYPE_WANGXIANTAI => new(() => ClimbTowerMode.Instance.CurSpiritSoul, "StoreShopView_500",
            ClimbTowerMode.Instance, ClimbTowerMode.UPDATE_SPIRIT_SOUL, ClimbTowerMode.Instance.RequestSpiritSoul),
        StoreType.SHOPTYPE_GUILD => new(() => GuildMode.Instance.contribution, null,
            GuildMode.Instance, GuildMode.UPDATE_CONTRIBUTION, GuildMode.Instance.RequestGuildContribution),
        StoreType.SHOPTYPE_PVPDUEL => new(() => PVPDuelMode.Instance.DragonCard, "StoreShopView_400", PVPDuelMode.Instance, PVPDuelMode.UPDATE_DRAGONCARD),
        StoreType.SHOPTYPE_LIVENESS => new(() => MeVo.instance.livenessCoin, "StoreShopView_700", ExperienceMode.Instance, ExperienceMode.UPDATE_MONEY),
        StoreType.SHOPTYPE_CTD => new(() => MeVo.instance.ctdCoin, "StoreShopView_900", CrossTeamDuelMode.Instance, CrossTeamDuelMode.UPDATE_CTDCOIN),
        StoreType.SHOPTYPE_CAMP => new(() => CampMode.Instance.CampTick, "StoreShopView_1000", CampMode.Instance, CampMode.UPDATE_CAMP_TICKE, CampControl.Instance.Send115_30),
        StoreType.SHOPTYPE_MOJING => new(() => MeVo.instance.magicCrystal, "StoreShopView_1100"),
        _ => new(() => MeVo.instance.diamond),
    };
}

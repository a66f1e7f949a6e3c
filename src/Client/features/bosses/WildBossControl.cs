namespace com.game.module.WildBoss;

public sealed partial class WildBossControl : BaseControl<WildBossControl>
{
    /// <summary>Asks who is at the boss of a map.</summary>
    public void RequestBossList(uint mapid) => AppNet.gameNet.send(Module_58.write_58_1(mapid));

    /// <summary>Offers to try a full map again, in WildBossRetryView; while that offer is open, only tells the refusal.</summary>
    [Unbuilt]
    public void OfferRetry(ushort code, uint mapId) => ErrorCodeManager.ShowError(code);
}

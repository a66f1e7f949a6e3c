namespace com.game.module.Arena;

public sealed partial class ArenaMode
{
    private const uint TaskBeforeTheOffer = 100046;
    private const int FirstChargeGifts = 3;

    /// <summary>The next arrival in a town belongs to the offer of the first charge, not to the arena's panel.</summary>
    public bool showCharge { get; set; }

    [TaskStep(TaskBeforeTheOffer)]
    private static void MakeRoomForOffer()
    {
        if (MallMode.Instance.m_InitalInfo is { done.Count: < FirstChargeGifts }) Instance.showCharge = true;
    }
}

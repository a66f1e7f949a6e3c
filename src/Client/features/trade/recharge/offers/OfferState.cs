namespace com.game.module.Recharge;

/// <summary>How the server tells of a gift, tier, step or instalment.</summary>
public static class OfferState
{
    public const byte Locked = 0, Claimable = 1, Claimed = 2;

    public static ClaimState ToClaim(byte state) => ClaimRow.StateOf(state == Claimable, state > Claimable);
}

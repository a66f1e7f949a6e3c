namespace com.game.module.CardFlip;

/// <summary>The cards of a gift that is drawn. The first is the prize.</summary>
public sealed partial class DrawGiftVo : Singleton<DrawGiftVo>
{
    public List<PGoodsSimple> cardList = [];

    /// <summary>The prize has been claimed, and nothing heard of it. A lost link may have taken the claim with it.</summary>
    public bool IsOwed;

    /// <summary>It was claimed a second time. If that is refused, the server had handed the prize over before.</summary>
    public bool IsClaimedAgain { get; private set; }

    public void Claim()
    {
        IsOwed = true;
        IsClaimedAgain = false;
        GoodsControl.Instance.GetDrawGift();
    }

    [At(AskAgain.DrawnGift)]
    private void ClaimAgain()
    {
        if (!IsOwed) return;
        Claim();
        IsClaimedAgain = true;
    }
}

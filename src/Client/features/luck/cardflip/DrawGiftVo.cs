namespace com.game.module.CardFlip;

/// <summary>The cards of a gift that is drawn. The first is the prize.</summary>
public sealed partial class DrawGiftVo : Singleton<DrawGiftVo>
{
    public List<PGoodsSimple> cardList = [];

    /// <summary>The prize has been claimed, and nothing heard of it. A lost link may have taken the claim with it.</summary>
    public bool IsOwed;

    public void Claim()
    {
        IsOwed = true;
        GoodsControl.Instance.GetDrawGift();
    }

    [At(AskAgain.DrawnGift)]
    private void ClaimAgain()
    {
        if (IsOwed) Claim();
    }
}

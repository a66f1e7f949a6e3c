namespace com.game.module.CardFlip;

/// <summary>The cards of a gift that is drawn. The first is the prize.</summary>
public sealed partial class DrawGiftVo : Singleton<DrawGiftVo>
{
    public List<PGoodsSimple> cardList = [];
}

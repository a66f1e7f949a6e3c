namespace com.game.module.CardFlip;

/// <summary>The cards of a gift that is drawn.</summary>
[Unbuilt]
public sealed partial class DrawGiftVo : Singleton<DrawGiftVo>
{
    public List<PGoodsSimple> cardList = [];
}

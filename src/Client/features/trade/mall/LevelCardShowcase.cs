namespace com.game.module.Mall;

internal sealed class LevelCardShowcase() : Showcase(MainActiveThingView.Type.LevelCard)
{
    public const uint Card = 100158;

    public override void Show(MainActiveThingView view)
    {
        view.name.Text = GoodsNames.Plain(Card);
        view.itemcontainer.Show(Card);
        view.ShowAction(Word("MainActiveThingView_1300", FirstDayCost), costsDiamonds: true);
    }

    public override void Take() => MallMode.Instance.ApplyMallDiscountGoodsBuyMsg(Card);
}

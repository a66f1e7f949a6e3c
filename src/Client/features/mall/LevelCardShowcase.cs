/*
 * Fills the showcase window with the mall's level-up item and its diamond price, and asks the mall
 * for that same item when the player takes it.
 */
namespace com.game.module.Mall;

internal sealed class LevelCardShowcase() : Showcase(MainActiveThingView.Type.LevelCard)
{
    public override void Show(MainActiveThingView view)
    {
        view.name.Text = GoodsNames.Plain(MallMode.vipLeveUpitem);
        view.itemcontainer.Show(MallMode.vipLeveUpitem);
        view.ShowAction(Word("MainActiveThingView_1300", FirstDayCost), costsDiamonds: true);
    }

    public override void Take() => MallMode.Instance.ApplyMallDiscountGoodsBuyMsg(MallMode.vipLeveUpitem);
}

/*
 * Asks whether the player will pay one token to join the other camp, and sends the request after a
 * yes. Opening fills the text and the price from the present camp. Ask checks the price before it
 * puts the question, so a player without the token never reaches it.
 */
namespace com.game.module.Camp;

/// <summary>Going over to the other camp, for a token.</summary>
[Guide(UIGuideConst.UI_GUILD_CAMP_CHANGE)]
public sealed partial class CampChangeView : WindowView<CampChangeView>
{
    private const uint Token = GoodsConst.CAMP_CHANGE;

    [Child] private Button btn_quxiao;
    [Child] private Button btn_queding;
    [Child] private Label lab_text;
    [Child] private CostLine cost;

    public override string url => "UI/Camp/CampChangeView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUILD_CAMP_CHANGE;

    protected override void Init()
    {
        btn_quxiao.onClick = _ => CloseView();
        btn_queding.onClick = _ => Ask();
    }

    protected override void HandleAfterOpenView()
    {
        // A camp other than Sugar is treated as Salt, here and in Ask.
        var other = Camps.Mine == Camps.Sugar ? Camps.Salt : Camps.Sugar;
        lab_text.Text = Word("CampChangeView_700", GoodsNames.Coloured(Token), Named(Camps.Mine, "CampChangeView_500"), Named(other, "CampChangeView_600"));
        cost.Show(Token, 1);

        static string Named(byte camp, string suffix) => ColorConst.PurpleText(CampMode.GetCampGroupName(camp) + Word(suffix));
    }

    private void Ask()
    {
        if (!cost.Check()) return;
        var (left, right) = Camps.Goods;
        // The goods change places with the camp: Sugar names left then right, Salt right then
        // left, to suit the order in its own question.
        var (question, camp, first, second) = Camps.Mine == Camps.Sugar
            ? ("CampChangeView_100", "CampChangeView_200", left, right)
            : ("CampChangeView_300", "CampChangeView_400", right, left);
        var words = Word(question, ColorConst.PurpleText(Word(camp)), GoodsNames.Coloured(first.Id), GoodsNames.Coloured(second.Id));
        WhileOpen.Ask(words, () =>
        {
            // The window closes without waiting for the answer; a refusal is dealt with in
            // CampControl.
            CampControl.Instance.Send115_7();
            CloseView();
        });
    }
}

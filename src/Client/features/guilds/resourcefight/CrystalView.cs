/*
 * Presents the crystal cavern in the window layout of TreasureRobView, writing its own title,
 * rules and rewards into it. The target map is a static field, which OpenView sets before opening
 * and the button reads when clicked, so a later opening with another map needs no new handler.
 */
namespace com.game.module.ResourceFight;

/// <summary>Tells the rules of the crystal cavern, and takes the player there.</summary>
public sealed partial class CrystalView : WindowView<CrystalView>
{
    [OfPlayer(ResourceFightMode.Cavern)] private static uint mapId = ResourceFightMode.Cavern;

    [Child("bgs/Sprite/Label")] private Label title;
    [Child("Label")] private Label rules;
    [Child] private Sprite icon;
    [Child] private RewardStrip rewards;
    [Child] private Button btnGo;

    public override string url => TreasureRobView.Url;
    public override int panelID => UIGuideConst.UI_CRYSTAL;

    public void OpenView(uint mapId)
    {
        CrystalView.mapId = mapId;
        OpenView();
    }

    protected override void Init()
    {
        btnGo.onClick = static _ => MapMode.Instance.changeScene(mapId);
        title.Text = Word("CrystalView_100");
        // Rules of "0" stand for none, and the label then keeps its text.
        if (BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)panelID) is { rules: not "0" } feature) rules.Text = feature.rules;
        TreasureRobView.ShowActivity(panelID, icon, rewards);
    }
}

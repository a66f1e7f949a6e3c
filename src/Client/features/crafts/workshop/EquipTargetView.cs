/*
 * Shows a panel with the outfit's total level in strengthening or polishing and the bonuses it
 * grants. OpenView(type) stores the craft and opens the panel; HandleAfterOpenView then fetches
 * the total and the bonuses from that craft's mode, and Show writes them out.
 */
namespace com.game.module.Workshop;

/// <summary>How far the whole outfit has come in one craft, and what that grants.</summary>
public sealed partial class EquipTargetView : BaseView<EquipTargetView>
{
    public enum TargetType { Polish, Strength }

    [Child("total")] private Label labelTotal;
    [Child("attrTotal")] private Label labelAttrTotal;
    [Child("attrTotal2")] private Label labelAttrTotal2;
    [Child("attr/grid/0")] private Label labelAttr;
    private TargetType tt;

    public override string url => "UI/Alchemy/EquipTargetView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(TargetType type)
    {
        tt = type;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        if (tt == TargetType.Strength) Show(Word("EquipTargetView_100", StrengthenMode.Instance.GetStrengthLvTotal()), StrengthenMode.Instance.GetTargetProperty());
        if (tt == TargetType.Polish) Show(Word("EquipTargetView_300", PolishMode.Instance.GetPolishLvTotal()), PolishMode.Instance.GetTargetProperty());
    }

    private void Show(string total, Dictionary<PropertyConst, int> bonuses)
    {
        var lines = bonuses.Select(static bonus => VoUtils.PlainAttribute((int)bonus.Key, (ulong)bonus.Value, "：") + "\n").ToList();
        labelTotal.Text = total;
        labelAttr.Text = "";
        // The bonuses are dealt to two labels by turns, in the order the dictionary yields them:
        // of five, numbers 0, 2 and 4 go here, 1 and 3 to the other. Without bonuses both are
        // blank.
        labelAttrTotal.Text = string.Concat(lines.Where(static (_, index) => index % 2 == 0));
        labelAttrTotal2.Text = string.Concat(lines.Where(static (_, index) => index % 2 == 1));
    }
}

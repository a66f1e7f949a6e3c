namespace com.game.module.Rebirth;

/// <summary>This life beside the next, and what the next asks for. The rebirth itself is in the character window. Only scripts open it.</summary>
public sealed partial class RoleRebornView : WindowView<RoleRebornView>
{
    [Child] private Button btn_reborn;
    [Child("now/attrs")] private RowList attrsCur;
    [Child("next/attrs")] private RowList attrsReborn;
    [Child("now/life")] private Label labelRebornCur;
    [Child("next/life")] private Label labelRebornNext;
    [Child("level/value")] private Label labelNeedLv;
    [Child("gold/value")] private Label labelCost;
    [Child("power/value")] private Label labNeedPoint;

    public override string url => "UI/RoleReborn/RoleRebornView.assetbundle";

    protected override void Init()
    {
        btn_reborn.onClick = _ =>
        {
            RoleView.Instance.OpenMask();
            CloseView();
        };
    }

    private static string Demand(object figure, bool isMet) => ColorUtils.GetColorText(isMet ? "[09C600]" : "[FF0001]", $"{figure}");

    private static void setAttr(RowList lines, uint[][]? attr) => lines.Show(attr ?? [], static (line, pair) =>
        line.Text("", VoUtils.RoleAttrFormat((int)pair[0], pair[1], true, true, false, "：", "[9d7354]{0}[-]", "[5b3818]{0}[-]", false)));

    protected override void Fill()
    {
        var me = MeVo.instance;
        if (RebornMaskMode.RowOf(me.RebirthLevel) is not { } row) return;
        var next = me.RebirthLevel < RoleRebornMode.Instance.RebornMax ? RebornMaskMode.RowOf(me.RebirthLevel + 1) : null;
        setAttr(attrsCur, row.attr);
        setAttr(attrsReborn, next?.attr);
        labelRebornCur.Text = $"[FFFFFF]{me.RebirthLevel}{Word("ColorUtils_800")}[-]";
        labelRebornNext.Text = next == null ? Word("RoleRebornView_100") : $"[09C600]{next.id}{Word("ColorUtils_800")}[-]";
        labelNeedLv.Text = Demand(RoleRebornMode.GetRebornAndLv(row.level), me.Level >= row.level);
        labelCost.Text = Demand(row.gold, me.gold >= row.gold);
        labNeedPoint.Text = Demand(row.power, me.FightPoint >= row.power);
    }
}

namespace com.game.module.Wardrobe;

/// <summary>What the chosen look will be with all its stars.</summary>
[InTemplate(RoleView.Template, "Closet/maxStar")]
public sealed partial class ClosetMaxStarView : ClosetPopup<ClosetMaxStarView>
{
    [Child] private Label lab_name;
    [Child] private Label lab_attr1;
    [Child] private Label lab_attr2;
    [Child] private ItemContainer slot;
    [Child] private ModelStage stage;

    protected override void HandleAfterOpenView()
    {
        if (ClosetMode.RowOf(ClosetView.Instance.curSelectId) is not { } row) return;
        lab_name.Text = row.name;
        lab_attr1.Text = VoUtils.PlainAttribute((int)row.att[0], row.BaseAt(LookRules.TopStar), "+", needHitBase: true);
        lab_attr2.Text = row.TopBonus is [_, var attribute, var kind, var value] ? $"{ClosetMode.NameOf(attribute)}+{VoUtils.GetAttrValue(attribute, kind, value)}" : "";
        slot.ShowLook(row);
        var look = (row.id, Mode.getMyWardrobe(row.id)?.strenLvl ?? 0);
        (ClosetView.Instance.closetTogType == ClosetDataType.wing ? Dress.Mine with { Wing = look } : Dress.Mine with { Fashion = look }).ShowOn(stage);
    }
}

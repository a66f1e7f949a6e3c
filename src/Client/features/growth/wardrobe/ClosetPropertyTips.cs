namespace com.game.module.Wardrobe;

/// <summary>All that the wardrobe gives, added up.</summary>
[InTemplate(RoleView.Template, "Closet/totals")]
public sealed partial class ClosetPropertyTips : ClosetPopup<ClosetPropertyTips>
{
    [Child("attrs/grid")] private RowList lines;

    protected override void HandleAfterOpenView()
    {
        lines.Show(Mode.GetTotalAttrDic(), static (row, total) =>
        {
            row.Text("name", $"{ClosetMode.NameOf((uint)total.Key)}：");
            row.Text("value", total.Value);
        });
        lines.ScrollToStartIfNew();
    }
}

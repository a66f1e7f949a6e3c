namespace com.game.module.Wardrobe;

/// <summary>The suits of the player's calling, the complete ones first.</summary>
[InTemplate(RoleView.Template, "Closet/suit")]
public sealed partial class ClosetSuitView : ClosetPopup<ClosetSuitView>
{
    [Child("suits/grid")] private RowList grid;

    protected override void HandleAfterOpenView()
    {
        var active = Mode.GetActiveSuit();
        grid.Show(active.Union(ClosetMode.MySuits), (row, suit) => Fill(row, suit, active.Contains(suit)));
        grid.ScrollToStartIfNew();
    }

    private static void Fill(ListRow row, SysWardrobeSuit suit, bool isActive)
    {
        row.Text("name", Mode.GetClosetName(suit.name) + (isActive ? $"[09C600]{Word("ClosetSuitView_100")}[-]" : $"[7c7c7c]{Word("ClosetSuitView_200")}[-]"));
        row.Text("effect", $"{(isActive ? "[FF6600]" : "[7c7c7c]")}{Mode.GetSuitEffectDesc(suit)}[-]");
        row.Show("active", isActive);
        for (var i = 0; row.FindInChild<ItemContainer>($"items/{i + 1}") is { } slot; i++)
        {
            slot.SetActive(i < suit.form.Length);
            if (i < suit.form.Length) slot.ShowLook(ClosetMode.RowOf(suit.form[i]), isGrey: !Mode.IsOwn(suit.form[i]));
        }
    }
}

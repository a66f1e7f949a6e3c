namespace com.game.module.Role;

// A plainer way of switching among the first three tabs, which scripts may hang on a toggle.
public sealed partial class RoleView
{
    public void TabViewOnClick()
    {
        CloseAllSubView();
        if (Toggle.Current is not { Value: true } toggle) return;
        if (toggle == attributes) Turn(RolePage.Property, "RoleView_100");
        else if (toggle == guardian) Turn(RolePage.GuardSpriteView, "RoleView_1600");
        else if (toggle == wardrobe) Turn(RolePage.Closet, "RoleView_1700");

        void Turn(RolePage page, string title)
        {
            if (!tabs.Show(toggle)) return;
            pages[page].Open();
            txtTitle.Text = Word(title);
        }
    }

    public void CloseAllSubView()
    {
        foreach (var page in (ReadOnlySpan<RolePage>)[RolePage.Property, RolePage.GuardSpriteView, RolePage.Closet]) pages[page].Close?.Invoke();
    }

    /// <summary>Turns a tab off without another one coming on.</summary>
    public void SetToggleFalseHelp(Toggle toggle)
    {
        var before = toggle.CanBeNone;
        toggle.CanBeNone = true;
        toggle.Value = false;
        toggle.CanBeNone = before;
    }
}

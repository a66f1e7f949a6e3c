namespace com.game.Public.UICommon;

/// <summary>In the order in which lists show them.</summary>
public enum ClaimState { Claimable, Locked, Claimed }

/// <summary>Something to be earned and then taken: the pieces "claim-row" and "claim". Its three widgets are named by their paths.</summary>
public class ClaimRow : ListRow
{
    [Stored] public string Take { get; set; } = "btn_get";
    [Stored] public string Go { get; set; } = "btn_go";
    [Stored] public string Stamp { get; set; } = "claimed";

    public static ClaimState StateOf(bool isReached, bool isClaimed) => isClaimed ? ClaimState.Claimed : isReached ? ClaimState.Claimable : ClaimState.Locked;

    /// <param name="go">Leads to where it is earned. Without it, a locked row shows its button greyed.</param>
    public void Show(ClaimState state, Action claim, Action? go = null)
    {
        var leadsOn = state == ClaimState.Locked && go != null;
        Show(Stamp, state == ClaimState.Claimed);
        Show(Take, state != ClaimState.Claimed && !leadsOn);
        FindChild(Go)?.SetActive(leadsOn);
        if (leadsOn) OnClick(Go, go);

        var button = Get<Button>(Take);
        button.InitView();
        button.isEnabled = state == ClaimState.Claimable;
        button.background?.Grey = !button.isEnabled;
        button.onClick = _ => claim();
    }

    /// <summary>Fills the bar "progress", never beyond its goal.</summary>
    public void Progress(long reached, long goal)
    {
        reached = Math.Min(reached, goal);
        Get<ProgressBar>("progress").Value = goal > 0 ? (float)reached / goal : 1;
        Text("progress/label", $"{reached}/{goal}");
    }
}

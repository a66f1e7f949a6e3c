namespace com.game.module.JobDuel;

/// <summary>One place of the bracket: the piece "bracket-place".</summary>
public sealed class JobDuelBetItem
{
    private readonly Label labName, labServer, labBet;

    public JobDuelBetItem(SceneObject obj, Action<JobDuelBetItem> onClick)
    {
        (labName, labServer, labBet, toggle) = (obj.Get<Label>("name")!, obj.Get<Label>("server")!, obj.Get<Label>("bet")!, obj.Get<Toggle>()!);
        toggle.OnChosen(() => onClick(this));
        Clear();
    }

    public Toggle toggle { get; }
    public PJobDuelVs? data { get; private set; }

    public void Clear() => SetData(null);

    public void SetData(PJobDuelVs? finalist)
    {
        (data, labName.Text, labServer.Text) = (finalist, Verbatim(finalist?.name), finalist == null ? "" : $"S{finalist.serverId}");
        labBet.Object.SetActive(false);
    }

    public void SetBet(PJobDuelBet bet)
    {
        if (bet.betTimes == 0) return;
        labBet.Text = $"{bet.betTimes}";
        labBet.Object.SetActive(true);
    }
}

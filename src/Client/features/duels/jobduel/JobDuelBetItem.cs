namespace com.game.module.JobDuel;

/// <summary>One place of the bracket: the piece "bracket-place".</summary>
public sealed class JobDuelBetItem
{
    private readonly Label labName, labServer, labBet;

    public JobDuelBetItem(SceneObject obj, Action<JobDuelBetItem> onClick)
    {
        labName = obj.Get<Label>("name")!;
        labServer = obj.Get<Label>("server")!;
        labBet = obj.Get<Label>("bet")!;
        toggle = obj.Get<Toggle>()!;
        toggle.OnChosen(() => onClick(this));
        Clear();
    }

    public Toggle toggle { get; }
    public PJobDuelVs? data { get; private set; }

    public void Clear() => SetData(null);

    public void SetData(PJobDuelVs? finalist)
    {
        data = finalist;
        labName.Text = Verbatim(finalist?.name);
        labServer.Text = finalist == null ? "" : $"S{finalist.serverId}";
        labBet.Object.SetActive(false);
    }

    public void SetBet(PJobDuelBet bet)
    {
        if (bet.betTimes == 0) return;
        labBet.Text = $"{bet.betTimes}";
        labBet.Object.SetActive(true);
    }
}

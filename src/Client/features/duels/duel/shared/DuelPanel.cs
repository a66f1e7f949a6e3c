namespace com.game.module.Duel;

/// <summary>The corner of the one other player on a duel's map. It shows once that player is known.</summary>
public abstract class DuelPanel<T> : RivalPanel<T> where T : DuelPanel<T>, new()
{
    private PlayerVo? vsPlayerAttr;

    protected override PlayerVo? Rival => vsPlayerAttr;

    /// <summary>The fight has not begun, so the player must stand still.</summary>
    protected abstract bool IsWaiting { get; }

    public override void Update()
    {
        if (vsPlayerAttr == null) MeetRival();
        base.Update();
    }

    public override void Clear()
    {
        vsPlayerAttr = null;
        base.Clear();
    }

    /// <summary>The panel was open, and is closing.</summary>
    protected virtual void OnFightLeft() { }

    protected override void HandleAfterOpenView()
    {
        UpdateLeftTime();
        if (IsWaiting) PkStartCountdownControl.SetGameControl(false);
        MeetRival();
    }

    protected override void HandleBeforeCloseView()
    {
        if (!IsOpened) return;
        base.HandleBeforeCloseView();
        PkStartCountdownControl.SetGameControl(true);
        vsPlayerAttr = null;
        OnFightLeft();
    }

    private void MeetRival()
    {
        vsPlayerAttr = PlayerMgr.Instance.getOnePlayer();
        gameObject!.SetActive(vsPlayerAttr != null);
        ShowRival();
    }
}

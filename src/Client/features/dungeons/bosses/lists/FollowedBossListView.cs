namespace com.game.module.WildBoss;

/// <summary>A list whose bosses can be followed, so that their return is announced. The tick only ever shows what the server has agreed to.</summary>
public abstract partial class FollowedBossListView<T> : BossListView<T> where T : FollowedBossListView<T>, new()
{
    [Child("right/ckb_danxuan_gou")] private UIWidgetContainer followBox;
    [Child("right/ckb_danxuan_gou/checkmark")] private SceneObject choiceObj;

    /// <summary>The hour of the next return. Once it has come, the server is asked who is up.</summary>
    private int due;

    private bool IsFollowed => Current != null && WildBossMode.Instance.FieldBossFollowList.Contains((ushort)Current.Boss.id);

    public override void RegisterUpdateHandler() => WhileOpen.Listen<FieldBossFollowMsg_58_8>(WildBossMode.Instance, WildBossMode.UPDATE_FIELD_BOSS_FOLLOW, HearAnswer);

    public void UpdateFieldBossState() => choiceObj.SetActive(IsFollowed);

    public void OnChoiceClick()
    {
        if (Current != null) WildBossControl.Instance.RequestFieldBossFollowMsg((ushort)Current.Boss.id, IsFollowed ? WildBossMode.Unfollow : WildBossMode.Follow);
    }

    protected override void Init()
    {
        base.Init();
        followBox.onClick = _ => OnChoiceClick();
    }

    protected override void Choose(BossLair lair)
    {
        base.Choose(lair);
        UpdateFieldBossState();
    }

    protected override void Tick()
    {
        base.Tick();
        var last = due;
        var next = Bosses.Select(static lair => WildBossMode.NextReturn(lair.Boss)).DefaultIfEmpty().Min();
        due = next;
        if (last != 0 && last != next) AskServer();
    }

    private void HearAnswer(FieldBossFollowMsg_58_8 answer)
    {
        if (answer.type == WildBossMode.Follow)
            WhileOpen.Ask(new(Word("WildBossMode_600")) { Buttons = ConfirmView.AlertTypeEnum.Ok, Tick = ConfirmCommands.FIELD_BOSS });
        UpdateFieldBossState();
    }
}

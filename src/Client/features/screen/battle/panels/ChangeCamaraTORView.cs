namespace com.game.module.Battle;

/// <summary>In the fights of a team: when the one whom the camera follows has fallen, it goes over to somebody who still stands.</summary>
public sealed partial class ChangeCamaraTORView : WindowView<ChangeCamaraTORView>, IEndsWithMap
{
    private const int SecondsWithOwnBody = 3;

    [Child("change")] private Label labChange;

    public override string url => "UI/Battle/ChangeCamaraTORView.assetbundle";
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    protected override void Init() => labChange.Object.SetActive(false);

    public void RoleDead(ulong roleId, Transform fallen)
    {
        if (gameObject == null || MapControl.Instance.MyCamera?.MeTransform != fallen || GetTeammateTransform() == null) return;
        if (roleId != MeVo.instance.Id)
        {
            ChangeCameraTarget();
            return;
        }
        labChange.Object.SetActive(true);
        WhileOpen.CountDown(labChange, Deadline.In(SecondsWithOwnBody, ClockKind.Game), static left => $"{left} {Word("TeamCopyTipsView_100")}", () =>
        {
            labChange.Object.SetActive(false);
            ChangeCameraTarget();
        });
    }

    /// <summary>A talk with somebody keeps the camera.</summary>
    public void ChangeCameraTarget()
    {
        var target = (MeVo.instance.CurHp == 0 ? GetTeammateTransform() : null) ?? AppMap.Instance.me?.GoBase.Transform;
        if (NpcDialogView.Instance.npcDisPlay == default) MapControl.Instance.MyCamera?.MeTransform = target;
    }

    public Transform? GetTeammateTransform() =>
        AppMap.Instance.playerList.Find(static player => player.playerVo is { CurHp: > 0 } other && other.Id != MeVo.instance.Id)?.GoBase.Transform;
}

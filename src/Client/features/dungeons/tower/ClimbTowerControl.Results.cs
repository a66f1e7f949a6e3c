using System.Collections;

namespace com.game.module.ClimbTower;

// After the fight of a floor: on to the next one, or out of the tower.
public sealed partial class ClimbTowerControl
{
    private const byte Won = 1, Lost = 0;
    private const int SecondsToDecide = 5;
    private const float BetweenTries = 0.3f;

    private uint nextMapId;
    private Question? question;

    public float remainSecond => question?.SecondsLeft ?? 0;

    /// <summary>The player had the level for the next floor when it was offered.</summary>
    public bool isGetCount { get; private set; }

    public string Countnum { get; private set; } = "";

    internal static bool IsInTower => Mode.IsTowerMapId(MapParser.Instance.MapId);

    private bool HasLevelForNext => MeVo.instance.Level >= BaseDataMgr.instance.Find<SysMapVo>(nextMapId)?.lvl;

    /// <summary>Beginners are not hurried.</summary>
    private bool ClimbsByItself => HasLevelForNext && MeVo.instance.Level >= GameConst.ClimbTowerAutoNextLevel;

    public void ReciveChallengeResult(byte result)
    {
        if (result != Won) EffectMgr.Instance.CreateUIEffect(EffectId.UI_Failed, default, ChallengeFailResultAnimCallBack);
        else if (MapMode.InStory || !StoryControl.Instance.PlayExitSceneStory(MapParser.Instance.MapResouceId, OnSuccess)) OnSuccess();
    }

    public void OnSuccess() => EffectMgr.Instance.CreateUIEffect(EffectId.UI_Success, default, GoNext);

    public void ChallengeFailResultAnimCallBack()
    {
        if (MeVo.instance.CurHp != 0)
        {
            ChallengeEnd();
            return;
        }
        CopyFailView.Instance.ReviveReturnCity();
        MapControl.Instance.ShowPay("ShowPay");
        Log.Info("没血失败");
        ClimbTowerView.Instance.OpenView(true);
    }

    public void ChallengeEnd()
    {
        Leave();
        ClimbTowerView.Instance.OpenView(true);
    }

    /// <summary>The floor counts as cleared before the server has said so.</summary>
    public void GoNext()
    {
        if (BaseDataMgr.instance.GetTowerID(MapParser.Instance.MapId) is not { } fought) return; // the hero has left meanwhile
        Mode.LastMapId = fought.unikey;
        CopyClearManager.Instance.CopyClearedOver(); // whoever leaves now loses nothing
        Lifetimes.Map.Run(GoOnAfterReading(ClimbTowerMode.FloorOf(fought.next)));
    }

    /// <summary>What the player has before him comes first, and may lead him elsewhere.</summary>
    private IEnumerator GoOnAfterReading(SysThroughVo? next)
    {
        while (ViewManager.IsReading || ViewManager.IsLoading || MapMode.IsChangingScene) yield return Wait.Seconds(BetweenTries);
        if (next == null) ChallengeEnd(); else Offer(next);
    }

    private void Offer(SysThroughVo next)
    {
        nextMapId = (uint)next.map_id;
        isGetCount = HasLevelForNext;
        GetPanel();
        question = new(Word("ClimbTowerControl_301"))
        {
            ShowsMedal = true, Buttons = ConfirmView.AlertTypeEnum.SelectOne,
            Yes = isGetCount ? ClimbOn : ChallengeEnd, YesWord = Word("ClimbTowerControl_400"),
            Other = isGetCount ? Leave : ChallengeEnd, NoWord = Word("ClimbTowerControl_500"),
            Seconds = ClimbsByItself || !isGetCount ? SecondsToDecide : 0,
            Late = isGetCount ? () => Enter(nextMapId) : ChallengeEnd,
            Counting = _ => isGetCount ? GetNextTip() : GetGoHomeTip(),
        };
        Lifetimes.Map.Ask(question);
    }

    public string GetNextTip() => ClimbsByItself ? Word("ClimbTowerControl_300", remainSecond) : Word("ClimbTowerControl_301");

    public string GetGoHomeTip() => Word("ClimbTowerControl_700", remainSecond);

    /// <summary>For scripts: takes one second of the time to decide.</summary>
    public void CheckAutoToNext() => question?.Count();

    /// <inheritdoc cref="CheckAutoToNext"/>
    public void CheckAutoGoHome() => question?.Count();

    /// <summary>A floor that seems to rise stands still while the player decides.</summary>
    public void GetPanel() => World.Find("Map/Stages/16000/Plane002")?.Get<ClipAnimation>()?.Enabled = false;

    public string UpdateCountInfo() => Countnum = $" x {Mode.Floor?.spirit_point}";

    [At(Victory.Tower, Defeat.Tower)]
    private bool Settle()
    {
        if (!IsInTower) return false;
        ReciveChallengeResult(MapControl.Instance.ResultCode == 0 ? Won : Lost);
        return true;
    }

    [At(DungeonDefeat.Tower)]
    private static bool IsDefeatTold() => IsInTower;

    private void ClimbOn()
    {
        if (!HasLevelForNext)
        {
            MessageManager.ShowError(Word("ClimbTowerControl_600"));
            Leave();
            return;
        }
        MapControl.Instance.PickDropItems();
        Enter(nextMapId);
    }

    private static void Leave() => CopyMode.Instance.ApplyQuitCopy();
}

using System.Collections;

namespace com.game.module.Copy;

/// <summary>From the server's reward to the way out: the last stories, the moment of the win, the award panel.</summary>
public sealed partial class AwardControl : BaseControl<AwardControl>
{
    private const float GuardRest = 2.5f, AskAgainAfter = 0.1f;

    /// <summary>For scripts.</summary>
    [OfPlayer] public static bool isPlayWinEffect;
    public bool CanInterrupt = true;

    /// <summary>Each step asks, since stories and timers may come back after the player has left.</summary>
    private static bool HasLeft => CopyClearManager.Instance.overMapId != MapParser.Instance.MapId;

    private void Fun_8_5(INetData data)
    {
        MapControl.Instance.PickDropItems();
        if (HasLeft) return;
        AwardMode.Instance.UpdateAwardData(data.Read<DungeonRewardMsg_8_5>(), false);
        StatisLog.FinishCopy();
        if (CopyClearManager.Instance.IsStartOverEffect) CoroutineManager.StartCoroutine(WaitForOverEffect());
        else StartPlayCopyOverEffect();
        RoleMode.AllowControlSelf = false;
    }

    private void Fun_8_24(INetData data) => Refused(data.Read<DungeonGetDungeonRewardMsg_8_24>().code);

    private IEnumerator WaitForOverEffect()
    {
        while (CopyClearManager.Instance.IsStartOverEffect) yield return Wait.Seconds(AskAgainAfter);
        StartPlayCopyOverEffect();
    }

    public void StartPlayCopyOverEffect()
    {
        if (HasLeft) return;
        isPlayWinEffect = true;
        Moments.Run<InstanceWon>();
        showCopyWinEffectCallback();
        ClickEventHandler.PickDropthing();
    }

    [At(InstanceWon.SkillEffects)]
    private static void EndSkills() => EffectMgr.Instance.RemoveAllSkillEffect();

    public void showCopyWinEffectCallback() => StartPlayEndStory();

    public void PlayLevelUpStory()
    {
        if (!StoryControl.Instance.PlayLevelUpStory(StartPlayEndStory)) StartPlayEndStory();
    }

    public void StartPlayEndStory()
    {
        CanInterrupt = true;
        if (MapParser.Instance.IsGuardMap) Timers.After(GuardRest, PlayEndStageStory);
        else PlayEndStageStory();
    }

    public void PlayEndStageStory()
    {
        if (HasLeft) return;
        var map = MapParser.Instance;
        if (!MakeRoomForStory() || !StoryControl.Instance.PlayEndStageStory(map.MapId, map.MapResouceId, PlayExitSceneStory)) PlayExitSceneStory();
    }

    public void PlayExitSceneStory()
    {
        if (HasLeft) return;
        if (AwardMode.Instance.award is not { grade: >= AwardMode.BestGrade }) winActionPlayOver();
        else if (MakeRoomForStory() && StoryControl.Instance.PlayExitSceneStory(MapParser.Instance.MapResouceId, ShowAwardView)) isPlayWinEffect = false;
        else PlayWinAnim();
    }

    private static bool MakeRoomForStory()
    {
        if (!MapControl.Instance.CanPlayCopyStory(MapParser.Instance.MapId)) return false;
        BattleView.Existing?.CloseView();
        return true;
    }

    public void winActionPlayOver()
    {
        ShowAwardView();
        isPlayWinEffect = false;
    }

    public void ShowAwardView()
    {
        if (StartLoadingView.Existing is { IsOpened: true }) return; // a story is taking the hero away
        Moments.RunFirstMatch<ShowAward>();
        BattleView.Existing?.CloseView();
        MapControl.CloseMainView();
        SpeechMgr.Instance.PlayWinSpeech();
    }

    [At(ShowAward.Beginners)]
    private static bool ShowNothing()
    {
        if (!MapControl.isBeginnersCopy(MapParser.Instance.MapId)) return false;
        MyCamera.Instance?.toNormal();
        return true;
    }

    [At(ShowAward.ExpDungeon)]
    private static bool ShowExperience()
    {
        if (!MapParser.Instance.IsExpCopy) return false;
        if (MeVo.instance.CurHp > 0) ExpRewardView.Instance.OpenView();
        return true;
    }

    [At(ShowAward.Panel)]
    private static void ShowPanel() => CopyAwardView.Instance.OpenView();

    /// <summary>The award has been seen.</summary>
    public void AwardEnd()
    {
        CopyAwardView.Existing?.CloseView();
        LeaveWonInstance();
    }

    public static void LeaveWonInstance()
    {
        if (MapParser.Instance.MapVo?.type == MapTypeConst.CITY_MAP) return;
        StartLoadingView.Instance.OpenView();
        CopyControl.Instance.CopyEnd(true, AwardMode.Instance.award?.isFirstPass ?? false);
    }

    /// <summary>For developers: the award panel with a made-up result.</summary>
    public void testFunction()
    {
        List<PGoodsSimple> goods =
        [
            Rewards.One(GoodsConst.LOW_STREN_GOODS_ID, 5), Rewards.One(GoodsConst.MIDDLE_STREN_GOODS_ID, 2), Rewards.One(GoodsConst.HIGH_STREN_GOODS_ID),
            Rewards.One(GoodsConst.SUN_STONE), Rewards.One(GoodsConst.GOLD_GOODS_ID, 1000),
        ];
        AwardMode.Instance.UpdateAwardData(new() { isFirstFinish = 1, time = 60, grade = AwardMode.BestGrade, drawGoods = goods, dropGoods = [.. goods] }, true);
        CopyAwardView.Instance.OpenView();
    }
}

using System.Numerics;

namespace com.game.module.Tasks;

// What a finished round of a loop brings: its reward, the next round, perhaps cards to draw, perhaps a level.
public sealed partial class TaskControl
{
    private const int RewardSeconds = 3, TreasureMapGuide = 186, LastLevelForThatGuide = 50;
    private const string LevelUpSound = "3028";

    /// <summary>Cards to draw, kept until the next reward has been shown.</summary>
    public TaskDrawRewardMsg_6_20? DrawData;

    /// <summary>A script that plays an effect of its own at a hand-in sets the first; a level gained meanwhile waits in the second.</summary>
    public bool IsFinishEfffectPlaying, hasLevelUp;

    public void ShowTaskReward(List<PGoodsSimple> reward, TaskType type)
    {
        if (reward.Count == 0)
        {
            FinishTaskAfter();
            return;
        }
        if (GuideModel.Instance.IsShowGuide) return;
        var alert = CommonNewItemsAlertView.Instance;
        var name = TaskUtil.GetTaskTypeDesc(type, AddSuffix: true, addDesc: false);
        if (TaskModel.DailyRow((uint)type) != null) alert.setTitle($"{name}\n{Word("TaskControl_200", name)}");
        alert.SetCountDownClose(RewardSeconds);
        alert.Show(reward);

        if (type == TaskType.Map && MeVo.instance.Level <= LastLevelForThatGuide && !GuideScriptManager.Instance.GetGuideFlag(TreasureMapGuide))
        {
            alert.AddGuideCallBack(GuideCangBaoTu);
            GuideScriptManager.Instance.SetGuideFlag(TreasureMapGuide, true);
        }
        else Timers.After(1, FinishTaskAfter);
    }

    public void GuideCangBaoTu()
    {
        FinishTaskAfter();
        if (TaskDrawView.Existing is not { IsOpened: true }) GuideScriptManager.Instance.BeginScript(TreasureMapGuide);
    }

    public void FinishTaskAfter()
    {
        Tasks.AccpetNext();
        OfferCards();
    }

    /// <summary>They close whatever is open, so they wait for a player who has opened something else than his tasks.</summary>
    private void OfferCards()
    {
        if (DrawData is not { } cards) return;
        if (Input.IsTyping || Questions.Current != null || !ViewTree.uiCamera.Enabled // a new couple is being shown
            || ViewManager.openViewList.Exists(static view => view is not (TaskView or CommonNewItemsAlertView) && ViewManager.IsRead(view)))
        {
            Turns.Await(OfferCards);
            return;
        }
        DrawData = null;
        TaskDrawView.Instance.OpenView(cards, isTest: false);
    }

    public void TestDrawAward() =>
        TaskDrawView.Instance.OpenView(new() { type = 2, list = [Rewards.One(100001, 3), Rewards.One(100002, 5), Rewards.One(100003, 2)] }, isTest: true);

    public void LevelUp()
    {
        SoundMgr.Instance.PlayUIAudio(LevelUpSound);
        // The first level of a rebirth has a show of its own.
        if (RoleRebornMode.GetLv(MeVo.instance.Level) != 1)
            EffectMgr.Instance.CreateUIEffect(UrlUtils.GetMainEffectUrl(EffectId.Main_RoleUpgrade), Vector3.Zero, createdCallBack: PutOnTop, isAbsUrl: true);
        MainTrailer.Instance.UpdateTrailer();

        static void PutOnTop(SceneObject? effect)
        {
            effect?.Transform.LocalPosition = new(0, 0, 60);
            effect?.SetLayer(Layers.TopUI);
        }
    }

    public void FinishEffectPlayedCallback()
    {
        IsFinishEfffectPlaying = false;
        if (!hasLevelUp) return;
        hasLevelUp = false;
        LevelUp();
    }
}

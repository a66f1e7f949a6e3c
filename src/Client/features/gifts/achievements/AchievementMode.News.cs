namespace com.game.module.Achievements;

// Each achievement is announced once, when it is reached; the pop-ups take turns.
public sealed partial class AchievementMode
{
    private const float PauseBetweenNews = 1;

    /// <summary>What has been announced, or could be claimed already when the list came.</summary>
    public readonly HashSet<uint> doList = [];

    /// <summary>The pop-ups that wait, the next one first.</summary>
    public readonly List<AchievementMessageView> messageList = [];

    private bool canOpenMessageView = true;

    public void UpdateMessageAchieve(AchieveAchieveMsg_37_1 msg) => doList.UnionWith(msg.list.SelectMany(static group => group.doList));

    public void OpenMessageView(AchieveUpdateMsg_37_3 msg)
    {
        if (MeVo.instance.Level < OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUIDE_ACHIEVEMENT)) return;
        var tables = BaseDataMgr.instance;
        foreach (var id in Enumerable.Reverse(msg.doList))
        {
            if (doList.Contains(id) || tables.Find<SysAchievementVo>(id) is not { } row) continue;
            if (tables.GetDataListByType<SysAchievementTypeVo>().Find(kind => kind.type == row.type) is not { } kind) continue;
            doList.Add(id);
            messageList.Add(new AchievementMessageView().Show(row.name, row.dec, kind.icon));
        }
        if (messageList.Count == 0 || MapMode.IsChangingScene || !canOpenMessageView) return;
        canOpenMessageView = false;
        ShowNextMessage();
        Timers.After(PauseBetweenNews, () => canOpenMessageView = true);
    }

    /// <summary>Also for what was reached, or cut short, while the scene changed.</summary>
    [At(EnterScene.Achievements)]
    internal void ShowNextMessage()
    {
        if (messageList is [var next, ..]) Turns.Await(next.OpenView);
    }
}

namespace com.game.module.main;

/// <summary>The strip that tells how the guild's task match stands, on the guild's own map.</summary>
[InMain(MainPart.Top), InTemplate(MainView.Template, "top")]
public sealed partial class MainTopView : BaseView<MainTopView>
{
    private const int ScoreTiers = 1000007;

    [Child("guildMTask")] private SceneObject goMTask;
    [Child("guildMTask/scoreInfo")] private Label labelMTaskScore;
    [Child("guildMTask/time")] private Label labelTime;
    [Child("guildMTask/items/{0}", 4)] private ItemContainer[] listItems;

    private int? mTaskTime;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(GuildMode.Instance, updateMTaskScore, GuildMode.UPDATE_MTASK_SCORE);
        WhileOpen.Listen(GuildMode.Instance, ShowGoMTask, GuildMode.UPDATE_MTASK_INFO);
        WhileOpen.Listen(MapMode.Instance, ShowGoMTask, MapMode.CHANGE_MAP);
        ShowGoMTask();
    }

    public void ShowGoMTask()
    {
        goMTask.SetActive(GuildMode.Instance.IsMTaskMatch && MapParser.Instance.IsGuildMap);
        updateMTaskScore();
    }

    public void updateMTaskScore()
    {
        if (!goMTask.ActiveInWorld) return;
        var tiers = BaseDataMgr.instance.GetGiftListByID(ScoreTiers);
        var score = GuildMode.Instance.MTaskScore;
        var reached = tiers.FindLastIndex(tier => tier.type <= score);
        if (reached < 0) return;
        labelMTaskScore.Text = reached == tiers.Count - 1 ? Word("MainTopView_100", score) : Word("MainTopView_200", score, tiers[reached + 1].type);
        setReward(tiers[reached].goods);
    }

    public void setReward(uint[][][] goods)
    {
        var rewards = goods.FirstOrDefault() ?? [];
        foreach (var (i, slot) in listItems.Index())
        {
            slot.Object.SetActive(i < rewards.Length);
            if (i < rewards.Length) slot.Show(rewards[i][0], rewards[i][1]);
        }
    }

    public override void Update()
    {
        if (!goMTask.ActiveInWorld) return;
        var left = Deadline.At(GuildMode.Instance.MTaskTime).SecondsLeft;
        if (left != mTaskTime) labelTime.Text = Word("MainTopView_300") + TimeUtil.GetTimeMmss(left);
        mTaskTime = left;
    }
}

namespace com.game.module.Melee;

/// <summary>A goal of points above its bar: the piece "score-goal".</summary>
public sealed partial class PVPLuanDouRewardItem : ListRow
{
    private static readonly ButtonEffect.Look Due = new("30054");

    public int id { get; private set; }
    public object? Data { get; set; }

    /// <summary>Hears the id when the goal is clicked while it can be claimed.</summary>
    public Action<int>? OnRewardGetHander { get; set; }

    public StatusReward status
    {
        get;
        set
        {
            field = value;
            item.IsGray = value == StatusReward.canNotGet;
            item.isCanShowTips = value != StatusReward.Get;
            Show("taken", value == StatusReward.hadGet);
            Show("effect", value == StatusReward.Get);
            FindChild("effect")!.GetOrAdd<ButtonEffect>().Set(value == StatusReward.Get, Due);
        }
    }

    private ItemContainer item => Get<ItemContainer>("goods");

    public void SetInfo(SysGuildGoalReward vo)
    {
        Data = vo;
        id = vo.id;
        Text("lab_count", id);
        item.Show(vo.reward[0], vo.reward[1]);
    }

    public void SetInfo(SysLuandouGoalRewardVo vo)
    {
        Data = vo;
        id = vo.id;
        Text("lab_count", id);
        if (StringUtils.GetArrayStringToInt(vo.reward) is [var goods, var count, ..]) item.Show((uint)goods, (uint)count);
    }

    protected override void Init() => item.clickDelegate = () =>
    {
        if (status == StatusReward.Get) OnRewardGetHander?.Invoke(id);
    };
}

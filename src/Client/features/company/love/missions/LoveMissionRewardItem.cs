namespace com.game.module.Love;

/// <summary>The piece "love-prize": a reward for so many tasks. It is grey until they are done, and glows until it is taken.</summary>
public sealed class LoveMissionRewardItem : ListRow
{
    private const string Glow = "30054";

    public uint needFinishNum { get; private set; }

    public StatusReward status
    {
        get;
        set
        {
            field = value;
            var isDue = value == StatusReward.Get;
            goodsItem.IsGray = value == StatusReward.canNotGet;
            goodsItem.Object.GetOrAdd<ButtonEffect>().Set(isDue, new(Glow, Name: "r_effect"));
            goodsItem.isCanShowTips = !isDue;
            goodsItem.onClick = isDue ? _ => LoveMissionControl.Instance.ReqGetReward((byte)needFinishNum) : null;
            Show("taken", value == StatusReward.hadGet);
        }
    }

    private ItemContainer goodsItem => Get<ItemContainer>("item");

    /// <param name="reward">The count of tasks, an item and its number.</param>
    public void SetInfo(uint[] reward)
    {
        needFinishNum = reward[0];
        goodsItem.Show(reward[1], reward[2]);
        Text("lab_num", Word("LoveMissionRewardItem_200") + needFinishNum + Word("LoveMissionRewardItem_100"));
    }
}
